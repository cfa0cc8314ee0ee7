import { SealMFAModule } from '@/platform/sealMfa/SealMFAModule';
import { LoginType } from '@/store/authSection';
import type { AppStore } from '@/store/store';

import { isSameMember } from '../isSameMember';

const KEYS = ['displayName', 'ownerType', 'tckn', 'vkn', 'profilePhoto', 'orgName'] as const;

/** What the layer keeps for the application about the owner. */
type OwnerStrings = Record<(typeof KEYS)[number], string>;

export async function saveDeviceOwnerData(ownerId: string, strings: OwnerStrings) {
  await Promise.all(KEYS.map(key => SealMFAModule.deviceOwnerPutString(ownerId, key, strings[key])));
}

/** Nothing for an owner whose activation the server never confirmed: the device then counts as unbound. */
export async function fetchDeviceOwnerData(ownerId: string) {
  const [displayName = '', kind, tckn = '', vkn = '', profilePhoto = '', orgName = ''] = await Promise.all(
    KEYS.map(key => SealMFAModule.deviceOwnerGetString(ownerId, key)),
  );
  const ownerType = Object.values(LoginType).find(type => type === kind);
  return ownerType && { displayName, ownerType, tckn, vkn, profilePhoto, orgName };
}

/** The tabs of a browser share one binding: another may have bound somebody else since the login in this one. */
export async function isStrangerLoggedIn({ getState }: AppStore) {
  const { isAuthenticated, accountInfo } = getState().auth;
  if (!isAuthenticated) return false;
  const owner = await SealMFAModule.getDefaultDeviceOwner();
  const stored = owner && (await fetchDeviceOwnerData(owner.ownerId));
  return !stored || !isSameMember(stored, accountInfo);
}
