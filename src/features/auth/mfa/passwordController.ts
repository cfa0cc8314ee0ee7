import { SealMFAModule } from '@/platform/sealMfa/SealMFAModule';
import { EXCHANGE_OVER_CODE, type PinAnswer, type ResponseExtras, type UserPin } from '@/platform/sealMfa/sealTypes';
import { isSuccess, isFailureCode } from '@/services/api/envelope';
import { messageOf } from '@/services/messageOf';
import { recordAction, startAction, timeAction } from '@/services/monitoringActions';
import { setError } from '@/store/errorSection';
import type { AppStore } from '@/store/store';

import { errorFeaturesOf } from '../errorFeatures';
import { holdLoading } from './holdLoading';
import { abandonRenewal } from './passwordRenewal';

interface PasswordControllerParams {
  userPin: UserPin;
  /** Called when the PIN is refused. An accepted one lets the waiting login or activation lead the member on. */
  doAfterSdkMethod?: () => void;
  /** Called in place of a refusal when no exchange waits for the PIN any more. */
  onLapsed?: () => unknown;
}

const refusalTextOf = (code: string, extras?: ResponseExtras) =>
  errorFeaturesOf(code, extras?.errorMessage || extras?.hataMesaji).message;

/** Hands a new PIN to the exchange that waits for one. */
export async function passwordController(store: AppStore, params: PasswordControllerParams) {
  const { userPin, doAfterSdkMethod, onLapsed } = params;
  const action = startAction('SEAL_PASSWORD_CONTROLLER_START');
  const releaseLoading = holdLoading(store);

  function refuse(code: string, text: string) {
    doAfterSdkMethod?.();
    store.dispatch(setError(text));
    if (code === EXCHANGE_OVER_CODE) abandonRenewal(store, text);
  }

  function onAnswer({ responseExtras }: PinAnswer) {
    const code = responseExtras?.errorCode;
    recordAction(`SEAL_PASSWORD_RESULT -> status: ${code}`);
    releaseLoading();
    if (code && isFailureCode(code)) {
      recordAction(`SEAL_PASSWORD_ERR -> ${code}`);
      if (code === EXCHANGE_OVER_CODE && onLapsed) onLapsed();
      else refuse(code, refusalTextOf(code, responseExtras));
    }
    action.leave();
  }

  try {
    await timeAction('SEAL_PASSWORD_ON_PIN_ACQUIRED', () => SealMFAModule.onPinAcquired(userPin, onAnswer));
  } catch (failure) {
    recordAction(`SEAL_PASSWORD_CONTROLLER_ERR -> ${messageOf(failure)}`);
    action.leave();
    releaseLoading();
  }
}

/** Hands a login's PIN over and waits for the answer. */
export async function validatePassword(userPin: UserPin, onError: (code: string, text: string) => void) {
  const { pinStatus, responseExtras } = await new Promise<PinAnswer>((resolve, reject) => {
    SealMFAModule.onPinAcquired(userPin, resolve).catch(reject);
  });
  recordAction(`SDK_LOGIN_PASS -> ${pinStatus}`);
  const code = responseExtras?.errorCode || responseExtras?.hataKodu || '';
  if (pinStatus !== 'VALID' && !isSuccess({ hataKodu: code })) onError(code, refusalTextOf(code, responseExtras));
}
