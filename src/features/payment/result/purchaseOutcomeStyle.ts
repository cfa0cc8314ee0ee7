import { StyleSheet } from 'react-native';

import type { AppTheme } from '@/components/theme/themes';

export const purchaseOutcomeStyle = (theme: AppTheme) =>
  StyleSheet.create({
    warning: { borderColor: theme.colors.spunPearl },
    warningDisc: { backgroundColor: theme.colors.spunPearl },
  });
