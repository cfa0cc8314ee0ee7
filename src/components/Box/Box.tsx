import type { ComponentProps, Ref } from 'react';
import { Animated, View, type ViewProps } from 'react-native';

import { unspokenIdentifier } from '../elementIds/elementIds';

/** A `View` that may be given an identifier: a screen reader passes over it, unless it is `accessible`. */
export function Box(props: ViewProps & { ref?: Ref<View> }) {
  return <View {...unspokenIdentifier(props)} {...props} />;
}

type AnimatedBoxProps = Omit<ViewProps, 'style'> & Pick<ComponentProps<typeof Animated.View>, 'style' | 'ref'>;

export function AnimatedBox(props: AnimatedBoxProps) {
  return <Animated.View {...unspokenIdentifier(props)} {...props} />;
}
