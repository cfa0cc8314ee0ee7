/*
 * Draws a list of labels with their values, one below the other, and highlights the values that
 * have changed. The caller prepares the rows; only the labels are translated here, while the
 * values appear as they are given.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text/Text';
import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

export interface LabelledRow {
  /**
   * Must be unique within the list: it is React's key and also ends the identifiers of both texts.
   */
  key: string;
  /** A content key, or a plain text. */
  label: string;
  value: string;
  isChanged?: boolean;
}

/** The rows of a registration's detail and of its history. `owner` begins their identifiers. */
export function LabelledRows({ owner, rows }: { owner: string; rows: LabelledRow[] }) {
  const styles = useThemedStyle(labelledRowsStyle);
  const { t } = useAppTranslation();

  // The rows come back without a wrapper, so the host's layout applies to them directly. The line
  // is drawn above every row but the first, which keeps it between rows only.
  return rows.map(({ key, label, value, isChanged }, index) => (
    <View key={key} style={[styles.row, index > 0 && styles.ruled]}>
      <Text testID={`${owner}_infoLabel_${key}`} variant="xs" color="body500">
        {t(label)}
      </Text>
      <Text testID={`${owner}_infoValue_${key}`} font="DMSansMedium" color={isChanged ? 'orange' : 'primaryText'}>
        {value}
      </Text>
    </View>
  ));
}

const labelledRowsStyle = ({ colors }: AppTheme, { spacing }: ResponsiveHelpers) =>
  StyleSheet.create({
    row: { gap: spacing(4), paddingVertical: spacing(12) },
    ruled: { borderTopWidth: 1, borderTopColor: colors.borderColor },
  });
