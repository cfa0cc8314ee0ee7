/*
 * Builds the styles for a gauge card's frame and texts, used by the card of the country's average
 * among others.
 */
import { StyleSheet } from 'react-native';

import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';

/**
 * Hidden overflow cuts the contents to the rounded corners. The title can shrink, which leaves
 * room for its neighbours in the row, and the link's automatic margin pushes it to the far end.
 */
export function gaugeCardStyle({ radius }: AppTheme, responsive: ResponsiveHelpers) {
  const { spacing, fontScale, responsiveWidth, responsiveHeight } = responsive;

  return StyleSheet.create({
    card: { height: responsiveHeight(192), overflow: 'hidden', borderRadius: radius.sm },
    content: { paddingHorizontal: spacing(16), paddingTop: responsiveHeight(16) },
    titleRow: { flexDirection: 'row', alignItems: 'center', gap: spacing(4) },
    title: { flexShrink: 1, maxWidth: responsiveWidth(294) },
    link: { marginLeft: 'auto', paddingLeft: spacing(4) },
    figureRow: { flexDirection: 'row', alignItems: 'baseline' },
    figure: { fontSize: fontScale(52), lineHeight: fontScale(62), letterSpacing: -1 },
  });
}
