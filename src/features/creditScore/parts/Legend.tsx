/*
 * Draws a column of rows, each a coloured mark followed by a title and, if given, a range in
 * brackets. It keeps no state and works nothing out about scores: callers bring the colours and
 * texts ready made.
 */
import { StyleSheet, View } from 'react-native';

import type { ElementIdProps } from '@/components/elementIds/elementIds';
import { Text } from '@/components/Text/Text';
import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';
import { useThemedStyle } from '@/components/theme/useThemedStyle';

interface LegendProps {
  testID?: string;
  /**
   * The value doubles as the name of a style below, so a new shape needs a style of the same name.
   */
  mark: 'square' | 'circle';
  /**
   * The colour is the row's React key and must be unique in the list. An empty or missing range
   * drops the brackets too.
   */
  rows: { color: string; title: string; range?: string; ids?: ElementIdProps }[];
}

/** Explains the colours of the gauge above it. */
export function Legend({ mark, rows, ...ids }: LegendProps) {
  const styles = useThemedStyle(legendStyle);

  return (
    <View style={styles.legend} {...ids}>
      {rows.map(({ color, title, range, ids: rowIds }) => (
        <View key={color} style={styles.row} {...rowIds}>
          <View style={[styles.mark, styles[mark], { backgroundColor: color }]} />
          <Text font="DMSansMedium" style={styles.label}>
            {title}
            {range ? <Text font="DMSansRegular" color="body500">{` (${range})`}</Text> : null}
          </Text>
        </View>
      ))}
    </View>
  );
}

/**
 * The border colour appends 40 as hexadecimal alpha, 64 of 255 or about a quarter, so primaryText
 * has to be a six-digit hex colour.
 */
const legendStyle = ({ colors, radius }: AppTheme, { spacing, responsiveWidth }: ResponsiveHelpers) =>
  StyleSheet.create({
    legend: { marginTop: spacing(16), gap: spacing(8) },
    row: { flexDirection: 'row', alignItems: 'center', gap: spacing(12) },
    mark: {
      width: responsiveWidth(14),
      height: responsiveWidth(14),
      borderWidth: StyleSheet.hairlineWidth,
      borderColor: `${colors.primaryText}40`,
    },
    square: { borderRadius: radius.xs },
    circle: { borderRadius: radius.md },
    label: { flex: 1 },
  });
