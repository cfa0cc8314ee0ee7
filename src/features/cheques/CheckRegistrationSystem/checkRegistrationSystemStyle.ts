/*
 * Styles shared by the cheque list page and its cards. Gaps and paddings go through `spacing`, and
 * the corner radius comes from the theme. The warning row has a minimum height, so that a card
 * without a warning icon does not end up lower than one with it.
 */
import { StyleSheet } from 'react-native';

import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';

export const checkRegistrationSystemStyle = ({ radius }: AppTheme, { spacing }: ResponsiveHelpers) =>
  StyleSheet.create({
    // What scrolls away stops short of the tabs.
    page: { gap: spacing(8), paddingTop: spacing(16), paddingHorizontal: spacing(24) },
    rows: { paddingTop: spacing(8), gap: spacing(12) },
    head: { gap: spacing(12) },
    empty: { alignItems: 'center', gap: spacing(16), paddingTop: spacing(80) },
    card: { gap: spacing(12), padding: spacing(16), borderRadius: radius.sm },
    cardRow: { flexDirection: 'row', alignItems: 'center', gap: spacing(12) },
    fill: { flex: 1 },
    label: { opacity: 0.8, marginBottom: spacing(2) },
    warning: { flexDirection: 'row', alignItems: 'center', gap: spacing(8), minHeight: spacing(24) },
  });
