/*
 * Makes the theme-dependent styles of two cards, a placeholder of fixed height and a centred box,
 * which share one corner radius and background.
 */
import { StyleSheet } from 'react-native';

import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';

export function creditScorePaymentMethodStyle({ colors, radius }: AppTheme, { spacing }: ResponsiveHelpers) {
  const quietCard = { borderRadius: radius.md, backgroundColor: colors.body100 };

  return StyleSheet.create({
    placeholder: { ...quietCard, height: spacing(74), marginBottom: spacing(12) },
    noOptions: { ...quietCard, alignItems: 'center', gap: spacing(16), padding: spacing(24) },
  });
}
