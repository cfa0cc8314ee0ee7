/*
 * Gives the settings page its padding and gaps, all scaled by `spacing`, and lets it grow to fill
 * the free height around it.
 */
import { StyleSheet } from 'react-native';

import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';

export const createFinancialAlertStyle = (_: AppTheme, { spacing }: ResponsiveHelpers) =>
  StyleSheet.create({
    page: {
      flexGrow: 1,
      gap: spacing(16),
      paddingHorizontal: spacing(24),
      paddingTop: spacing(8),
      paddingBottom: spacing(24),
    },
    notices: { gap: spacing(16) },
  });
