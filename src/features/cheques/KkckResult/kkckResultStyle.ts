import { StyleSheet } from 'react-native';

import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';

export const kkckResultStyle = (_: AppTheme, { spacing, fontScale }: ResponsiveHelpers) =>
  StyleSheet.create({
    screen: { flex: 1, paddingHorizontal: spacing(24) },
    outcome: { flexGrow: 1, justifyContent: 'center', gap: spacing(16), paddingVertical: spacing(32) },
    description: { lineHeight: fontScale(22) },
  });
