/*
 * Holds the measures and styles shared by the card, its corner, the gauge and the moving cover.
 * Heights of the scale are design values that pass through `responsiveHeight`, while the knob and
 * the toggle keep fixed sizes. Layers of the gauge stand on its lower edge, so their heights are
 * measured upwards from there.
 */
import { StyleSheet } from 'react-native';

import { Palette } from '../theme/palette';
import type { AppTheme } from '../theme/themes';
import type { ResponsiveHelpers } from '../theme/useResponsive';

/**
 * The dividers are drawn at twice this height, so half of a divider rises above the bar.
 */
export const BAR_HEIGHT = 16;
export const MARKER_HEIGHT = 67;
/**
 * Shared by the glow and the upper mask. The mask stands on top of the lower one, so before
 * scaling the cover is 100 + 16 = 116 high and reaches past the glow.
 */
const GLOW_HEIGHT = 100;
export const KNOB_SIZE = 20;
/**
 * Half of it, 22, reaches up into the card. The room adds 4 to that, which makes 26.
 */
const TOGGLE_SIZE = 44;
/** Under the gauge of a card that folds, so that the toggle never hides a high score's marker. */
export const TOGGLE_ROOM = TOGGLE_SIZE / 2 + 4;

/**
 * It sets no height: the cover takes the sum of its two masks, and the line takes its height from
 * elsewhere or has none.
 */
const FOOT = { position: 'absolute', left: 0, right: 0, bottom: 0 } as const;

export function gradientProgressCardStyle({ colors, radius, typography }: AppTheme, responsive: ResponsiveHelpers) {
  const { spacing, fontScale, responsiveWidth, responsiveHeight } = responsive;

  // The knob's centre lies on the bar's upper edge: with a bar of 16, its bottom is 16 - 10 = 6
  // and its middle 6 + 10 = 16.
  return StyleSheet.create({
    body: { overflow: 'hidden', borderRadius: radius.sm },
    // Keeps its own height in a body that is folded to less.
    foldingPanel: { position: 'absolute', top: 0, left: 0, right: 0, paddingHorizontal: responsiveHeight(16) },
    content: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },

    gauge: { overflow: 'hidden', borderBottomLeftRadius: radius.sm, borderBottomRightRadius: radius.sm },
    glow: { ...FOOT, height: responsiveHeight(GLOW_HEIGHT) },
    bar: { ...FOOT, height: responsiveHeight(BAR_HEIGHT) },
    cover: FOOT,
    upperMask: { height: responsiveHeight(GLOW_HEIGHT) },
    lowerMask: { height: responsiveHeight(BAR_HEIGHT) },
    line: FOOT,
    // Tells the marker from the dividers, and stands out on every colour of the bar.
    knob: {
      position: 'absolute',
      zIndex: 1,
      left: -KNOB_SIZE / 2,
      bottom: responsiveHeight(BAR_HEIGHT) - KNOB_SIZE / 2,
      width: KNOB_SIZE,
      height: KNOB_SIZE,
      borderWidth: 5,
      borderRadius: KNOB_SIZE / 2,
      borderColor: Palette.WHITE,
      backgroundColor: Palette.MADISON,
      boxShadow: `0 0 0 3px ${Palette.MADISON}`,
    },

    corner: { position: 'absolute', top: spacing(16), right: spacing(16), alignItems: 'flex-end', gap: spacing(2) },
    cornerText: { fontSize: fontScale(typography.fontSize.xxs), color: colors.spunPearl },
    change: { flexDirection: 'row', alignItems: 'center', gap: spacing(4) },
    littleChart: { width: responsiveWidth(32), height: responsiveWidth(16) },

    toggle: {
      position: 'absolute',
      right: spacing(16),
      bottom: -TOGGLE_SIZE / 2,
      width: TOGGLE_SIZE,
      height: TOGGLE_SIZE,
      borderRadius: TOGGLE_SIZE / 2,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: colors.primary,
    },
  });
}
