/*
 * Holds the styles that the product card and its free label have in common.
 */
import { StyleSheet } from 'react-native';

import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';

/**
 * `content` takes the width that the icon leaves, and `title` the width that the free label
 * leaves, so a long title wraps instead of pushing the label out of the row.
 */
export const productCardStyle = ({ colors, radius }: AppTheme, { spacing }: ResponsiveHelpers) =>
  StyleSheet.create({
    frame: { borderRadius: radius.sm },
    inside: { padding: spacing(16) },
    row: { flexDirection: 'row', alignItems: 'flex-start', gap: spacing(12) },
    content: { flex: 1 },
    titleRow: { flexDirection: 'row', alignItems: 'center', gap: spacing(8) },
    title: { flex: 1 },
    gap: { height: spacing(8) },
    freeLabel: {
      paddingHorizontal: spacing(10),
      paddingVertical: spacing(2),
      borderRadius: radius.md,
      backgroundColor: colors.primary,
    },
  });
