import { Children, useEffect, useEffectEvent, type RefObject } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';

import { followMouseAndKeys } from '@/platform/sidewaysScroll/sidewaysScroll';

interface SlidePagerProps extends ScrollViewProps {
  ref: RefObject<ScrollView | null>;
  /** Of each child, and of the pager itself. */
  slideWidth: number;
}

/** Slides side by side, of which one is in view whenever the pager rests. */
export function SlidePager({ ref, slideWidth, children, ...scrollProps }: SlidePagerProps) {
  const getStops = useEffectEvent(() => Children.toArray(children).map((_, index) => index * slideWidth));
  useEffect(() => followMouseAndKeys(ref.current, () => getStops()), [ref]);

  return (
    <ScrollView
      ref={ref}
      horizontal
      pagingEnabled
      bounces={false}
      decelerationRate="fast"
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      {...scrollProps}
    >
      {children}
    </ScrollView>
  );
}
