import { StyleSheet } from 'react-native';

import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';

export const loginStyle = (theme: AppTheme, { spacing, fontScale }: ResponsiveHelpers) =>
  StyleSheet.create({
    content: { flexGrow: 1, paddingHorizontal: spacing(theme.spacing.lg) },
    description: { marginTop: spacing(theme.spacing.sm), lineHeight: fontScale(22) },
    links: { flexDirection: 'row', justifyContent: 'space-between', marginTop: -spacing(theme.spacing.sm) },
    register: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: spacing(6),
    },
  });
