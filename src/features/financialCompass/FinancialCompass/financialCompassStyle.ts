/*
 * Builds the screen's spacing and the border of its row cards. `panel` is applied after the shared
 * page style, so its zero top padding wins.
 */
import { StyleSheet } from 'react-native';

import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';

export const financialCompassStyle = ({ colors, radius }: AppTheme, { spacing }: ResponsiveHelpers) =>
  StyleSheet.create({
    screen: { flex: 1, paddingTop: spacing(16) },
    panel: { paddingTop: 0 },
    bordered: { borderWidth: 1, borderColor: colors.borderColor, borderRadius: radius.sm },
  });
