/*
 * Lists the ranges of the cheque index, each with a coloured mark, a title and a description. The
 * rows and their order come from `CHECK_REPORT_DATA.cardExplanation`, whose `key` finds both the
 * title, through `t`, and the description, through `c`. The caller names the elements of each row
 * through `rowIds`.
 */
import { StyleSheet, View } from 'react-native';

import type { ElementIdProps } from '@/components/elementIds/elementIds';
import { Text } from '@/components/Text/Text';
import type { ResponsiveHelpers } from '@/components/theme/responsiveHelpers';
import type { AppTheme } from '@/components/theme/themes';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { CHECK_REPORT_DATA } from '../../checkReportData';

interface IndexLegendProps {
  /**
   * Reaches the outer view through the rest props, as does anything else the caller spreads in
   * beside `rowIds`.
   */
  testID?: string;
  /**
   * Receives the zero-based position as well as the key, so a caller can name rows by either. It
   * runs for each row on each render and should only compute names.
   */
  rowIds: (row: number, key: string) => Partial<Record<'row' | 'title' | 'description', ElementIdProps>>;
}

/** The four ranges of the cheque index, and what each says of a drawer. */
export function IndexLegend({ rowIds, ...ids }: IndexLegendProps) {
  const styles = useThemedStyle(indexLegendStyle);
  const { t, c } = useAppTranslation();

  return (
    <View style={styles.legend} {...ids}>
      {CHECK_REPORT_DATA.cardExplanation.map(({ key, backgroundColor }, index) => {
        // Any of the three may be undefined, and its element is then drawn without ids.
        const { row, title, description } = rowIds(index, key);
        return (
          <View key={key} style={styles.row} {...row}>
            <View style={[styles.mark, { backgroundColor }]} />
            <View style={styles.texts}>
              <Text font="DMSansMedium" {...title}>
                {t(key)}
              </Text>
              <Text variant="xs" color="body500" {...description}>
                {c(key).desc}
              </Text>
            </View>
          </View>
        );
      })}
    </View>
  );
}

/**
 * The mark's border appends two hex digits of opacity to the text colour: '#000000' would become
 * '#00000040', about a quarter opaque. This works only while `primaryText` is a six-digit hex
 * colour.
 */
const indexLegendStyle = ({ colors, radius }: AppTheme, { spacing, responsiveWidth }: ResponsiveHelpers) =>
  StyleSheet.create({
    legend: { marginTop: spacing(16), gap: spacing(12) },
    row: { flexDirection: 'row', gap: spacing(12) },
    mark: {
      width: responsiveWidth(14),
      height: responsiveWidth(14),
      marginTop: spacing(2),
      borderWidth: StyleSheet.hairlineWidth,
      borderColor: `${colors.primaryText}40`,
      borderRadius: radius.md,
    },
    texts: { flex: 1, gap: spacing(2) },
  });
