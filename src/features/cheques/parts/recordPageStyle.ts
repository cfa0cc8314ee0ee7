/*
 * Computes a style sheet from the theme's colours and radii and the responsive spacing helper. The
 * values are fixed at the call, so another theme or screen size needs a new call.
 */
import { StyleSheet } from 'react-native';

import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';

/** The detail of a registration, and its history. */
export function recordPageStyle({ colors, radius }: AppTheme, { spacing }: ResponsiveHelpers) {
  // Spread into the box entry below, which adds its own vertical padding.
  const box = { paddingHorizontal: spacing(16), borderRadius: radius.sm, backgroundColor: colors.background };

  // The dot comes out round because its radius of 6 is more than half its side of 11.
  return StyleSheet.create({
    // What scrolls away stops short of the title.
    body: { paddingTop: spacing(8) },
    content: { gap: spacing(12), paddingTop: spacing(8), paddingHorizontal: spacing(24), paddingBottom: spacing(24) },
    sectionTitle: { marginTop: spacing(12) },
    box: { ...box, paddingVertical: spacing(4) },
    historyButton: { backgroundColor: colors.background },
    entryHead: { gap: spacing(8), paddingTop: spacing(12), paddingBottom: spacing(4) },
    change: { flexDirection: 'row', alignItems: 'center', gap: spacing(8) },
    changeText: { flex: 1 },
    dot: { width: 11, height: 11, borderRadius: 6, backgroundColor: colors.orange },
  });
}
