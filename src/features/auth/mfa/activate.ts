/*
 * Binds the device to a member in two stages. First it fetches an activation token, registers the
 * module's callbacks and starts the native activation; the rest happens in those callbacks. A
 * successful result makes the code ask the server for confirmation, save the owner's data, update
 * the push token and only then continue with the caller's follow-up. The loading state is held
 * from the start and has to be released on each way out, including a wait for a PIN.
 */
import { SealMFAModule } from '@/platform/sealMfa/SealMFAModule';
import type { PinRequest, PinRequestType } from '@/platform/sealMfa/sealTypes';
import { isSuccess } from '@/services/api/envelope';
import { messageOf } from '@/services/messageOf';
import { recordAction, timeAction } from '@/services/monitoringActions';
import { LoginType } from '@/store/authSection';
import { setError } from '@/store/errorSection';
import type { AppStore } from '@/store/store';

import { errorFeaturesOf } from '../errorFeatures';
import { setOwnerData } from '../secureSdkSection';
import { secureSdkService } from '../secureSdkService';
import { alertFailure, replyOrAlert } from './alertFailure';
import { holdLoading, whileLoading } from './holdLoading';
import { saveDeviceOwnerData } from './ownerStrings';
import { navigateToPasswordUpdateSuccess, navigateToResetPassword } from './passwordRenewal';
import { updateDeviceTokenForSeal } from './pushTransactions';

interface ActivateParams {
  /** "PIN_DEFINE" at sign-up, "PIN_EXPIRED" when the member must renew the password on the way. */
  pinRequestType?: PinRequestType | null;
  /**
   * Goes out as `islemKodu` both when the token is requested and when the activation is checked.
   */
  transactionType?: string;
  /** Called once the server has confirmed the binding, unless it was for an expired password. */
  doAfterSdkMethod?: (loginType: LoginType) => unknown;
  /** Called when the server has not confirmed it. The exchange is over then, and waits for no PIN. */
  onUnconfirmed?: () => unknown;
  /** Called when the activation waits for the member's first PIN. */
  onPinDefine?: () => void;
}

/**
 * Carries the caller's parameters together with what one run has acquired, so that callbacks
 * firing later still use the token and loading hold of their own run.
 */
interface Activation extends ActivateParams {
  store: AppStore;
  activationToken: string;
  releaseLoading: () => void;
}

const { endpoints } = secureSdkService;

/** Binds this device to the member whose one-time password has just been verified. */
export const activate = (store: AppStore, params: ActivateParams) =>
  timeAction('SEAL_ACTIVATE_START', async () => {
    const releaseLoading = holdLoading(store);
    SealMFAModule.expectActivation();
    // A missing token is the one failure passed on to the caller. Loading is released first, since
    // no callback is registered yet that could do it.
    const activationToken = await getActivationToken(store, params).catch((failure: unknown) => {
      releaseLoading();
      throw failure;
    });
    const activation = { ...params, store, activationToken, releaseLoading };

    // Has to come before the native call, or a result could arrive with nobody listening. A
    // failure here is only recorded, and the activation still starts.
    await timeAction('SEAL_ACTIVATE_REGISTER_CALLBACKS', () => registerActivationCallbacks(activation)).catch(failure =>
      recordAction(`SEAL_ACTIVATE_CALLBACK_ERR -> ${messageOf(failure)}`),
    );
    // The failure is recorded and not rethrown, so a fulfilled promise does not tell the caller
    // that the device is bound; the callbacks do.
    await timeAction('SEAL_ACTIVATE_NATIVE_CALL', () => startActivation(activation)).catch(failure => {
      recordAction(`SEAL_ACTIVATE_ERR -> ${messageOf(failure)}`);
      releaseLoading();
    });
  });

const getActivationToken = ({ dispatch }: AppStore, { pinRequestType = null, transactionType }: ActivateParams) =>
  timeAction('SEAL_ACTIVATE_GET_TOKEN', async () => {
    const request = { pinTalepTuru: pinRequestType, islemKodu: transactionType };
    return (await replyOrAlert(dispatch(endpoints.createActivationToken.initiate(request)))).aktivasyonKodu ?? '';
  });

/**
 * The push token is left out of the request altogether when there is none. The PIN handler belongs
 * to this call, unlike the two callbacks registered beforehand.
 */
function startActivation({ store, activationToken, releaseLoading, onPinDefine }: Activation) {
  const { pushToken } = store.getState().firebase;
  function onPinRequest({ pinRequestType }: PinRequest) {
    recordAction(`SEAL_ACTIVATE_PIN_REQUEST -> ${pinRequestType}`);
    // Other kinds of request are recorded and otherwise ignored here; an expired PIN has its own
    // callback.
    if (pinRequestType !== 'PIN_DEFINE') return;
    // The member must be able to type now. The result callback releases again later, so one run
    // can call this twice.
    releaseLoading();
    onPinDefine?.();
  }
  return SealMFAModule.activate({ activationToken, ...(pushToken && { pushToken }) }, onPinRequest);
}

function registerActivationCallbacks(activation: Activation) {
  const { store, releaseLoading } = activation;

  // An expired PIN sends the member to choose a new password, and loading must not cover that
  // screen.
  SealMFAModule.registerPinExpireCallback(({ pinRequestType }) => {
    recordAction(`SEAL_ACTIVATE_PIN_EXPIRED -> ${pinRequestType}`);
    releaseLoading();
    navigateToResetPassword();
  });

  SealMFAModule.registerActivateResultCallback(result => {
    recordAction(`SEAL_ACTIVATE_RESULT -> success: ${result.success}`);
    if (result.success) {
      recordAction(`SEAL_ACTIVATE_SUCCESS -> ownerId: ${result.deviceOwnerId}`);
      // Deliberately not awaited: the check takes its own loading hold before the release below
      // runs. Whatever it throws, a failure to save the owner's data included, ends in the handler
      // here.
      checkActivationStatus(activation).catch(failure => {
        recordAction(`SEAL_ACTIVATE_ERR -> ${messageOf(failure)}`);
        activation.onUnconfirmed?.();
      });
    } else {
      recordAction(`SEAL_ACTIVATE_FAIL -> code: ${result.error?.code}, msg: ${result.error?.message}`);
      // Where the server refused the activation code, its own words say more.
      if (!store.getState().error.message) store.dispatch(setError(errorFeaturesOf(result.error?.code ?? '').message));
    }
    releaseLoading();
  });
}

/**
 * Treats the native success as provisional until the server's reply also names success.
 */
async function checkActivationStatus(activation: Activation) {
  const { store, activationToken, transactionType, pinRequestType, doAfterSdkMethod } = activation;
  const isConfirmed = await whileLoading(store, async () => {
    const request = { aktivasyonKodu: activationToken, islemKodu: transactionType };
    const reply = await replyOrAlert(store.dispatch(endpoints.checkActivationStatus.initiate(request)));
    if (!isSuccess(reply)) return false;
    // Both steps finish before the follow-up runs, so it finds the owner's data already saved.
    await saveActivatedOwnerData(store, reply.isimSoyisim ?? '');
    await updateDeviceTokenForSeal(store, { newToken: store.getState().firebase.pushToken ?? '' });
    return true;
  });

  // Runs after the loading hold of the check has ended. A confirmed renewal of an expired password
  // goes to its own success page and skips the caller's follow-up.
  if (!isConfirmed) {
    alertFailure('Beklenmedik bir durum oluştu');
    activation.onUnconfirmed?.();
  } else if (pinRequestType !== 'PIN_EXPIRED') doAfterSdkMethod?.(LoginType.Individual);
  else navigateToPasswordUpdateSuccess(store, Boolean(store.getState().auth.accountInfo.vkn));
}

/**
 * Writes the owner's details to storage and to the store from one object, so the two agree. A
 * filled `vkn` makes the owner commercial; the photo goes to storage only.
 */
async function saveActivatedOwnerData(store: AppStore, displayName: string) {
  const ownerId = (await SealMFAModule.getDefaultDeviceOwner())?.ownerId ?? '';
  const { accountInfo, profilePhoto = '' } = store.getState().auth;
  const { tckn = '', vkn = '', orgName = '' } = accountInfo;
  const details = { displayName, ownerType: vkn ? LoginType.Commercial : LoginType.Individual, tckn, vkn, orgName };
  await saveDeviceOwnerData(ownerId, { ...details, profilePhoto });
  store.dispatch(setOwnerData({ ownerId, ...details, profilePicture: '' }));
}
