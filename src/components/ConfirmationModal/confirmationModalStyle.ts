import { StyleSheet } from 'react-native';

import type { AppTheme } from '../theme/themes';
import type { ResponsiveHelpers } from '../theme/useResponsive';

export const confirmationModalStyle = ({ colors }: AppTheme, { spacing, pixelRatioScale }: ResponsiveHelpers) =>
  StyleSheet.create({
    container: { paddingHorizontal: spacing(24) },
    disc: {
      alignSelf: 'center',
      alignItems: 'center',
      justifyContent: 'center',
      width: pixelRatioScale(70),
      height: pixelRatioScale(70),
      borderRadius: pixelRatioScale(35),
      marginBottom: spacing(16),
      backgroundColor: colors.primary,
    },
    description: {
      alignSelf: 'center',
      width: pixelRatioScale(250),
      maxWidth: '100%',
      marginTop: spacing(8),
      marginBottom: spacing(24),
    },
    cancelLink: { minHeight: 44, marginTop: spacing(8), alignItems: 'center', justifyContent: 'center' },
    underlined: { textDecorationLine: 'underline' },
  });
