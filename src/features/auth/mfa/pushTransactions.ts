/*
 * Brings transactions that wait for the member's approval to the confirmation step, from a push
 * message or from a query for pending ones. A push passes through a fixed chain: ownership check,
 * SDK start, reading of its data, authorization, and then a notification where the system shows
 * none. The query goes straight to the authorization. Failures end in the log or the monitoring
 * actions and do not reach the caller.
 */
import { config } from '@/config';
import { getAppState } from '@/platform/appState/appState';
import { log } from '@/platform/log/log';
import { push } from '@/platform/push/push';
import { SealMFAModule } from '@/platform/sealMfa/SealMFAModule';
import type { PushData, SealPushData } from '@/platform/sealMfa/sealTypes';
import { messageOf } from '@/services/messageOf';
import { recordAction, timeAction } from '@/services/monitoringActions';
import type { AppStore } from '@/store/store';

import { authorizeTransaction } from './authorizeTransaction';
import { initSecureSdk } from './initSecureSdk';
import { TRANSACTION_CHANNEL } from './transactionChannel';

/**
 * Does nothing while the store knows no owner, since there is no binding the token could belong
 * to.
 */
export async function updateDeviceTokenForSeal(store: AppStore, { newToken }: { newToken: string }) {
  if (!store.getState().secureSdk.deviceOwner.ownerId) return;
  await SealMFAModule.updatePushToken(newToken, 'FCM').catch(failure =>
    log.error('The push token could not be handed over:', failure),
  );
}

/** Takes any push message, and drops what is not the layer's own. Never fails. */
export const pushReceivedFromSeal = (store: AppStore, { pushMessage }: { pushMessage?: PushData }) =>
  timeAction('SEAL_PUSH_RECEIVED_START', () =>
    receive(store, pushMessage).catch(failure => recordAction(`SEAL_PUSH_RECEIVED_ERR -> ${messageOf(failure)}`)),
  );

/**
 * The early exits record different actions, so the monitoring tells at which step a message ended.
 * Rejections are left to pushReceivedFromSeal, which catches them.
 */
async function receive(store: AppStore, data: PushData | undefined) {
  if (!data) return recordAction('SEAL_PUSH_RECEIVED_NO_MESSAGE');
  const isOwn = await timeAction('SEAL_PUSH_CAN_HANDLE_CHECK', () => SealMFAModule.canHandlePushData(data));
  if (!isOwn) return recordAction('SEAL_PUSH_NOT_SEAL_PUSH');
  // The SDK must be up before it can read the data. A failed start shows as a falsy result, not as
  // a rejection.
  if (!(await timeAction('SEAL_PUSH_SDK_INIT', initSecureSdk))) return recordAction('SEAL_PUSH_SDK_INIT_FAIL');
  const { seal } = await timeAction('SEAL_PUSH_HANDLE_DATA', () => SealMFAModule.handlePushData(data));
  if (!seal) return recordAction('SEAL_PUSH_NO_SEAL_DATA');

  await timeAction(`SEAL_PUSH_PROCESS -> txId: ${seal.transactionId}`, async () => {
    // The authorization comes first: if it rejects, no notification is shown for the transaction.
    await authorizeTransaction(store, seal.transactionId);
    await handleSealPush(seal);
  });
  recordAction('SEAL_PUSH_RECEIVED_SUCCESS');
}

/** Android shows nothing for these messages by itself. */
async function handleSealPush({ transactionId, alertMessage }: SealPushData) {
  // With the application in front, the member is already looking at it and needs no notification.
  if (!push.hasChannels || getAppState() === 'active') return;
  await push
    .showNotification({
      channelId: TRANSACTION_CHANNEL.id,
      title: config.APP_NAME,
      body: alertMessage,
      data: { transactionId },
    })
    .catch(failure => log.error('The notification could not be shown:', failure));
}

/** Takes up a transaction that was pushed while the application was away. Never fails. */
export async function checkPendingSealConfirmations(store: AppStore) {
  try {
    const { success, pendingTransactions } = await SealMFAModule.getPendingTransactions({});
    // Takes one transaction at a time and leaves the others waiting. An unsuccessful or empty
    // result gives undefined, and nothing happens.
    const first = success ? pendingTransactions[0] : undefined;
    if (first && first.remainingTime > 0) await authorizeTransaction(store, first.transactionId);
  } catch (failure) {
    log.error('The waiting transactions could not be read:', failure);
  }
}
