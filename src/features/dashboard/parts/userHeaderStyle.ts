/*
 * Lays out the header's row, its round photo and the two text layers that share one place.
 */
import { StyleSheet } from 'react-native';

import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';

/**
 * This is the size before scaling, which the header also gives to its placeholder icon.
 */
export const PHOTO_SIZE = 48;

export function userHeaderStyle({ colors }: AppTheme, { spacing, responsiveWidth }: ResponsiveHelpers) {
  // Scaled once and then halved for the radius, so the photo stays a circle. The layers are
  // absolute and add no height; the photo gives the row its height.
  const photoSize = responsiveWidth(PHOTO_SIZE);

  return StyleSheet.create({
    row: { flexDirection: 'row', gap: spacing(12), paddingTop: spacing(20), paddingHorizontal: spacing(24) },
    photoButton: { borderRadius: photoSize / 2 },
    photo: { width: photoSize, height: photoSize, borderRadius: photoSize / 2 },
    texts: { flex: 1, justifyContent: 'center' },
    layer: { position: 'absolute', inset: 0, justifyContent: 'center' },
    scoreLine: { flexDirection: 'row', alignItems: 'center', gap: spacing(6) },
    dot: { width: 10, height: 10, borderRadius: 5, borderWidth: 1, borderColor: colors.secondaryText },
  });
}
