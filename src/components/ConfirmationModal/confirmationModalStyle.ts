import { StyleSheet } from 'react-native';

import type { AppTheme } from '../theme/themes';
import type { ResponsiveHelpers } from '../theme/useResponsive';

export const confirmationModalStyle = (_: AppTheme, { spacing, pixelRatioScale }: ResponsiveHelpers) =>
  StyleSheet.create({
    container: { paddingHorizontal: spacing(24) },
    disc: { width: pixelRatioScale(70), height: pixelRatioScale(70), marginBottom: spacing(16) },
    description: {
      alignSelf: 'center',
      width: pixelRatioScale(250),
      maxWidth: '100%',
      marginTop: spacing(8),
      marginBottom: spacing(24),
    },
    cancelLink: { minHeight: 44, marginTop: spacing(8), alignItems: 'center', justifyContent: 'center' },
  });
