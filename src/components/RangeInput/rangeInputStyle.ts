/*
 * Styles for the range field's card, which stacks the label, the row with the two halves and the
 * hint.
 */
import { StyleSheet } from 'react-native';

import type { AppTheme } from '../theme/themes';
import type { ResponsiveHelpers } from '../theme/useResponsive';

/**
 * `half` needs its zero basis and zero minimum width: the halves then share the row equally, and a
 * long option text is cut short instead of squeezing the amount.
 */
export const rangeInputStyle = ({ colors }: AppTheme, { spacing, responsiveHeight }: ResponsiveHelpers) =>
  StyleSheet.create({
    card: { minHeight: responsiveHeight(157), padding: spacing(16), gap: spacing(12) },
    row: { flexDirection: 'row', gap: spacing(8) },
    half: { flex: 1, flexBasis: 0, minWidth: 0, backgroundColor: colors.background },
    amount: { paddingHorizontal: spacing(12) },
    option: { flex: 1, flexDirection: 'row', alignItems: 'center', paddingLeft: spacing(12), paddingRight: spacing(8) },
    fill: { flex: 1 },
  });
