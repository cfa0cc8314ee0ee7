import { getCurrentScreen, navigationRef, resetToStack } from '@/navigation/navigationService';
import type { Destination } from '@/navigation/routeParams';
import { ScreenNames } from '@/navigation/screenNames';
import { apiService } from '@/services/api/apiService';
import { isRecord } from '@/services/isRecord';
import { onSessionEnd } from '@/services/session/sessionCleanUps';
import { sessionTimeoutService } from '@/services/session/sessionTimeoutService';
import { STORAGE_KEYS, storageService } from '@/services/storageService';
import { forgetVisitor } from '@/store/authSection';
import type { AppStore } from '@/store/store';

import type { NonRegisteredUserInfo } from '../chequeTypes';
import { setNonRegisteredUserInfo } from '../kkckSection';
import type { kkckService } from '../kkckService';

const PAGES_OF_A_VISIT = new Set<string | null>([
  ScreenNames.CheckRegistrationNonLoginSteps,
  ScreenNames.CheckRegistrationSelection,
  ScreenNames.QRCodeScanner,
  ScreenNames.CheckRegistrationApproveSteps,
  ScreenNames.CheckCancellation,
  ScreenNames.KkckResult,
]);

/** Their replies are stored, whoever waits for them. */
const LEAVE_TRACES: (keyof typeof kkckService.endpoints)[] = ['sendKKCKOtp', 'verifyQR'];

let watches: (() => void)[] = [];

function stopWatching() {
  watches.forEach(stop => stop());
  watches = [];
}

/** Holds a visitor's identity for as long as they stay within the cheque pages. */
export function beginVisit(store: AppStore, identity: NonRegisteredUserInfo) {
  endVisit(store);
  store.dispatch(setNonRegisteredUserInfo(identity));
  watches = [navigationRef.addListener('state', () => noticeLeaving(store)), onSessionEnd(stopWatching)];
}

/** A member's time limits, from the accepted code on: to prove who one is can take a walk to one's card. */
export const beginTimeLimits = () => sessionTimeoutService.updateAuthState(true);

function noticeLeaving(store: AppStore) {
  if (PAGES_OF_A_VISIT.has(getCurrentScreen())) return;
  endVisit(store);
  closeCoveredPages();
}

/** They hold what the visitor has typed, and wait for their replies. Back finds an empty identity form instead. */
function closeCoveredPages() {
  const routes = navigationRef.getRootState()?.routes ?? [];
  if (!routes.some(({ name }) => PAGES_OF_A_VISIT.has(name))) return;
  const remaining = routes.flatMap(route => {
    if (route.name === ScreenNames.CheckRegistrationNonLoginSteps) return { name: route.name };
    return PAGES_OF_A_VISIT.has(route.name) ? [] : route;
  });
  resetToStack(remaining as Destination[]);
}

/** The next person at this device must not act in the visitor's name. */
export function endVisit({ dispatch }: AppStore) {
  stopWatching();
  for (const request of dispatch(apiService.util.getRunningMutationsThunk())) {
    const sent: unknown = request.arg;
    if (isRecord(sent) && LEAVE_TRACES.some(name => name === sent.endpointName)) request.abort();
  }
  dispatch(forgetVisitor());
  sessionTimeoutService.updateAuthState(false);
  storageService.removeItem(STORAGE_KEYS.SESSION_ACTIVE);
  storageService.removeItem(STORAGE_KEYS.OTP_DIES_AT);
}
