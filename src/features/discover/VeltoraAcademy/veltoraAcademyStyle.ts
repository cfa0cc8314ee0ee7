/*
 * Styles the academy's main screen, including a category grid of two columns.
 */
import { StyleSheet } from 'react-native';

import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';

/**
 * Each cell takes half the width and pads itself by 6, so neighbours stand 12 apart. The grid's
 * margin of -6 cancels the outer padding and keeps the tiles flush with the page. Both numbers
 * must change together.
 */
export const veltoraAcademyStyle = ({ colors, radius }: AppTheme, { spacing, fontScale }: ResponsiveHelpers) =>
  StyleSheet.create({
    page: { gap: spacing(24), padding: spacing(24), paddingTop: spacing(8) },
    lead: { lineHeight: fontScale(24) },
    introduction: { gap: spacing(8) },
    explanation: { lineHeight: fontScale(20) },
    section: { gap: spacing(16) },
    grid: { flexDirection: 'row', flexWrap: 'wrap', margin: -spacing(6) },
    cell: { width: '50%', padding: spacing(6) },
    category: {
      flexGrow: 1,
      justifyContent: 'center',
      minHeight: spacing(64),
      padding: spacing(12),
      borderRadius: radius.sm,
      backgroundColor: colors.background,
    },
    articles: { gap: spacing(12) },
  });
