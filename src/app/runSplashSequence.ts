/*
 * Takes the application from the splash to its first screen. The steps are awaited one after
 * another: stored authentication is cleared, the session timeout is set up, application data is
 * loaded, and then the secure SDK starts. A step that throws skips the rest and ends in a single
 * alert. Both outcomes resolve the promise and hide the launch screen, so a caller need not tell
 * them apart.
 */
import { prefetchFirstScreen } from '@/navigation/RouteScreen/screenFiles';
import { showAlert } from '@/platform/alert/alert';
import { launchScreen } from '@/platform/launchScreen/launchScreen';
import { log } from '@/platform/log/log';
import { tracking } from '@/platform/tracking/tracking';
import { messageOf } from '@/services/messageOf';
import { recordAction, timeAction } from '@/services/monitoringActions';
import { authRecoveryService } from '@/services/session/authRecoveryService';
import { sessionTimeoutService } from '@/services/session/sessionTimeoutService';
import { forceLogout } from '@/store/authSection';
import type { AppDispatch, AppStore } from '@/store/store';

import { initializeAppData } from './initializeAppData';
import { START_FAILURE } from './startFailureTexts';

const MINIMUM_SPLASH_MS = 2500;

interface Start {
  store: AppStore;
  /** When the splash was first drawn, so that the loading of the application lies within its minimum time. */
  startedAt: number;
  initializeSecureSdk: () => Promise<void>;
}

/**
 * Also used on its own by `useStartUp` when the sequence is already running. The reason given by
 * the service becomes the reason of the forced logout.
 */
export function startSessionTimeout(dispatch: AppDispatch) {
  sessionTimeoutService.initialize(reason => dispatch(forceLogout(reason)));
}

/**
 * `initializeAppData` reports a failure in its result. It is thrown here, so that `runSteps` stops
 * before the SDK step.
 */
async function loadAppData(dispatch: AppDispatch) {
  const result = await initializeAppData(dispatch);
  if (result.success) return;
  recordAction(`SPLASH_ERR_APP_DATA -> ${result.error}`);
  throw new Error(result.error || 'Bilinmeyen bir hata oluştu.');
}

async function runSteps({ store: { dispatch, getState }, startedAt, initializeSecureSdk }: Start) {
  // Clamped at zero: if the clock is set back during the start, a negative value would stretch the
  // wait beyond the minimum.
  const elapsed = () => Math.max(0, Date.now() - startedAt);

  recordAction('SPLASH_INIT_START');
  await timeAction('SPLASH_STEP_1_AUTH_CLEAR', () => authRecoveryService.clearStoredOnAppStart());
  await timeAction('SPLASH_STEP_2_SESSION_INIT', () => startSessionTimeout(dispatch));
  await timeAction('SPLASH_STEP_3_APP_DATA_INIT', () => loadAppData(dispatch));
  await timeAction('SPLASH_STEP_4_SDK_INIT', initializeSecureSdk);
  // Only now is it known whether a member is bound to the device, and so which screen comes first.
  prefetchFirstScreen(getState());

  // With 1800 ms gone since `startedAt`, 700 ms remain; from 2500 ms on no timer is set.
  const wait = MINIMUM_SPLASH_MS - elapsed();
  if (wait > 0) {
    await timeAction(`SPLASH_STEP_5_MIN_WAIT -> ${wait}ms`, () => new Promise(resolve => setTimeout(resolve, wait)));
  }
  if (tracking.needsPermission) {
    // The rejection is caught within the step, so a failed request is logged and the start still
    // completes without the failure alert.
    await timeAction('SPLASH_STEP_6_IOS_TRACKING', () =>
      tracking.requestPermission().catch(error => log.error('The tracking permission could not be asked for:', error)),
    );
  }
  recordAction(`SPLASH_COMPLETE -> ${elapsed()}ms`);
}

/** Resolves when the application may be shown: after a failed start, once the member has read the alert. */
export async function runSplashSequence(start: Start): Promise<void> {
  try {
    // The `await` matters: a bare returned promise would reject outside this `try`, and `finally`
    // would run before the steps are done.
    return await runSteps(start);
  } catch (error) {
    recordAction(`SPLASH_FATAL_ERR -> ${messageOf(error, 'Unknown error')}`);
    // Not awaited, so `finally` hides the launch screen while the alert still waits for its
    // button.
    return new Promise(resolve => showAlert({ ...START_FAILURE, buttons: [{ text: 'Tamam', onPress: resolve }] }));
  } finally {
    recordAction('SPLASH_FINISH');
    launchScreen.hide();
  }
}
