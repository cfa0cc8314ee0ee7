/*
 * Builds the styles of the device page from the theme's colours and radii and the responsive
 * spacing. The automatic top margin pushes the failed-login block to the bottom when there is room
 * to spare, and the shrinking name leaves space for the badge in its row.
 */
import { StyleSheet } from 'react-native';

import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';

export const activeDeviceInfoStyle = ({ colors, radius }: AppTheme, { spacing }: ResponsiveHelpers) =>
  StyleSheet.create({
    card: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing(16),
      padding: spacing(16),
      borderRadius: radius.sm,
      backgroundColor: colors.secondaryBackground,
    },
    icon: {
      width: spacing(56),
      height: spacing(56),
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: radius.sm,
      backgroundColor: colors.background,
    },
    texts: { flex: 1, gap: spacing(4) },
    nameRow: { flexDirection: 'row', alignItems: 'center', gap: spacing(8) },
    name: { flexShrink: 1 },
    failedLogin: { marginTop: 'auto', alignItems: 'center', gap: spacing(4), paddingVertical: spacing(8) },
  });
