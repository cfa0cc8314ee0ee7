/*
 * Sizes and colours for the owned package cards, built from the theme and the screen's measures.
 * `individual` and `commercial` are looked up by login type and are laid over the shared `card`.
 */
import { StyleSheet } from 'react-native';

import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';

import { stripCard } from '../stripCard';

/**
 * `head` grows into the spare height of a card, which pushes the bar and the line to the bottom.
 * `fill` takes the track's height by flex, while its width comes from the percentage set in the
 * card.
 */
export const ownedPackageCardStyle = (
  theme: AppTheme,
  { width, spacing, fontScale, responsiveWidth }: ResponsiveHelpers,
) =>
  StyleSheet.create({
    card: { ...stripCard(theme), gap: spacing(8) },
    individual: { width: responsiveWidth(163), minHeight: responsiveWidth(148), padding: spacing(12) },
    commercial: { width: width - 2 * spacing(24), minHeight: responsiveWidth(134), padding: spacing(16) },
    head: { flexGrow: 1, flexDirection: 'row', gap: spacing(8) },
    titles: { flex: 1, gap: spacing(2) },
    attention: { paddingTop: spacing(2) },
    // Keeps the bars of neighbouring cards level, however their texts break.
    threeLines: { lineHeight: fontScale(18), minHeight: 3 * fontScale(18) },
    progress: { flexDirection: 'row', alignItems: 'center', gap: spacing(8) },
    track: { flex: 1, height: 6, borderRadius: 3, overflow: 'hidden', backgroundColor: theme.colors.body300 },
    fill: { flex: 1, borderRadius: 3, backgroundColor: theme.colors.primary },
    fillEnding: { backgroundColor: theme.colors.orange },
  });
