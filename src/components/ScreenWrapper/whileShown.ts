import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

type ScrollHandler = (event: NativeSyntheticEvent<NativeScrollEvent>) => void;

/**
 * A browser tells of a scroll's end a moment after it. A page that has been covered meanwhile has no size, and seems to
 * stand at its top, although it will return where it was.
 */
export const whileShown =
  (onScroll?: ScrollHandler): ScrollHandler =>
  event => {
    if (event.nativeEvent.layoutMeasurement?.height !== 0) onScroll?.(event);
  };
