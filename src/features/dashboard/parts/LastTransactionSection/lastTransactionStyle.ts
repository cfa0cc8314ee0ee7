/*
 * Builds the styles of the movement rows and of the notice shown in their place, from the theme's
 * colours and the responsive helpers.
 */
import { StyleSheet } from 'react-native';

import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';

/**
 * An item draws its lower border alone, so firstItem adds the upper one. The emptyFrame takes both
 * sides from responsiveWidth to stay square, and its radius of 20 against a side of 40 makes it a
 * circle.
 */
export const lastTransactionStyle = (
  { colors }: AppTheme,
  { spacing, fontScale, responsiveWidth }: ResponsiveHelpers,
) =>
  StyleSheet.create({
    item: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing(16),
      paddingVertical: spacing(15),
      borderBottomWidth: 1,
      borderColor: colors.borderColor,
    },
    firstItem: { borderTopWidth: 1 },
    texts: { flex: 1 },
    line: { minHeight: fontScale(20), lineHeight: fontScale(20) },
    empty: { flexDirection: 'row', alignItems: 'center', gap: spacing(12), marginTop: spacing(16) },
    emptyFrame: {
      width: responsiveWidth(40),
      height: responsiveWidth(40),
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: 1,
      borderRadius: responsiveWidth(20),
      borderColor: colors.borderColor,
    },
  });
