/*
 * Builds the styles of the tab strip from the theme and the responsive spacing. Cells have borders
 * at top and bottom only, and the first and last add the outer side and its round corners, so that
 * the row looks like one frame.
 */
import { StyleSheet } from 'react-native';

import type { AppTheme } from '../theme/themes';
import type { ResponsiveHelpers } from '../theme/useResponsive';

export const scrollableTabsStyle = ({ colors, radius }: AppTheme, { spacing }: ResponsiveHelpers) =>
  StyleSheet.create({
    container: { marginBottom: 16 },
    strip: { paddingRight: spacing(24) },
    cell: {
      padding: 4,
      borderTopWidth: 1,
      borderBottomWidth: 1,
      borderColor: colors.borderColor,
      backgroundColor: colors.body200,
    },
    firstCell: { borderLeftWidth: 1, borderTopLeftRadius: spacing(8), borderBottomLeftRadius: spacing(8) },
    lastCell: { borderRightWidth: 1, borderTopRightRadius: spacing(8), borderBottomRightRadius: spacing(8) },
    tab: { flex: 1, justifyContent: 'center', paddingHorizontal: 16, borderRadius: radius.sm - 2 },
    activeTab: { backgroundColor: colors.background, boxShadow: '0 1px 3px rgba(7, 35, 88, 0.12)' },
  });
