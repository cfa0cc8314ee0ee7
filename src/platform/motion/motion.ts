import { AccessibilityInfo } from 'react-native';

/** Whether transforms and opacity can be animated off the main thread: the value for `useNativeDriver`. */
export const canAnimateNatively: boolean = true;

let isReduced = false;
const remember = (isEnabled: boolean) => {
  isReduced = isEnabled;
};
AccessibilityInfo.isReduceMotionEnabled().then(remember, () => remember(false));
AccessibilityInfo.addEventListener('reduceMotionChanged', remember);

/** The member has asked the device for less motion. */
export const prefersReducedMotion = () => isReduced;
