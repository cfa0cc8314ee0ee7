/*
 * Draws a faint ring with a bright arc and an orange dot, and turns the whole drawing once a
 * second for as long as it is mounted.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { Circle, Path, Svg } from 'react-native-svg';

import { canAnimateNatively, prefersReducedMotion } from '@/platform/motion/motion';

import { Palette } from '../theme/palette';

const TURN_MS = 1000;

/** The logo's point running round a gauge. For dark grounds. */
export function Spinner({ size = 56 }: { size?: number }) {
  // The lazy initialiser creates the value once, so re-rendering doesn't restart the turn.
  const [turn] = useState(() => new Animated.Value(0));

  useEffect(() => {
    // The value then stays at 0 and the drawing stands still.
    if (prefersReducedMotion()) return undefined;
    const turning = Animated.loop(
      Animated.timing(turn, {
        toValue: 1,
        duration: TURN_MS,
        easing: Easing.linear,
        useNativeDriver: canAnimateNatively,
      }),
    );
    turning.start();
    // Without this the endless loop would outlive the component.
    return () => turning.stop();
  }, [turn]);

  // 0 and 360 degrees look the same, so the jump back at each repeat is invisible.
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  return (
    <Animated.View style={{ width: size, height: size, transform: [{ rotate }] }}>
      <Svg width={size} height={size} viewBox="0 0 56 56" fill="none">
        <Circle cx={28} cy={28} r={22} stroke={Palette.WHITE} strokeOpacity={0.2} strokeWidth={5} />
        <Path d="M6 28A22 22 0 0 1 39 9" stroke={Palette.WHITE} strokeWidth={5} strokeLinecap="round" />
        <Circle cx={47} cy={17} r={4.5} fill={Palette.BLAZE_ORANGE} />
      </Svg>
    </Animated.View>
  );
}
