import { StyleSheet } from 'react-native';

import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';

export const CampaignsRowStyle = ({ colors, radius }: AppTheme, { spacing, fontScale }: ResponsiveHelpers) =>
  StyleSheet.create({
    section: { gap: spacing(16) },
    cover: {
      aspectRatio: 2,
      marginBottom: spacing(12),
      borderRadius: radius.sm,
      overflow: 'hidden',
      backgroundColor: colors.body200,
    },
    spot: { marginTop: spacing(4), lineHeight: fontScale(20) },
  });
