/*
 * Spacing, corners and row layouts shared by the slider and its cards, scaled to the screen
 * through `spacing`.
 */
import { StyleSheet } from 'react-native';

import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';

/**
 * `shrinking` matters for texts in a row: React Native does not shrink them by default, so a long
 * one would push past its neighbours.
 */
export const financialCompassSliderStyle = ({ radius }: AppTheme, { spacing }: ResponsiveHelpers) =>
  StyleSheet.create({
    column: { gap: spacing(12) },
    header: { gap: spacing(4) },
    totalLine: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: spacing(16) },
    totalTile: { flexDirection: 'row', padding: spacing(16), borderRadius: radius.sm },

    cardButton: { flexGrow: 1, borderRadius: radius.sm },
    card: { flexGrow: 1, gap: spacing(12), padding: spacing(16), borderRadius: radius.sm },
    row: { flexDirection: 'row', gap: spacing(12) },
    info: { flexDirection: 'row', alignItems: 'center', gap: spacing(6) },
    shrinking: { flexShrink: 1 },
  });
