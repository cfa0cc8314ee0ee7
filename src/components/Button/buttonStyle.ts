/*
 * Builds the button's styles from the theme and the scaling helpers; `Button` lays the base, a
 * variant and a size over one another.
 */
import { StyleSheet } from 'react-native';

import type { AppTheme } from '../theme/themes';
import type { ResponsiveHelpers } from '../theme/useResponsive';

/**
 * The keys must match the variants and sizes of `Button`, which looks them up by name. A changed
 * height also needs a new `slop` there.
 */
export const buttonStyle = (theme: AppTheme, { spacing, responsiveWidth, responsiveHeight }: ResponsiveHelpers) =>
  StyleSheet.create({
    base: {
      paddingHorizontal: spacing(theme.spacing.lg),
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: theme.radius.sm,
    },
    filled: { backgroundColor: theme.colors.primary },
    outline: { borderWidth: responsiveWidth(2), borderColor: theme.colors.primary },
    inverse: { backgroundColor: theme.colors.secondaryText },
    inverseOutline: { borderWidth: responsiveWidth(2), borderColor: theme.colors.secondaryText },
    text: {},
    sm: { height: responsiveHeight(26) },
    md: { height: responsiveHeight(40) },
    lg: { height: responsiveHeight(56) },
  });
