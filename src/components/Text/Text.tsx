import { Children, createContext, isValidElement, use, type ReactNode } from 'react';
import { Text as NativeText, type StyleProp, type TextProps as NativeTextProps, type TextStyle } from 'react-native';

import { spokenValue } from '@/platform/screenReader/screenReader';
import { SpokenText } from '@/platform/screenReader/SpokenText';

import { isLabelledByIdentifier } from '../elementIds/elementIds';
import { resolveColor, type ColorProp } from '../theme/colors';
import type { FontKey, FontSizeKey } from '../theme/themes';
import { useResponsive } from '../theme/useResponsive';
import { useTheme } from '../theme/useTheme';
import { ShownWords, ShownWordsContext } from '../TouchableOpacity/useShownWords';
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
const INHERITED: TextLook = {};

const PASSED_OVER: NativeTextProps = { accessible: false, importantForAccessibility: 'no' };

export function Text(props: TextProps) {
  const defaults = use(DefaultLook);
  const { font: ownFont, variant: ownVariant, color: ownColor, ...rest } = props;
  const { align, underlined, customStyle, style, children, ...textProps } = rest;
  const font = ownFont ?? defaults.font;
  const variant = ownVariant ?? defaults.variant;
  const color = ownColor ?? defaults.color;
  const tellsControl = use(ShownWordsContext) !== undefined && defaults !== INHERITED;
  const { colors, typography } = useTheme().theme;
  const { fontScale } = useResponsive();

  const look: TextStyle = {
    ...(font && { fontFamily: typography.fontFamily[font] }),
    ...(variant && { fontSize: fontScale(typography.fontSize[variant]) }),
    ...(color && { color: resolveColor(colors, color) }),
    ...(align && { textAlign: align }),
    ...(underlined && { textDecorationLine: 'underline' }),
  };

  const Base = textProps.adjustsFontSizeToFit ? FittedText : NativeText;
  const isIdentified = isLabelledByIdentifier(textProps);
  const isEmpty = Children.toArray(children).every(piece => piece === '');
  const spoken = isEmpty ? PASSED_OVER : spokenValue(wordsOf(children));
  const text = { ...(isIdentified && spoken), ...textProps, style: [look, customStyle, style] };
  const draw = (ownStyle: StyleProp<TextStyle>) => (
    <Base maxFontSizeMultiplier={1.4} {...text} style={ownStyle}>
      {typeof children === 'string' ? children : <DefaultLook value={INHERITED}>{children}</DefaultLook>}
    </Base>
  );
  const isReadAlone = isIdentified && !isEmpty && !tellsControl && defaults !== INHERITED;

  return (
    <>
      {isReadAlone ? <SpokenText text={text}>{draw}</SpokenText> : draw(text.style)}
      {tellsControl && <ShownWords words={wordsOf(children)} isIdentified={isIdentified} />}
    </>
  );
}

function wordsOf(content: ReactNode): string {
  const wordsOfPiece = (piece: unknown) => {
    if (typeof piece === 'string' || typeof piece === 'number') return String(piece);
    return isValidElement<{ children?: ReactNode }>(piece) ? wordsOf(piece.props.children) : '';
  };
  return Children.toArray(content).map(wordsOfPiece).join('');
}
