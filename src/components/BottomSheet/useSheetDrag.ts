import { createContext, useLayoutEffect, useRef, useState } from 'react';
import {
  Animated,
  Keyboard,
  PanResponder,
  type GestureResponderHandlers,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type PanResponderGestureState as Gesture,
} from 'react-native';

import { animateTo } from '../theme/animateTo';
import { restingIndex } from './snapPoints';

type ScrollListener = (event: NativeSyntheticEvent<NativeScrollEvent>) => void;

/** The `onScroll` of whatever scrolls inside a sheet: a downward drag is the sheet's only when that is at its top. */
export const SheetScrollContext = createContext<ScrollListener | undefined>(undefined);

interface SheetDragOptions {
  /** The heights at which the sheet can rest. */
  heights: readonly number[];
  canClose: boolean;
  onClose: () => void;
}

interface Drag {
  takes(gesture: Gesture, area: 'grip' | 'content'): boolean;
  begin(): void;
  move(gesture: Gesture): void;
  end(gesture: Gesture): void;
}

const DRAG_SLOP = 6;
/** Beyond its outermost heights the sheet follows the finger by this share only. */
const RESISTANCE = 0.12;

/** Moves a sheet between its heights, by finger or by `snapToIndex`. */
export function useSheetDrag({ heights, canClose, onClose }: SheetDragOptions) {
  const [index, setIndex] = useState(0);
  const [isDragging, setDragging] = useState(false);
  /** How far below its resting place the sheet is. */
  const [offset] = useState(() => new Animated.Value(0));
  const [{ follow, gripHandlers, contentHandlers }] = useState(createResponders);
  const scrollOffset = useRef(0);
  const height = heights[index] ?? heights[0] ?? 0;
  const highest = Math.max(...heights);
  const lowest = canClose ? 0 : Math.min(...heights);

  // The sheet slides to its new height, and is laid out for it only when it has arrived.
  useLayoutEffect(() => offset.setValue(0), [offset, index]);

  function snapToIndex(target: number) {
    const targetHeight = heights[target];
    if (targetHeight === undefined) return;
    animateTo(offset, height - targetHeight).start(({ finished }) => finished && setIndex(target));
  }

  useLayoutEffect(() =>
    follow({
      takes({ dx, dy }, area) {
        if (Math.abs(dy) < Math.max(DRAG_SLOP, Math.abs(dx))) return false;
        return area === 'grip' || (scrollOffset.current <= 0 && (dy > 0 || height < highest));
      },
      begin: () => setDragging(true),
      move({ dy }) {
        const allowed = Math.min(Math.max(dy, height - highest), height - lowest);
        offset.setValue(allowed + (dy - allowed) * RESISTANCE);
      },
      end({ dy, vy }) {
        setDragging(false);
        const target = restingIndex({ heights, height: height - dy, speed: vy, canClose });
        if (target >= 0) return snapToIndex(target);
        Keyboard.dismiss();
        onClose();
      },
    }),
  );

  const onScroll: ScrollListener = event => {
    scrollOffset.current = event.nativeEvent.contentOffset.y;
  };

  return { height, offset, isDragging, gripHandlers, contentHandlers, onScroll, snapToIndex };
}

/** A responder remembers its gesture, so it is made once and told at every drawing what to do. */
function createResponders() {
  let drag: Drag | undefined;
  const handlersFor = (area: 'grip' | 'content'): GestureResponderHandlers =>
    PanResponder.create({
      onMoveShouldSetPanResponder: (_, gesture) => drag?.takes(gesture, area) ?? false,
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant: () => drag?.begin(),
      onPanResponderMove: (_, gesture) => drag?.move(gesture),
      onPanResponderRelease: (_, gesture) => drag?.end(gesture),
      onPanResponderTerminate: (_, gesture) => drag?.end(gesture),
    }).panHandlers;

  return {
    gripHandlers: handlersFor('grip'),
    contentHandlers: handlersFor('content'),
    follow(latest: Drag) {
      drag = latest;
    },
  };
}
