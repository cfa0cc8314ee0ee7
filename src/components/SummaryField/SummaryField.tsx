/*
 * Shows a label above its value, with a line below that separates it from the next row.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '../Text/Text';
import type { AppTheme } from '../theme/themes';
import type { ResponsiveHelpers } from '../theme/useResponsive';
import { useThemedStyle } from '../theme/useThemedStyle';

interface SummaryFieldProps {
  label: string;
  /**
   * Null and undefined show as a dash. The test is `??` rather than `||`, so 0 is still shown as
   * an amount and an empty text stays empty.
   */
  value?: string | number | null;
  /**
   * Drops the line and the bottom padding, as no row follows.
   */
  isLast?: boolean;
}

const summaryFieldStyle = ({ colors }: AppTheme, { spacing, fontScale }: ResponsiveHelpers) =>
  StyleSheet.create({
    row: { paddingVertical: spacing(16), borderBottomWidth: 0.3, borderBottomColor: colors.border },
    lastRow: { paddingTop: spacing(16) },
    label: { lineHeight: fontScale(16), marginBottom: spacing(4) },
    value: { lineHeight: fontScale(20) },
  });

/** One row of a read-only summary. */
export function SummaryField({ label, value, isLast }: SummaryFieldProps) {
  const styles = useThemedStyle(summaryFieldStyle);
  return (
    <View style={isLast ? styles.lastRow : styles.row}>
      <Text variant="xs" color="spunPearl" style={styles.label}>
        {label}
      </Text>
      <Text variant="md" font="DMSansMedium" style={styles.value}>
        {value ?? '-'}
      </Text>
    </View>
  );
}
