/*
 * Builds the styles that the sample page and its cards share, from the theme and the scaling
 * helpers.
 */
import { StyleSheet } from 'react-native';

import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';

/**
 * `pointer` is a square turned on its corner, with its centre on the top edge of `advice`, so that
 * only its upper half stands out. Unscaled, its centre is 26 + 6 = 32 from the left, which is also
 * the middle of the numbered disc: 16 of padding and half of 32. A change to the padding or the
 * disc has to move it too. `advice` must follow `row` in a style list for its smaller gap to win.
 */
export const financialFitTutorialWithAIStyle = (
  { colors, radius }: AppTheme,
  { spacing, fontScale }: ResponsiveHelpers,
) =>
  StyleSheet.create({
    page: { gap: spacing(24), padding: spacing(24), paddingTop: spacing(8) },
    lead: { lineHeight: fontScale(24) },
    line: { lineHeight: fontScale(20) },
    fill: { flex: 1 },
    shrinking: { flexShrink: 1 },
    stack: { gap: spacing(12) },
    texts: { gap: spacing(4) },
    row: { flexDirection: 'row', alignItems: 'center', gap: spacing(16) },
    darkCard: { gap: spacing(16), padding: spacing(20), borderRadius: radius.sm },
    scores: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: spacing(16) },
    secondScore: { flexDirection: 'row', alignItems: 'center', gap: spacing(8) },
    suggestions: { gap: spacing(24) },
    card: { gap: spacing(12), padding: spacing(16), borderRadius: radius.sm, backgroundColor: colors.background },
    pill: {
      paddingHorizontal: spacing(12),
      paddingVertical: spacing(4),
      borderRadius: radius.xl,
      backgroundColor: colors.body600,
    },
    advice: { gap: spacing(12), padding: spacing(16), borderRadius: radius.sm, backgroundColor: colors.primary },
    pointer: {
      position: 'absolute',
      top: -spacing(6),
      left: spacing(26),
      width: spacing(12),
      height: spacing(12),
      transform: [{ rotate: '45deg' }],
      backgroundColor: colors.primary,
    },
  });
