/*
 * Builds the tutorial's styles from the theme's colours and radii and from the helpers that scale
 * spacing and text.
 */
import { StyleSheet } from 'react-native';

import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';

/**
 * `bullet` is centred on the first line of a text styled with `line`. That line is `fontScale(20)`
 * high, so its middle is at `fontScale(10)`, and 3 is half the dot: unscaled, the margin is 7 and
 * the dot covers 7 to 13 of 20. Change the two together.
 */
export const financialFitTutorialStyle = ({ colors, radius }: AppTheme, { spacing, fontScale }: ResponsiveHelpers) =>
  StyleSheet.create({
    page: { gap: spacing(24), padding: spacing(24), paddingTop: spacing(8) },
    lead: { lineHeight: fontScale(24) },
    line: { lineHeight: fontScale(20) },
    fill: { flex: 1 },
    stack: { gap: spacing(12) },
    texts: { gap: spacing(4) },
    card: { gap: spacing(16), padding: spacing(16), borderRadius: radius.sm, backgroundColor: colors.background },
    row: { flexDirection: 'row', alignItems: 'center', gap: spacing(12) },
    failure: { paddingHorizontal: 0, paddingVertical: 0 },
    // The pages reach through the sheet's own margin to its edges.
    tips: { gap: spacing(24), marginHorizontal: -spacing(8) },
    inset: { paddingHorizontal: spacing(24) },
    tipPage: { gap: spacing(12), paddingHorizontal: spacing(24) },
    banner: { marginBottom: spacing(12) },
    bulletRow: { flexDirection: 'row', gap: spacing(12) },
    bullet: { width: 6, height: 6, marginTop: fontScale(10) - 3, borderRadius: 3, backgroundColor: colors.accentText },
  });
