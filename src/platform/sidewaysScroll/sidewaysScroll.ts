import type { ScrollView, ViewStyle } from 'react-native';

/** For each card of a row that comes to rest card by card. A phone's list needs only its `snapToOffsets`. */
export const restingCard = (_left?: number): ViewStyle => ({});

/** A phone's list follows the finger by itself. */
export function followMouseAndKeys(
  _list: Pick<ScrollView, 'getScrollableNode'> | null,
  _getStops: () => number[] | undefined,
): (() => void) | undefined {
  return undefined;
}
