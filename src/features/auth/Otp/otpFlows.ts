import { navigate, reset, resetStackWithTab, stepBack } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { engagement } from '@/platform/engagement/engagement';
import { EventHelpers } from '@/services/analytics/EventHelpers';
import { LoginType, setAuthenticated, setMemberType, setRecoveryOtpAccepted } from '@/store/authSection';
import { clearError } from '@/store/errorSection';
import { clearpreviousScreen } from '@/store/previousScreenSection';
import type { AppStore } from '@/store/store';

import type { OtpParams } from '../authRoutes';
import { loadMemberType } from '../loadMemberType';
import { phoneUpdateResult } from './phoneUpdateResult';

interface OtpFlow {
  /** Where an accepted code leads. */
  goOn?: (store: AppStore, params: OtpParams) => unknown;
  /** How many pages Back leaves, when the steps before the code are spent with it. */
  stepsBack?: number;
  /** Where Back leads a logged-in member instead. */
  memberRestartsAt?: typeof ScreenNames.UpdatePhoneNumberFormStep;
  /** Back takes the code's error along. */
  clearsError?: boolean;
}

/** What a code belongs to, by the screen that sent it: the store's `previousScreen`. */
const OTP_FLOWS = {
  Login: { goOn: finishLogin },
  SecurityQuestionKnownStep: { goOn: openNewPassword, stepsBack: 2, clearsError: true },
  ForgotPasswordKrsStep: { goOn: openNewPassword, stepsBack: 3 },
  UpdatePhoneNumberCardStep: {
    goOn: showPhoneUpdate,
    stepsBack: 3,
    memberRestartsAt: ScreenNames.UpdatePhoneNumberFormStep,
  },
  UpdatePhoneNumberHelpCenterFormStep: { goOn: showPhoneUpdate },
  // No screen, but the mark of a new number that a bank card has yet to prove.
  gsmNumberNotVerified: { stepsBack: 1 },
} satisfies Record<string, OtpFlow>;

export type OtpSender = Exclude<keyof typeof OTP_FLOWS, 'gsmNumberNotVerified'>;

function flowOf({ getState }: AppStore): OtpFlow {
  const flows: Record<string, OtpFlow | undefined> = OTP_FLOWS;
  return flows[getState().previousScreen.previousScreenName] ?? {};
}

export const routeAfterOtp = async (store: AppStore, params: OtpParams) => flowOf(store).goOn?.(store, params);

export function leaveOtp(store: AppStore) {
  const { dispatch, getState } = store;
  const { stepsBack, memberRestartsAt, clearsError } = flowOf(store);
  if (memberRestartsAt && getState().auth.isAuthenticated) return reset(memberRestartsAt, {});
  if (clearsError) dispatch(clearError());
  stepBack(stepsBack);
  if (stepsBack) dispatch(clearpreviousScreen());
}

function openNewPassword({ dispatch }: AppStore, { transactionType }: OtpParams) {
  dispatch(clearpreviousScreen());
  dispatch(setRecoveryOtpAccepted(true));
  navigate(ScreenNames.ResetPassword, { transactionType });
}

function showPhoneUpdate({ dispatch, getState }: AppStore, { flowType }: OtpParams) {
  dispatch(clearpreviousScreen());
  navigate(ScreenNames.GenericSuccess, phoneUpdateResult(flowType, getState().auth));
}

async function finishLogin(store: AppStore) {
  const { dispatch } = store;
  const { auth, firebase, deepLink } = store.getState();
  EventHelpers.loginSMSOTPContinuedSuccessfully();
  dispatch(clearpreviousScreen());
  // The login tells the kind already: the next page opens before the profile comes, and the profile may never come.
  dispatch(setMemberType(auth.accountInfo.vkn ? LoginType.Commercial : LoginType.Individual));
  dispatch(setAuthenticated(true));
  if (auth.accountInfo.passwordExpired) return reset(ScreenNames.ResetPasswordWithPeriod);

  if (firebase.pushToken) engagement.onNewToken(firebase.pushToken);
  // A stored link leads the member on by itself.
  if (!deepLink.path) resetStackWithTab(ScreenNames.Dashboard);
  await loadMemberType(store);
}
