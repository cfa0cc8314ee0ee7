import { StyleSheet } from 'react-native';

import type { AppTheme } from '../theme/themes';
import type { ResponsiveHelpers } from '../theme/useResponsive';

export const alertMessageStyle = ({ colors, radius }: AppTheme, { spacing, responsiveWidth }: ResponsiveHelpers) =>
  StyleSheet.create({
    container: {
      flexDirection: 'row',
      alignItems: 'center',
      minHeight: responsiveWidth(40),
      marginTop: responsiveWidth(16),
      marginBottom: responsiveWidth(2),
      paddingVertical: spacing(12),
      paddingRight: spacing(24),
      borderWidth: 1,
      borderColor: colors.error,
      borderRadius: radius.sm,
    },
    disc: {
      width: responsiveWidth(40),
      height: responsiveWidth(40),
      borderRadius: responsiveWidth(20),
      marginLeft: spacing(16),
      // A triangle looks centred a little above the middle.
      paddingBottom: 3,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: colors.error,
    },
    texts: { flex: 1, marginLeft: spacing(9) },
    title: { marginBottom: 2 },
    message: { lineHeight: 17 },
    // The cross has a wide margin of its own.
    close: { marginRight: -spacing(16) },
  });
