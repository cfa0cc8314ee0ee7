import { log } from '@/platform/log/log';
import { push } from '@/platform/push/push';
import { setPushToken } from '@/store/firebaseSection';
import type { AppStore } from '@/store/store';

import { loadSdk } from './loadSdk';
import { TRANSACTION_CHANNEL } from './transactionChannel';

const logFailure = (failure: unknown) => log.error('A step of the push set-up failed:', failure);

async function syncToken(store: AppStore, newToken: string | null) {
  if (!newToken) return;
  const { firebase, secureSdk } = store.getState();
  if (newToken !== firebase.pushToken) store.dispatch(setPushToken(newToken));
  if (secureSdk.deviceOwner.ownerId) await (await loadSdk()).SDK_METHODS.updateDeviceTokenForSeal(store, { newToken });
}

/** For the entry point. It waits for none of its steps. */
export function initializePushReceivers(store: AppStore) {
  const sync = (token: string | null) => syncToken(store, token).catch(logFailure);

  if (push.needsRuntimePermission) push.requestRuntimePermission().catch(logFailure);
  push.createChannel(TRANSACTION_CHANNEL).catch(logFailure);
  void sync(store.getState().firebase.pushToken);
  push.getToken().then(sync, logFailure);
  push.onTokenRefresh(sync);

  if (!push.hasChannels) return;
  // The system may start the process for this message alone: then nobody has asked the server for its switch.
  push.setBackgroundMessageHandler(({ data: pushMessage }) =>
    loadSdk().then(({ SDK_METHODS }) => SDK_METHODS.pushReceivedFromSeal(store, { pushMessage }), logFailure),
  );
}
