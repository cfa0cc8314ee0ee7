import { StyleSheet } from 'react-native';

import type { AppTheme } from '../theme/themes';
import type { ResponsiveHelpers } from '../theme/useResponsive';

export const resultScreenStyle = ({ colors }: AppTheme, { spacing, responsiveWidth }: ResponsiveHelpers) =>
  StyleSheet.create({
    // The outcome begins where a header's bar would end.
    screen: { flex: 1, paddingTop: 56, gap: spacing(24), paddingHorizontal: spacing(24), paddingBottom: spacing(32) },
    outcome: { flexGrow: 1, gap: spacing(4), paddingHorizontal: spacing(24), paddingTop: spacing(32) },
    disc: {
      alignSelf: 'center',
      width: responsiveWidth(88),
      height: responsiveWidth(88),
      borderRadius: responsiveWidth(44),
      alignItems: 'center',
      justifyContent: 'center',
      marginBottom: spacing(8),
    },
    success: { backgroundColor: colors.malachite },
    error: { backgroundColor: colors.error },
    buttons: { gap: spacing(16) },
    // The touch area reaches 44 points without widening the gaps.
    link: { height: 'auto', paddingHorizontal: 0, paddingVertical: 12, marginVertical: -12 },
    underlined: { textDecorationLine: 'underline' },
  });
