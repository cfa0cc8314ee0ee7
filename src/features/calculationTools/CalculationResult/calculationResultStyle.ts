/*
 * Builds the styles of the calculation result page from the theme and the responsive helpers.
 * Distances pass through spacing, and the widest bar through responsiveWidth, so the layout
 * follows the screen, while colours and corner radii come from the theme. The large panel and the
 * small cards share one panel look, so a change to that look reaches both.
 */
import { StyleSheet } from 'react-native';

import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';

/**
 * Fixed rather than scaled. The track and its fill share it, and half of it, 5, as corner radius
 * gives both the same round ends.
 */
const BAR_HEIGHT = 10;

export function calculationResultStyle({ colors, radius, dark }: AppTheme, responsive: ResponsiveHelpers) {
  const { spacing, fontScale, responsiveWidth } = responsive;
  // Spread first in panel and miniCard, so a key written after it wins. It has no gap, because the
  // two differ there: spacing(16) against spacing(4).
  const panel = {
    padding: spacing(16),
    borderWidth: 1,
    borderColor: colors.borderColor,
    borderRadius: radius.sm,
    backgroundColor: colors.card,
  };

  // The left transformOrigin keeps the start of barFill in place when the bar is scaled. A
  // flexBasis of 0 gives the miniCards equal widths whatever their texts.
  return StyleSheet.create({
    fill: { flex: 1 },
    content: { flexGrow: 1 },
    figures: { gap: spacing(16), paddingHorizontal: spacing(24), paddingTop: spacing(16) },
    panel: { ...panel, gap: spacing(16) },
    row: { flexDirection: 'row', alignItems: 'center', gap: spacing(12) },
    stack: { gap: spacing(4) },
    caption: { marginTop: spacing(12) },

    track: {
      flex: 1,
      maxWidth: responsiveWidth(280),
      height: BAR_HEIGHT,
      borderRadius: BAR_HEIGHT / 2,
      // The fill ends nearly black, and needs a light track in both themes.
      backgroundColor: dark ? colors.body500 : colors.body300,
    },
    barFill: { height: BAR_HEIGHT, borderRadius: BAR_HEIGHT / 2, overflow: 'hidden', transformOrigin: 'left center' },

    miniCards: { flexDirection: 'row', gap: spacing(16) },
    miniCard: { ...panel, flex: 1, flexBasis: 0, gap: spacing(4) },
    miniIcon: { alignSelf: 'flex-start', marginBottom: spacing(8) },

    disclaimer: { flexDirection: 'row', gap: spacing(8) },
    centred: { alignItems: 'center' },
    smallText: { flex: 1, lineHeight: fontScale(17) },

    products: {
      flexGrow: 1,
      gap: spacing(16),
      padding: spacing(24),
      paddingTop: spacing(40),
      borderTopLeftRadius: radius.lg,
      borderTopRightRadius: radius.lg,
      backgroundColor: colors.secondaryBackground,
    },
    productButton: { borderRadius: radius.sm },
    product: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing(16),
      padding: spacing(16),
      minHeight: spacing(104),
      borderRadius: radius.sm,
    },
    productTexts: { flex: 1, gap: spacing(8) },
    productTitle: { flexDirection: 'row', alignItems: 'center', gap: spacing(8) },
  });
}
