import { StyleSheet } from 'react-native';

import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';

export const packageCardStyle = ({ colors, radius }: AppTheme, { spacing, responsiveWidth }: ResponsiveHelpers) =>
  StyleSheet.create({
    frame: {
      padding: spacing(16),
      borderWidth: 1,
      borderColor: colors.primary,
      borderRadius: radius.md,
      backgroundColor: colors.card,
    },
    columns: { flexDirection: 'row', alignItems: 'flex-start', gap: spacing(8) },
    content: { flex: 1, gap: spacing(6) },
    title: { marginBottom: spacing(4) },
    options: { flexDirection: 'row', marginBottom: spacing(2) },
    line: { flexDirection: 'row', alignItems: 'center', gap: spacing(4) },
    half: { flex: 1 },
    businessRow: { flexDirection: 'row', flexWrap: 'wrap', maxWidth: responsiveWidth(300) },
    prices: { alignItems: 'flex-end', gap: spacing(4), minWidth: responsiveWidth(80), maxWidth: responsiveWidth(140) },
    crossedOut: { textAlign: 'right', textDecorationLine: 'line-through' },
    price: { textAlign: 'right', fontVariant: ['tabular-nums'] },
  });
