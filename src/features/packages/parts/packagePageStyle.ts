import { StyleSheet } from 'react-native';

import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';

/** The margins and gaps that the pages about packages share. */
export const packagePageStyle = (_theme: AppTheme, { spacing }: ResponsiveHelpers) =>
  StyleSheet.create({
    page: { gap: spacing(16), paddingTop: spacing(12), paddingBottom: spacing(24), paddingHorizontal: spacing(24) },
    banner: { marginTop: 0 },
    cards: { gap: spacing(12) },
  });
