import { getCurrentScreen, navigationRef } from '@/navigation/navigationService';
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

/** Their replies bring a token or a cheque. */
const LEAVE_TRACES: (keyof typeof kkckService.endpoints)[] = ['newUser', 'sendKKCKOtp', 'verifyKKCKOtp', 'verifyQR'];

let watches: (() => void)[] = [];

function stopWatching() {
  watches.forEach(stop => stop());
  watches = [];
}

/** Holds a visitor's identity for as long as they stay within the cheque pages, and within a member's time limits. */
export function beginVisit(store: AppStore, identity: NonRegisteredUserInfo) {
  endVisit(store);
  store.dispatch(setNonRegisteredUserInfo(identity));
  sessionTimeoutService.updateAuthState(true);
  watches = [
    navigationRef.addListener('state', () => !PAGES_OF_A_VISIT.has(getCurrentScreen()) && endVisit(store)),
    onSessionEnd(stopWatching),
  ];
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
