/*
 * Styles the tutorial's tile grid from the theme and the responsive helpers.
 */
import { StyleSheet } from 'react-native';

import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';

/**
 * Two tiles at 45% fit in a row and a third does not, so they wrap in pairs. flexGrow then fills
 * the row, and an odd last tile takes its whole width.
 */
export const creditScoreTutorialStyle = ({ colors, radius }: AppTheme, { spacing }: ResponsiveHelpers) =>
  StyleSheet.create({
    explanations: { gap: spacing(25) },
    tiles: { marginTop: spacing(20), flexDirection: 'row', flexWrap: 'wrap', gap: spacing(12) },
    tile: {
      flexBasis: '45%',
      flexGrow: 1,
      gap: spacing(12),
      padding: spacing(16),
      borderRadius: radius.sm,
      backgroundColor: colors.background,
    },
  });
