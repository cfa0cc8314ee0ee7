/*
 * Draws one owned package as a pressable card: titles, a bar with the share that is left, and a
 * line of text. The kind of login picks the describing function, the element ids, the card's size
 * and the tab that a press opens. All wording and figures come from the describing function; the
 * card only lays them out.
 */
import { View } from 'react-native';

import { Icon } from '@/components/Icon/Icon';
import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { TouchableOpacity } from '@/components/TouchableOpacity/TouchableOpacity';
import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import type { LoginType } from '@/store/authSection';

import { OperationsIDs } from '../../OperationsIDs';
import { PACKAGE_TAB_INDEX } from '../../packageTabs';
import type { MyPackage } from '../../packageTypes';
import { describeCommercialUsage, describeIndividualUsage } from './describeUsage';
import { ownedPackageCardStyle } from './ownedPackageCardStyle';

/**
 * Each login type needs an entry here, a style of the same name in `ownedPackageCardStyle` and an
 * index in `PACKAGE_TAB_INDEX`, since `kind` is the key into all three.
 */
const KINDS = {
  individual: { describe: describeIndividualUsage, idsAt: OperationsIDs.cards.packagesIndividualExistCard },
  commercial: { describe: describeCommercialUsage, idsAt: OperationsIDs.cards.packagesNotExistCard },
};

interface OwnedPackageCardProps {
  kind: LoginType;
  item: MyPackage;
  /** Its place in the strip. */
  index: number;
}

/** What is left of one of the member's packages. */
export function OwnedPackageCard({ kind, item, index }: OwnedPackageCardProps) {
  const styles = useThemedStyle(ownedPackageCardStyle);
  const { describe, idsAt } = KINDS[kind];
  // No time is passed, so the texts hold for the moment of the render and do not count down by
  // themselves.
  const { title, subtitle, needsAttention, percentLeft, label, line } = describe(item);

  // Without a subtitle the title may take two lines, so the head has room for two lines of text
  // either way. `fillEnding` comes after `fill` in the style list, which lets its colour win when
  // the package needs attention.
  return (
    <TouchableOpacity
      {...idsAt(index)}
      style={[styles.card, styles[kind]]}
      onPress={() => navigate(ScreenNames.MyPackages, { tabIndex: PACKAGE_TAB_INDEX[kind] })}
    >
      <View style={styles.head}>
        <View style={styles.titles}>
          <Text font="DMSansMedium" numberOfLines={subtitle ? 1 : 2}>
            {title}
          </Text>
          {Boolean(subtitle) && (
            <Text font="DMSansMedium" color="body500" numberOfLines={1}>
              {subtitle}
            </Text>
          )}
        </View>
        {needsAttention && (
          <View style={styles.attention}>
            <Icon name="infoRound" size={13.33} tintColor="orange" strokeWidth={2.4} />
          </View>
        )}
      </View>
      <View style={styles.progress}>
        <View style={styles.track}>
          <View style={[styles.fill, needsAttention && styles.fillEnding, { width: `${percentLeft}%` }]} />
        </View>
        <Text font="DMSansMedium">{label}</Text>
      </View>
      <Text font="DMSansMedium" color="body500" numberOfLines={3} style={kind === 'individual' && styles.threeLines}>
        {line}
      </Text>
    </TouchableOpacity>
  );
}
