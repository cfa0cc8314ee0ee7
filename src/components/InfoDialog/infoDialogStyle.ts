import { StyleSheet } from 'react-native';

import type { AppTheme } from '../theme/themes';
import type { ResponsiveHelpers } from '../theme/useResponsive';

export const infoDialogStyle = (
  { colors, radius }: AppTheme,
  { spacing, responsiveWidth, fontScale }: ResponsiveHelpers,
) =>
  StyleSheet.create({
    container: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing(8),
      padding: spacing(16),
      marginVertical: spacing(4),
      borderWidth: 1,
      borderColor: colors.borderColor,
      borderRadius: radius.sm,
      backgroundColor: colors.body100,
    },
    icon: { minWidth: responsiveWidth(40), alignItems: 'center' },
    text: { flex: 1, lineHeight: fontScale(20) },
  });
