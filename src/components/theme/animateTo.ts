import { Animated, Easing } from 'react-native';

import { canAnimateNatively, prefersReducedMotion } from '@/platform/motion/motion';

/** The one way in which a transform or an opacity moves: quick at first, and at once for those who want no motion. */
export function animateTo(value: Animated.Value, toValue: number, duration = 250) {
  return Animated.timing(value, {
    toValue,
    duration: prefersReducedMotion() ? 0 : duration,
    easing: Easing.out(Easing.cubic),
    useNativeDriver: canAnimateNatively,
    isInteraction: false,
  });
}
