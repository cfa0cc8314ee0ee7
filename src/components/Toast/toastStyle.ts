/*
 * Builds the styles of the toast host, its strip, the toast types and the texts. The host lays the
 * type's entry over `strip`, so the entry wins where both set a value: `info` has a radius of 8,
 * not 32.
 */
import { StyleSheet } from 'react-native';

import type { AppTheme } from '../theme/themes';
import type { ResponsiveHelpers } from '../theme/useResponsive';

/**
 * The names of the type entries must match `ToastType`, which the host uses as a key.
 * `pointerEvents: 'none'` lets touches reach the screen under the toast, which spans nearly its
 * whole width.
 */
export const toastStyle = (
  { colors, typography }: AppTheme,
  { spacing, responsiveWidth, responsiveHeight }: ResponsiveHelpers,
) =>
  StyleSheet.create({
    host: {
      position: 'absolute',
      left: spacing(24),
      right: spacing(24),
      zIndex: 20,
      alignItems: 'center',
      pointerEvents: 'none',
    },
    strip: {
      flexDirection: 'row',
      alignItems: 'center',
      maxWidth: '100%',
      gap: responsiveWidth(10),
      paddingHorizontal: spacing(12),
      borderWidth: 1,
      borderRadius: 32,
      backgroundColor: colors.background,
      boxShadow: '0 6px 20px #0723581F',
    },
    success: { height: responsiveHeight(48), borderColor: colors.successLight },
    custom: { height: responsiveHeight(48), borderColor: colors.body300 },
    info: {
      alignSelf: 'stretch',
      minHeight: responsiveHeight(48),
      paddingVertical: spacing(8),
      borderRadius: 8,
      borderColor: colors.primary,
    },
    error: { minHeight: responsiveHeight(48), paddingVertical: spacing(8), borderColor: colors.error },
    text: {
      flexShrink: 1,
      marginRight: 4,
      fontFamily: typography.fontFamily.DMSansMedium,
      fontSize: typography.fontSize.xs,
    },
    title: { marginBottom: 4, fontFamily: typography.fontFamily.DMSansSemiBold },
  });
