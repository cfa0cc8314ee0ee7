import { StyleSheet } from 'react-native';

import type { AppTheme } from '../theme/themes';
import type { ResponsiveHelpers } from '../theme/useResponsive';

/** The colour in which the content's own menu icons are drawn, for ours that stand among them. */
export const MENU_ICON_BLUE = '#5A61E6';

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
    title: { flex: 1, marginLeft: spacing(8) },
    pill: {
      paddingHorizontal: spacing(8),
      paddingVertical: spacing(4),
      borderRadius: radius.md,
      backgroundColor: colors.malachite,
    },
  });
