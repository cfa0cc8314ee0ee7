/*
 * Wraps the platform's push calls for permission and token. Failures of the token calls come back
 * as plain values, `null` or `false`, so that a caller can go on without push. Only the wait for a
 * token is limited in time.
 */
import { addressOpener } from '@/platform/addressOpener/addressOpener';
import { showAlert } from '@/platform/alert/alert';
import { log } from '@/platform/log/log';
import { push } from '@/platform/push/push';

const TOKEN_LIMIT_MS = 10_000;
const PERMISSION_TITLE = 'Bildirim İzni';

/** The step goes on when its time is over; its late outcome is ignored. */
function withTimeout<Result>(step: Promise<Result>, milliseconds: number) {
  return new Promise<Result>((resolve, reject) => {
    // Whichever settles first decides the promise, since a later resolve or reject has no effect.
    // The timer is cleared once the step settles, so none is left running after a quick answer.
    const timer = setTimeout(() => reject(new Error(`timeout ${milliseconds}ms`)), milliseconds);
    void step.then(resolve, reject).finally(() => clearTimeout(timer));
  });
}

/**
 * A request that fails counts as a refusal.
 */
async function requestNotificationPermissionAndroid() {
  try {
    return await push.requestRuntimePermission({
      title: PERMISSION_TITLE,
      message: 'Uygulamamız size bildirim göndermek istiyor.',
      buttonNegative: 'Hayır',
      buttonPositive: 'Evet',
    });
  } catch {
    return false;
  }
}

export const pushService = {
  /** Asks whoever decides on this device. Rejects when the push service does not answer. */
  requestNotificationPermission: () =>
    push.needsRuntimePermission ? requestNotificationPermissionAndroid() : push.requestPermission(),

  // A timeout and a rejected request look the same to the caller: both give `null`.
  async getFCMToken() {
    try {
      return await withTimeout(push.getToken(), TOKEN_LIMIT_MS);
    } catch (error) {
      log.debug('There is no push token:', error);
      return null;
    }
  },

  deleteFCMToken: () =>
    push.deleteToken().then(
      () => true,
      () => false,
    ),

  promptOpenSettings() {
    showAlert({
      title: PERMISSION_TITLE,
      message: 'Bildirim izni verilmemiş. Ayarlardan izin vermek ister misiniz?',
      buttons: [
        { text: 'Hayır', isCancel: true },
        { text: 'Evet', onPress: () => void addressOpener.openSettings() },
      ],
    });
  },
};
