/*
 * Styles of the option card and its product rows, with the products set in line with the title
 * above them.
 */
import { StyleSheet } from 'react-native';

import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';

/**
 * Used twice, as the width of the mark and as the margin of the products, which must agree to stay
 * aligned.
 */
const MARK_COLUMN = 34;

/**
 * For a member the title starts after the mark of 34 and a gap of 4; the products reach the same
 * edge with a margin of 34 and a padding of 4, each scaled by the same helpers.
 */
export const packageGroupCardStyle = ({ colors, radius }: AppTheme, responsive: ResponsiveHelpers) => {
  const { spacing, responsiveWidth, responsiveHeight } = responsive;
  return StyleSheet.create({
    card: {
      gap: spacing(12),
      padding: spacing(16),
      borderWidth: 1,
      borderColor: colors.primary,
      borderRadius: radius.sm,
      backgroundColor: colors.card,
    },
    selected: { backgroundColor: colors.body100 },
    head: { flexDirection: 'row', alignItems: 'flex-start', gap: spacing(4) },
    mark: { width: responsiveWidth(MARK_COLUMN) },
    info: { flex: 1, gap: spacing(2), maxHeight: responsiveHeight(80) },
    title: { maxWidth: responsiveWidth(120) },
    prices: { alignItems: 'flex-end', gap: spacing(2) },
    products: { gap: spacing(6), paddingLeft: spacing(4) },
    besideMark: { marginLeft: responsiveWidth(MARK_COLUMN) },
    product: { flexDirection: 'row', gap: spacing(8) },
    name: { flex: 1 },
  });
};
