import { StyleSheet } from 'react-native';

import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';

export const bankApprovalProcessingStyle = (_: AppTheme, { spacing }: ResponsiveHelpers) =>
  StyleSheet.create({
    waiting: { flex: 1, alignItems: 'center', gap: spacing(16), paddingHorizontal: spacing(24) },
    // The disc stands in the very middle, so that the loading overlay's spinner runs round it and not over the text.
    half: { flex: 1, alignSelf: 'stretch' },
  });
