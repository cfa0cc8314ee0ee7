import { useRef } from 'react';
import type { UseFormSetValue } from 'react-hook-form';

import type { Sheet } from '@/components/BottomSheet/useSheet';
import { useHasLeft } from '@/components/screenHooks/useHasLeft';
import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { log } from '@/platform/log/log';
import { CAPTCHA_STATUS, EventHelpers, getCustomerTypeLabel } from '@/services/analytics/EventHelpers';
import { isSuccess, failureCodeOf, isAccepted } from '@/services/api/envelope';
import { ERROR_CODES } from '@/services/api/errorCodes';
import { explainFailure } from '@/services/api/explainFailure';
import { t } from '@/services/translations/i18n';
import {
  LoginType,
  setCaptchaBusinessLogicFlag,
  setLoginResponse,
  setOtpMaskedCellPhone,
  setRoleId,
} from '@/store/authSection';
import { clearError, setError } from '@/store/errorSection';
import { useAppDispatch, useAppStore } from '@/store/hooks';
import { setPreviousScreen } from '@/store/previousScreenSection';

import { useLoginMutation, useSendOtpMutation, useVerifyCaptchaMutation } from '../authService';
import type { LoginResponse, TextCaptchaData } from '../authTypes';
import { TRANSACTIONTYPES } from '../constants';
import { useSecureSdk } from '../mfa/useSecureSdk';
import { useSecureSdkMethods } from '../mfa/useSecureSdkMethods';
import { isUndeliverable, undeliverableMessage } from '../otpDelivery';
import { useGetSecureSdkFlagMutation } from '../secureSdkService';
import { admitMember, recogniseMember } from './admitMember';
import {
  captchaRequestOf,
  identityOf,
  loginRequestOf,
  namesStranger,
  type Identity,
  type LoginValues,
} from './loginAttempt';
import { useLoginMessages } from './useLoginMessages';
import { useTextCaptcha } from './useTextCaptcha';

interface Submission {
  values: LoginValues;
  /** The text captcha that was shown when the member submitted. */
  textCaptcha?: TextCaptchaData;
  /** The puzzle screen submitted it again. */
  isRepeat?: boolean;
}

type Attempt = Submission & { identity: Identity };

/** Long enough for the next screen to cover the form. */
const EMPTY_PASSWORD_AFTER_MS = 300;

const flag = (isSet: boolean) => (isSet ? CAPTCHA_STATUS.WITH_CAPTCHA : CAPTCHA_STATUS.WITHOUT_CAPTCHA);

const memberLabel = ({ vkn }: Identity) => getCustomerTypeLabel(vkn ? LoginType.Commercial : LoginType.Individual);

/**
 * The controller of one login form. `primarySheet` opens when the SMS cannot be delivered, `phoneSheet` when the
 * phone number must be updated first.
 */
export function useLogin(
  setValue: UseFormSetValue<LoginValues>,
  primarySheet: Sheet,
  loginType: LoginType,
  phoneSheet: Sheet = primarySheet,
) {
  const store = useAppStore();
  const dispatch = useAppDispatch();
  const hasLeft = useHasLeft();
  const { callSdkMethod } = useSecureSdkMethods();
  const { initializeSecureSdk } = useSecureSdk();
  const [getSecureSdkFlag] = useGetSecureSdkFlagMutation();
  const [login] = useLoginMutation();
  const [sendOtp] = useSendOtpMutation();
  const [verifyCaptcha] = useVerifyCaptchaMutation();

  const { captchaData, fetchCaptcha, dropCaptcha } = useTextCaptcha();
  const { setErrorFeatures, showRefusal, offerPhoneUpdate, ...messages } = useLoginMessages();
  const isBusy = useRef(false);
  const isPuzzleSolved = useRef(false);

  /** For a request without a reply: the request layer does not always leave a message on the page. */
  function explainUnlessLeft() {
    if (!hasLeft()) explainFailure(store);
  }

  async function submit(submission: Submission) {
    if (!store.getState().secureSdk.sdkEnabled) {
      await getSecureSdkFlag();
      await initializeSecureSdk();
    }
    const { deviceOwner } = store.getState().secureSdk;
    // That late start may have found an owner, whose form is shown now. What was typed is not their password.
    if (isBusy.current || namesStranger(submission.values, deviceOwner)) return;
    isBusy.current = true;
    dispatch(clearError());
    const identity = identityOf(submission.values, deviceOwner);
    await runAttempt({ ...submission, identity }).catch((error: unknown) => log.error('The login failed:', error));
    isBusy.current = false;
  }

  async function runAttempt(attempt: Attempt) {
    const { values, identity, textCaptcha } = attempt;
    if (textCaptcha) {
      if (!values.captcha) return void dispatch(setError('Lütfen Text Captcha Alanını Doldurunuz.'));
      const answer = { ...captchaRequestOf(identity), captchaId: textCaptcha.captchaId, cevap: values.captcha };
      // A wrong answer is told by the login's reply.
      if ((await verifyCaptcha(answer)).error) return explainUnlessLeft();
    }
    await callSdkMethod('login', {
      ...identity,
      password: values.password,
      captcha: values.captcha,
      loginType,
      doAfterSdkMethod: (response: LoginResponse) => doAfterLogin(response, attempt),
      rollbackMethod: async () => {
        const { data } = await login(loginRequestOf(values));
        if (data) await doAfterLogin(data, attempt);
        else explainUnlessLeft();
      },
    });
  }

  async function doAfterLogin(response: LoginResponse, attempt: Attempt) {
    if (hasLeft()) return;
    setValue('captcha', '');
    dispatch(setLoginResponse(response));
    dispatch(setRoleId(response.rolId ?? null));
    // After a login through the multi-factor layer, `status` is that layer's own word and no part of an envelope.
    const status = store.getState().secureSdk.sdkEnabled ? undefined : response.status;
    if (!isSuccess({ ...response, status }, 'errorCode')) return handleRefusal(response, attempt);
    if (response.gsmGuncellemeGerekli) return offerPhoneUpdate(t('common.updatephone.loginmodal'), phoneSheet);

    dropCaptcha();
    EventHelpers.loginContinuedSuccessfully(
      memberLabel(attempt.identity),
      flag(isPuzzleSolved.current),
      flag(attempt.textCaptcha !== undefined),
    );
    isPuzzleSolved.current = false;
    dispatch(clearError());
    recogniseMember(dispatch, response, attempt.identity);

    const { sdkEnabled, deviceOwner } = store.getState().secureSdk;
    if (!sdkEnabled || !deviceOwner.ownerId) await askForOtp();
    else if (response.passwordExpired) navigate(ScreenNames.ResetPasswordWithPeriod);
    else admitMember(dispatch, response);
  }

  async function handleRefusal({ errorCode = '', hataKodu }: LoginResponse, attempt: Attempt) {
    const needsPuzzle = errorCode === ERROR_CODES.PUZZLE_CAPTCHA_CONFIRMATION;
    const needsText = errorCode === ERROR_CODES.TEXT_CAPTCHA_CONFIRMATION;
    EventHelpers.loginContinuedUnsuccessfully(
      flag(needsPuzzle || isPuzzleSolved.current),
      flag(needsText),
      memberLabel(attempt.identity),
    );
    if (needsText) return fetchCaptcha(attempt.identity.tckn, attempt.identity.vkn);
    dropCaptcha();
    if (needsPuzzle) openPuzzle(attempt);
    else showRefusal(failureCodeOf({ errorCode, hataKodu }) ?? '');
  }

  function openPuzzle({ values, identity, isRepeat }: Attempt) {
    const { islemKodu, tckn, vkn } = captchaRequestOf(identity);
    dispatch(setCaptchaBusinessLogicFlag(true));
    isPuzzleSolved.current = false;
    navigate(ScreenNames.CaptchaComponent, {
      tckn,
      vkn,
      transactionType: islemKodu,
      isRepeat,
      handleLogin: () => {
        isPuzzleSolved.current = true;
        void submit({ values, isRepeat: true });
      },
      onFailure: message => setErrorFeatures({ title: t('common.staticerror.title'), message, errorCode: '' }),
    });
  }

  async function askForOtp() {
    const { data: reply } = await sendOtp({ islemKodu: TRANSACTIONTYPES.LOGIN });
    if (!reply) return explainUnlessLeft();
    if (hasLeft()) return;
    if (!isAccepted(reply)) {
      showRefusal(reply.hataKodu || reply.errorCode || '');
      if (isUndeliverable(reply)) offerPhoneUpdate(undeliverableMessage(reply), primarySheet);
      return;
    }
    if (reply.iletisimTelefonu) dispatch(setOtpMaskedCellPhone(reply.iletisimTelefonu));
    dispatch(setPreviousScreen({ previousScreenName: ScreenNames.Login }));
    navigate(ScreenNames.Otp, { transactionType: TRANSACTIONTYPES.LOGIN });
    setTimeout(() => setValue('password', ''), EMPTY_PASSWORD_AFTER_MS);
  }

  return {
    ...messages,
    captchaData,
    fetchCaptcha,
    handleLogin: (values: LoginValues) => submit({ values, textCaptcha: captchaData }),
    handleErrorModalOnClose(sheet: Sheet) {
      setErrorFeatures(undefined);
      setValue('password', '');
      sheet.close();
      dispatch(clearError());
    },
    forgetMe: () => callSdkMethod('forgetMe', { islemKodu: TRANSACTIONTYPES.LOGIN }),
  };
}
