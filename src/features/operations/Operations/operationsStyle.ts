/*
 * Styles shared by the operations tab, its report cards and its past-reports row, computed from
 * the theme and the responsive helpers.
 */
import { StyleSheet } from 'react-native';

import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';

/**
 * In `card`, `paddingTop` overrides `padding` on that one side, and `minHeight` lets longer text
 * stretch the card. The automatic top margin of `cardButton` pushes the button to the bottom of
 * the text column.
 */
export const operationsStyle = ({ colors, radius }: AppTheme, { spacing, responsiveWidth }: ResponsiveHelpers) =>
  StyleSheet.create({
    page: { gap: spacing(24), paddingHorizontal: spacing(24), paddingVertical: spacing(32) },
    fill: { flex: 1 },
    banner: { marginTop: 0 },
    cards: { gap: spacing(12) },
    card: {
      flexDirection: 'row',
      gap: spacing(16),
      minHeight: responsiveWidth(160),
      padding: spacing(16),
      paddingTop: spacing(24),
      borderRadius: radius.sm,
    },
    cardTexts: { flex: 1, gap: spacing(8) },
    promise: { paddingRight: spacing(40) },
    cardButton: { alignSelf: 'flex-start', marginTop: 'auto' },
    entry: {
      flexDirection: 'row',
      alignItems: 'center',
      paddingHorizontal: spacing(16),
      paddingVertical: spacing(14),
      borderRadius: radius.sm,
      backgroundColor: colors.background,
      boxShadow: '0 1px 3px rgba(7, 35, 88, 0.12)',
    },
  });
