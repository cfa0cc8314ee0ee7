import { useEffect, useRef, useState } from 'react';
import { Animated, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';

import { restingIndex } from '@/components/BottomSheet/snapPoints';
import { isVerticalDrag, usePan, type Pan } from '@/components/BottomSheet/usePan';
import { animateTo } from '@/components/theme/animateTo';
import { useResponsive } from '@/components/theme/useResponsive';

import { isMovingUp, isSwipeUp } from './sheetRules';

const SLIDE_MS = 300;
/** In points per millisecond. */
const PULL_SPEED = 0.3;

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

export type DashboardSheetControl = ReturnType<typeof useDashboardSheet>;

/** Moves the sheet between its two heights: by its handle, by its content, and by a swipe on the area above it. */
export function useDashboardSheet({ lower, upper }: { lower: number; upper: number }) {
  const responsive = useResponsive();
  const [isExpanded, setExpanded] = useState(false);
  const [isHeld, setHeld] = useState(false);
  const [shownHeight] = useState(() => new Animated.Value(0));
  const [lastHeight, setLastHeight] = useState(0);
  const scrollOffset = useRef(0);
  const wasListAtTop = useRef(false);
  const travelBeforeSwipe = useRef(0);
  const restingHeight = isExpanded ? upper : lower;

  useEffect(() => {
    if (isHeld) return undefined;
    const slide = animateTo(shownHeight, restingHeight, SLIDE_MS);
    slide.start(({ finished }) => finished && setLastHeight(restingHeight));
    return () => slide.stop();
  }, [shownHeight, restingHeight, isHeld]);

  const isListAtTop = () => scrollOffset.current <= 0;

  const drag: Omit<Pan, 'takes'> = {
    begin() {
      setHeld(true);
      setLastHeight(upper);
    },
    move: ({ dy }) => shownHeight.setValue(Math.min(Math.max(restingHeight - dy, lower), upper)),
    end({ dy, vy }) {
      setHeld(false);
      setExpanded(
        restingIndex({ heights: [lower, upper], height: restingHeight - dy, speed: vy, canClose: false }) === 1,
      );
    },
  };
  const handleHandlers = usePan({ ...drag, takes: isVerticalDrag });
  const listHandlers = usePan({
    ...drag,
    takes: gesture => isVerticalDrag(gesture) && (!isExpanded || (gesture.dy > 0 && isListAtTop())),
  });
  const swipeHandlers = usePan({
    takes(gesture) {
      travelBeforeSwipe.current = gesture.dy;
      return isMovingUp(gesture);
    },
    begin: () => setHeld(true),
    end({ dy, vy }) {
      setHeld(false);
      if (isSwipeUp({ dy: travelBeforeSwipe.current + dy, vy }, responsive)) setExpanded(true);
    },
  });

  return {
    isExpanded,
    setExpanded,
    isHeld,
    shownHeight,
    /** At rest no more is laid out than shows, so that the list alone scrolls to whatever takes the focus. */
    panelHeight: Math.max(restingHeight, lastHeight),
    handleHandlers,
    listHandlers,
    swipeHandlers,
    scrollHandlers: {
      onScroll({ nativeEvent }: ScrollEvent) {
        scrollOffset.current = nativeEvent.contentOffset.y;
      },
      // Android's list takes a quick pull before the sheet is asked, and then tells the finger's speed.
      onScrollBeginDrag() {
        wasListAtTop.current = isListAtTop();
      },
      onScrollEndDrag({ nativeEvent: { contentOffset, velocity } }: ScrollEvent) {
        if (wasListAtTop.current && contentOffset.y <= 0 && (velocity?.y ?? 0) > PULL_SPEED) setExpanded(false);
      },
    },
    onWheel(direction: 'up' | 'down') {
      if (direction === 'down' || isListAtTop()) setExpanded(direction === 'down');
    },
  };
}
