import { TRANSACTIONTYPES } from '@/features/auth/constants';
import { callSdkMethod } from '@/features/auth/mfa/callSdkMethod';
import { log } from '@/platform/log/log';
import { explainFailure } from '@/services/api/explainFailure';
import type { LoginType } from '@/store/authSection';
import { clearError } from '@/store/errorSection';
import type { AppStore } from '@/store/store';

import { setIsOtpStep } from '../registerSection';

/**
 * Follows an accepted code. The password is asked for only when somebody will take it: the activation, or the server
 * itself while the multi-factor layer is off. Otherwise the code's page stays, and its button leads here again.
 * Resolves to whether the password is taken.
 */
export async function startActivation(store: AppStore, handleConfirmUser: (memberType: LoginType) => unknown) {
  let takesPassword = !store.getState().secureSdk.sdkEnabled;
  store.dispatch(clearError());
  await callSdkMethod(store, 'activate', {
    pinRequestType: 'PIN_DEFINE',
    transactionType: TRANSACTIONTYPES.REGISTER,
    onPinDefine: () => (takesPassword = true),
    doAfterSdkMethod: handleConfirmUser,
    onUnconfirmed: () => startActivation(store, handleConfirmUser),
  }).catch((failure: unknown) => log.error('The activation could not be started:', failure));

  if (!takesPassword) explainFailure(store);
  store.dispatch(setIsOtpStep(!takesPassword));
  return takesPassword;
}
