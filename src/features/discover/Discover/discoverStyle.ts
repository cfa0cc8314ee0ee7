/*
 * Spaces the Discover page in steps: 24 between sections, 16 inside a section and 12 between
 * cards, each scaled by spacing.
 */
import { StyleSheet } from 'react-native';

import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';

export const discoverStyle = (_: AppTheme, { spacing }: ResponsiveHelpers) =>
  StyleSheet.create({
    page: { gap: spacing(24), paddingHorizontal: spacing(24), paddingVertical: spacing(32) },
    section: { gap: spacing(16) },
    cards: { gap: spacing(12) },
  });
