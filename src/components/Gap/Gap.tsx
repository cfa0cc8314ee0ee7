/*
 * Draws an empty box with its scaled size along one axis and 0 along the other. customStyle comes
 * last, so it can override both.
 */
import { View, type StyleProp, type ViewProps, type ViewStyle } from 'react-native';

import { useResponsive } from '../theme/useResponsive';

interface GapProps extends Omit<ViewProps, 'style'> {
  size?: number;
  horizontal?: boolean;
  customStyle?: StyleProp<ViewStyle>;
}

export function Gap({ size = 10, horizontal, customStyle, ...viewProps }: GapProps) {
  const length = useResponsive().spacing(size);
  const box = horizontal ? { width: length, height: 0 } : { width: 0, height: length };
  return <View {...viewProps} style={[box, customStyle]} />;
}
