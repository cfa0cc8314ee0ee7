import { StyleSheet } from 'react-native';

import type { AppTheme } from '../theme/themes';
import type { ResponsiveHelpers } from '../theme/useResponsive';

export const infoBoxStyle = (_: AppTheme, { spacing, fontScale }: ResponsiveHelpers) =>
  StyleSheet.create({
    message: { alignItems: 'center', paddingHorizontal: spacing(16) },
    disc: { marginBottom: spacing(16) },
    sm: { lineHeight: fontScale(20) },
    md: { lineHeight: fontScale(22) },
    buttons: { marginTop: spacing(24), paddingHorizontal: spacing(24) },
  });
