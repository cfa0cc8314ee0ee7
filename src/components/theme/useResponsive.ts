import { useSyncExternalStore } from 'react';
import { Dimensions } from 'react-native';

import { responsiveHelpers, type ResponsiveHelpers } from './responsiveHelpers';

export type { ResponsiveHelpers };

let latest: { width: number; height: number; helpers: ResponsiveHelpers } | undefined;

/** Everybody gets the same record for one window size, so that styles built from it can be shared. */
function currentHelpers() {
  const { width, height } = Dimensions.get('window');
  if (latest?.width !== width || latest.height !== height) {
    latest = { width, height, helpers: responsiveHelpers({ width, height }) };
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
