import { StyleSheet } from 'react-native';

import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';

export const textCaptchaStyle = (theme: AppTheme, { spacing, fontScale }: ResponsiveHelpers) =>
  StyleSheet.create({
    container: { marginTop: spacing(12), gap: spacing(theme.spacing.sm) },
    row: { flexDirection: 'row', gap: spacing(12) },
    box: {
      flex: 1,
      height: 48,
      overflow: 'hidden',
      borderWidth: 1,
      borderColor: theme.colors.borderColor,
      borderRadius: theme.radius.sm,
      backgroundColor: theme.colors.textFieldBaseColor,
    },
    picture: { width: '100%', height: '100%' },
    refresh: {
      position: 'absolute',
      top: 0,
      right: 0,
      bottom: 0,
      width: 44,
      alignItems: 'flex-end',
      justifyContent: 'center',
      paddingRight: 6,
    },
    refreshDisc: {
      width: 24,
      height: 24,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 12,
      backgroundColor: theme.colors.primary,
    },
    answer: {
      width: '100%',
      height: '100%',
      paddingHorizontal: spacing(theme.spacing.md),
      borderRadius: theme.radius.sm,
      outlineOffset: -2,
      outlineColor: theme.colors.primary,
      color: theme.colors.primaryText,
      fontFamily: theme.typography.fontFamily.DMSansMedium,
      fontSize: fontScale(theme.typography.fontSize.md),
    },
  });
