import { callSdkMethod } from '@/features/auth/mfa/callSdkMethod';
import { log } from '@/platform/log/log';
import { setProfilePhoto } from '@/store/authSection';
import type { AppStore } from '@/store/store';

/** Puts the photo, or its lack, into the session and into the device's binding. Nobody waits for the binding. */
export function keepProfilePhoto(store: AppStore, profilePhoto: string | undefined) {
  store.dispatch(setProfilePhoto(profilePhoto));
  callSdkMethod(store, 'updateProfilePhoto', { profilePhoto }).catch(error =>
    log.error('The photo was not kept:', error),
  );
}
