/*
 * Stacks two single-line texts that share an alignment, with the ids of each spread last on its
 * own text.
 */
import { StyleSheet, View } from 'react-native';

import type { ElementIdProps } from '@/components/elementIds/elementIds';
import { Text } from '@/components/Text/Text';

interface CardFigureProps {
  label?: string;
  value?: string;
  /**
   * Enlarges both texts and makes the amount bolder; `size` is then ignored.
   */
  isHeadline?: boolean;
  /** Of an amount that is no headline. */
  size?: 'md' | 'lg';
  align?: 'left' | 'right';
  ids?: Record<'label' | 'value', ElementIdProps>;
}

/** A label over its amount, on a dark card. The amount shrinks rather than breaks. */
export function CardFigure({ label, value, isHeadline, size = 'md', align, ids }: CardFigureProps) {
  // A long amount shrinks to no less than 75 percent of its font size; what still does not fit on
  // the line is cut off.
  return (
    <View style={styles.figure}>
      <Text
        variant={isHeadline ? 'sm' : 'xs'}
        color="secondaryText"
        align={align}
        numberOfLines={1}
        style={styles.label}
        {...ids?.label}
      >
        {label}
      </Text>
      <Text
        font={isHeadline ? 'SpaceGroteskSemiBold' : 'SpaceGroteskMedium'}
        variant={isHeadline ? 'xl' : size}
        color="secondaryText"
        align={align}
        numberOfLines={1}
        adjustsFontSizeToFit
        minimumFontScale={0.75}
        {...ids?.value}
      >
        {value}
      </Text>
    </View>
  );
}

/**
 * With `flex: 1`, figures side by side in a row get equal widths, whatever their amounts.
 */
const styles = StyleSheet.create({
  figure: { flex: 1, gap: 2 },
  label: { opacity: 0.8 },
});
