/*
 * Builds the styles of the tooltip's overlay, bubble and arrow. The arrow has no content: its
 * coloured top border between two transparent side borders forms a triangle that points down.
 */
import { StyleSheet } from 'react-native';

import type { AppTheme } from '../theme/themes';
import type { ResponsiveHelpers } from '../theme/useResponsive';

export function tooltipStyle({ colors, radius, dark }: AppTheme, responsive: ResponsiveHelpers) {
  // The bubble's `maxWidth` leaves `spacing(16)` on both sides, the same margin that `Tooltip`
  // keeps when it places the bubble.
  const { width, spacing, responsiveWidth, responsiveHeight } = responsive;
  // Shared by the bubble and the arrow, so that they look like one shape.
  const ground = dark ? colors.body300 : colors.background;

  return StyleSheet.create({
    overlay: { flex: 1, backgroundColor: 'rgba(0, 0, 0, 0.5)' },
    bubble: {
      position: 'absolute',
      top: responsiveHeight(50),
      minWidth: responsiveWidth(50),
      maxWidth: width - 2 * spacing(16),
      padding: spacing(16),
      borderRadius: radius.md,
      backgroundColor: ground,
      boxShadow: '0 4px 16px rgba(0, 0, 0, 0.2)',
    },
    arrow: {
      position: 'absolute',
      bottom: -responsiveHeight(5),
      borderTopWidth: responsiveHeight(5),
      borderLeftWidth: responsiveWidth(5),
      borderRightWidth: responsiveWidth(5),
      borderTopColor: ground,
      borderLeftColor: colors.transparent,
      borderRightColor: colors.transparent,
    },
  });
}
