/*
 * Carries one login from the typed values to the next screen or message. A submission goes through
 * `run`, which starts the SDK if need be and builds the attempt, then through `attemptLogin`,
 * whose outcome `actOn` turns into a page, a message or a captcha. A puzzle splits the login in
 * two: the values wait in a ref while the puzzle page is open, and the focus handler sends them
 * again once the store says it was passed.
 */
import { useRef, useState } from 'react';
import type { UseFormReturn } from 'react-hook-form';

import type { Sheet } from '@/components/BottomSheet/useSheet';
import { sendMutation } from '@/components/screenHooks/mutation';
import { useFocus } from '@/components/screenHooks/useFocus';
import { useHasLeft } from '@/components/screenHooks/useHasLeft';
import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { log } from '@/platform/log/log';
import { type LoginType, setCaptchaBusinessLogicFlag, setPuzzleEnding } from '@/store/authSection';
import { clearError } from '@/store/errorSection';
import { useAppStore } from '@/store/hooks';

import { TRANSACTIONTYPES } from '../constants';
import { callSdkMethod } from '../mfa/callSdkMethod';
import { initializeSecureSdk } from '../mfa/useSecureSdk';
import { openOtp } from '../Otp/openOtp';
import { secureSdkService } from '../secureSdkService';
import { admitMember } from './admitMember';
import { attemptLogin, type LoginAttempt, type LoginOutcome } from './attemptLogin';
import { captchaRequestOf, identityOf, namesStranger, type LoginValues } from './loginValues';
import { useLoginMessages, type LoginSheets } from './useLoginMessages';
import { useTextCaptcha } from './useTextCaptcha';

interface LoginForm extends LoginSheets {
  form: UseFormReturn<LoginValues>;
  loginType: LoginType;
}

/**
 * What the caller of `submit` knows. `run` adds the login type and the identity, which depends on
 * a device owner that may change first.
 */
type Submission = Pick<LoginAttempt, 'values' | 'textCaptcha' | 'isRepeat'>;

/** Long enough for the next screen to cover the form. */
const EMPTY_PASSWORD_AFTER_MS = 300;

/** The controller of one login form: sends what was typed, and acts on the outcome. */
export function useLogin({ form, loginType, ...sheets }: LoginForm) {
  const store = useAppStore();
  const { dispatch } = store;
  const { setValue } = form;
  const hasLeft = useHasLeft();
  const { captchaData, fetchCaptcha, dropCaptcha } = useTextCaptcha();
  const { activeUserErrorFeatures, modalErrorMessage, ...messages } = useLoginMessages(form, sheets);
  const [isBusy, setBusy] = useState(false);
  // A ref beside the state, because `isBusy` changes only with the next render. Two presses before
  // that render would both see false, while the ref already stops the second.
  const isRunning = useRef(false);
  /** Sent again once the puzzle is passed. */
  const valuesUnderPuzzle = useRef<LoginValues>(undefined);

  // Drops a call made while another runs; it is not queued.
  async function submit(submission: Submission) {
    if (isRunning.current) return;
    isRunning.current = true;
    setBusy(true);
    // The catch lets the two resets below run after a failure too. Without it one rejection would
    // leave `isRunning` true, and later presses would do nothing.
    await run(submission).catch((error: unknown) => log.error('The login failed:', error));
    isRunning.current = false;
    setBusy(false);
  }

  async function run(submission: Submission) {
    if (!store.getState().secureSdk.sdkEnabled) {
      await sendMutation(store, secureSdkService.endpoints.getSecureSdkFlag, undefined);
      await initializeSecureSdk(store);
    }
    // Read after the awaits above, since an earlier snapshot would not show an owner found by the
    // late start.
    const { deviceOwner } = store.getState().secureSdk;
    // That late start may have found an owner, whose form is shown now. What was typed is not their password.
    if (namesStranger(submission.values, deviceOwner)) return;
    // `showRefusal` pairs the new code with the message in the store, so a message from an earlier
    // attempt must be gone before this one starts.
    dispatch(clearError());
    const attempt = { ...submission, loginType, identity: identityOf(submission.values, deviceOwner) };
    await actOn(await attemptLogin(store, attempt, hasLeft), attempt);
  }

  function actOn(outcome: LoginOutcome, attempt: LoginAttempt) {
    if (outcome.kind === 'over') return undefined;
    // The tidying comes before the `hasLeft` check, so it happens even when the member has moved
    // on; the messages and page changes below do not. For 'textCaptcha' the old picture stays
    // until `fetchCaptcha` replaces it.
    setValue('captcha', '');
    if (outcome.kind !== 'textCaptcha') dropCaptcha();
    if (hasLeft()) return undefined;

    switch (outcome.kind) {
      case 'textCaptcha':
        return fetchCaptcha(attempt.identity.tckn, attempt.identity.vkn);
      case 'puzzle':
        return openPuzzle(attempt);
      case 'refused':
        return messages.showRefusal(outcome.code);
      case 'phoneOutdated':
        return messages.showOutdatedPhone();
      case 'smsNotSent':
        return messages.showMissingSms(outcome.reply);
      case 'smsSent':
        return askForCode(outcome.maskedPhone);
      case 'renewal':
        return navigate(ScreenNames.ResetPasswordWithPeriod);
      case 'admitted':
        return admitMember(store);
    }
  }

  // The flag must be set before the page changes: `useFreshVisit` reads it when the form is in
  // view again, and without it the return would count as a new visit and empty the password.
  function openPuzzle({ values, identity, isRepeat }: LoginAttempt) {
    const { islemKodu: transactionType, ...who } = captchaRequestOf(identity);
    valuesUnderPuzzle.current = values;
    dispatch(setCaptchaBusinessLogicFlag(true));
    navigate(ScreenNames.CaptchaComponent, { ...who, transactionType, isRepeat });
  }

  // The puzzle lies over this form, and tells through the store how it has closed.
  useFocus(() => {
    const { puzzleEnding } = store.getState().auth;
    const values = valuesUnderPuzzle.current;
    // Emptied before the check, so the values serve one return at most. A puzzle closed without an
    // ending sends nothing.
    valuesUnderPuzzle.current = undefined;
    if (!puzzleEnding) return;
    // Taken out of the store, or the next focus would act on the same ending again.
    dispatch(setPuzzleEnding(undefined));
    if (puzzleEnding !== 'passed') messages.showFailure(puzzleEnding.failure);
    else if (values) void submit({ values, isRepeat: true });
  });

  // Names Login as the sender, by which `otpFlows` picks `finishLogin` for an accepted code.
  // Emptying the password later does not submit the form, since an empty text is not of full
  // length.
  function askForCode(maskedPhone: string | undefined) {
    openOtp(dispatch, ScreenNames.Login, maskedPhone, { transactionType: TRANSACTIONTYPES.LOGIN });
    setTimeout(() => setValue('password', ''), EMPTY_PASSWORD_AFTER_MS);
  }

  return {
    isBusy,
    activeUserErrorFeatures,
    modalErrorMessage,
    captchaData,
    fetchCaptcha,
    handleLogin: (values: LoginValues) => submit({ values, textCaptcha: captchaData }),
    handleErrorModalOnClose(sheet: Sheet) {
      messages.forgetRefusal();
      setValue('password', '');
      sheet.close();
      dispatch(clearError());
    },
    forgetMe: () => callSdkMethod(store, 'forgetMe', { islemKodu: TRANSACTIONTYPES.LOGIN }),
  };
}
