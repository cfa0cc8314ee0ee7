/*
 * Builds the styles for the owned packages page, its cards and its operations sheet from the theme
 * and responsive spacing.
 */
import { StyleSheet } from 'react-native';

import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';

/**
 * fill is shared by the product names and the option title, and pushes what follows to the far
 * edge of the row. uses asks for digits of equal width, so that figures such as 4/6 and 0/6 line
 * up from row to row.
 */
export const myPackagesStyle = ({ colors, radius }: AppTheme, { spacing }: ResponsiveHelpers) =>
  StyleSheet.create({
    page: { flex: 1, gap: spacing(16), paddingTop: spacing(12), paddingHorizontal: spacing(24) },
    list: { gap: spacing(12), paddingBottom: spacing(24) },
    card: {
      gap: spacing(16),
      padding: spacing(16),
      borderWidth: 1,
      borderColor: colors.borderColor,
      borderRadius: radius.sm,
      backgroundColor: colors.card,
    },
    head: { gap: spacing(4) },
    products: { gap: spacing(10), paddingTop: spacing(16), borderTopWidth: 1, borderTopColor: colors.borderColor },
    product: { flexDirection: 'row', gap: spacing(12) },
    fill: { flex: 1 },
    uses: { fontVariant: ['tabular-nums'] },
    sheet: { gap: spacing(24), paddingHorizontal: spacing(24) },
    option: {
      flexDirection: 'row',
      alignItems: 'center',
      paddingVertical: spacing(16),
      borderTopWidth: 1,
      borderBottomWidth: 1,
      borderColor: colors.borderColor,
    },
  });
