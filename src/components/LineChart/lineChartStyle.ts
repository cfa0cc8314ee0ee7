import { StyleSheet } from 'react-native';

import type { AppTheme } from '../theme/themes';
import type { ResponsiveHelpers } from '../theme/useResponsive';

export const LABEL_WIDTH = 46;
const DOT_REACH = 25;

export const lineChartStyle = (_: AppTheme, { spacing, responsiveWidth, responsiveHeight }: ResponsiveHelpers) =>
  StyleSheet.create({
    box: { borderRadius: spacing(8), paddingBottom: spacing(12) },
    heading: { paddingHorizontal: spacing(30) },
    canvas: { alignSelf: 'center', userSelect: 'none' },
    dotArea: {
      position: 'absolute',
      height: 2 * DOT_REACH,
      marginTop: -DOT_REACH,
      borderRadius: DOT_REACH,
    },
    labelArea: {
      position: 'absolute',
      bottom: 0,
      height: responsiveHeight(60),
      alignItems: 'center',
      justifyContent: 'flex-end',
      borderRadius: 8,
    },
    label: {
      width: responsiveWidth(LABEL_WIDTH),
      height: responsiveHeight(40),
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 8,
    },
    shortLabel: { height: responsiveHeight(16), marginBottom: responsiveHeight(20), borderRadius: 4 },
    selectedLabel: { backgroundColor: '#272DB4' },
    value: { position: 'absolute', top: responsiveHeight(40), pointerEvents: 'none' },
    bubble: {
      position: 'absolute',
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 8,
      borderWidth: 1,
      borderColor: '#E4E4E9',
      pointerEvents: 'none',
    },
  });
