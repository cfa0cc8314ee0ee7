import type { Ref } from 'react';
import {
  TouchableOpacity as NativeTouchable,
  type TouchableOpacityProps as NativeProps,
  View,
  type Insets,
  type ViewStyle,
} from 'react-native';

import { useIsTooNew, useSight } from '../inSight/useSight';

export interface TouchableOpacityProps extends NativeProps {
  ref?: Ref<View>;
  /** It buys, approves, gives or deletes. Until it has been in sight for a second it looks locked, and is. */
  commits?: boolean;
}

const TOO_NEW = { opacity: 0.4 };

/**
 * A pressable area that dims while pressed. It is announced as a button unless it is given another role, and read by
 * the texts that it shows. One that shows none is given its words as `aria-label`.
 */
export function TouchableOpacity({ children, commits = false, onPress, style, ...props }: TouchableOpacityProps) {
  const sight = useSight();
  const isTooNew = useIsTooNew(sight, commits);

  return (
    <NativeTouchable
      activeOpacity={0.6}
      accessibilityRole="button"
      {...props}
      onPress={onPress && (event => sight.takesPress(commits) && onPress(event))}
      style={[style, isTooNew && TOO_NEW]}
    >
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
