/*
 * Sizes the stepper's row and its bars, whose three states differ only in colour and width.
 */
import { StyleSheet } from 'react-native';

import type { AppTheme } from '../theme/themes';
import type { ResponsiveHelpers } from '../theme/useResponsive';

/**
 * `active` must be applied after `block`, because its width of 22 replaces the 8 there.
 */
export const stepperStyle = ({ colors }: AppTheme, { responsiveWidth, responsiveHeight }: ResponsiveHelpers) =>
  StyleSheet.create({
    container: {
      paddingHorizontal: responsiveWidth(3),
      paddingVertical: responsiveHeight(7),
      gap: responsiveWidth(4),
      alignItems: 'center',
    },
    block: { width: responsiveWidth(8), height: 6, borderRadius: 3, backgroundColor: colors.body300 },
    completed: { backgroundColor: colors.primary },
    active: { width: responsiveWidth(22), backgroundColor: colors.primary },
  });
