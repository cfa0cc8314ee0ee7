import { Palette } from './palette';

export const LightColors = {
  primary: Palette.GOVERNOR_BAY,
  /** The brand's blue where it is read: links, labels and glyphs. */
  accentText: Palette.GOVERNOR_BAY,
  secondary: Palette.MADISON,
  primaryText: Palette.SHARK,
  /** Text on a coloured or dark ground. White in both themes, so never a ground itself. */
  secondaryText: Palette.WHITE,
  disabledText: Palette.CADET_BLUE_CRAYOLA,
  bodyBlack: Palette.SHARK,
  body600: Palette.WHITE_LILAC,
  body500: Palette.STORM_GRAY,
  body450: Palette.CADET_BLUE,
  body400: Palette.GHOST,
  body300: Palette.MYSTIC,
  body200: Palette.ATHENS_GRAY,
  body100: Palette.CATSKILL_WHITE,
  background: Palette.WHITE,
  secondaryBackground: Palette.ALABASTER,
  malachite: Palette.MALACHITE,
  spunPearl: Palette.SPUN_PEARL,
  orange: Palette.TANGO,
  cobaltBlue: Palette.COBALT_BLUE,
  overlayLight: Palette.OVERLAYLIGHT,
  darkBlue: Palette.DARK_BLUE,
  darkSurface: Palette.DARK_SURFACE,
  orangeLight: Palette.TANGO_LIGHT,
  error: Palette.CRIMSON,
  warning: Palette.CANDLE_LIGHT,
  successLight: Palette.MOUNTAIN_MEADOW,
  successDark: Palette.EUCALYPTUS,
  borderColor: Palette.MERCURY,
  dottedInput: Palette.MERCURY,
  textFieldBaseColor: Palette.ALABASTER,
  loadingBackground: Palette.BLACK,
  great: Palette.SEAWEED,
  good: Palette.EMERALD,
  lowRisk: Palette.YELLOW,
  middleRisk: Palette.CITRUS,
  highRisk: Palette.BLOSSOM,
  transparent: Palette.TRANSPARENT,
  blazeOrange: Palette.BLAZE_ORANGE,
  whiteShadow: Palette.WHITESHADOW,
  whiteOpacity: Palette.WHITE_OPACITY,

  // The navigation library's own keys.
  card: Palette.WHITE,
  text: Palette.SHARK,
  border: Palette.MERCURY,
  notification: Palette.CRIMSON,
};

export type ColorKey = keyof typeof LightColors;
export type ThemeColors = Record<ColorKey, string>;

export const DarkColors: ThemeColors = {
  ...LightColors,
  // The blues serve as text on black and as a fill under white text; only this lightness gives both 4.5 to 1.
  primary: '#5F66EC',
  secondary: '#4C73C4',
  cobaltBlue: '#3A76C8',
  accentText: '#A3A9FF',

  primaryText: '#F2F4F8',
  bodyBlack: '#F2F4F8',
  text: '#F2F4F8',
  body500: '#AEB4C2',
  body450: '#969EB0',
  disabledText: '#8E96A9',
  spunPearl: '#969EB0',
  error: '#F5484E',

  background: Palette.BLACK,
  card: '#14161B',
  body100: '#14161B',
  secondaryBackground: '#17191F',
  textFieldBaseColor: '#17191F',
  body200: '#1E2128',
  body600: '#1C1E3D',
  darkBlue: '#26235C',
  body300: '#30343E',
  border: '#30343E',
  borderColor: '#30343E',
  body400: '#474C59',
  dottedInput: '#474C59',
};

/** A theme key, or a colour value of any other origin. */
export type ColorProp = ColorKey | (string & {});

const isColorKey = (color: string): color is ColorKey => Object.hasOwn(LightColors, color);

export const resolveColor = (colors: ThemeColors, color: ColorProp) => (isColorKey(color) ? colors[color] : color);
