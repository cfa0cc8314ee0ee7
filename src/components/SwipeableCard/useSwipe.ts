import { useEffect, useLayoutEffect, useState } from 'react';
import { Animated, PanResponder } from 'react-native';

import { canAnimateNatively, prefersReducedMotion } from '@/platform/motion/motion';

import { useSwipeableCardContext, type CardId } from './SwipeableCardProvider';

const OPEN_OFFSET = -124;
const PAN_SLOP = 10;
const SCROLL_SLOP = 5;
const OPENING_TRAVEL = -60;
/** In points per millisecond. */
const OPENING_SPEED = -0.3;
const LONG_PRESS_MS = 500;

interface SwipeListener {
  onBegin(): void;
  onClose(): void;
}

/** Opens a card by a drag to the left or by a long press, and closes it when another card is touched. */
export function useSwipe(id: CardId, onSwipeStart?: (id: CardId) => void) {
  const { activeCardId, setActiveCard, resetActiveCard } = useSwipeableCardContext();
  const [swipe] = useState(createSwipe);
  const isActive = activeCardId === id;

  useLayoutEffect(() =>
    swipe.follow({
      onBegin() {
        setActiveCard(id);
        onSwipeStart?.(id);
      },
      onClose: resetActiveCard,
    }),
  );
  useEffect(() => {
    if (!isActive) swipe.close();
  }, [isActive, swipe]);
  useEffect(() => swipe.cancelLongPress, [swipe]);

  return { offset: swipe.offset, panHandlers: swipe.panHandlers, reveal: isActive ? undefined : swipe.open };
}

/** A responder remembers its gesture, so it is made once and told at every drawing whom to report to. */
function createSwipe() {
  const offset = new Animated.Value(0);
  let listener: SwipeListener | undefined;
  let longPress: ReturnType<typeof setTimeout> | undefined;
  let gesture: 'resting' | 'pan' | 'scroll' = 'resting';

  const cancelLongPress = () => clearTimeout(longPress);

  function settleAt(toValue: number) {
    if (prefersReducedMotion()) offset.setValue(toValue);
    else Animated.spring(offset, { toValue, useNativeDriver: canAnimateNatively }).start();
  }

  function open() {
    settleAt(OPEN_OFFSET);
    listener?.onBegin();
  }

  function end(_: unknown, { dx, vx }: { dx: number; vx: number }) {
    cancelLongPress();
    if (gesture !== 'pan') return;
    const opens = dx < OPENING_TRAVEL || vx < OPENING_SPEED;
    settleAt(opens ? OPEN_OFFSET : 0);
    if (!opens) listener?.onClose();
  }

  const { panHandlers } = PanResponder.create({
    onStartShouldSetPanResponder: () => true,
    // The list around the card takes the touch over, unless it has become a swipe.
    onShouldBlockNativeResponder: () => false,
    onPanResponderTerminationRequest: () => gesture !== 'pan',
    onPanResponderGrant() {
      gesture = 'resting';
      listener?.onBegin();
      longPress = setTimeout(open, LONG_PRESS_MS);
    },
    onPanResponderMove(_, { dx, dy }) {
      if (gesture === 'resting' && Math.abs(dx) > PAN_SLOP) gesture = 'pan';
      if (gesture === 'resting' && Math.abs(dy) > SCROLL_SLOP) gesture = 'scroll';
      if (gesture !== 'resting') cancelLongPress();
      if (gesture === 'pan' && dx <= 0) offset.setValue(Math.max(dx, OPEN_OFFSET));
    },
    onPanResponderRelease: end,
    onPanResponderTerminate: end,
  });

  return {
    offset,
    panHandlers,
    open,
    close: () => settleAt(0),
    cancelLongPress,
    follow(latest: SwipeListener) {
      listener = latest;
    },
  };
}
