/*
 * Checks where `leaveOtp` leads for each kind of sender, and what it leaves in the store. Each
 * case starts with an error, a login state and a previous screen, and with the same stack of
 * pages.
 */
import { getCurrentScreen, resetStackWithTab } from '@/navigation/navigationService';
import { setAuthenticated } from '@/store/authSection';
import { setError } from '@/store/errorSection';
import { setPreviousScreen } from '@/store/previousScreenSection';
import { move, openRoutes, renderNavigator } from '@test/renderNavigator';

import { leaveOtp } from './otpFlows';

jest.mock('@/navigation/routes', () => require('@test/plainRoutes'));

/**
 * Present in every case, so that clearing it can be told from never having had one.
 */
const anError = setError({ message: 'Hata', code: 'E001' });

describe('going back from the one-time password', () => {
  const STEPS = ['Login', 'UpdatePhoneNumberFormStep', 'UpdatePhoneNumberCardStep', 'Otp'] as const;

  // The depth counts the tab page below the four steps, so the stack starts at 5. Two steps back
  // from 'Otp' give 3 and the form step; three give 2 and 'Login'. A reset leaves 1.
  it.each([
    { from: 'SecurityQuestionKnownStep', to: 'UpdatePhoneNumberFormStep', depth: 3, clearsError: true },
    { from: 'UpdatePhoneNumberCardStep', isMember: true, to: 'UpdatePhoneNumberFormStep', depth: 1, isKept: true },
    { from: 'gsmNumberNotVerified', to: 'UpdatePhoneNumberCardStep', depth: 4 },
    { from: 'UpdatePhoneNumberCardStep', to: 'Login', depth: 2 },
    { from: 'ForgotPasswordKrsStep', to: 'Login', depth: 2 },
    { from: 'Login', to: 'UpdatePhoneNumberCardStep', depth: 4, isKept: true },
  ])('leads from $from to $to', async ({ from, isMember = false, to, depth, clearsError = false, isKept }) => {
    const actions = [anError, setAuthenticated(isMember), setPreviousScreen({ previousScreenName: from })];
    const { store } = await renderNavigator({ actions });
    await move(() =>
      resetStackWithTab(
        'Dashboard',
        STEPS.map(name => ({ name })),
      ),
    );

    await move(() => leaveOtp(store));

    expect([getCurrentScreen(), openRoutes()?.length]).toEqual([to, depth]);
    expect(store.getState().previousScreen.previousScreenName).toBe(isKept ? from : '');
    // True when no message is left, so the cases without `clearsError` also prove that the error
    // survives.
    expect(!store.getState().error.message).toBe(clearsError);
  });
});
