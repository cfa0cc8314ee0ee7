import { StyleSheet } from 'react-native';

import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';

/** A row of the report history or of the purchases. */
export const recordRowStyle = (
  { colors, radius }: AppTheme,
  { spacing, fontScale, responsiveWidth }: ResponsiveHelpers,
) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing(12),
      paddingVertical: spacing(8),
      borderBottomWidth: 1,
      borderColor: colors.borderColor,
    },
    tile: {
      minWidth: responsiveWidth(68),
      minHeight: responsiveWidth(68),
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: radius.sm,
      backgroundColor: colors.secondaryBackground,
    },
    tileLine: { fontSize: fontScale(11) },
    middle: { flex: 1, gap: spacing(4) },
    end: { maxWidth: '36%', alignItems: 'flex-end', gap: spacing(4) },
  });
