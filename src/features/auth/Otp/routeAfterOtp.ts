/*
 * Sends the member onward after an accepted code, judging by the recorded previous screen. Login
 * finishes the session, the two recovery steps open the new password page, and the phone update
 * steps open a success page. Each path clears the record, so a second call for the same code would
 * find no match and do nothing.
 */
import { navigate, reset, resetStackWithTab } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { engagement } from '@/platform/engagement/engagement';
import { EventHelpers } from '@/services/analytics/EventHelpers';
import { LoginType, setAuthenticated, setMemberType, setRecoveryOtpAccepted } from '@/store/authSection';
import { clearpreviousScreen } from '@/store/previousScreenSection';
import type { AppStore } from '@/store/store';

import type { OtpParams } from '../authRoutes';
import { TRANSACTIONTYPES, type TransactionType } from '../constants';
import { loadMemberType } from '../loadMemberType';
import { phoneUpdateResult } from './phoneUpdateResult';

/** Where an accepted code leads depends on the screen that sent it. */
export async function routeAfterOtp(store: AppStore, { transactionType, flowType }: OtpParams) {
  // Read before any dispatch, so the result page is built from the state as it was when the code
  // was accepted.
  const { auth, previousScreen } = store.getState();
  switch (previousScreen.previousScreenName) {
    case ScreenNames.Login:
      return finishLogin(store);
    case ScreenNames.SecurityQuestionKnownStep:
      return openNewPassword(store, transactionType);
    case ScreenNames.ForgotPasswordKrsStep:
      return openNewPassword(store, TRANSACTIONTYPES.PAROLAMI_UNUTTUM);
    case ScreenNames.UpdatePhoneNumberCardStep:
    case ScreenNames.UpdatePhoneNumberHelpCenterFormStep:
      store.dispatch(clearpreviousScreen());
      return navigate(ScreenNames.GenericSuccess, phoneUpdateResult(flowType, auth));
  }
}

function openNewPassword({ dispatch }: AppStore, transactionType: TransactionType | undefined) {
  dispatch(clearpreviousScreen());
  // The OTP screen reads this flag when it regains focus and then pops to the identity step, since
  // the code is already spent.
  dispatch(setRecoveryOtpAccepted(true));
  navigate(ScreenNames.ResetPassword, { transactionType });
}

async function finishLogin(store: AppStore) {
  const { dispatch } = store;
  // A snapshot: the dispatches below do not change these values.
  const { auth, firebase, deepLink } = store.getState();
  EventHelpers.loginSMSOTPContinuedSuccessfully();
  dispatch(clearpreviousScreen());
  // The login tells the kind already: the next page opens before the profile comes, and the profile may never come.
  dispatch(setMemberType(auth.accountInfo.vkn ? LoginType.Commercial : LoginType.Individual));
  dispatch(setAuthenticated(true));
  // An expired password ends the login here, so the push token, the dashboard and the profile load
  // are all skipped.
  if (auth.accountInfo.passwordExpired) return reset(ScreenNames.ResetPasswordWithPeriod);

  if (firebase.pushToken) engagement.onNewToken(firebase.pushToken);
  // A stored link leads the member on by itself.
  if (!deepLink.path) resetStackWithTab(ScreenNames.Dashboard);
  // Comes last because the pages above do not wait for the profile.
  await loadMemberType(store);
}
