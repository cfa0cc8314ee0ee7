/*
 * Draws one movement as a row with an icon, a description and a date.
 */
import { View } from 'react-native';

import { ElementIDs } from '@/components/elementIds/elementIds';
import { useScreenPart } from '@/components/elementIds/useScreenPart';
import { Icon } from '@/components/Icon/Icon';
import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';

import { getIconImage } from './getIconImage';
import { lastTransactionStyle } from './lastTransactionStyle';

/**
 * Both texts are drawn as they arrive, so the date has to be formatted by the caller.
 */
interface LastTransactionItemProps {
  date: string;
  description: string;
  /** The movement's type code. */
  iconName: string;
  /** Draws a line above the row too. */
  firstItem?: boolean;
}

/**
 * The type code is not an icon name itself; getIconImage translates it first. The row is marked
 * accessible as a whole, so a screen reader treats the description and the date as one element.
 * Without firstItem the second style is undefined, which React Native skips.
 */
export function LastTransactionItem({ date, description, iconName, firstItem }: LastTransactionItemProps) {
  const styles = useThemedStyle(lastTransactionStyle);
  const screen = useScreenPart();

  return (
    <View accessible style={[styles.item, firstItem && styles.firstItem]}>
      <Icon name={getIconImage(iconName)} size={24} />
      <View style={styles.texts}>
        <Text {...ElementIDs.text(screen, 'LastTransactionItemDescription')} font="DMSansMedium" style={styles.line}>
          {description}
        </Text>
        <Text
          {...ElementIDs.text(screen, 'LastTransactionItemDateText')}
          variant="xs"
          color="body500"
          style={styles.line}
        >
          {date}
        </Text>
      </View>
    </View>
  );
}
