/*
 * Builds the styles shared by the sort control and its sheet from the theme and the responsive
 * helpers. The tooltip's look depends on two nested boxes: a wide, invisible one that gives room
 * and a visible one that shrinks to its text.
 */
import { StyleSheet } from 'react-native';

import type { AppTheme } from '../theme/themes';
import type { ResponsiveHelpers } from '../theme/useResponsive';

/**
 * Added as padding and taken back as margin, so the touch area grows by 12 on each side while the
 * layout around it stays put.
 */
const SLOP = 12;

/**
 * `alignItems: 'flex-start'` in `tooltipRoom` keeps the tooltip as narrow as its text, which the
 * width measured for its offset relies on. The `zIndex` values lift the overhanging tooltip over
 * later siblings.
 */
export const sortSelectorStyle = ({ colors, radius, dark }: AppTheme, { spacing }: ResponsiveHelpers) =>
  StyleSheet.create({
    infoRow: { flexDirection: 'row', gap: spacing(8), zIndex: 1 },
    box: {
      flexDirection: 'row',
      alignItems: 'center',
      padding: spacing(12),
      borderWidth: 1,
      borderColor: colors.transparent,
      borderRadius: radius.sm,
      backgroundColor: colors.background,
    },
    infoBox: { flex: 1, gap: spacing(8) },
    infoText: { flex: 1 },
    markedBox: { borderColor: dark ? colors.primary : 'rgba(39,44,180,0.2)' },
    touchArea: { alignSelf: 'center', padding: SLOP, margin: -SLOP, zIndex: 1 },
    // Lets the tooltip grow wider than the icon it hangs from.
    tooltipRoom: {
      position: 'absolute',
      top: '100%',
      width: 10 * spacing(40),
      paddingTop: spacing(4),
      alignItems: 'flex-start',
      pointerEvents: 'none',
    },
    tooltip: {
      maxWidth: '100%',
      paddingHorizontal: spacing(8),
      paddingVertical: spacing(4),
      borderRadius: radius.xs,
      backgroundColor: colors.body200,
      boxShadow: '0 1px 4px rgba(0, 0, 0, 0.15)',
    },
    sheet: { flexGrow: 1, flexShrink: 1, gap: spacing(16), paddingHorizontal: spacing(16) },
    clearLink: { minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  });
