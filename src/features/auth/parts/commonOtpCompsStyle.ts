import { StyleSheet } from 'react-native';

import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';

export const commonOtpCompsStyle = (theme: AppTheme, { spacing, fontScale }: ResponsiveHelpers) =>
  StyleSheet.create({
    container: { flexGrow: 1 },
    explanation: { marginTop: spacing(theme.spacing.sm), lineHeight: fontScale(22) },
    boxes: { marginTop: spacing(theme.spacing.xl) },
  });
