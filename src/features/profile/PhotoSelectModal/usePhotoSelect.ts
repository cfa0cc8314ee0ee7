/*
 * Carries a profile photo from the picker to the server and then into the store. choose asks for
 * permission, picks, compresses, encodes and uploads, one step after the other; removal goes
 * straight to the server. Both writes share the same follow-up steps, so the store changes after
 * the server's agreement and not before.
 */
import type { SheetControl } from '@/components/BottomSheet/useSheet';
import { useWrite } from '@/components/screenHooks/useWrite';
import { showToast } from '@/components/Toast/showToast';
import { log } from '@/platform/log/log';
import { requestCameraPermission, requestGalleryPermission } from '@/platform/permissions/permissions';
import { showPermissionAlertToOpenSettings } from '@/platform/permissions/showPermissionAlertToOpenSettings';
import { photos } from '@/platform/photo/photos';
import type { PhotoSource, PickedImage } from '@/platform/photo/photoTypes';
import { t } from '@/services/translations/i18n';
import { clearError } from '@/store/errorSection';
import { useAppSelector, useAppStore } from '@/store/hooks';

import { keepProfilePhoto } from '../keepProfilePhoto';
import { profilePhotoService } from '../profilePhotoService';
import { compressImage, PHOTO_RESOLUTION, PhotoTooLargeError } from './compressImage';

const tell = (text1: string) => showToast({ type: 'error', text1 });

/**
 * Returns undefined, so a caller treats an unusable photo like a cancelled one: it stops, and the
 * member has already been told why.
 */
function tellUnusable(error: unknown): undefined {
  log.error('The photo cannot be used:', error);
  tell(error instanceof PhotoTooLargeError ? error.message : t('profile.photo.unreadable'));
}

async function pickPhoto(source: PhotoSource) {
  const permission = await (source === 'camera' ? requestCameraPermission() : requestGalleryPermission());
  if (permission.granted) return photos.pick(source, PHOTO_RESOLUTION.default.width).catch(tellUnusable);
  // Where the system has just asked and been refused, nothing more is shown. The alert is for a
  // block that was there before, when no question appeared.
  if (permission.wasAlreadyBlocked) showPermissionAlertToOpenSettings();
  return undefined;
}

/** Told once the server has agreed, and not after the page was left. */
export interface PhotoListeners {
  /** With the new photo in Base64. */
  onSelect?: (photo: string) => void;
  onDelete?: () => void;
}

export function usePhotoSelect(sheet: SheetControl, { onSelect, onDelete }: PhotoListeners) {
  const store = useAppStore();
  const hasPhoto = useAppSelector(state => Boolean(state.auth.profilePhoto));
  const upload = useWrite(profilePhotoService.endpoints.saveProfilePhoto);
  const removal = useWrite(profilePhotoService.endpoints.deleteProfilePhoto);

  // A photo means an upload, undefined means a removal; the same value is what the store is given.
  function stepsFor(photo: string | undefined) {
    const keep = () => keepProfilePhoto(store, photo);
    function onSuccess() {
      keep();
      if (photo) onSelect?.(photo);
      else onDelete?.();
    }
    function onFailure({ message }: { message: string }) {
      // A change of tabs would carry it along.
      store.dispatch(clearError());
      tell(message);
    }
    // After the page was left, the store still has to follow the server, but the listeners are not
    // called.
    return { onSuccess, onSuccessAfterLeaving: keep, onFailure };
  }

  async function onUpload(image: PickedImage) {
    // A failure in compressing or in reading ends in the same catch and leaves undefined, so the
    // upload is skipped.
    const profilResmi = await compressImage(image).then(photos.readBase64).catch(tellUnusable);
    if (profilResmi) await upload.send({ profilResmi }, stepsFor(profilResmi));
  }

  async function choose(source: PhotoSource) {
    // Noted before the first await, so that it belongs to the member who made the choice.
    const session = store.getState().session.number;
    const image = await pickPhoto(source);
    // The session may have ended while the picker was open, and the photo is not the next member's.
    if (!image || store.getState().session.number !== session) return;
    await onUpload(image);
    // Reached after a failed upload or an unusable photo as well. A cancelled choice returns
    // earlier and leaves the sheet open for another try.
    sheet.close();
  }

  async function deleteProfilePhoto() {
    await removal.send(undefined, stepsFor(undefined));
    sheet.close();
  }

  return { hasPhoto, choose, deleteProfilePhoto };
}
