/*
 * Builds the styles of RequestCard from the theme's colours and radii and the responsive spacing.
 */
import { StyleSheet } from 'react-native';

import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';

/**
 * `tagOnDark` replaces nothing but the background, so it has to follow `tag` in a style array. In
 * the top row `fill` gives the name whatever the tag leaves, and the tag stops at half the width,
 * so a long report name cannot squeeze the party out.
 */
export const requestCardStyle = ({ colors, radius }: AppTheme, { spacing }: ResponsiveHelpers) =>
  StyleSheet.create({
    touchable: { borderRadius: radius.sm },
    card: {
      minHeight: 120,
      justifyContent: 'space-between',
      gap: spacing(4),
      paddingHorizontal: spacing(16),
      paddingVertical: spacing(14),
      borderRadius: radius.sm,
    },
    top: { flexDirection: 'row', alignItems: 'flex-start', gap: spacing(8) },
    bottom: { flexDirection: 'row', alignItems: 'flex-end', gap: spacing(8) },
    fill: { flex: 1 },
    tag: {
      maxWidth: '50%',
      paddingHorizontal: spacing(8),
      paddingVertical: spacing(4),
      borderRadius: radius.sm,
      backgroundColor: colors.primary,
    },
    tagOnDark: { backgroundColor: 'rgba(255, 255, 255, 0.18)' },
    lines: { flex: 1, gap: spacing(4) },
    timeLine: { flexDirection: 'row', alignItems: 'center' },
    // Red cannot be read on navy.
    plate: {
      paddingHorizontal: spacing(6),
      paddingVertical: 2,
      borderRadius: radius.xs,
      backgroundColor: colors.background,
    },
  });
