import type { ViewStyle } from 'react-native';

/** For a screen that keeps its state behind another. Both fill the same parent. */
export const coveredStyle: ViewStyle = { display: 'none' };
