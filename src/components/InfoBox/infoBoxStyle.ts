import { StyleSheet } from 'react-native';

import type { AppTheme } from '../theme/themes';
import type { ResponsiveHelpers } from '../theme/useResponsive';

export const infoBoxStyle = (_: AppTheme, { spacing, responsiveWidth, fontScale }: ResponsiveHelpers) =>
  StyleSheet.create({
    message: { alignItems: 'center', paddingHorizontal: spacing(16) },
    disc: {
      width: responsiveWidth(80),
      height: responsiveWidth(80),
      borderRadius: responsiveWidth(40),
      alignItems: 'center',
      justifyContent: 'center',
      marginBottom: spacing(16),
    },
    subTitle: { lineHeight: fontScale(20) },
    buttons: { paddingHorizontal: spacing(24) },
    textButtonLabel: { textDecorationLine: 'underline' },
  });
