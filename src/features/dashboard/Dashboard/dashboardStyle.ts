/*
 * Styles for two screens: the guest's pair of buttons, which share the row equally, and the
 * loader's page, which centres its failure box on the background.
 */
import { StyleSheet } from 'react-native';

import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';

export const dashboardStyle = ({ colors, radius }: AppTheme, { spacing }: ResponsiveHelpers) =>
  StyleSheet.create({
    buttons: { flexDirection: 'row', gap: spacing(12) },
    button: { flex: 1 },

    emptyPage: { flex: 1, justifyContent: 'center', padding: spacing(24) },
    failure: { paddingVertical: spacing(24), borderRadius: radius.sm, backgroundColor: colors.background },
  });
