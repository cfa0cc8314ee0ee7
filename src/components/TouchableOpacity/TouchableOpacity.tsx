import type { Ref } from 'react';
import {
  TouchableOpacity as NativeTouchable,
  type TouchableOpacityProps as NativeProps,
  type View,
} from 'react-native';

export interface TouchableOpacityProps extends NativeProps {
  ref?: Ref<View>;
}

/** A pressable area that dims while pressed. It is announced as a button unless it is given another role. */
export function TouchableOpacity(props: TouchableOpacityProps) {
  return <NativeTouchable activeOpacity={0.6} accessibilityRole="button" {...props} />;
}
