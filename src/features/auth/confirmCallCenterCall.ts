/*
 * Puts a confirmation alert before the call and hands the configured number to the dialler only
 * when the member presses the allow button.
 */
import { config } from '@/config';
import { addressOpener } from '@/platform/addressOpener/addressOpener';
import { showAlert } from '@/platform/alert/alert';
import { log } from '@/platform/log/log';
import { t } from '@/services/translations/i18n';

function dial() {
  // A rejected open ends in the log, so pressing the button never leaves an unhandled rejection.
  addressOpener.open(`tel:${config.CALL_CENTER_NUMBER}`).catch((error: unknown) => log.error('No dialler:', error));
}

/** The call is charged, so the member is asked first. */
export function confirmCallCenterCall() {
  showAlert({
    title: t('helpcontactus.customerservicecenter.popup.title'),
    message: t('helpcontactus.customerservicecenter.popup.explanation'),
    buttons: [
      { text: t('common.allow.button') || 'İzin Ver', onPress: dial },
      { text: t('common.cancel.button'), isCancel: true },
    ],
  });
}
