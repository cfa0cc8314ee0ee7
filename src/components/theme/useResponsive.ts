import { useSyncExternalStore } from 'react';
import { Dimensions } from 'react-native';

import { getWindowSize } from '@/platform/windowSize/windowSize';
import type { WindowSize } from '@/platform/windowSize/windowSizeTypes';

import { responsiveHelpers, type ResponsiveHelpers } from './responsiveHelpers';

export type { ResponsiveHelpers };

let latest: (WindowSize & { helpers: ResponsiveHelpers }) | undefined;

/** Everybody gets the same record for one window size, so that styles built from it can be shared. */
function currentHelpers() {
  const size = getWindowSize();
  if (latest?.width !== size.width || latest.height !== size.height) {
    latest = { ...size, helpers: responsiveHelpers(size) };
  }
  return latest.helpers;
}

function subscribe(onChange: () => void) {
  const subscription = Dimensions.addEventListener('change', onChange);
  return () => subscription.remove();
}

export function useResponsive() {
  return useSyncExternalStore(subscribe, currentHelpers);
}
