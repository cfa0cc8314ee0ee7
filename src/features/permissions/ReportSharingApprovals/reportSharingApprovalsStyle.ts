/*
 * Builds the hub's styles from the theme, with padding that goes through the responsive spacing
 * and cards in the text field's base colour.
 */
import { StyleSheet } from 'react-native';

import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';

export const reportSharingApprovalsStyle = ({ colors }: AppTheme, { spacing }: ResponsiveHelpers) =>
  StyleSheet.create({
    page: { paddingHorizontal: spacing(24), paddingVertical: spacing(16) },
    card: { backgroundColor: colors.textFieldBaseColor },
  });
