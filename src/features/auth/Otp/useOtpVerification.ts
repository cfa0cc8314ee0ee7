import { useRef } from 'react';

import { sendMutation } from '@/components/screenHooks/mutation';
import { useHasLeft } from '@/components/screenHooks/useHasLeft';
import { ScreenNames } from '@/navigation/screenNames';
import { EventHelpers } from '@/services/analytics/EventHelpers';
import { isAccepted } from '@/services/api/envelope';
import { explainFailure } from '@/services/api/explainFailure';
import { clearError } from '@/store/errorSection';
import { useAppStore } from '@/store/hooks';

import type { OtpParams } from '../authRoutes';
import { authService } from '../authService';
import { TRANSACTIONTYPES } from '../constants';
import { useSecureSdkMethods } from '../mfa/useSecureSdkMethods';
import { routeAfterOtp } from './otpFlows';

/** The first step that has not succeeded yet. A code is spent once accepted, so a new try goes on from here. */
type Step = 'verifyCode' | 'removeOtherDevices' | 'bindDevice' | 'goOn' | 'over';

/** Gives the function that takes a code as far as it will go: verified, after a login bound to the device, routed. */
export function useOtpVerification(params: OtpParams) {
  const store = useAppStore();
  const hasLeft = useHasLeft();
  const { callSdkMethod } = useSecureSdkMethods();
  const next = useRef<Step>('verifyCode');
  const isRunning = useRef(false);

  function reportFailure() {
    const { previousScreenName } = store.getState().previousScreen;
    if (previousScreenName === ScreenNames.Login) EventHelpers.loginSMSOTPContinuedUnsuccessfully();
  }

  async function doAfterAuthenticationSuccess() {
    next.current = 'goOn';
    if (hasLeft()) return;
    next.current = 'over';
    await routeAfterOtp(store, params);
  }

  async function bindDevice() {
    next.current = 'bindDevice';
    store.dispatch(clearError());
    await callSdkMethod('activate', {
      pinRequestType: store.getState().auth.accountInfo.passwordExpired ? 'PIN_EXPIRED' : null,
      transactionType: TRANSACTIONTYPES.LOGIN,
      doAfterSdkMethod: doAfterAuthenticationSuccess,
      rollbackMethod: doAfterAuthenticationSuccess,
    });
  }

  async function removeOtherDevices() {
    next.current = 'removeOtherDevices';
    store.dispatch(clearError());
    const { auth, secureSdk } = store.getState();
    const reply = await callSdkMethod('deleteAllDevices', { uyeId: Number(auth.loginResponse?.sealMemberId) });
    if (hasLeft()) return;
    // Offline: the removal has not happened and comes first again.
    if (reply === undefined && secureSdk.sdkEnabled) return;
    if (!reply || isAccepted(reply)) return bindDevice();
    explainFailure(store);
  }

  async function verifyCode(otpDegeri: string) {
    const isLogin = params.transactionType === TRANSACTIONTYPES.LOGIN;
    store.dispatch(clearError());
    const { data } = await sendMutation(store, authService.endpoints.verifyOtp, {
      otpDegeri,
      islemKodu: params.transactionType,
    });
    // Noted even when a link covers the page by now: the button goes on from here once the member has come back.
    if (isAccepted(data)) next.current = isLogin ? 'removeOtherDevices' : 'goOn';
    if (hasLeft()) return;
    if (!isAccepted(data)) {
      explainFailure(store);
      return reportFailure();
    }
    if (isLogin) return removeOtherDevices();
    store.dispatch(clearError());
    return doAfterAuthenticationSuccess();
  }

  return async (code: string) => {
    const step = next.current;
    // An activation goes on after its call has returned, for as long as the loading overlay shows.
    const isBinding = step === 'bindDevice' && store.getState().auth.isLoading;
    if (step === 'over' || isRunning.current || isBinding) return;
    isRunning.current = true;
    await { verifyCode, removeOtherDevices, bindDevice, goOn: doAfterAuthenticationSuccess }
      [step](code)
      .catch(reportFailure);
    isRunning.current = false;
  };
}
