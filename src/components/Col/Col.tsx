import type { Ref } from 'react';
import type { View, ViewProps } from 'react-native';

import { Box } from '../Box/Box';
import { splitShorthands, type Shorthands } from '../theme/shorthands';

export interface ColProps extends ViewProps, Shorthands {
  /** Present, with whatever value: the box fills the available space. */
  flex?: boolean | number;
  ref?: Ref<View>;
}

const FILL = { flex: 1 };

export function Col({ flex, style, ...props }: ColProps) {
  const { layout, rest } = splitShorthands(props);
  return <Box {...rest} style={[flex !== undefined && FILL, layout, style]} />;
}
