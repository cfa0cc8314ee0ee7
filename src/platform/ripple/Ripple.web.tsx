/*
 * Plays the ripple in a browser as an endless CSS animation. The keyframes are shared by all
 * ripples, while each has its own duration, delay and play state, so no script runs from frame to
 * frame.
 */
import { useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';

import { prefersReducedMotion } from '../motion/motion';
import { phaseNow, RIPPLE_PEAK, RIPPLE_SCALE, type RippleProps } from './rippleMotion';

const [FIRST_SCALE, LAST_SCALE] = RIPPLE_SCALE;

// The browser plays this by itself, evenly, while the page is busy loading the application.
const styles = StyleSheet.create({
  ripple: {
    animationKeyframes: [
      {
        '0%': { opacity: 0, transform: `scale(${FIRST_SCALE})` },
        [`${RIPPLE_PEAK * 100}%`]: { opacity: 1 },
        '100%': { opacity: 0, transform: `scale(${LAST_SCALE})` },
      },
    ],
    animationTimingFunction: 'linear',
    animationIterationCount: 'infinite',
  } as ViewStyle,
});

export function Ripple({ period, offset, style, children }: RippleProps) {
  // Worked out at the first render and then kept, since a new delay at a later one would make the
  // running animation jump. A negative delay starts it part of the way in: a period of 2000 at
  // phase 0.25 gives -500 ms. When paused, it stays at the frame for `offset`.
  const [timing] = useState(() => {
    const isStill = prefersReducedMotion();
    return {
      animationDuration: `${period}ms`,
      animationDelay: `${-period * (isStill ? offset : phaseNow(period, offset))}ms`,
      animationPlayState: isStill ? 'paused' : 'running',
    } as ViewStyle;
  });
  // The animation styles come after the caller's `style`, so that cannot override them.
  return <View style={[style, styles.ripple, timing]}>{children}</View>;
}
