import type { StyleProp, ViewProps, ViewStyle } from 'react-native';

import { Box } from '../Box/Box';
import { useResponsive } from '../theme/useResponsive';

interface GapProps extends Omit<ViewProps, 'style'> {
  size?: number;
  horizontal?: boolean;
  customStyle?: StyleProp<ViewStyle>;
}

export function Gap({ size = 10, horizontal, customStyle, ...viewProps }: GapProps) {
  const length = useResponsive().spacing(size);
  const box = horizontal ? { width: length, height: 0 } : { width: 0, height: length };
  return <Box {...viewProps} style={[box, customStyle]} />;
}
