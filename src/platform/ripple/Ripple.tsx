/*
 * Plays the ripple on a phone with one animated value that runs from 0 to 1, from which both
 * opacity and scale are derived. The effect starts the first run in mid-course and each finished
 * run starts the next.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';

import { prefersReducedMotion } from '@/platform/motion/motion';

import { phaseNow, RIPPLE_PEAK, RIPPLE_SCALE, type RippleProps } from './rippleMotion';

/** Grows from its centre and fades, over and over. It stands still for those who asked for less motion. */
export function Ripple({ period, offset, style, children }: RippleProps) {
  // Starts at `offset`, and stays there when motion is reduced, so ripples with different offsets
  // rest at different sizes.
  const [progress] = useState(() => new Animated.Value(offset));

  useEffect(() => {
    if (prefersReducedMotion()) return undefined;
    const runFor = (duration: number) =>
      Animated.timing(progress, {
        toValue: 1,
        duration,
        easing: Easing.linear,
        useNativeDriver: true,
        isInteraction: false,
      });
    const play = (from: number) => {
      progress.setValue(from);
      // The rest of the way gets its share of the period, which keeps the speed even: from 0.25
      // with a period of 2000, the first run takes 1500 ms and later ones 2000. A stopped run
      // reports `finished` as false, which ends the loop.
      runFor((1 - from) * period).start(({ finished }) => finished && play(0));
    };
    play(phaseNow(period, offset));
    // Runs on unmounting and before a new period or offset takes over, so two loops never drive
    // the same value.
    return () => progress.stopAnimation();
  }, [progress, period, offset]);

  const motion = {
    opacity: progress.interpolate({ inputRange: [0, RIPPLE_PEAK, 1], outputRange: [0, 1, 0] }),
    transform: [{ scale: progress.interpolate({ inputRange: [0, 1], outputRange: RIPPLE_SCALE }) }],
  };
  return <Animated.View style={[style, motion]}>{children}</Animated.View>;
}
