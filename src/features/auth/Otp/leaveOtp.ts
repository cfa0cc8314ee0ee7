/*
 * Takes the member back from the one-time password page, by the previous screen named in the
 * store.
 */
import { reset, stepBack } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { clearError } from '@/store/errorSection';
import { clearpreviousScreen } from '@/store/previousScreenSection';
import type { AppStore } from '@/store/store';

/** The steps that led to a one-time password are spent, so going back skips them. */
const STEPS_BACK: Record<string, number> = {
  [ScreenNames.SecurityQuestionKnownStep]: 2,
  gsmNumberNotVerified: 1,
  [ScreenNames.UpdatePhoneNumberCardStep]: 3,
  [ScreenNames.ForgotPasswordKrsStep]: 3,
};

export function leaveOtp({ dispatch, getState }: AppStore) {
  const { auth, previousScreen } = getState();
  const cameFrom = previousScreen.previousScreenName;
  // Returns early, so the previous screen's name stays in the store.
  if (cameFrom === ScreenNames.UpdatePhoneNumberCardStep && auth.isAuthenticated) {
    return reset(ScreenNames.UpdatePhoneNumberFormStep, {});
  }
  if (cameFrom === ScreenNames.SecurityQuestionKnownStep) dispatch(clearError());
  // A screen without an entry, such as Login, gives undefined: `stepBack` gets no count, and the
  // name is not cleared.
  const steps = STEPS_BACK[cameFrom];
  stepBack(steps);
  if (steps) dispatch(clearpreviousScreen());
}
