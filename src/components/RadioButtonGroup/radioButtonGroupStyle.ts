/*
 * Styles for the group of options. `option` lays out every row, and `card` is laid over it for the
 * card look, where it raises the minimum height and moves the mark to the top.
 */
import { StyleSheet } from 'react-native';

import type { AppTheme } from '../theme/themes';
import type { ResponsiveHelpers } from '../theme/useResponsive';

export const radioButtonGroupStyle = ({ colors }: AppTheme, responsive: ResponsiveHelpers) => {
  const { spacing, responsiveWidth, responsiveHeight } = responsive;

  // `texts` is at least as tall as the ring of `RadioButton`, 26 in both, so a single line stays
  // centred on the mark even in a card.
  return StyleSheet.create({
    cards: { gap: spacing(12) },
    option: { flexDirection: 'row', alignItems: 'center', gap: spacing(12), minHeight: 44 },
    card: {
      alignItems: 'flex-start',
      minHeight: responsiveHeight(111),
      padding: spacing(16),
      borderWidth: responsiveWidth(1),
      borderColor: colors.borderColor,
      borderRadius: spacing(8),
      backgroundColor: colors.secondaryBackground,
    },
    mark: { borderColor: colors.spunPearl },
    texts: { flex: 1, gap: spacing(4), minHeight: responsiveWidth(26), justifyContent: 'center' },
  });
};
