/*
 * Holds the layout that the sharing pages and their parts have in common.
 */
import { StyleSheet } from 'react-native';

import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';

/**
 * The theme is unused but keeps its place as first argument. `flexGrow` on `cards` lets a short or
 * empty list still fill the height.
 */
export const sharingPageStyle = (_: AppTheme, { spacing }: ResponsiveHelpers) =>
  StyleSheet.create({
    fill: { flex: 1 },
    heading: { gap: spacing(8), paddingHorizontal: spacing(24), paddingTop: spacing(4), paddingBottom: spacing(16) },
    tabs: { paddingHorizontal: spacing(24), paddingBottom: spacing(16) },
    cards: { flexGrow: 1, gap: spacing(12), paddingHorizontal: spacing(24), paddingBottom: spacing(24) },
    body: { gap: spacing(16), paddingHorizontal: spacing(24), paddingVertical: spacing(16) },
    form: { gap: spacing(16), paddingHorizontal: spacing(24), paddingBottom: spacing(16) },
  });
