import { StyleSheet } from 'react-native';

import type { AppTheme } from '../theme/themes';
import type { ResponsiveHelpers } from '../theme/useResponsive';

export const infoBoxStyle = (_: AppTheme, { spacing, fontScale }: ResponsiveHelpers) =>
  StyleSheet.create({
    message: { alignItems: 'center', paddingHorizontal: spacing(16) },
    disc: { marginBottom: spacing(16) },
    subTitle: { lineHeight: fontScale(20) },
    buttons: { paddingHorizontal: spacing(24) },
  });
