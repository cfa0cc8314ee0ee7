/*
 * Builds one style sheet from the theme and the responsive helpers, for the cards, rows and sheets
 * of the cheque reports. Components pass the function to `useThemedStyle` and pick the entries
 * they need.
 */
import { StyleSheet } from 'react-native';

import type { ResponsiveHelpers } from '@/components/theme/responsiveHelpers';
import type { AppTheme } from '@/components/theme/themes';

/**
 * `tile` puts two in a row of `grid`: two bases of 45% leave 10% for the gap, a third would make
 * 135% and wraps, and `flexGrow` then fills the rest. A `wholeRow` takes a line to itself.
 */
export const cardStyle = ({ colors, radius }: AppTheme, { spacing, fontScale, responsiveWidth }: ResponsiveHelpers) =>
  StyleSheet.create({
    card: { gap: spacing(12), padding: spacing(16), borderRadius: radius.sm, backgroundColor: colors.background },
    cards: { gap: spacing(12) },
    grid: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing(12) },
    tile: { flexBasis: '45%', flexGrow: 1 },
    wholeRow: { flexBasis: '100%' },

    line: { flexDirection: 'row', alignItems: 'center', gap: spacing(12) },
    tightLine: { flexDirection: 'row', alignItems: 'center', gap: spacing(4) },
    columns: { flexDirection: 'row', gap: spacing(12) },
    wide: { flex: 1 },
    texts: { gap: spacing(4) },
    paragraph: { lineHeight: fontScale(20) },
    rule: { height: 1, backgroundColor: colors.borderColor },
    dot: { width: responsiveWidth(12), height: responsiveWidth(12), borderRadius: radius.md },
    pill: { paddingHorizontal: spacing(12), paddingVertical: spacing(6), borderRadius: radius.md },

    page: { gap: spacing(12), padding: spacing(24), paddingTop: spacing(16), paddingBottom: spacing(40) },
    sheet: { gap: spacing(16), paddingHorizontal: spacing(16) },
  });
