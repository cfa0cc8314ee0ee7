/*
 * Signs a member in through the layer and follows the exchange to its end. It builds the PIN with
 * its request data, registers the expiry and result callbacks, makes the native call, and hands
 * the PIN over when the layer calls back for it. The outcome comes through the registered
 * callbacks, not from the call. A PIN_EXPIRED mark in the store links the expiry to the result
 * that follows, and one release step both drops the overlay and settles the promise.
 */
import { SealMFAModule } from '@/platform/sealMfa/SealMFAModule';
import type { LoginResult, UserPin } from '@/platform/sealMfa/sealTypes';
import { failureCodeOf, isSuccess } from '@/services/api/envelope';
import { deviceService } from '@/services/deviceService';
import { recordAction, startAction, timeAction } from '@/services/monitoringActions';
import { LoginType, setAccountInfo } from '@/store/authSection';
import { setError } from '@/store/errorSection';
import type { AppStore } from '@/store/store';

import type { LoginResponse } from '../authTypes';
import { TRANSACTIONTYPES } from '../constants';
import { errorFeaturesOf } from '../errorFeatures';
import { loadMemberType } from '../loadMemberType';
import { setSdkData } from '../secureSdkSection';
import { PLACEHOLDER_CLIENT_IP, secureSdkService } from '../secureSdkService';
import { replyOrAlert } from './alertFailure';
import { buildLoginResponse } from './buildLoginResponse';
import { checkIfStillHasOwner } from './deviceOwner';
import { holdLoading } from './holdLoading';
import { validatePassword } from './passwordController';
import { navigateToPasswordUpdateSuccess, navigateToResetPassword } from './passwordRenewal';

interface Credentials {
  tckn?: string;
  vkn?: string;
  password: string;
  captcha?: string;
}

interface LoginParams extends Credentials {
  loginType: LoginType;
  /** Called once after a confirmed login or a refused password; not when the password has to be renewed. */
  doAfterSdkMethod?: (response: LoginResponse, credentials: Credentials) => unknown;
}

/**
 * What the callbacks of one login share. A path that ends the attempt has to run releaseLoading,
 * or the overlay stays up and the promise stays open until the session ends.
 */
interface Attempt {
  store: AppStore;
  releaseLoading: () => void;
  report: (response: LoginResponse) => void;
}

type SuccessfulLogin = Extract<LoginResult, { success: true }>;

const ownerOf = (store: AppStore) => store.getState().secureSdk.deviceOwner;

/** Returns once the member is in or refused, or has a new password to choose: that is when the overlay goes. */
export const login = (store: AppStore, params: LoginParams) =>
  new Promise<void>((resolve, reject) => {
    // Releasing resolves the promise, so a refused login also ends as resolved. A second release
    // resolves again, which a settled promise ignores.
    const releaseLoading = holdLoading(store, resolve);
    begin(store, params, releaseLoading).catch((failure: unknown) => {
      // Comes before the release, which would resolve the promise first and hide the failure.
      reject(failure);
      releaseLoading();
    });
  });

async function begin(store: AppStore, params: LoginParams, releaseLoading: () => void) {
  const { tckn, vkn, password, captcha, doAfterSdkMethod } = params;
  const start = startAction('SEAL_LOGIN_START');
  // A renewal that was left unfinished must not make this login look like its end.
  store.dispatch(setSdkData({ pinRequestType: null }));
  const attempt: Attempt = {
    store,
    releaseLoading,
    report: response => doAfterSdkMethod?.(response, { tckn, vkn, password, captcha }),
  };

  try {
    const userPin = await buildUserPin(params);
    await timeAction('SEAL_LOGIN_REGISTER_CALLBACKS', () => registerLoginCallbacks(attempt));
    const nativeCall = startAction('SEAL_LOGIN_NATIVE_CALL');
    // With a bound owner the layer is given no user id; otherwise tckn names the member.
    await SealMFAModule.login(ownerOf(store).ownerId ? {} : { userId: tckn }, () => {
      nativeCall.leave();
      start.leave();
      recordAction('SDK_LOGIN');
      // Nothing awaits this promise, so a failure here drops the overlay and does not reject the
      // login.
      handOverPin(attempt, userPin).catch(releaseLoading);
    });
  } catch (failure) {
    start.leave();
    throw failure;
  }
}

async function buildUserPin({ tckn, vkn, password, loginType }: LoginParams): Promise<UserPin> {
  const metadata = await timeAction('SEAL_LOGIN_GET_METADATA', deviceService.getDeviceMetadata);
  const isIndividual = loginType === LoginType.Individual;
  // The PIN goes over as single characters: '482913' becomes six strings of one digit. In the
  // extras, a header or metadata entry replaces one of the same name listed above it.
  return {
    currentPin: password.split(''),
    requestExtras: {
      kisiTipi: isIndividual ? 'G' : 'T',
      tckn,
      vkn: vkn ?? '',
      islemKodu: isIndividual ? TRANSACTIONTYPES.NEW_LOGIN : TRANSACTIONTYPES.NEW_COMMERCIAL_LOGIN,
      clientIp: PLACEHOLDER_CLIENT_IP,
      ...deviceService.getSecurityHeaders(),
      ...metadata,
    },
  };
}

/**
 * The callback ends the attempt early: the message goes to the store, and the caller gets a
 * response of just the code and the message.
 */
const handOverPin = ({ store, releaseLoading, report }: Attempt, userPin: UserPin) =>
  validatePassword(userPin, (errorCode, errorMessage) => {
    store.dispatch(setError(errorMessage));
    report({ errorCode, errorMessage });
    releaseLoading();
  });

function registerLoginCallbacks(attempt: Attempt) {
  const { store, releaseLoading } = attempt;

  SealMFAModule.registerPinExpireCallback(({ pinRequestType }) => {
    recordAction(`SEAL_LOGIN_PIN_EXPIRED -> ${pinRequestType}`);
    store.dispatch(setAccountInfo({ passwordExpired: true }));
    // Tells handleLoginResult that the next successful result closes a renewal and is not a plain
    // login.
    store.dispatch(setSdkData({ pinRequestType: 'PIN_EXPIRED' }));
    releaseLoading();
    navigateToResetPassword();
  });

  SealMFAModule.registerLoginResultCallback(result => {
    // A request that failed on the way has been reported where it failed.
    timeAction(`SEAL_LOGIN_RESULT -> success: ${result.success}`, () => handleLoginResult(attempt, result)).catch(
      releaseLoading,
    );
  });
}

async function handleLoginResult(attempt: Attempt, result: LoginResult) {
  const { store, releaseLoading } = attempt;
  if (!result.success) {
    const { code, message, areKeysDeleted } = result.error ?? {};
    recordAction(`SDK_LOGIN_ERR -> code: ${code}, message: ${message}, areKeysDeleted: ${areKeysDeleted}`);
    // Ends without a report, so doAfterSdkMethod is not called.
    return releaseLoading();
  }
  await timeAction('SEAL_LOGIN_SUCCESS_HANDLING', async () => {
    if (store.getState().secureSdk.pinRequestType !== 'PIN_EXPIRED') return handleLoginSuccess(attempt, result);
    // Cleared once used, so that a later result is not taken for the end of this renewal.
    store.dispatch(setSdkData({ pinRequestType: null }));
    releaseLoading();
    navigateToPasswordUpdateSuccess(store, Boolean(ownerOf(store).vkn));
  });
}

async function handleLoginSuccess({ store, releaseLoading, report }: Attempt, result: SuccessfulLogin) {
  // Drops a binding that was removed elsewhere, so the owner is read anew at each step below.
  if (ownerOf(store).ownerId) await checkIfStillHasOwner(store);

  // Without a reply this throws after the alert, and the catch in registerLoginCallbacks drops the
  // overlay.
  const statusReply = await checkLoginStatus(store, result.flowId);
  if (!isSuccess(statusReply)) {
    // The refusal reaches the store as a message chosen by its code, or by an empty text when it
    // has none; the caller gets no report.
    store.dispatch(setError(errorFeaturesOf(failureCodeOf(statusReply) ?? '', store.getState().error.message).message));
    return releaseLoading();
  }

  const response = buildLoginResponse(result.responseExtras, statusReply);
  // Without an owner, or with gsmGuncellemeGerekli set, the profile is skipped and the report
  // follows at once. Otherwise a profile that cannot be loaded ends the attempt unreported.
  const needsProfile = ownerOf(store).ownerId && !response.gsmGuncellemeGerekli;
  if (needsProfile && !(await loadMemberType(store))) return releaseLoading();
  // Reported before the release, so the caller's continuation starts while the overlay is still
  // up.
  report(response);
  releaseLoading();
}

async function checkLoginStatus(store: AppStore, akisId: string) {
  const { auth, secureSdk } = store.getState();
  // An owner whose display name is missing or empty counts as not active.
  const request = { akisId, kullaniciAktifMi: Boolean(secureSdk.deviceOwner.displayName) };
  const reply = await replyOrAlert(store.dispatch(secureSdkService.endpoints.checkLoginStatus.initiate(request)));
  if (secureSdk.pinRequestType === 'PIN_EXPIRED' && isSuccess(reply)) {
    navigateToPasswordUpdateSuccess(store, Boolean(auth.accountInfo.vkn), true);
  }
  return reply;
}
