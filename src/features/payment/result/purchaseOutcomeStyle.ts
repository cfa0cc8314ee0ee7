import { StyleSheet } from 'react-native';

import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';

export const purchaseOutcomeStyle = (theme: AppTheme, { spacing, fontScale }: ResponsiveHelpers) =>
  StyleSheet.create({
    screen: { flex: 1, paddingHorizontal: theme.spacing.lg, paddingBottom: spacing(24) },
    outcome: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingVertical: spacing(48) },
    description: { lineHeight: fontScale(22) },
    warning: { borderColor: theme.colors.spunPearl, marginBottom: theme.spacing.md },
    warningDisc: { backgroundColor: theme.colors.spunPearl },
  });
