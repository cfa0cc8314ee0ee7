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
    // A triangle looks centred a little above the middle.
    disc: { marginLeft: spacing(16), paddingBottom: 3 },
    texts: { flex: 1, marginLeft: spacing(9) },
    title: { marginBottom: 2 },
    message: { lineHeight: 17 },
    // The cross has a wide margin of its own.
    close: { marginRight: -spacing(16) },
  });
