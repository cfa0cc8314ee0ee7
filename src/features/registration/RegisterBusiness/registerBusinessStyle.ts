/*
 * Gives the company page and its cards their styles, worked out from the theme and the helpers for
 * the screen size.
 */
import { StyleSheet } from 'react-native';

import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';

export const ICON_SIZE = 24;

/**
 * A function and not a fixed sheet, because the theme and the screen's measures are known only
 * while drawing; useThemedStyle is given it for that.
 */
export const registerBusinessStyle = (theme: AppTheme, { spacing, responsiveWidth, fontScale }: ResponsiveHelpers) =>
  StyleSheet.create({
    card: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing(12),
      padding: spacing(theme.spacing.md),
      borderRadius: theme.radius.sm,
      backgroundColor: theme.colors.secondaryBackground,
    },
    texts: { flex: 1, gap: spacing(theme.spacing.xs) },
    description: { maxWidth: responsiveWidth(236), lineHeight: fontScale(17) },
    connector: { marginLeft: spacing(theme.spacing.lg) },
    buttons: { gap: spacing(theme.spacing.md) },
  });
