/*
 * Turns the theme's names for font, size and colour into a native text style. Each of the three
 * comes from the text's own props first and then from the context, which holds the application's
 * defaults outside any text and nothing inside one. The result goes to the native text, or to
 * `FittedText` when the font size must adjust to the room.
 */
import { createContext, use } from 'react';
import { Text as NativeText, type StyleProp, type TextProps as NativeTextProps, type TextStyle } from 'react-native';

import { resolveColor, type ColorProp } from '../theme/colors';
import type { FontKey, FontSizeKey } from '../theme/themes';
import { useResponsive } from '../theme/useResponsive';
import { useTheme } from '../theme/useTheme';
import { FittedText } from './FittedText';

export interface TextProps extends NativeTextProps {
  font?: FontKey;
  variant?: FontSizeKey;
  color?: ColorProp;
  align?: TextStyle['textAlign'];
  underlined?: boolean;
  customStyle?: StyleProp<TextStyle>;
}

type TextLook = Pick<TextProps, 'font' | 'variant' | 'color'>;

/** A text inside another has no defaults of its own: it goes on in the outer one's look. */
const DefaultLook = createContext<TextLook>({ font: 'DMSansRegular', variant: 'sm', color: 'primaryText' });
/**
 * One shared object, so the context value stays the same from one drawing to the next.
 */
const INHERITED: TextLook = {};

export function Text(props: TextProps) {
  const defaults = use(DefaultLook);
  const { font: ownFont, variant: ownVariant, color: ownColor, ...rest } = props;
  const { align, underlined, customStyle, style, children, ...textProps } = rest;
  const font = ownFont ?? defaults.font;
  const variant = ownVariant ?? defaults.variant;
  const color = ownColor ?? defaults.color;
  const { colors, typography } = useTheme().theme;
  const { fontScale } = useResponsive();

  // Only what is set gets a key. A nested text with just a `color` yields a style of just that
  // colour, and font and size carry on from the outer text.
  const look: TextStyle = {
    ...(font && { fontFamily: typography.fontFamily[font] }),
    ...(variant && { fontSize: fontScale(typography.fontSize[variant]) }),
    ...(color && { color: resolveColor(colors, color) }),
    ...(align && { textAlign: align }),
    ...(underlined && { textDecorationLine: 'underline' }),
  };

  const Base = textProps.adjustsFontSizeToFit ? FittedText : NativeText;
  // Later styles win: `customStyle` over the look, `style` over both. A plain string can hold no
  // nested text, so it goes without the provider.
  return (
    <Base maxFontSizeMultiplier={1.4} {...textProps} style={[look, customStyle, style]}>
      {typeof children === 'string' ? children : <DefaultLook value={INHERITED}>{children}</DefaultLook>}
    </Base>
  );
}
