import { SKIP, useRead } from '@/components/screenHooks/useRead';
import { authService } from '@/features/auth/authService';
import type { UserProfileResponse } from '@/features/auth/authTypes';
import { required, requireSuccess, textOf } from '@/services/api/replyFields';
import { formatPhoneNumber } from '@/services/format';
import { useAppSelector } from '@/store/hooks';

export type UserProfile = ReturnType<typeof readUserProfile>;

function readUserProfile(reply: UserProfileResponse) {
  requireSuccess(reply, 'errorCode');
  const { nameSurname, tckn, vkn, orgName, memberType, membershipDate } = required(reply.profileBean);
  const cellPhone = textOf(reply.contactInformation?.cellPhone);

  return {
    nameSurname: textOf(nameSurname),
    tckn: textOf(tckn),
    vkn: textOf(vkn),
    orgName: textOf(orgName),
    memberType: memberType && (memberType === 'G' ? 'Bireysel' : 'Ticari'),
    membershipDate: textOf(membershipDate),
    email: textOf(reply.contactInformation?.email),
    cellPhone: cellPhone && formatPhoneNumber(cellPhone),
  };
}

/**
 * Who the member is and how they are reached, as it is shown. Nothing is asked for a guest. It is read anew at every
 * return: a page above may have changed it without ever learning so.
 */
export function useUserProfile() {
  const isAuthenticated = useAppSelector(state => state.auth.isAuthenticated);
  return useRead(authService.endpoints.getUserInfo, isAuthenticated ? undefined : SKIP, readUserProfile, {
    on: 'focus',
  });
}
