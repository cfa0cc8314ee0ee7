import { useEffect, useState } from 'react';
import { Animated } from 'react-native';

import { prefersReducedMotion } from '@/platform/motion/motion';

import { useResponsive } from '../theme/useResponsive';
import { useTheme } from '../theme/useTheme';
import { useThemedStyle } from '../theme/useThemedStyle';
import { fieldFrameStyle } from './fieldFrameStyle';

export interface FloatingLabelProps {
  testID?: string;
  label: string;
  isFloated: boolean;
  /** Greys a label that is at rest. */
  isMuted?: boolean;
  restingSize?: number;
  /** How far it rises. */
  shift?: number;
}

export function FloatingLabel({ label, isFloated, isMuted, restingSize = 16, shift = 12, testID }: FloatingLabelProps) {
  const { colors } = useTheme().theme;
  const { spacing, fontScale } = useResponsive();
  const styles = useThemedStyle(fieldFrameStyle);
  const target = isFloated ? 1 : 0;
  const [position] = useState(() => new Animated.Value(target));

  useEffect(() => {
    const duration = prefersReducedMotion() ? 0 : 200;
    // The native driver cannot change a font size.
    const move = Animated.timing(position, { toValue: target, duration, useNativeDriver: false });
    move.start();
    return () => move.stop();
  }, [position, target]);

  const between = (resting: number, floated: number) =>
    position.interpolate({ inputRange: [0, 1], outputRange: [resting, floated] });
  const look = {
    color: isFloated || isMuted ? colors.body450 : colors.bodyBlack,
    fontSize: between(fontScale(restingSize), fontScale(restingSize) - 4),
    transform: [{ translateY: between(0, -spacing(shift)) }],
  };

  return (
    <Animated.Text testID={testID} numberOfLines={1} maxFontSizeMultiplier={1.3} style={[styles.label, look]}>
      {label}
    </Animated.Text>
  );
}
