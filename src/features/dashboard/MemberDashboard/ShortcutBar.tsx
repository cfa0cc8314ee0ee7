/*
 * Draws a list of shortcuts as pressable pictures, in a row or in a grid, and sends every press
 * through one function. That function reads the item's fields to choose between opening a sheet,
 * navigating and calling the owner back. Both bars share one style factory, but only the grid
 * hands over a callback.
 */
import { View } from 'react-native';

import type { Sheet } from '@/components/BottomSheet/useSheet';
import { Icon } from '@/components/Icon/Icon';
import { Picture } from '@/components/Picture/Picture';
import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { TouchableOpacity } from '@/components/TouchableOpacity/TouchableOpacity';
import { navigateTo } from '@/navigation/navigationService';

import type { PurchaseSheetKey, ShortcutItem } from '../constants/shortcuts';
import { shortcutBarStyle } from './shortcutBarStyle';

/**
 * A full record, so the owner has to supply a sheet for every key, whichever bar is on screen.
 */
export type PurchaseSheetRefs = Record<PurchaseSheetKey, Sheet>;

interface ShortcutBarProps {
  items: ShortcutItem[];
  modalRefs: PurchaseSheetRefs;
}

function follow({ modalKey, route, isHandlePress }: ShortcutItem, modalRefs: PurchaseSheetRefs, onPress?: () => void) {
  // A sheet ends the press here: an item that also had a route would not navigate.
  if (modalKey) return modalRefs[modalKey].open();
  // There is no return after this, so an item with both a route and `isHandlePress` does both.
  if (route) navigateTo(route);
  // The row passes no callback, so there a flagged item without a sheet or route does nothing when
  // pressed.
  if (isHandlePress) onPress?.();
}

/** A person's shortcuts: a row of pictures. */
export function ShortcutBar({ items, modalRefs }: ShortcutBarProps) {
  const styles = useThemedStyle(shortcutBarStyle);

  // An item without an `iconKey` gets the picture 'g1'. The `iconName` is not drawn in this bar.
  return (
    <View style={styles.row}>
      {items.map(item => (
        <TouchableOpacity key={item.id} onPress={() => follow(item, modalRefs)} style={styles.shortcut}>
          <Picture name={item.iconKey ?? 'g1'} style={styles.picture} />
          <Text font="DMSansMedium" variant="xs" color="secondaryText" align="center" style={styles.label}>
            {item.title}
          </Text>
        </TouchableOpacity>
      ))}
    </View>
  );
}

/** A company's shortcuts: a grid of tiles. `onPres` answers the item that leaves its press to the owner. */
export function CommercialShortcutBar({ items, modalRefs, onPres }: ShortcutBarProps & { onPres: () => void }) {
  const styles = useThemedStyle(shortcutBarStyle);

  return (
    <View style={styles.grid}>
      {items.map(item => (
        <TouchableOpacity key={item.id} onPress={() => follow(item, modalRefs, onPres)} style={styles.cell}>
          <Picture name={item.iconKey ?? 'shortcutMenu1'} style={styles.tile}>
            <Icon name={item.iconName} size={24} tintColor="secondaryText" />
            <Text font="DMSansMedium" color="secondaryText" style={styles.tileLabel}>
              {item.title}
            </Text>
          </Picture>
        </TouchableOpacity>
      ))}
    </View>
  );
}
