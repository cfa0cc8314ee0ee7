/*
 * Styles for the card that stands in for content that is not ready.
 */
import { StyleSheet } from 'react-native';

import type { AppTheme } from '../theme/themes';
import type { ResponsiveHelpers } from '../theme/useResponsive';

/**
 * `onColour` is applied after `card` and clears only its background, so the coloured ground shows
 * through while the spacing stays the same.
 */
export const readStateStyle = (
  { colors, radius }: AppTheme,
  { spacing, fontScale, responsiveWidth }: ResponsiveHelpers,
) =>
  StyleSheet.create({
    card: {
      alignItems: 'center',
      justifyContent: 'center',
      gap: spacing(12),
      paddingHorizontal: spacing(16),
      paddingVertical: spacing(24),
      borderRadius: radius.sm,
      backgroundColor: colors.background,
    },
    onColour: { backgroundColor: 'transparent' },
    picture: { width: responsiveWidth(160), height: responsiveWidth(140) },
    sentence: { lineHeight: fontScale(21) },
  });
