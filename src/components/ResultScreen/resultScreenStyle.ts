import { StyleSheet } from 'react-native';

import type { AppTheme } from '../theme/themes';
import type { ResponsiveHelpers } from '../theme/useResponsive';

export const resultScreenStyle = (_: AppTheme, { spacing }: ResponsiveHelpers) =>
  StyleSheet.create({
    // The outcome begins where a header's bar would end.
    screen: { flex: 1, paddingTop: 56, gap: spacing(24), paddingHorizontal: spacing(24), paddingBottom: spacing(32) },
    outcome: { flexGrow: 1, gap: spacing(4), paddingHorizontal: spacing(24), paddingTop: spacing(32) },
    disc: { marginBottom: spacing(8) },
    buttons: { gap: spacing(16) },
    // The touch area reaches 44 points without widening the gaps.
    link: { height: 'auto', paddingHorizontal: 0, paddingVertical: 12, marginVertical: -12 },
  });
