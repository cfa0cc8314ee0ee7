/*
 * Sets off the side effects of session and onboarding actions. An effect runs after the reducers,
 * so `getState` gives the new state and `getOriginalState` the one before the action. A forced
 * logout waits briefly or requests a logout from the server, and then dispatches the ordinary
 * logout, whose effect does the clearing.
 */
import { createListenerMiddleware, isAnyOf } from '@reduxjs/toolkit';

import { engagement } from '@/platform/engagement/engagement';
import { log } from '@/platform/log/log';
import { monitoring } from '@/platform/monitoring/monitoring';
import { apiService } from '@/services/api/apiService';
import { runSessionCleanUps } from '@/services/session/sessionCleanUps';
import { LOGOUT_REQUEST_LIMIT_MS, sessionService } from '@/services/session/sessionService';
import { sessionTimeoutService } from '@/services/session/sessionTimeoutService';
import { STORAGE_KEYS, storageService } from '@/services/storageService';

import { forceLogout, logout, setAuthenticated, setToken } from './authSection';
import { completeGuestDashboard, completeNotification, completeOnboarding, saveOnboarding } from './onboardingSection';
import type { RootState } from './sections';

const KEYS_THAT_OUTLIVE_A_SESSION = [
  STORAGE_KEYS.CONTENT,
  STORAGE_KEYS.CONTENT_VERSION,
  STORAGE_KEYS.MINOR_UPDATE_REMINDER,
  STORAGE_KEYS.AUTHORIZATION_PUSH_DIES_AT,
];

/** What an action sets off outside the store, once it has been applied. */
export function createListeners() {
  const { middleware, startListening } = createListenerMiddleware<RootState>({
    onError: error => log.error('A store listener failed:', error),
  });

  startListening({
    actionCreator: setAuthenticated,
    effect: ({ payload }) => sessionTimeoutService.updateAuthState(payload),
  });

  startListening({
    actionCreator: setToken,
    // An empty token writes nothing and does not take the flag back.
    effect({ payload }) {
      if (payload) storageService.setItem(STORAGE_KEYS.SESSION_ACTIVE, true);
    },
  });

  startListening({
    matcher: isAnyOf(completeNotification, completeOnboarding, completeGuestDashboard),
    effect: (_action, { getState }) => saveOnboarding(getState().onboarding),
  });

  startListening({
    actionCreator: forceLogout,
    async effect({ payload: reason }, { dispatch, getState, getOriginalState, delay }) {
      // Has to come before the first await, since Redux Toolkit allows `getOriginalState` only
      // while the action is being dispatched. The reducer has set `forcedBy` by now, so only the
      // earlier state tells a first forced logout from a repeat: of two '401' in a row, the first
      // finds null and goes on, the second finds '401' and returns.
      const { number, forcedBy } = getOriginalState().session;
      if (forcedBy) return;
      sessionTimeoutService.updateAuthState(false);

      if (reason === '401' || reason === '403') {
        // The turned-away caller goes first, so that whatever it does about its failure is swept away too.
        await delay(0);
      } else {
        await Promise.race([dispatch(sessionService.endpoints.logout.initiate()), delay(LOGOUT_REQUEST_LIMIT_MS)]);
      }
      // Another logout during the wait has raised the number, say from 4 to 5, and a second one
      // would then end a session that this effect did not start in.
      if (getState().session.number === number) dispatch(logout());
    },
  });

  startListening({
    actionCreator: logout,
    effect(_action, { dispatch }) {
      sessionTimeoutService.updateAuthState(false);
      // Also cancels every running request, an unanswered logout among them.
      dispatch(apiService.util.resetApiState());
      monitoring.identifyUser(undefined);
      engagement.setUserId(undefined);
      runSessionCleanUps();
      storageService.clearAllStorageExcept(KEYS_THAT_OUTLIVE_A_SESSION);
    },
  });

  return middleware;
}
