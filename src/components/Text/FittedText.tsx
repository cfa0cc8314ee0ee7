/*
 * Renders a native text and, before the browser paints, hands its element to `keepTextFitted`.
 * This starts anew when the size, the smallest scale or the content changes, and is skipped
 * without a font size or content.
 */
import { useLayoutEffect, useRef } from 'react';
import { StyleSheet, Text, type TextProps } from 'react-native';

import { keepTextFitted } from '@/platform/textFit/textFit';

/** A text with `adjustsFontSizeToFit`, which a browser does not know. */
export function FittedText(props: TextProps) {
  const { style, minimumFontScale = 0.5, children } = props;
  const text = useRef<Text>(null);
  const fontSize = StyleSheet.flatten(style)?.fontSize;

  useLayoutEffect(
    () => (fontSize && children ? keepTextFitted(text.current, fontSize, minimumFontScale) : undefined),
    [fontSize, minimumFontScale, children],
  );

  return <Text ref={text} {...props} />;
}
