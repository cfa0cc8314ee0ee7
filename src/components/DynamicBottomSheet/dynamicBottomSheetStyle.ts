import { StyleSheet } from 'react-native';

import type { AppTheme } from '../theme/themes';
import type { ResponsiveHelpers } from '../theme/useResponsive';

export const dynamicBottomSheetStyle = ({ colors }: AppTheme, { spacing, responsiveWidth }: ResponsiveHelpers) =>
  StyleSheet.create({
    container: { paddingHorizontal: spacing(16) },
    disc: {
      alignSelf: 'center',
      alignItems: 'center',
      justifyContent: 'center',
      width: responsiveWidth(80),
      height: responsiveWidth(80),
      borderRadius: responsiveWidth(40),
      backgroundColor: colors.primary,
    },
    underlined: { textDecorationLine: 'underline' },
  });
