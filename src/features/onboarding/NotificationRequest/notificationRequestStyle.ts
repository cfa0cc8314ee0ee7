/*
 * Styles of the notification page, with the two rings around its icon.
 */
import { StyleSheet } from 'react-native';

import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';

export function notificationRequestStyle(
  { colors }: AppTheme,
  { responsiveWidth, spacing, fontScale }: ResponsiveHelpers,
) {
  // The height is taken from the width's scale too, and the radius is half of it, so the ring
  // stays a circle on each screen.
  const disc = (size: number) =>
    ({
      width: responsiveWidth(size),
      height: responsiveWidth(size),
      borderRadius: responsiveWidth(size) / 2,
      alignItems: 'center',
      justifyContent: 'center',
    }) as const;

  // The suffixes 1F and 40 are alpha, about 12 and 25 percent, and need a six-digit hex colour
  // before them.
  return StyleSheet.create({
    page: { paddingHorizontal: spacing(24), backgroundColor: colors.background },
    texts: { flex: 1, alignItems: 'center', justifyContent: 'center' },
    outerRing: { ...disc(176), borderWidth: 1, borderColor: `${colors.accentText}1F` },
    innerRing: { ...disc(128), borderWidth: 1, borderColor: `${colors.accentText}40` },
    title: { marginTop: spacing(32), lineHeight: fontScale(32) },
    description: { marginTop: spacing(12), lineHeight: fontScale(21) },
  });
}
