import { StyleSheet } from 'react-native';

import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';

/** A row with a label, and a switch or a radio mark at its end. */
export const settingRowStyle = ({ colors, radius }: AppTheme, { spacing, responsiveHeight }: ResponsiveHelpers) =>
  StyleSheet.create({
    rows: { gap: spacing(8) },
    row: {
      minHeight: responsiveHeight(56),
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing(16),
      paddingHorizontal: spacing(16),
      borderRadius: radius.sm,
      backgroundColor: colors.secondaryBackground,
    },
    label: { flex: 1 },
    disabled: { opacity: 0.5 },
  });
