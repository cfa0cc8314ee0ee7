import { StyleSheet } from 'react-native';

import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';

export const bottomNavigationStyle = (
  { colors, dark }: AppTheme,
  { responsiveWidth, responsiveHeight, spacing }: ResponsiveHelpers,
) =>
  StyleSheet.create({
    bar: {
      flexDirection: 'row',
      alignItems: 'flex-start',
      minHeight: responsiveHeight(128),
      paddingHorizontal: spacing(27),
      paddingTop: spacing(16),
      borderTopWidth: 1,
      borderColor: colors.borderColor,
      backgroundColor: colors.textFieldBaseColor,
    },
    tab: { flex: 1, alignItems: 'center', gap: spacing(4), userSelect: 'none' },
    disc: {
      width: responsiveWidth(56),
      height: responsiveWidth(56),
      borderRadius: responsiveWidth(28),
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: dark ? colors.body300 : colors.card,
    },
    focusedDisc: { backgroundColor: colors.primary },
    title: { width: responsiveWidth(70), maxWidth: responsiveWidth(70) },
  });
