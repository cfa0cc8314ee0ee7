import { StyleSheet } from 'react-native';

import type { AppTheme } from '../theme/themes';
import type { ResponsiveHelpers } from '../theme/useResponsive';

export const inputStyle = (
  { colors }: AppTheme,
  { spacing, fontScale, responsiveWidth, responsiveHeight }: ResponsiveHelpers,
) =>
  StyleSheet.create({
    row: { flex: 1, flexDirection: 'row' },
    // Two whole lines below the label: scrolled text neither runs under it nor shows half a line.
    multiline: {
      height: fontScale(44),
      lineHeight: fontScale(22),
      marginTop: responsiveHeight(28),
      paddingTop: 0,
      textAlignVertical: 'top',
    },
    // Not quite 0, or iOS would pass no touches to it. Colour alone would not hide what a browser has filled in.
    behindDots: { color: colors.transparent, opacity: 0.02 },
    percentSign: { alignSelf: 'center', marginLeft: spacing(16) },
    afterPercentSign: { paddingLeft: spacing(2) },

    dots: {
      position: 'absolute',
      inset: 0,
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing(4),
      paddingLeft: spacing(16),
      pointerEvents: 'none',
    },
    pin: { height: responsiveHeight(24), flexDirection: 'row', alignSelf: 'flex-start' },
    pinDots: { flexDirection: 'row', alignItems: 'center', gap: 16, pointerEvents: 'none' },
    // Reaches past the dots, to give a finger enough to press.
    pinText: { position: 'absolute', top: -10, bottom: -10, left: 0, width: '100%' },
    dot: { width: responsiveWidth(8), height: responsiveWidth(8), borderRadius: responsiveWidth(12) },
    pinDot: { width: responsiveWidth(20), height: responsiveWidth(20), margin: responsiveWidth(2) },
    failedDot: { borderWidth: 1, borderColor: colors.error },
  });
