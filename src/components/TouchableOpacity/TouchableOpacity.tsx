import type { Ref } from 'react';
import {
  TouchableOpacity as NativeTouchable,
  type TouchableOpacityProps as NativeProps,
  View,
  type Insets,
  type ViewStyle,
} from 'react-native';

export interface TouchableOpacityProps extends NativeProps {
  ref?: Ref<View>;
}

/**
 * A pressable area that dims while pressed. It is announced as a button unless it is given another role, and read by
 * the texts that it shows. One that shows none is given its words as `aria-label`.
 */
export function TouchableOpacity({ children, ...props }: TouchableOpacityProps) {
  return (
    <NativeTouchable activeOpacity={0.6} accessibilityRole="button" {...props}>
      {props.hitSlop ? <View style={reachOf(props.hitSlop)} /> : null}
      {children}
    </NativeTouchable>
  );
}

/** Browsers know no `hitSlop`: an unseen child that reaches as far takes its presses. */
function reachOf(slop: number | Insets): ViewStyle {
  const {
    top = 0,
    right = 0,
    bottom = 0,
    left = 0,
  } = typeof slop === 'number' ? { top: slop, right: slop, bottom: slop, left: slop } : slop;
  return { position: 'absolute', top: -top, right: -right, bottom: -bottom, left: -left };
}
