import { SealMFAModule } from '@/platform/sealMfa/SealMFAModule';
import { isSuccess } from '@/services/api/envelope';
import { messageOf } from '@/services/messageOf';
import { recordAction, timeAction } from '@/services/monitoringActions';
import { setMemberType, setProfilePhoto } from '@/store/authSection';
import type { AppStore } from '@/store/store';

import { isSameMember } from '../isSameMember';
import { deleteOwnerData, setOwnerData } from '../secureSdkSection';
import { secureSdkService } from '../secureSdkService';
import { alertFailure, replyOrAlert } from './alertFailure';
import { whileLoading } from './holdLoading';
import { fetchDeviceOwnerData, isStrangerLoggedIn } from './ownerStrings';
import { checkPendingSealConfirmations, updateDeviceTokenForSeal } from './pushTransactions';

/** Loads the bound member into the store at start-up, and takes up a transaction that waits. Never fails. */
export const getDefaultDeviceOwner = (store: AppStore) =>
  timeAction('SEAL_GET_DEVICE_OWNER_START', () =>
    whileLoading(store, () =>
      loadOwner(store).catch(failure => recordAction(`SEAL_GET_DEVICE_OWNER_ERR -> ${messageOf(failure)}`)),
    ),
  );

async function loadOwner(store: AppStore) {
  const step = <Result>(name: string, work: () => Promise<Result>) => timeAction(`SEAL_GET_DEVICE_OWNER_${name}`, work);
  const findNobody = () => {
    recordAction('SEAL_GET_DEVICE_OWNER_NOT_FOUND');
    store.dispatch(deleteOwnerData());
  };

  const owner = await step('NATIVE', SealMFAModule.getDefaultDeviceOwner);
  if (!owner) return findNobody();
  const isStillBound = await step('SANITY_CHECK', () => sanityCheck(store, owner.ownerId));
  if (!isStillBound) return recordAction('SEAL_GET_DEVICE_OWNER_SANITY_FAILED');
  const stored = await step('FETCH_DATA', () => fetchDeviceOwnerData(owner.ownerId));
  if (!stored) return findNobody();

  const { profilePhoto, ...details } = stored;
  store.dispatch(setProfilePhoto(profilePhoto));
  store.dispatch(setOwnerData({ ...owner, ...details, profilePicture: profilePhoto }));

  // Neither fails, and the first screen waits for neither: each may take a silent server's whole time.
  const newToken = store.getState().firebase.pushToken ?? '';
  void step('UPDATE_TOKEN', () => updateDeviceTokenForSeal(store, { newToken }));
  void step('CHECK_PENDING', () => checkPendingSealConfirmations(store));
  recordAction('SEAL_GET_DEVICE_OWNER_SUCCESS');
}

/** False, and the owner forgotten, when the server has removed the binding. A check without an answer keeps it. */
const sanityCheck = ({ dispatch }: AppStore, ownerId: string) =>
  timeAction('SEAL_SANITY_CHECK_START', async () => {
    const answer = await timeAction('SEAL_SANITY_CHECK_NATIVE', () => SealMFAModule.sanityCheck({}));
    if (!answer.success || !answer.deletedOwners.includes(ownerId)) {
      recordAction('SEAL_SANITY_CHECK_VALID');
      return true;
    }
    dispatch(deleteOwnerData());
    dispatch(setProfilePhoto(undefined));
    recordAction('SEAL_SANITY_CHECK_OWNER_DELETED');
    return false;
  });

/** Whether a member is still bound; nothing when that could not be found out. */
export async function checkIfStillHasOwner(store: AppStore): Promise<boolean | undefined> {
  try {
    const owner = await SealMFAModule.getDefaultDeviceOwner();
    const stored = owner && (await fetchDeviceOwnerData(owner.ownerId));
    const shown = store.getState().secureSdk.deviceOwner;
    // Another tab of the browser may have bound somebody else since.
    if (!stored || (shown.ownerId && !isSameMember(shown, stored))) {
      store.dispatch(deleteOwnerData());
      return false;
    }
    if (!(await sanityCheck(store, owner.ownerId))) return false;
    const { ownerType } = store.getState().secureSdk.deviceOwner;
    if (ownerType) {
      store.dispatch(setMemberType(ownerType));
      // A member who has just signed up was bound before the server gave them their number.
      store.dispatch(setOwnerData({ ownerId: owner.ownerId }));
    }
    return true;
  } catch {
    alertFailure();
    return undefined;
  }
}

interface RemovalParams {
  /** Taken but not sent: the removal has a transaction code of its own. */
  islemKodu?: string;
  doAfterSdkMethod?: (hasOwner?: false) => unknown;
}

export async function deleteAllDevices(store: AppStore, params: RemovalParams & { uyeId: number }) {
  const request = secureSdkService.endpoints.deleteAllDevices.initiate({ uyeId: params.uyeId });
  const reply = await replyOrAlert(store.dispatch(request));
  params.doAfterSdkMethod?.();
  return reply;
}

/** Removes the member's bindings. The continuation is called once this device has no owner any more. */
export async function forgetMe(store: AppStore, { doAfterSdkMethod }: RemovalParams) {
  let hasOwner = await checkIfStillHasOwner(store);
  const { ownerId } = store.getState().secureSdk.deviceOwner;
  if (hasOwner && ownerId) {
    const reply = await deleteAllDevices(store, { uyeId: Number(ownerId) });
    if (isSuccess(reply)) hasOwner = await checkIfStillHasOwner(store);
  }
  if (!hasOwner) doAfterSdkMethod?.(hasOwner);
}

interface ProfilePhotoParams {
  /** A JPEG in Base64; absent clears the photo. */
  profilePhoto?: string;
  doAfterSdkMethod?: () => unknown;
}

/** Keeps the photo and the company name that the login screen shows in step with the profile. Never fails. */
export const updateProfilePhoto = (store: AppStore, params: ProfilePhotoParams) =>
  timeAction('SEAL_UPDATE_PROFILE_PHOTO_START', () =>
    whileLoading(store, () =>
      storePhoto(store, params).catch(failure =>
        recordAction(`SEAL_UPDATE_PROFILE_PHOTO_ERR -> ${messageOf(failure)}`),
      ),
    ),
  );

async function storePhoto(store: AppStore, { profilePhoto, doAfterSdkMethod }: ProfilePhotoParams) {
  const owner = await timeAction('SEAL_PROFILE_GET_DEVICE_OWNER', SealMFAModule.getDefaultDeviceOwner);
  if (!owner || (await isStrangerLoggedIn(store))) throw new Error('The member is not bound to this device.');
  const { orgName } = store.getState().auth.accountInfo;
  const put = (key: string, text = '') => SealMFAModule.deviceOwnerPutString(owner.ownerId, key, text);

  await timeAction('SEAL_PROFILE_PUT_PHOTO', () => put('profilePhoto', profilePhoto));
  await timeAction('SEAL_PROFILE_PUT_ORG_NAME', () => put('orgName', orgName));
  store.dispatch(setOwnerData({ profilePicture: profilePhoto, orgName: orgName ?? null }));
  doAfterSdkMethod?.();
  recordAction('SEAL_UPDATE_PROFILE_PHOTO_SUCCESS');
}
