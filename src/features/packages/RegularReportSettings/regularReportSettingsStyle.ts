/*
 * Builds the styles for the report calendar and for the notice about used-up changes, both framed
 * by the same box.
 */
import { StyleSheet } from 'react-native';

import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';

export const regularReportSettingsStyle = ({ colors, radius }: AppTheme, { spacing }: ResponsiveHelpers) => {
  const box = { padding: spacing(16), borderWidth: 1, borderColor: colors.borderColor, borderRadius: radius.sm };
  // Specific paddings win over the general one from box, so the notice keeps 16 at the sides but
  // 12 above and below. Figures of equal width keep the dates aligned from row to row.
  return StyleSheet.create({
    notice: { ...box, flexDirection: 'row', alignItems: 'center', gap: spacing(8), paddingVertical: spacing(12) },
    calendar: { ...box, paddingBottom: spacing(4), backgroundColor: colors.card },
    heading: { marginBottom: spacing(12) },
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing(8),
      minHeight: spacing(48),
      borderTopWidth: 1,
      borderTopColor: colors.borderColor,
    },
    fill: { flex: 1 },
    date: { fontVariant: ['tabular-nums'] },
    mark: { width: spacing(20) },
  });
};
