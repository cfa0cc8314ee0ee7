import { LoginType } from '@/store/authSection';
import type { RootState } from '@/store/sections';

import type { Requester } from './chequeTypes';

interface Identity {
  tckn?: string;
  vkn?: string;
}

export function shouldUseVkn(memberType: LoginType | undefined, identity: Identity | null | undefined) {
  if (memberType === LoginType.Individual && identity?.tckn) return false;
  return Boolean(identity?.vkn);
}

/** In whose name a cheque is asked about: the member's, or else the visitor's. */
export function requesterOf({ auth, kkck }: RootState): Requester {
  // Without a login the kind is that of the device's owner, who need not be the visitor.
  const memberType = auth.isAuthenticated ? auth.memberType : undefined;
  const identity = auth.isAuthenticated ? auth.accountInfo : kkck.nonRegisteredUserInfo;
  return shouldUseVkn(memberType, identity)
    ? { requestedTckn: '', requestedVkn: identity?.vkn ?? '' }
    : { requestedTckn: identity?.tckn ?? '', requestedVkn: '' };
}
