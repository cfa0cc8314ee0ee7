/*
 * Sends a letter from the contact form and tells how it went. requestOf joins the writer's values
 * with the device's data and the write sends them. Then either onSent runs and the thank-you page
 * opens, or a reached limit puts a text in the store's error section.
 */
import { useWrite } from '@/components/screenHooks/useWrite';
import { navigate, resetStackWithTab } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { appVersion } from '@/platform/device/device';
import { GENERIC_ERROR_TEXT, hasHttpStatus } from '@/services/api/apiError';
import { deviceService } from '@/services/deviceService';
import { useAppTranslation } from '@/services/translations/useAppTranslation';
import { setError } from '@/store/errorSection';
import { useAppDispatch } from '@/store/hooks';

import { profileService } from '../profileService';
import { WRITE_TO_US_ERROR_CODES, type ContactMailRequest } from '../profileTypes';
import { backToProfile } from '../showChangeSaved';
import type { WriteToUsValues } from './writeToUsForm';

/**
 * Puts the form's values under the names that the request uses; an empty app version goes out as
 * '0'.
 */
async function requestOf({ nameSurname, tckn, description, eposta }: WriteToUsValues): Promise<ContactMailRequest> {
  const { udUUID, udModel, udOS, udOSVersion } = await deviceService.getDeviceMetadata();
  return {
    adSoyad: nameSurname,
    tckn,
    icerik: description,
    eposta,
    uygulamaVersiyon: appVersion || '0',
    cihazId: udUUID,
    cihazModel: udModel,
    cihazOs: udOS,
    cihazOsVersion: udOSVersion,
  };
}

function showThanks(image?: string) {
  navigate(ScreenNames.GenericSuccess, {
    title: 'helpcontactus.contactussuccess',
    description: 'helpcontactus.contactussuccess',
    remoteSvgUrl: image,
    iconName: 'envelope',
    primaryButton: {
      name: 'helpcontactus.helpandcontactus.button',
      // Rebuilds the Profile tab's stack with HelpContactUs on it, so the button does not lead
      // back to the emptied form.
      onPress: () => resetStackWithTab(ScreenNames.Profile, [{ name: ScreenNames.HelpContactUs }]),
    },
    secondaryButton: { name: 'common.profile.link', onPress: backToProfile },
  });
}

export function useSendContactMail() {
  const dispatch = useAppDispatch();
  const { c } = useAppTranslation();
  const mail = useWrite(profileService.endpoints.sendContactMail);

  // onSent runs on success alone; after a failure the letter stays in the form for another try.
  async function sendMail(values: WriteToUsValues, onSent: () => void) {
    await mail.send(await requestOf(values), {
      onSuccess() {
        onSent();
        showThanks(c('helpcontactus.contactussuccess').image);
      },
      onFailure({ error }) {
        // The limit has a text from the content, and || falls back to the generic one when that is
        // missing or empty. Other failures get no text from this hook.
        if (hasHttpStatus(error, WRITE_TO_US_ERROR_CODES.limit))
          dispatch(setError(c('helpcontactus.writetous.maxlimit.error').desc || GENERIC_ERROR_TEXT));
      },
    });
  }

  return { sendMail, isSubmitting: mail.isSending };
}
