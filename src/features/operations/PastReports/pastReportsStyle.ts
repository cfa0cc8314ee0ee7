import { StyleSheet } from 'react-native';

import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';

export const pastReportsStyle = ({ radius }: AppTheme, { spacing }: ResponsiveHelpers) =>
  StyleSheet.create({
    body: { flex: 1, paddingHorizontal: spacing(24) },
    strip: { flexGrow: 0, flexShrink: 0, marginTop: spacing(12), marginBottom: spacing(16) },
    stripContent: { paddingHorizontal: spacing(24) },
    // The touch area takes in the bar's rim.
    tab: {
      minWidth: 110,
      height: 48,
      marginVertical: -4,
      paddingHorizontal: 12,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: radius.sm,
    },
  });
