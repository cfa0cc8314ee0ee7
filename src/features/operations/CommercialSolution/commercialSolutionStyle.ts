/*
 * Styles shared by the solutions page, the strip's section and the single card. The card has a
 * minimum height, and the two flexGrow values let its gradient fill a taller touchable, with the
 * spare room going between title and description.
 */
import { StyleSheet } from 'react-native';

import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';

export const commercialSolutionStyle = ({ radius }: AppTheme, { spacing, responsiveWidth }: ResponsiveHelpers) =>
  StyleSheet.create({
    page: { padding: spacing(24) },
    section: { gap: spacing(16) },
    column: { gap: spacing(12) },
    grow: { flexGrow: 1 },
    card: {
      flexGrow: 1,
      justifyContent: 'space-between',
      gap: spacing(8),
      minHeight: responsiveWidth(110),
      padding: spacing(16),
      borderRadius: radius.sm,
    },
    topLine: { flexDirection: 'row', alignItems: 'center', gap: spacing(12) },
    title: { flex: 1 },
  });
