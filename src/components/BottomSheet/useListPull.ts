import { useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

import { reportPageTouch } from '@/platform/pageTouches/pageTouches';

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

/** In points per millisecond. */
const PULL_SPEED = 0.3;

export type ListScrollHandlers = ReturnType<typeof useListPull>['scrollHandlers'];

/**
 * Follows the list inside a sheet: a downward drag is the sheet's only when that is at its top. Android's list takes a
 * quick pull before the sheet is asked, and then tells the finger's speed: `onPull` gets it.
 */
export function useListPull(onPull: (speed: number) => void) {
  const offset = useRef(0);
  const wasAtTop = useRef(false);
  const isListAtTop = () => offset.current <= 0;

  const scrollHandlers = {
    onScroll({ nativeEvent }: ScrollEvent) {
      reportPageTouch();
      offset.current = nativeEvent.contentOffset.y;
    },
    onScrollBeginDrag() {
      wasAtTop.current = isListAtTop();
    },
    onScrollEndDrag({ nativeEvent: { contentOffset, velocity } }: ScrollEvent) {
      const speed = velocity?.y ?? 0;
      if (wasAtTop.current && contentOffset.y <= 0 && speed > PULL_SPEED) onPull(speed);
    },
  };

  return { isListAtTop, scrollHandlers };
}
