import { StyleSheet } from 'react-native';

import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';

export function paymentPerformanceStyle({ colors, radius }: AppTheme, { spacing, fontScale }: ResponsiveHelpers) {
  const box = {
    borderWidth: 1,
    borderColor: colors.borderColor,
    borderRadius: radius.sm,
    backgroundColor: colors.background,
  };

  return StyleSheet.create({
    empty: { gap: spacing(16), paddingBottom: spacing(24) },
    emptyBadge: { marginTop: spacing(48) },

    // In the flow, so that it covers no month: at the foot of a short page, at the end of a long one.
    note: {
      ...box,
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing(4),
      marginTop: 'auto',
      padding: spacing(8),
    },
    noteText: { flex: 1, lineHeight: fontScale(17) },
    noteClose: { alignSelf: 'flex-start', marginTop: -spacing(4), marginRight: -spacing(4) },
  });
}
