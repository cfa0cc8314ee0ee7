import { createContext, useLayoutEffect, useState } from 'react';
import { Animated, Keyboard } from 'react-native';

import { animateTo } from '../theme/animateTo';
import { glideTime, restingIndex } from './snapPoints';
import { useListPull, type ListScrollHandlers } from './useListPull';
import { isVerticalDrag, usePan, type Pan } from './usePan';

/** For whatever scrolls inside a sheet, which shares the downward drag with it. */
export const SheetScrollContext = createContext<ListScrollHandlers | undefined>(undefined);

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
  const height = heights[index] ?? heights[0] ?? 0;
  const highest = Math.max(...heights);
  const lowest = canClose ? 0 : Math.min(...heights);

  // The sheet slides to its new height, and is laid out for it only when it has arrived.
  useLayoutEffect(() => offset.setValue(0), [offset, index]);

  function snapToIndex(target: number, duration?: number) {
    const targetHeight = heights[target];
    if (targetHeight === undefined) return;
    animateTo(offset, height - targetHeight, duration).start(({ finished }) => finished && setIndex(target));
  }

  function release(shownHeight: number, speed: number) {
    const target = restingIndex({ heights, height: shownHeight, speed, canClose });
    if (target >= 0) return snapToIndex(target, glideTime(shownHeight - (heights[target] ?? 0), speed));
    Keyboard.dismiss();
    onClose();
  }

  const { isListAtTop, scrollHandlers } = useListPull(speed => release(height, speed));

  const drag: Omit<Pan, 'takes'> = {
    begin: () => setDragging(true),
    move({ dy }) {
      const allowed = Math.min(Math.max(dy, height - highest), height - lowest);
      offset.setValue(allowed + (dy - allowed) * RESISTANCE);
    },
    end({ dy, vy }) {
      setDragging(false);
      release(height - dy, vy);
    },
  };
  const gripHandlers = usePan({ ...drag, takes: isVerticalDrag });
  const contentHandlers = usePan({
    ...drag,
    takes: gesture => isVerticalDrag(gesture) && isListAtTop() && (gesture.dy > 0 || height < highest),
  });

  return { index, height, offset, isDragging, gripHandlers, contentHandlers, scrollHandlers, snapToIndex };
}
