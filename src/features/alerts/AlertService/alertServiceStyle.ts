/*
 * Builds the style sheet that the alert service screen and its cards share. Components pass the
 * function itself to useThemedStyle, which uses it as the cache key, so it has to stay one
 * module-level function: a new one per render would be built again each time.
 */
import { StyleSheet } from 'react-native';

import { Palette } from '@/components/theme/palette';
import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';

export function alertServiceStyle({ colors, radius }: AppTheme, { spacing, fontScale }: ResponsiveHelpers) {
  // The frame shared by the banner and the settings button; each adds its own border colour.
  const bordered = { padding: spacing(16), borderWidth: 1, borderRadius: radius.sm };
  // `as const` keeps "row" and "center" as literal types; widened to string, they would not fit
  // the style types.
  const row = { flexDirection: 'row', alignItems: 'center' } as const;

  // In amountCard, a basis of 0 with equal growth gives two cards the same width whatever their
  // text, and one card the full row. The automatic top margin of remark pushes it to the bottom of
  // the card.
  return StyleSheet.create({
    page: { gap: spacing(24), padding: spacing(24), paddingTop: spacing(8) },
    introduction: { lineHeight: fontScale(24) },
    placeholder: { height: spacing(360), borderRadius: radius.sm, backgroundColor: colors.body100 },
    fill: { flex: 1 },

    banner: { ...bordered, gap: spacing(16), borderColor: colors.warning },
    bannerMessage: { ...row, gap: spacing(12) },
    settings: { ...bordered, ...row, gap: spacing(8), borderColor: colors.borderColor },

    thresholds: { gap: spacing(12) },
    pair: { flexDirection: 'row', gap: spacing(12) },
    amountCard: {
      flex: 1,
      flexBasis: 0,
      minHeight: spacing(164),
      gap: spacing(8),
      padding: spacing(16),
      borderRadius: radius.sm,
    },
    figuresInLine: { ...row, flexWrap: 'wrap', gap: spacing(6) },
    figuresStacked: { alignItems: 'flex-start', gap: spacing(4) },
    remark: { marginTop: 'auto' },
    // Yellow and green can be read on neither card without a dark ground of their own.
    trend: {
      ...row,
      maxWidth: '100%',
      gap: spacing(4),
      paddingHorizontal: spacing(6),
      paddingVertical: spacing(3),
      borderRadius: radius.xs,
      backgroundColor: Palette.MADISON,
    },
    shrink: { flexShrink: 1 },

    scoreCard: { overflow: 'hidden', borderRadius: radius.sm },
    scoreContent: { gap: spacing(8), padding: spacing(16) },
    scoreFigures: { ...row, gap: spacing(12) },
    scale: { flexDirection: 'row', justifyContent: 'space-between', marginTop: spacing(4) },
  });
}
