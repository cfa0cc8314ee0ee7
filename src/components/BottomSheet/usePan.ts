import { useLayoutEffect, useState } from 'react';
import { PanResponder, type PanResponderGestureState as Gesture } from 'react-native';

export interface Pan {
  /** Asked at every move until it says yes. From then on the gesture's travel counts from 0 again. */
  takes(gesture: Gesture): boolean;
  /** For a handle: the gesture is taken when the finger lands, before a quick move can leave it. */
  takesAtOnce?: boolean;
  begin?(): void;
  move?(gesture: Gesture): void;
  end(gesture: Gesture): void;
}

const DRAG_SLOP = 6;

export const isVerticalDrag = ({ dx, dy }: Gesture) => Math.abs(dy) >= Math.max(DRAG_SLOP, Math.abs(dx));

/** The props with which a view follows a finger or a mouse. */
export function usePan(pan: Pan) {
  const [{ follow, handlers }] = useState(createResponder);
  useLayoutEffect(() => follow(pan));
  return handlers;
}

/** A responder remembers its gesture, so it is made once and told at every drawing what to do. */
function createResponder() {
  let pan: Pan | undefined;
  return {
    handlers: PanResponder.create({
      onStartShouldSetPanResponder: () => pan?.takesAtOnce ?? false,
      onMoveShouldSetPanResponder: (_, gesture) => pan?.takes(gesture) ?? false,
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant: () => pan?.begin?.(),
      onPanResponderMove: (_, gesture) => pan?.move?.(gesture),
      onPanResponderRelease: (_, gesture) => pan?.end(gesture),
      onPanResponderTerminate: (_, gesture) => pan?.end(gesture),
    }).panHandlers,
    follow(latest: Pan) {
      pan = latest;
    },
  };
}
