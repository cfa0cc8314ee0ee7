/*
 * Builds the styles of the credit question from the current theme and the responsive spacing; the
 * step and its notices each obtain them through useThemedStyle.
 */
import { StyleSheet } from 'react-native';

import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';

export const krsStepStyle = (theme: AppTheme, { spacing }: ResponsiveHelpers) =>
  StyleSheet.create({
    note: { backgroundColor: theme.colors.secondaryBackground, borderColor: theme.colors.borderColor },
    noteIcon: { backgroundColor: theme.colors.primary },
    heading: { marginTop: spacing(theme.spacing.lg), marginBottom: spacing(12) },
  });
