/*
 * Draws a `View` that takes part of its style as shorthand props, which are split off before the
 * rest is passed on.
 */
import type { Ref } from 'react';
import { View, type ViewProps } from 'react-native';

import { splitShorthands, type Shorthands } from '../theme/shorthands';

export interface ColProps extends ViewProps, Shorthands {
  /** Present, with whatever value: the box fills the available space. */
  flex?: boolean | number;
  ref?: Ref<View>;
}

const FILL = { flex: 1 };

export function Col({ flex, style, ...props }: ColProps) {
  const { layout, rest } = splitShorthands(props);
  // Later entries win: `style` overrides the shorthands, and both override the fill.
  return <View {...rest} style={[flex !== undefined && FILL, layout, style]} />;
}
