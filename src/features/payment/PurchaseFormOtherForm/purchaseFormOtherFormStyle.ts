/*
 * Sets the gap between the parts of the form's head and a wider margin below it, both through the
 * responsive `spacing` helper.
 */
import { StyleSheet } from 'react-native';

import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';

export const purchaseFormOtherFormStyle = (_: AppTheme, { spacing }: ResponsiveHelpers) =>
  StyleSheet.create({ head: { gap: spacing(16), marginBottom: spacing(20) } });
