import type { ViewStyle } from 'react-native';

/** Unlike `display: none`, this lets the browser keep the screen's layout, so that a return costs only the painting. */
export const coveredStyle = (
  CSS.supports('content-visibility', 'hidden') ? { contentVisibility: 'hidden', zIndex: -1 } : { display: 'none' }
) as ViewStyle;
