/*
 * Styles the loan type page and its cards, whose height follows the screen's width and whose
 * titles sit at the bottom edge.
 */
import { StyleSheet } from 'react-native';

import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';

export const creditCalculatorStyle = ({ radius }: AppTheme, { spacing, responsiveWidth }: ResponsiveHelpers) =>
  StyleSheet.create({
    page: { gap: spacing(16), padding: spacing(24), paddingTop: spacing(8) },
    card: { borderRadius: radius.sm },
    ground: { height: responsiveWidth(171), justifyContent: 'flex-end', borderRadius: radius.sm },
    title: { padding: spacing(16) },
  });
