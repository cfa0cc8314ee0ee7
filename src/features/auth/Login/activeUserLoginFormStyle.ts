import { StyleSheet } from 'react-native';

import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';

export const activeUserLoginFormStyle = (theme: AppTheme, { spacing, responsiveWidth }: ResponsiveHelpers) =>
  StyleSheet.create({
    content: { flexGrow: 1, paddingHorizontal: spacing(theme.spacing.lg) },
    avatar: {
      width: responsiveWidth(80),
      height: responsiveWidth(80),
      marginTop: spacing(theme.spacing.xl),
      marginBottom: spacing(theme.spacing.md),
      alignItems: 'center',
      justifyContent: 'center',
      overflow: 'hidden',
      borderRadius: responsiveWidth(40),
      backgroundColor: theme.colors.body600,
    },
    photo: { width: '100%', height: '100%' },
    passwordLabel: { marginTop: spacing(theme.spacing.xl), marginBottom: spacing(12) },
    chips: { paddingBottom: spacing(theme.spacing.sm), gap: spacing(theme.spacing.sm) },
    chip: {
      height: 44,
      justifyContent: 'center',
      paddingHorizontal: spacing(theme.spacing.md),
      borderWidth: 1,
      borderColor: theme.colors.borderColor,
      borderRadius: 22,
    },
  });
