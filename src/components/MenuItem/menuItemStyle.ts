import { StyleSheet } from 'react-native';

import type { AppTheme } from '../theme/themes';
import type { ResponsiveHelpers } from '../theme/useResponsive';

export const menuItemStyle = ({ colors, radius }: AppTheme, { spacing }: ResponsiveHelpers) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing(8),
      padding: spacing(16),
      marginBottom: spacing(8),
      borderRadius: radius.sm,
      backgroundColor: colors.background,
    },
    title: { flex: 1, marginLeft: spacing(4) },
    pill: {
      paddingHorizontal: spacing(8),
      paddingVertical: spacing(4),
      borderRadius: radius.md,
      backgroundColor: colors.malachite,
    },
  });
