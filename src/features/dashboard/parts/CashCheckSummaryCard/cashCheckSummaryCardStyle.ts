/*
 * Builds the one style sheet that the cheque summary card, its gauge face and the legend in its
 * sheet share. The components get it through useThemedStyle, which supplies the theme and the
 * responsive helpers.
 */
import { StyleSheet } from 'react-native';

import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';

export function cashCheckSummaryCardStyle({ colors, radius }: AppTheme, responsive: ResponsiveHelpers) {
  const { spacing, fontScale, responsiveWidth, responsiveHeight } = responsive;

  // The automatic top margin of scaleEnds pushes that row to the foot of the face, which works
  // because face fills its parent. The swatch takes both sides from responsiveWidth to stay
  // square. Its border colour gets '40' appended as alpha, so primaryText has to be a six-digit
  // hex colour.
  return StyleSheet.create({
    unpaid: { flexDirection: 'row', marginTop: spacing(4), marginBottom: spacing(12) },
    face: { flex: 1, padding: spacing(16), paddingTop: spacing(12), paddingBottom: responsiveHeight(31) },
    faceTitle: { flexDirection: 'row', alignItems: 'center', gap: spacing(8) },
    performance: { lineHeight: fontScale(16), opacity: 0.85 },
    scaleEnds: { marginTop: 'auto', flexDirection: 'row', justifyContent: 'space-between', opacity: 0.7 },

    explanation: { padding: spacing(16), paddingTop: spacing(8) },
    legend: { marginTop: spacing(20), gap: spacing(16) },
    legendRow: { flexDirection: 'row', gap: spacing(12) },
    legendTexts: { flex: 1, gap: spacing(2) },
    swatch: {
      width: responsiveWidth(14),
      height: responsiveWidth(14),
      marginTop: spacing(2),
      borderRadius: radius.xs,
      borderWidth: StyleSheet.hairlineWidth,
      borderColor: `${colors.primaryText}40`,
    },
  });
}
