/*
 * Lays out the row of `CheckRowButton`, with sizes scaled to the screen and colours from the
 * theme.
 */
import { StyleSheet } from 'react-native';

import type { AppTheme } from '../theme/themes';
import type { ResponsiveHelpers } from '../theme/useResponsive';

/**
 * The height is a minimum, so that a second text can make the row grow. `texts` takes the width
 * that `rightText` leaves, since the latter does not shrink.
 */
export const checkRowButtonStyle = ({ colors, radius }: AppTheme, { spacing, responsiveHeight }: ResponsiveHelpers) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing(8),
      minHeight: responsiveHeight(60),
      padding: spacing(16),
      borderWidth: 1,
      borderColor: colors.borderColor,
      borderRadius: radius.sm,
    },
    texts: { flex: 1, gap: spacing(2) },
    rightText: { flexShrink: 0, textAlign: 'right' },
  });
