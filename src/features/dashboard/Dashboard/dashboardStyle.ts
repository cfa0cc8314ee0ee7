import { StyleSheet } from 'react-native';

import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';

export const dashboardStyle = ({ colors, radius }: AppTheme, { spacing }: ResponsiveHelpers) =>
  StyleSheet.create({
    buttons: { flexDirection: 'row', gap: spacing(12) },
    register: { flex: 1, borderWidth: 1, borderColor: '#FFFFFF80' },
    login: { flex: 1, borderWidth: 1, borderColor: '#FFFFFF', backgroundColor: '#FFFFFF' },
    loginLabel: { color: '#072358' },

    emptyPage: { flex: 1, justifyContent: 'center', padding: spacing(24) },
    failure: { paddingVertical: spacing(24), borderRadius: radius.md, backgroundColor: colors.background },
  });
