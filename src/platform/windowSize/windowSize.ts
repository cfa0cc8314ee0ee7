import { Dimensions } from 'react-native';

import type { WindowSize } from './windowSizeTypes';

/** A phone's keyboard lies over the window, and leaves its size alone. */
export function getWindowSize(): WindowSize {
  const { width, height } = Dimensions.get('window');
  return { width, height, fullHeight: height };
}
