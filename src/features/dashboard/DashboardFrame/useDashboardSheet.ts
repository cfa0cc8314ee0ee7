/*
 * Holds the state of the dashboard's sheet and turns every input into one of two resting heights.
 * While a finger holds the sheet, drags write the shown height directly; on release the effect
 * slides it to rest.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated } from 'react-native';

import { glideTime, restingIndex } from '@/components/BottomSheet/snapPoints';
import { useListPull } from '@/components/BottomSheet/useListPull';
import { isVerticalDrag, usePan, type Pan } from '@/components/BottomSheet/usePan';
import { animateTo } from '@/components/theme/animateTo';
import { useResponsive } from '@/components/theme/useResponsive';

import { isMovingUp, isSwipeUp } from './sheetRules';

const SLIDE_MS = 300;

export type DashboardSheetControl = ReturnType<typeof useDashboardSheet>;

/** Moves the sheet between its two heights: by its handle, by its content, and by a swipe on the area above it. */
export function useDashboardSheet({ lower, upper }: { lower: number; upper: number }) {
  const responsive = useResponsive();
  const [isExpanded, setExpanded] = useState(false);
  const [isHeld, setHeld] = useState(false);
  // Starting from zero makes the sheet rise into view on the first mount.
  const [shownHeight] = useState(() => new Animated.Value(0));
  const [lastHeight, setLastHeight] = useState(0);
  // Set by a released drag and used for one slide; later ones take the standard time again.
  const slideTime = useRef<number>(undefined);
  const travelBeforeSwipe = useRef(0);
  const restingHeight = isExpanded ? upper : lower;

  // Taking hold runs the cleanup, which stops a slide under way. Release runs the effect even if
  // the resting height is unchanged, so a short drag glides back.
  useEffect(() => {
    if (isHeld) return undefined;
    const slide = animateTo(shownHeight, restingHeight, slideTime.current ?? SLIDE_MS);
    slideTime.current = undefined;
    slide.start(({ finished }) => finished && setLastHeight(restingHeight));
    return () => slide.stop();
  }, [shownHeight, restingHeight, isHeld]);

  const { isListAtTop, scrollHandlers } = useListPull(() => setExpanded(false));

  const drag: Omit<Pan, 'takes'> = {
    begin() {
      setHeld(true);
      // Lays out the full panel before it is pulled up, so that no gap opens beneath it. A slide
      // that finishes sets the height back to what shows.
      setLastHeight(upper);
    },
    // From a lower height of 264, a drag of -100 shows 364; one of -400 stops at an upper height
    // of 594.
    move: ({ dy }) => shownHeight.setValue(Math.min(Math.max(restingHeight - dy, lower), upper)),
    end({ dy, vy }) {
      setHeld(false);
      const height = restingHeight - dy;
      const endsRaised = restingIndex({ heights: [lower, upper], height, speed: vy, canClose: false }) === 1;
      slideTime.current = glideTime(height - (endsRaised ? upper : lower), vy);
      setExpanded(endsRaised);
    },
  };
  const handleHandlers = usePan({ ...drag, takes: isVerticalDrag });
  const listHandlers = usePan({
    ...drag,
    // A raised list keeps its own scrolling and gives way only to a downward drag from its top.
    takes: gesture => isVerticalDrag(gesture) && (!isExpanded || (gesture.dy > 0 && isListAtTop())),
  });
  // This gesture has no move step: the sheet stays put until the release decides.
  const swipeHandlers = usePan({
    takes(gesture) {
      travelBeforeSwipe.current = gesture.dy;
      return isMovingUp(gesture);
    },
    begin: () => setHeld(true),
    end({ dy, vy }) {
      setHeld(false);
      // The travel before the gesture was taken counts too: -25 and then -40 make -65.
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
    scrollHandlers,
    onWheel(direction: 'up' | 'down') {
      // Turning down raises the sheet; turning up lowers it only once the list is at its top.
      if (direction === 'down' || isListAtTop()) setExpanded(direction === 'down');
    },
  };
}
