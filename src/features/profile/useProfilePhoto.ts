import { useRead } from '@/components/screenHooks/useRead';
import { useAppStore } from '@/store/hooks';

import { keepProfilePhoto } from './keepProfilePhoto';
import { profilePhotoService, readProfilePhoto } from './profilePhotoService';

/** Brings the server's photo onto the device. When it cannot be read, the one that is there stays. */
export function useProfilePhoto() {
  const store = useAppStore();
  return useRead(profilePhotoService.endpoints.getProfilePhoto, undefined, readProfilePhoto, {
    onReady: photo => keepProfilePhoto(store, photo),
  });
}
