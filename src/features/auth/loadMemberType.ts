import { LoginType, setAccountInfo, setMemberType } from '@/store/authSection';
import type { AppStore } from '@/store/store';

import { authService } from './authService';

/** Takes the member's kind and company from the profile. False when the request failed. */
export async function loadMemberType({ dispatch }: AppStore): Promise<boolean> {
  const { data } = await dispatch(authService.endpoints.getUserInfo.initiate());
  const profile = data?.profileBean;
  if (profile?.memberType === 'G') dispatch(setMemberType(LoginType.Individual));
  if (profile?.memberType === 'T') {
    dispatch(setMemberType(LoginType.Commercial));
    dispatch(setAccountInfo({ orgName: profile.orgName }));
  }
  return data !== undefined;
}
