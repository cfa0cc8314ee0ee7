import { useSecureSdkMethods } from '@/features/auth/mfa/useSecureSdkMethods';
import { log } from '@/platform/log/log';
import { setProfilePhoto } from '@/store/authSection';
import { useAppDispatch } from '@/store/hooks';

import { useGetProfilePhotoMutation } from './profilePhotoService';

export function useProfilePhoto() {
  const dispatch = useAppDispatch();
  const { callSdkMethod } = useSecureSdkMethods();
  const [getProfilePhoto] = useGetProfilePhotoMutation();

  /** Takes the server's photo, or its lack, into the session and into the device's binding. */
  async function fetchProfilePhoto() {
    const result = await getProfilePhoto();
    const profilePhoto = result.data?.profilResmi || undefined;
    dispatch(setProfilePhoto(profilePhoto));
    callSdkMethod('updateProfilePhoto', { profilePhoto }).catch(error => log.error('The photo was not kept:', error));
    return result;
  }

  return { fetchProfilePhoto };
}
