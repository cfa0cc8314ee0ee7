/*
 * Builds the light and the dark theme from one set of fonts, sizes, spacing and radii, so that
 * they differ only in `dark` and `colors`. Both also carry `fonts` in the shape that React
 * Navigation's own theme type asks for.
 */
import type { Theme } from '@react-navigation/native';

import { DarkColors, LightColors, type ThemeColors } from './colors';

export const Fonts = {
  DMSansBold: 'DMSans-Bold',
  DMSansLight: 'DMSans-Light',
  DMSansMedium: 'DMSans-Medium',
  DMSansRegular: 'DMSans-Regular',
  DMSansSemiBold: 'DMSans-SemiBold',
  SpaceGroteskBold: 'SpaceGrotesk-Bold',
  SpaceGroteskLight: 'SpaceGrotesk-Light',
  SpaceGroteskMedium: 'SpaceGrotesk-Medium',
  SpaceGroteskRegular: 'SpaceGrotesk-Regular',
  SpaceGroteskSemiBold: 'SpaceGrotesk-SemiBold',
} as const;

/**
 * Both themes hold these same objects, not copies: changing one at run time would change it in
 * both.
 */
const CommonProps = {
  typography: { fontFamily: Fonts, fontSize: { xxs: 10, xs: 12, sm: 14, md: 16, lg: 18, xl: 24, xxl: 32 } },
  spacing: { xs: 4, sm: 8, md: 16, lg: 24, xl: 32, xxl: 40 },
  radius: { xs: 4, sm: 8, md: 16, lg: 24, xl: 32 },
};

// Each family is one weight already.
const navigationFonts: Theme['fonts'] = {
  regular: { fontFamily: Fonts.DMSansRegular, fontWeight: 'normal' },
  medium: { fontFamily: Fonts.DMSansMedium, fontWeight: 'normal' },
  bold: { fontFamily: Fonts.DMSansSemiBold, fontWeight: 'normal' },
  heavy: { fontFamily: Fonts.DMSansBold, fontWeight: 'normal' },
};

export type FontKey = keyof typeof Fonts;
/**
 * Derived from the sizes above, so a size added there is accepted as a key at once, and a removed
 * one fails to compile where it is used.
 */
export type FontSizeKey = keyof typeof CommonProps.typography.fontSize;
export type AppTheme = typeof CommonProps & { dark: boolean; colors: ThemeColors; fonts: Theme['fonts'] };

export const LightTheme: AppTheme = { ...CommonProps, dark: false, colors: LightColors, fonts: navigationFonts };
export const DarkTheme: AppTheme = { ...CommonProps, dark: true, colors: DarkColors, fonts: navigationFonts };
