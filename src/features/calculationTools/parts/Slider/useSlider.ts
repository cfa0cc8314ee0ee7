/*
 * Keeps the chosen step and moves the thumb to it. A drag changes the position alone; its end and
 * `stepBy` both go through `settle`, which stores the step and reports its value.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Animated } from 'react-native';

import { usePan } from '@/components/BottomSheet/usePan';
import { canAnimateNatively, prefersReducedMotion } from '@/platform/motion/motion';

const SPRING = { damping: 15, stiffness: 200, mass: 1, overshootClamping: true, useNativeDriver: canAnimateNatively };
/** In points, and points a second. */
const AT_REST = 0.5;

/** `position` counts in steps, so the thumb stays on its tick when the track changes its width. A drag draws nothing. */
export function useSlider(steps: number[], trackWidth: number, onValueChange: (value: number) => void) {
  const [index, setIndex] = useState(0);
  const [position] = useState(() => new Animated.Value(0));
  const last = steps.length - 1;
  // A single step would otherwise divide by zero.
  const stepWidth = trackWidth / Math.max(last, 1);

  const withinTrack = (place: number) => Math.min(Math.max(place, 0), last);
  // With steps 50 points wide, a drag of 70 from step 1 gives 2.4, which settles on 2. Before the
  // track is measured the width is 0 and the drag moves nothing.
  const placeAfter = (dx: number) => withinTrack(index + (stepWidth && dx / stepWidth));
  const report = (step: number) => onValueChange(steps[step] ?? 0);

  const reportFirstStep = useEffectEvent(() => report(0));
  useEffect(() => {
    reportFirstStep();
  }, []);

  function settle(step: number) {
    // The spring runs in steps, so half a point becomes 0.01 where a step is 50 points wide.
    const rest = AT_REST / (stepWidth || 1);
    const spring = { ...SPRING, toValue: step, restDisplacementThreshold: rest, restSpeedThreshold: rest };
    if (prefersReducedMotion()) position.setValue(step);
    else Animated.spring(position, spring).start();
    setIndex(step);
    report(step);
  }

  const dragHandlers = usePan({
    takesAtOnce: true,
    takes: () => true,
    // Setting the value also stops a spring that is still running.
    begin: () => position.setValue(index),
    move: ({ dx }) => position.setValue(placeAfter(dx)),
    end: ({ dx }) => settle(Math.round(placeAfter(dx))),
  });

  return {
    value: steps[index],
    offset: Animated.multiply(position, stepWidth),
    dragHandlers,
    stepBy: (count: number) => settle(withinTrack(index + count)),
  };
}
