/*
 * Builds the styles that the question page and its list share, from the theme's colours and radii
 * and from the responsive helpers.
 */
import { StyleSheet } from 'react-native';

import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';

/**
 * `page` has no bottom padding because `list` carries its own inside the scrolled content, which
 * keeps space below the last row.
 */
export const frequentlyAskedQuestionsStyle = (
  { colors, radius }: AppTheme,
  { spacing, fontScale, responsiveHeight }: ResponsiveHelpers,
) =>
  StyleSheet.create({
    page: { flex: 1, paddingBottom: 0 },
    bar: { flexDirection: 'row', gap: spacing(8) },
    fill: { flex: 1 },
    filterButton: { width: responsiveHeight(56) },
    list: { gap: spacing(8), paddingBottom: spacing(24) },
    item: { borderRadius: radius.sm, backgroundColor: colors.textFieldBaseColor },
    question: { flexDirection: 'row', alignItems: 'center', gap: spacing(16), padding: spacing(16) },
    answer: { paddingHorizontal: spacing(16), paddingBottom: spacing(16), lineHeight: fontScale(21) },
  });
