/*
 * Styles the campaign list and its cards. The page's gap separates the cards and the heading,
 * which adds a margin of its own.
 */
import { StyleSheet } from 'react-native';

import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';

/**
 * `ended` is laid over `card` and fades everything in it.
 */
export const campaignsStyle = ({ colors, radius }: AppTheme, { spacing, fontScale }: ResponsiveHelpers) =>
  StyleSheet.create({
    page: { gap: spacing(16), paddingHorizontal: spacing(24), paddingVertical: spacing(32) },
    title: { marginBottom: spacing(8) },
    card: { gap: spacing(8), padding: spacing(16), borderRadius: radius.sm, backgroundColor: colors.background },
    ended: { opacity: 0.5 },
    cover: { marginBottom: spacing(8) },
    spot: { lineHeight: fontScale(20) },
  });
