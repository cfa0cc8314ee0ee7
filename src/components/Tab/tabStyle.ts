/*
 * Styles the tab bar from the theme and the screen's size. The indicator is positioned absolutely,
 * so it takes no room from the tabs that share the row.
 */
import { StyleSheet } from 'react-native';

import type { AppTheme } from '../theme/themes';
import type { ResponsiveHelpers } from '../theme/useResponsive';

/**
 * A tab 48 points high with margins of -4 makes the row 40 high, and the bar's padding brings it
 * back to 48.
 */
export const tabStyle = ({ colors, radius }: AppTheme, { spacing, responsiveHeight }: ResponsiveHelpers) =>
  StyleSheet.create({
    bar: { padding: 4, borderRadius: radius.sm + 4, backgroundColor: colors.body200 },
    row: { flexDirection: 'row' },
    indicator: {
      position: 'absolute',
      top: 0,
      bottom: 0,
      borderRadius: radius.sm,
      backgroundColor: colors.background,
      boxShadow: '0 1px 3px rgba(7, 35, 88, 0.12)',
    },
    // The touch area takes in the bar's rim.
    tab: {
      flex: 1,
      height: Math.max(responsiveHeight(48), 44),
      marginVertical: -4,
      paddingHorizontal: spacing(8),
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: radius.sm,
    },
  });
