/*
 * Builds the styles for a row of info cards and for the advice box of the warning sheet from the
 * current theme and responsive spacing.
 */
import { StyleSheet } from 'react-native';

import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';

/**
 * adviceText takes flex: 1 so that a long text wraps in the width left beside the icon.
 */
export const individualPackageDetailStyle = ({ colors, radius }: AppTheme, { spacing }: ResponsiveHelpers) =>
  StyleSheet.create({
    infoCards: { flexDirection: 'row', justifyContent: 'space-between', marginBottom: spacing(8) },
    advice: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing(12),
      marginTop: spacing(16),
      marginHorizontal: spacing(24),
      padding: spacing(16),
      borderRadius: radius.sm,
      backgroundColor: colors.secondaryBackground,
    },
    adviceText: { flex: 1 },
  });
