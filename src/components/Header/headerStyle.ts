/*
 * Styles the bar, the title that stands still and the one that hangs under the header and
 * collapses on scrolling. The collapsing title also reads numbers from here for its movement.
 */
import { StyleSheet } from 'react-native';

import type { AppTheme } from '../theme/themes';
import type { ResponsiveHelpers } from '../theme/useResponsive';

/**
 * Where the title is scaled instead of resized, the ratio of the two sizes is the final scale: 18
 * / 24 = 0.75.
 */
export const TITLE_SIZE = 24;
/** Of a title that stands in the bar. */
export const COLLAPSED_SIZE = 18;
/** Widens the back arrow's touch area to 44 points without moving it. */
const BACK_SLOP = 10;

export function headerStyle({ colors, typography }: AppTheme, responsive: ResponsiveHelpers) {
  const { spacing, responsiveWidth, responsiveHeight, isLow } = responsive;

  // `titleHook.paddingTop` enters the calculation of the title's resting centre, so it must stay a
  // number. Scaling from the left centre keeps that centre in place.
  return StyleSheet.create({
    container: { width: '100%', paddingHorizontal: spacing(24), zIndex: 1 },
    bar: { height: 56, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: spacing(8) },
    backButton: { padding: BACK_SLOP, margin: -BACK_SLOP },
    remainingArea: { flex: 1, pointerEvents: 'none' },
    logoLayer: { ...StyleSheet.absoluteFill, paddingTop: 2, alignItems: 'center', pointerEvents: 'none' },
    logo: { width: responsiveWidth(78), height: responsiveHeight(56) },
    title: { fontFamily: typography.fontFamily.SpaceGroteskSemiBold, color: colors.accentText },
    stillTitle: isLow ? { fontSize: COLLAPSED_SIZE } : { marginTop: spacing(4), fontSize: TITLE_SIZE },
    titleHook: { position: 'absolute', top: '100%', left: spacing(24), paddingTop: spacing(4), pointerEvents: 'none' },
    hangingTitle: { fontSize: TITLE_SIZE, transformOrigin: 'left center' },
  });
}
