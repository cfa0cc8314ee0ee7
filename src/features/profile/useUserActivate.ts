import { useRead } from '@/components/screenHooks/useRead';

import { profileService, readIsEmailVerified } from './profileService';

/** Whether the member's e-mail address is verified. */
export function useUserActivate() {
  return useRead(profileService.endpoints.activateUser, undefined, readIsEmailVerified, { on: 'focus' });
}
