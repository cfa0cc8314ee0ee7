/*
 * Builds the styles of both shortcut bars, a wrapping row of pictures and a wrapping grid of
 * tiles.
 */
import { StyleSheet } from 'react-native';

import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';

/**
 * In the grid a third cell would bring the bases to 120% and so wraps. In the row, `minWidth`
 * decides how many shortcuts fit before the next line starts.
 */
export const shortcutBarStyle = ({ radius }: AppTheme, { spacing, fontScale, responsiveHeight }: ResponsiveHelpers) =>
  StyleSheet.create({
    row: { flexDirection: 'row', flexWrap: 'wrap', rowGap: spacing(12) },
    shortcut: { flex: 1, minWidth: responsiveHeight(60), alignItems: 'center', gap: spacing(8) },
    picture: { width: responsiveHeight(56), height: responsiveHeight(56) },
    label: { maxWidth: fontScale(85), lineHeight: fontScale(16) },

    grid: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing(12) },
    // Two share a row, and grow to its edges.
    cell: { flexBasis: '40%', flexGrow: 1 },
    tile: {
      flexGrow: 1,
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing(10),
      minHeight: responsiveHeight(56),
      paddingHorizontal: spacing(12),
      paddingVertical: spacing(6),
      borderRadius: radius.sm,
    },
    tileLabel: { flex: 1, lineHeight: fontScale(18) },
  });
