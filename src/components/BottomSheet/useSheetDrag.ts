import { createContext, useLayoutEffect, useRef, useState } from 'react';
import { Animated, Keyboard, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';

import { animateTo } from '../theme/animateTo';
import { restingIndex } from './snapPoints';
import { isVerticalDrag, usePan, type Pan } from './usePan';

type ScrollListener = (event: NativeSyntheticEvent<NativeScrollEvent>) => void;

/** The `onScroll` of whatever scrolls inside a sheet: a downward drag is the sheet's only when that is at its top. */
export const SheetScrollContext = createContext<ScrollListener | undefined>(undefined);

interface SheetDragOptions {
  /** The heights at which the sheet can rest. */
  heights: readonly number[];
  canClose: boolean;
  onClose: () => void;
}

/** Beyond its outermost heights the sheet follows the finger by this share only. */
const RESISTANCE = 0.12;

/** Moves a sheet between its heights, by finger or by `snapToIndex`. */
export function useSheetDrag({ heights, canClose, onClose }: SheetDragOptions) {
  const [index, setIndex] = useState(0);
  const [isDragging, setDragging] = useState(false);
  /** How far below its resting place the sheet is. */
  const [offset] = useState(() => new Animated.Value(0));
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

  const drag: Omit<Pan, 'takes'> = {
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
  };
  const gripHandlers = usePan({ ...drag, takes: isVerticalDrag });
  const contentHandlers = usePan({
    ...drag,
    takes: gesture => isVerticalDrag(gesture) && scrollOffset.current <= 0 && (gesture.dy > 0 || height < highest),
  });

  const onScroll: ScrollListener = event => {
    scrollOffset.current = event.nativeEvent.contentOffset.y;
  };

  return { height, offset, isDragging, gripHandlers, contentHandlers, onScroll, snapToIndex };
}
