import { useEffect, useState } from 'react';
import { Animated, View, type LayoutChangeEvent, type LayoutRectangle, type TextProps } from 'react-native';

import { canAnimateNatively } from '@/platform/motion/motion';

import { useThemedStyle } from '../theme/useThemedStyle';
import { COLLAPSED_SIZE, headerStyle, TITLE_SIZE } from './headerStyle';

interface CollapsingTitleProps extends TextProps {
  children?: string;
  scrollY: Animated.Value;
  header?: LayoutRectangle;
  bar?: LayoutRectangle;
  /** The free part of the bar, where the title comes to stand. */
  remainingArea?: LayoutRectangle;
}

export const COLLAPSE_DISTANCE = 40;
// Off the main thread a font size cannot change, but a scale can.
const COLLAPSED_SCALE = canAnimateNatively ? COLLAPSED_SIZE / TITLE_SIZE : 1;

/** Hangs under the header, over the top of the body, and moves into the bar as the body scrolls. */
export function CollapsingTitle({ scrollY, header, bar, remainingArea, onLayout, ...textProps }: CollapsingTitleProps) {
  const styles = useThemedStyle(headerStyle);
  const [height, setHeight] = useState(0);
  const hasMoved = useHasMoved(scrollY);

  const between = (atRest: number, collapsed: number) =>
    scrollY.interpolate({ inputRange: [0, COLLAPSE_DISTANCE], outputRange: [atRest, collapsed], extrapolate: 'clamp' });
  const restingCentre = (header?.height ?? 0) + styles.titleHook.paddingTop + height / 2;
  const rise = bar && height > 0 ? bar.y + bar.height / 2 - restingCentre : 0;

  function measure(event: LayoutChangeEvent) {
    setHeight(event.nativeEvent.layout.height);
    // Only its height at rest is the body's concern.
    if (!hasMoved) onLayout?.(event);
  }

  return (
    <View style={[styles.titleHook, header && { top: header.height }, bar && { left: bar.x, width: bar.width }]}>
      <Animated.Text
        {...textProps}
        maxFontSizeMultiplier={1.2}
        onLayout={measure}
        style={[
          styles.title,
          styles.hangingTitle,
          hasMoved && remainingArea && { maxWidth: remainingArea.width / COLLAPSED_SCALE },
          !canAnimateNatively && { fontSize: between(TITLE_SIZE, COLLAPSED_SIZE) },
          {
            transform: [
              { translateX: between(0, remainingArea?.x ?? 0) },
              { translateY: between(0, rise) },
              { scale: between(1, COLLAPSED_SCALE) },
            ],
          },
        ]}
      />
    </View>
  );
}

function useHasMoved(scrollY: Animated.Value) {
  const [hasMoved, setMoved] = useState(false);

  useEffect(() => {
    const listener = scrollY.addListener(({ value }) => setMoved(value > 0));
    return () => scrollY.removeListener(listener);
  }, [scrollY]);

  return hasMoved;
}
