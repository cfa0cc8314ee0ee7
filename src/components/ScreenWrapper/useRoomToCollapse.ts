import { useRef, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

import { COLLAPSE_DISTANCE } from '../Header/CollapsingTitle';

/** Heights are rounded apart, so a body that just fills the view may seem this much higher. */
const ROUNDING = 1;

/** A body only a little too high would leave the title half-way, against the back arrow. This is the room it lacks. */
export function useRoomToCollapse() {
  const heights = useRef({ view: 0, body: 0 });
  const [room, setRoom] = useState(0);

  function measure(part: 'view' | 'body', { nativeEvent: { layout } }: LayoutChangeEvent) {
    // A browser gives a covered page no size.
    if (layout.height === 0) return;
    heights.current[part] = layout.height;
    const travel = heights.current.body - heights.current.view;
    setRoom(travel > ROUNDING && travel < COLLAPSE_DISTANCE ? COLLAPSE_DISTANCE - travel : 0);
  }

  return {
    room,
    onViewLayout: (event: LayoutChangeEvent) => measure('view', event),
    onBodyLayout: (event: LayoutChangeEvent) => measure('body', event),
  };
}
