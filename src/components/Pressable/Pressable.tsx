import { Pressable as NativePressable, type PressableProps } from 'react-native';

import { useSight } from '../inSight/useSight';

/** For what gives no sign of being pressed. Anything else is a `TouchableOpacity`. */
export function Pressable({ onPress, ...props }: PressableProps) {
  const sight = useSight();
  return <NativePressable {...props} onPress={onPress && (event => sight.takesPress() && onPress(event))} />;
}
