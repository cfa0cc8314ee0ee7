import { StyleSheet } from 'react-native';

import type { AppTheme } from '../theme/themes';
import type { ResponsiveHelpers } from '../theme/useResponsive';

export const filterPageStyle = (_theme: AppTheme, { spacing }: ResponsiveHelpers) =>
  StyleSheet.create({
    page: { flex: 1, paddingHorizontal: spacing(24) },
    fields: { gap: spacing(16), paddingTop: spacing(16) },
    section: { gap: spacing(12), paddingTop: spacing(8) },
    pair: { flexDirection: 'row', gap: spacing(16) },
    half: { flex: 1, minWidth: 0 },
  });
