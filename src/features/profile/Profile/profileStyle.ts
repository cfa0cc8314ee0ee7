/*
 * Makes the profile page's style sheet from the theme and the responsive helpers. Lengths go
 * through spacing or responsiveHeight, and the shapes that recur are built by small helpers before
 * the sheet is created.
 */
import { StyleSheet } from 'react-native';

import { Palette } from '@/components/theme/palette';
import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';

export function profileStyle({ colors, radius }: AppTheme, { spacing, responsiveHeight }: ResponsiveHelpers) {
  // Used twice and must stay one value: the header adds it as bottom padding and the menu takes it
  // as a negative top margin, so the menu slides over empty gradient and not over the header's
  // content.
  const overlap = responsiveHeight(28);
  // Half of the scaled side makes a circle: if spacing(120) gives 132, the radius is 66.
  const disc = (size: number) =>
    ({ width: spacing(size), height: spacing(size), borderRadius: spacing(size) / 2 }) as const;
  const centred = { alignItems: 'center', justifyContent: 'center' } as const;

  return StyleSheet.create({
    header: {
      minHeight: responsiveHeight(390),
      justifyContent: 'center',
      paddingBottom: overlap,
      borderBottomLeftRadius: radius.lg,
      borderBottomRightRadius: radius.lg,
    },
    info: { alignItems: 'center', padding: spacing(24) },
    avatar: { ...disc(120), ...centred, marginVertical: responsiveHeight(20), backgroundColor: colors.whiteOpacity },
    photo: { ...disc(120), position: 'absolute' },
    badge: { ...disc(48), ...centred },
    cornerBadge: { position: 'absolute', top: -spacing(6), right: -spacing(6), backgroundColor: Palette.MADISON },
    buttons: { alignSelf: 'stretch', flexDirection: 'row', gap: spacing(12), marginTop: responsiveHeight(16) },
    button: { flex: 1 },
    menu: { gap: spacing(8), marginTop: -overlap, paddingHorizontal: spacing(24), paddingBottom: spacing(24) },
  });
}
