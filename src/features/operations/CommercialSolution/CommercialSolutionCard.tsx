/*
 * Draws one commercial solution as a pressable card on a gradient, with title and icon in the top
 * line and the description below. It keeps no state: a press hands the whole item back to the
 * caller, which decides where it leads.
 */
import { View } from 'react-native';

import { IconDisc } from '@/components/IconDisc/IconDisc';
import { Picture } from '@/components/Picture/Picture';
import { RemoteSvg } from '@/components/RemoteSvg/RemoteSvg';
import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { TouchableOpacity } from '@/components/TouchableOpacity/TouchableOpacity';
import type { OrderedItem } from '@/services/content/getOrderedItems';
import { storageUri } from '@/services/pictureUris';

import { CommercialSolutionCardsIDs } from './CommercialSolutionCardsIDs';
import { commercialSolutionStyle } from './commercialSolutionStyle';

interface CommercialSolutionCardProps {
  item: OrderedItem;
  /**
   * Position in the list as shown, used for the element ID and the gradient.
   */
  index: number;
  onPressHandler: (item: OrderedItem) => void;
}

export function CommercialSolutionCard({ item, index, onPressHandler }: CommercialSolutionCardProps) {
  const styles = useThemedStyle(commercialSolutionStyle);

  // The gradient goes by position and not by product: 0 and 2 are blue, 1 is navy, so a filtered
  // list still alternates. An item without an image keeps its empty disc, which leaves the title
  // the same width.
  return (
    <TouchableOpacity
      {...CommercialSolutionCardsIDs.card(index)}
      activeOpacity={0.8}
      onPress={() => onPressHandler(item)}
      style={styles.grow}
    >
      <Picture name={index % 2 === 0 ? 'blueGradient' : 'navyGradient'} style={styles.card}>
        <View style={styles.topLine}>
          <Text font="DMSansMedium" variant="md" color="secondaryText" numberOfLines={2} style={styles.title}>
            {item.title}
          </Text>
          <IconDisc size={40}>{item.image ? <RemoteSvg uri={storageUri(item.image)} /> : null}</IconDisc>
        </View>
        <Text variant="xs" color="secondaryText" numberOfLines={2}>
          {item.desc}
        </Text>
      </Picture>
    </TouchableOpacity>
  );
}
