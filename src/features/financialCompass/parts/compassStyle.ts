import { StyleSheet } from 'react-native';

import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';

/** The page, its white cards and their rows, as all pages of the compass draw them. */
export function compassStyle({ colors, radius }: AppTheme, { spacing, fontScale }: ResponsiveHelpers) {
  const card = { padding: spacing(16), borderRadius: radius.sm, backgroundColor: colors.background };

  return StyleSheet.create({
    page: { flexGrow: 1, gap: spacing(12), padding: spacing(24), paddingTop: spacing(16) },
    column: { gap: spacing(12) },
    heading: { marginTop: spacing(12) },
    card: { ...card, gap: spacing(12) },
    rowCard: { ...card, flexDirection: 'row', alignItems: 'center', gap: spacing(12) },
    darkCard: { gap: spacing(14), padding: spacing(16), borderRadius: radius.sm, overflow: 'hidden' },
    pressable: { borderRadius: radius.sm },
    banner: { marginTop: 0, marginBottom: 0, backgroundColor: colors.background },

    row: { flexDirection: 'row', alignItems: 'center', gap: spacing(12) },
    line: { flexDirection: 'row', alignItems: 'center', gap: spacing(6) },
    texts: { flex: 1, gap: spacing(2) },
    stack: { gap: spacing(2) },
    wide: { flex: 1 },
    shrinking: { flexShrink: 1 },
    muted: { opacity: 0.8 },
    paragraph: { lineHeight: fontScale(20) },

    table: { ...card, paddingVertical: spacing(2) },
    tableRow: { flexDirection: 'row', alignItems: 'center', gap: spacing(12), paddingVertical: spacing(14) },
    divided: { borderTopWidth: 1, borderColor: colors.body200 },
  });
}

/** The ground of a badge or a chip on a dark card. */
export const FROSTED = 'rgba(255, 255, 255, 0.16)';

/** Keeps an amount on one line. */
export const FIT_ONE_LINE = { numberOfLines: 1, adjustsFontSizeToFit: true, minimumFontScale: 0.75 } as const;
