/*
 * Builds the distances around a section heading from the responsive helpers; the theme is not
 * used.
 */
import { StyleSheet } from 'react-native';

import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';

export const packagePurchaseStyle = (_: AppTheme, { spacing }: ResponsiveHelpers) =>
  StyleSheet.create({
    heading: { gap: spacing(8), marginTop: spacing(24), marginBottom: spacing(12) },
  });
