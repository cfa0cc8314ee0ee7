/*
 * One style sheet for the sale card and its parts: the frame, the product lines, the gifts and the
 * price column. Sharing it keeps the column widths in one place.
 */
import { StyleSheet } from 'react-native';

import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';

/**
 * `content` takes the width that `prices` leaves over, and `prices` stays between its two limits.
 * Tabular figures give the digits of a price equal widths, so amounts line up from card to card.
 */
export const packageCardStyle = ({ colors, radius }: AppTheme, { spacing, responsiveWidth }: ResponsiveHelpers) =>
  StyleSheet.create({
    frame: {
      padding: spacing(16),
      borderWidth: 1,
      borderColor: colors.primary,
      borderRadius: radius.sm,
      backgroundColor: colors.card,
    },
    columns: { flexDirection: 'row', alignItems: 'flex-start' },
    content: { flex: 1, gap: spacing(6) },
    title: { marginRight: spacing(8), marginBottom: spacing(4) },
    options: { flexDirection: 'row', marginBottom: spacing(2) },
    line: { flexDirection: 'row', alignItems: 'center' },
    half: { flex: 1 },
    businessRow: { flexDirection: 'row', flexWrap: 'wrap', maxWidth: responsiveWidth(300) },
    // As wide as the widest badge, so that the amounts of all cards stand in one column.
    prices: { alignItems: 'flex-end', gap: spacing(4), minWidth: responsiveWidth(94), maxWidth: responsiveWidth(140) },
    crossedOut: { textAlign: 'right', textDecorationLine: 'line-through' },
    price: { textAlign: 'right', fontVariant: ['tabular-nums'] },
  });
