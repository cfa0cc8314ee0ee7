/*
 * Spaces the dashboard's campaign section and its cards; the line height follows the font scale,
 * as the margins follow the spacing.
 */
import { StyleSheet } from 'react-native';

import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';

export const CampaignsRowStyle = (_: AppTheme, { spacing, fontScale }: ResponsiveHelpers) =>
  StyleSheet.create({
    section: { gap: spacing(16) },
    cover: { marginBottom: spacing(12) },
    spot: { marginTop: spacing(4), lineHeight: fontScale(20) },
  });
