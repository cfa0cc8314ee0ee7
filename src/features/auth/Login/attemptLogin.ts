import { sendMutation } from '@/components/screenHooks/mutation';
import { CAPTCHA_STATUS, EventHelpers, getCustomerTypeLabel } from '@/services/analytics/EventHelpers';
import { failureCodeOf, isAccepted, isSuccess } from '@/services/api/envelope';
import { ERROR_CODES } from '@/services/api/errorCodes';
import { explainFailure } from '@/services/api/explainFailure';
import { LoginType, setLoginResponse, setRoleId } from '@/store/authSection';
import { clearError, setError } from '@/store/errorSection';
import type { AppStore } from '@/store/store';

import { authService } from '../authService';
import type { LoginResponse, OtpSendResponse, TextCaptchaData } from '../authTypes';
import { TRANSACTIONTYPES } from '../constants';
import { callSdkMethod } from '../mfa/callSdkMethod';
import { recogniseMember } from './admitMember';
import { captchaRequestOf, loginRequestOf, type Identity, type LoginValues } from './loginValues';

export interface LoginAttempt {
  values: LoginValues;
  identity: Identity;
  loginType: LoginType;
  /** The text captcha that was shown when the member submitted. */
  textCaptcha?: TextCaptchaData;
  /** The puzzle sent the same values again. */
  isRepeat?: boolean;
}

/** How an attempt has ended. One that is over has nothing left to do: the member has left, or knows already. */
export type LoginOutcome =
  | { kind: 'over' }
  | { kind: 'textCaptcha' }
  | { kind: 'puzzle' }
  | { kind: 'refused'; code: string }
  | { kind: 'phoneOutdated' }
  | { kind: 'smsNotSent'; reply?: OtpSendResponse }
  | { kind: 'smsSent'; maskedPhone?: string }
  | { kind: 'renewal' }
  | { kind: 'admitted' };

const { endpoints } = authService;

/** Takes one submission as far as it goes without the member. `hasLeft` is asked before anything is kept. */
export async function attemptLogin(
  store: AppStore,
  attempt: LoginAttempt,
  hasLeft: () => boolean,
): Promise<LoginOutcome> {
  const response = (await answerTextCaptcha(store, attempt)) ? await sendCredentials(store, attempt) : undefined;
  if (hasLeft() || !response) return { kind: 'over' };

  const { dispatch } = store;
  dispatch(setLoginResponse(response));
  dispatch(setRoleId(response.rolId ?? null));
  const refusal = refusalOf(response, store.getState().secureSdk.sdkEnabled);
  if (!refusal && response.gsmGuncellemeGerekli) return { kind: 'phoneOutdated' };
  reportToAnalytics(attempt, refusal);
  if (refusal) return refusal;

  dispatch(clearError());
  recogniseMember(dispatch, response, attempt.identity);
  const { sdkEnabled, deviceOwner } = store.getState().secureSdk;
  if (!sdkEnabled || !deviceOwner.ownerId) return sendSms(store);
  return { kind: response.passwordExpired ? 'renewal' : 'admitted' };
}

/** False when the login cannot follow, which the member is told. A wrong answer is told by the login's own reply. */
async function answerTextCaptcha(store: AppStore, { values, identity, textCaptcha }: LoginAttempt) {
  if (!textCaptcha) return true;
  if (!values.captcha) {
    store.dispatch(setError('Lütfen Text Captcha Alanını Doldurunuz.'));
    return false;
  }
  const answer = { ...captchaRequestOf(identity), captchaId: textCaptcha.captchaId, cevap: values.captcha };
  const { error } = await sendMutation(store, endpoints.verifyCaptcha, answer);
  if (error) explainFailure(store);
  return !error;
}

/** Gives no response when the member has been told why, or the multi-factor layer has led them to a new password. */
async function sendCredentials(store: AppStore, { values, identity, loginType }: LoginAttempt) {
  let response: LoginResponse | undefined;
  await callSdkMethod(store, 'login', {
    ...identity,
    password: values.password,
    captcha: values.captcha,
    loginType,
    doAfterSdkMethod(reply: LoginResponse) {
      response = reply;
    },
    async rollbackMethod() {
      response = (await sendMutation(store, endpoints.login, loginRequestOf(values))).data;
      if (!response) explainFailure(store);
    },
  });
  return response;
}

type Refusal = Extract<LoginOutcome, { kind: 'textCaptcha' | 'puzzle' | 'refused' }>;

function refusalOf(response: LoginResponse, isFromLayer: boolean): Refusal | undefined {
  // After a login through the multi-factor layer, `status` is that layer's own word and no part of an envelope.
  if (isSuccess({ ...response, status: isFromLayer ? undefined : response.status }, 'errorCode')) return undefined;
  if (response.errorCode === ERROR_CODES.TEXT_CAPTCHA_CONFIRMATION) return { kind: 'textCaptcha' };
  if (response.errorCode === ERROR_CODES.PUZZLE_CAPTCHA_CONFIRMATION) return { kind: 'puzzle' };
  return { kind: 'refused', code: failureCodeOf(response) ?? '' };
}

const flag = (isSet: boolean) => (isSet ? CAPTCHA_STATUS.WITH_CAPTCHA : CAPTCHA_STATUS.WITHOUT_CAPTCHA);

function reportToAnalytics({ identity, textCaptcha, isRepeat = false }: LoginAttempt, refusal?: Refusal) {
  const member = getCustomerTypeLabel(identity.vkn ? LoginType.Commercial : LoginType.Individual);
  if (!refusal) return EventHelpers.loginContinuedSuccessfully(member, flag(isRepeat), flag(Boolean(textCaptcha)));
  const { kind } = refusal;
  return EventHelpers.loginContinuedUnsuccessfully(
    flag(isRepeat || kind === 'puzzle'),
    flag(kind === 'textCaptcha'),
    member,
  );
}

/** The password alone does not open a device that is not the member's own. */
async function sendSms(store: AppStore): Promise<LoginOutcome> {
  const { data: reply } = await sendMutation(store, endpoints.sendOtp, { islemKodu: TRANSACTIONTYPES.LOGIN });
  return isAccepted(reply) ? { kind: 'smsSent', maskedPhone: reply?.iletisimTelefonu } : { kind: 'smsNotSent', reply };
}
