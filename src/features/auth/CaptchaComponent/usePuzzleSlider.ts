import { useEffect, useRef, useState } from 'react';
import { Animated, type AccessibilityActionEvent, type GestureResponderEvent } from 'react-native';

import { animateTo } from '@/components/theme/animateTo';

interface SliderOptions {
  /** How far the thumb can go. */
  limit: number;
  /** While locked it stays where it was let go; unlocked again it slides home. */
  isLocked: boolean;
  onRelease: (offset: number, milliseconds: number) => unknown;
}

const RETURN_MS = 300;
const KEY_STEP = 4;
const KEY_MOVES: Record<string, number> = { ArrowRight: KEY_STEP, ArrowLeft: -KEY_STEP };
const ACTIONS = [{ name: 'increment' }, { name: 'decrement' }, { name: 'activate' }];

/** The offset that piece and thumb share, moved by finger, mouse, arrow keys or a screen reader. */
export function usePuzzleSlider({ limit, isLocked, onRelease }: SliderOptions) {
  const [offset] = useState(() => new Animated.Value(0));
  const touchedAt = useRef(0);
  const drag = useRef<{ startedAt: number; offset: number }>(undefined);

  useEffect(() => {
    if (!isLocked) animateTo(offset, 0, RETURN_MS).start();
  }, [isLocked, offset]);

  function moveTo(position: number) {
    if (isLocked) return;
    drag.current = { startedAt: drag.current?.startedAt ?? Date.now(), offset: Math.max(0, Math.min(position, limit)) };
    offset.setValue(drag.current.offset);
  }

  const moveBy = (distance: number) => moveTo((drag.current?.offset ?? 0) + distance);

  /** Without a movement there is no drag, so a tap sends nothing. */
  function release() {
    const ended = drag.current;
    drag.current = undefined;
    if (ended) onRelease(ended.offset, Math.abs(Date.now() - ended.startedAt));
  }

  const dragProps = {
    onStartShouldSetResponder: () => !isLocked,
    onResponderTerminationRequest: () => false,
    onResponderGrant({ nativeEvent }: GestureResponderEvent) {
      touchedAt.current = nativeEvent.pageX;
      drag.current = undefined;
    },
    onResponderMove({ nativeEvent }: GestureResponderEvent) {
      const distance = nativeEvent.pageX - touchedAt.current;
      if (drag.current || Math.abs(distance) >= 2) moveTo(distance);
    },
    onResponderRelease({ nativeEvent }: GestureResponderEvent) {
      // The last movements may not have been reported.
      if (drag.current) moveTo(nativeEvent.pageX - touchedAt.current);
      release();
    },
    onResponderTerminate() {
      drag.current = undefined;
      offset.setValue(0);
    },
  };

  const keyProps = {
    focusable: true,
    accessibilityActions: ACTIONS,
    onAccessibilityAction({ nativeEvent: { actionName } }: AccessibilityActionEvent) {
      if (actionName === 'activate') release();
      else moveBy(actionName === 'increment' ? KEY_STEP : -KEY_STEP);
    },
    onKeyDown({ nativeEvent: { key } }: { nativeEvent: { key: string } }) {
      const distance = KEY_MOVES[key];
      if (distance) moveBy(distance);
      else if (key === 'Enter' || key === ' ') release();
    },
  };

  return { offset, dragProps, keyProps };
}
