/*
 * Builds the styles of the minor update sheet's content from the theme and the responsive helpers.
 * Most sizes are scaled to the window; the dots keep fixed sizes.
 */
import { StyleSheet } from 'react-native';

import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';

/**
 * `picture` rises by the same 17 that pads `content`, so a picture placed in the banner reaches
 * the content's upper edge; change both together. `marginTop: 'auto'` pushes `buttons` to the
 * bottom of the height that `flexGrow` fills.
 */
export const minorUpdateModalStyle = (
  { colors, radius }: AppTheme,
  { spacing, responsiveWidth, responsiveHeight }: ResponsiveHelpers,
) =>
  StyleSheet.create({
    content: { flexGrow: 1, alignItems: 'center', paddingTop: responsiveHeight(17) },
    banner: {
      width: responsiveWidth(342),
      height: responsiveHeight(141),
      justifyContent: 'center',
      marginBottom: responsiveHeight(24),
      paddingLeft: spacing(24),
      borderRadius: radius.sm,
      backgroundColor: colors.secondaryBackground,
    },
    slogan: { width: responsiveWidth(145) },
    picture: { position: 'absolute', top: -responsiveHeight(17), right: responsiveWidth(29) },
    changes: { width: responsiveWidth(299), gap: responsiveHeight(10), marginVertical: responsiveHeight(16) },
    change: { flexDirection: 'row', alignItems: 'center', gap: spacing(10) },
    dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: colors.accentText },
    buttons: { width: responsiveWidth(342), marginTop: 'auto' },
  });
