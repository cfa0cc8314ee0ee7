/*
 * Builds the styles that parts of the credit score page share, from the spacing and font scale
 * helpers; the theme is not read.
 */
import { StyleSheet } from 'react-native';

import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';

export const creditScoreDetailStyle = (_: AppTheme, { spacing, fontScale }: ResponsiveHelpers) =>
  StyleSheet.create({
    line: { flexDirection: 'row', alignItems: 'center', gap: spacing(6) },
    paragraph: { lineHeight: fontScale(21) },
    sheet: { gap: spacing(20), paddingHorizontal: spacing(16) },
  });
