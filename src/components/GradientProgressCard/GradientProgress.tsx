import { useEffect, useState } from 'react';
import { Animated, View } from 'react-native';

import { clamp } from '@/services/format/numbers';

import { animateTo } from '../theme/animateTo';
import { useResponsive } from '../theme/useResponsive';
import { useThemedStyle } from '../theme/useThemedStyle';
import { gradientProgressCardStyle, KNOB_SIZE, MARKER_HEIGHT } from './gradientProgressCardStyle';
import { VerticalFadeBar } from './VerticalFadeBar';

interface GradientProgressProps {
  percentage: number;
  isVisible: boolean;
  maskBackgroundColor: string;
  bottomMaskBackgroundColor: string;
  isInset: boolean;
}

const REVEAL_MS = 1000;
const COVER_MS = 100;
const KNOB_MARGIN = KNOB_SIZE / 2 + 5;

/** Covers the gauge, and slides to the right as far as the score each time it comes into view. */
export function GradientProgress(props: GradientProgressProps) {
  const { percentage, isVisible, maskBackgroundColor, bottomMaskBackgroundColor, isInset } = props;
  const styles = useThemedStyle(gradientProgressCardStyle);
  const { responsiveHeight } = useResponsive();
  const [width, setWidth] = useState(0);
  const [revealed] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const movement = isVisible ? animateTo(revealed, clamp(percentage), REVEAL_MS) : animateTo(revealed, 0, COVER_MS);
    movement.start();
    return () => movement.stop();
  }, [revealed, percentage, isVisible]);

  const translateX = revealed.interpolate({ inputRange: [0, 100], outputRange: [0, width] });
  // The knob stops short of the two ends, where the card would cut it.
  const knobWay = [KNOB_MARGIN, Math.max(width - KNOB_MARGIN, KNOB_SIZE)];
  const knobX = translateX.interpolate({ inputRange: knobWay, outputRange: knobWay, extrapolate: 'clamp' });
  // The line goes on to the card's edge, clear of the figures at the scale's ends. Short of the edge it would stand alone.
  const lineX = isInset ? knobX : translateX;

  return (
    <>
      <Animated.View
        style={[styles.cover, { transform: [{ translateX }] }]}
        onLayout={event => setWidth(event.nativeEvent.layout.width)}
      >
        <View style={[styles.upperMask, { backgroundColor: maskBackgroundColor }]} />
        <View style={[styles.lowerMask, { backgroundColor: bottomMaskBackgroundColor }]} />
      </Animated.View>
      <Animated.View style={[styles.line, { transform: [{ translateX: lineX }] }]}>
        <VerticalFadeBar height={responsiveHeight(MARKER_HEIGHT)} right="100%" color="#FFFFFF" />
      </Animated.View>
      <Animated.View style={[styles.knob, { transform: [{ translateX: knobX }] }]} />
    </>
  );
}
