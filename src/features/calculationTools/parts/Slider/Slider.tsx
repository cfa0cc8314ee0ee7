import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated, View } from 'react-native';

import { ElementIDs } from '@/components/elementIds/elementIds';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { onSliderKey } from '@/platform/deskInput/deskInput';

import { sliderStyle } from './sliderStyle';
import { termStepsOf } from './termSteps';
import { useSlider } from './useSlider';

interface SliderProps {
  /** The longest term, which chooses the scale. Give the slider a new `key` when it changes. */
  max: number;
  /** For a screen reader. */
  label: string;
  /** Told the first step when the slider appears, and then wherever the thumb comes to rest. */
  onValueChange: (months: number) => void;
}

const ACTIONS = [{ name: 'increment' }, { name: 'decrement' }];

const idOf = (name: string) => ElementIDs.text('screen', name);
const THUMB = idOf('tick');

/** Chooses a loan's term by finger, mouse, arrow keys or screen reader. */
export function Slider({ max, label, onValueChange }: SliderProps) {
  const styles = useThemedStyle(sliderStyle);
  const [trackWidth, setTrackWidth] = useState(0);
  const steps = termStepsOf(max);
  const { value, offset, dragHandlers, stepBy } = useSlider(steps, trackWidth, onValueChange);

  const thumb = useRef<View>(null);
  const followKey = useEffectEvent(stepBy);
  useEffect(() => onSliderKey(thumb.current, count => followKey(count)), []);

  return (
    <View
      {...idOf('sliderContainer')}
      style={styles.track}
      onLayout={event => setTrackWidth(event.nativeEvent.layout.width)}
    >
      <View style={styles.bar} />
      {steps.map((months, index) => (
        <View
          key={months}
          {...idOf(String(index))}
          style={[styles.stop, { left: `${(100 * index) / Math.max(steps.length - 1, 1)}%` }]}
        >
          <View {...idOf(`tick_${index}`)} style={styles.tick} />
        </View>
      ))}
      <Animated.View
        {...dragHandlers}
        ref={thumb}
        testID={THUMB.testID}
        accessible
        tabIndex={0}
        role="slider"
        aria-label={label}
        aria-valuemin={steps[0]}
        aria-valuemax={steps.at(-1)}
        aria-valuenow={value}
        aria-valuetext={`${value} ay`}
        accessibilityActions={ACTIONS}
        onAccessibilityAction={({ nativeEvent }) => stepBy(nativeEvent.actionName === 'increment' ? 1 : -1)}
        style={[styles.thumb, { transform: [{ translateX: offset }] }]}
      >
        <View style={styles.knob} />
      </Animated.View>
    </View>
  );
}
