import { StyleSheet } from 'react-native';

import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';

export const loginHelpCenterSheetStyle = (theme: AppTheme, { spacing, responsiveWidth }: ResponsiveHelpers) =>
  StyleSheet.create({
    content: { paddingHorizontal: spacing(theme.spacing.md), gap: spacing(12) },
    title: { marginBottom: spacing(theme.spacing.sm) },
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing(theme.spacing.sm),
      padding: spacing(12),
      borderWidth: 1,
      borderColor: theme.colors.borderColor,
      borderRadius: theme.radius.sm,
      backgroundColor: theme.colors.textFieldBaseColor,
    },
    iconBox: {
      width: responsiveWidth(36),
      height: responsiveWidth(36),
      alignItems: 'center',
      justifyContent: 'center',
    },
    rowTitle: { flex: 1 },
  });
