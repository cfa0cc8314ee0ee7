import { push } from '@/platform/push/push';

import { askServer } from './askServer';
import { readBinding, requireBinding } from './binding';
import type { ConfirmationRequest, PendingTransaction, PinRequest, PushData, SealPushData } from './sealTypes';

/** The one field of the layer's push messages. Everything else about a transaction is asked of the server. */
const PUSH_FIELD = 'sealTransactionId';

/** `isUnknown`: no reply came, and the server may have taken the answer. */
type ResultCallback = (result: { success: boolean; isUnknown?: boolean }) => void;

let onConfirmation: ((request: ConfirmationRequest) => void) | undefined;
let onResult: ResultCallback | undefined;
/** The transaction that the member was last asked about, and so the one that an answer is for. */
let asked: { transactionId: string; report: ResultCallback | undefined } | undefined;
/** Until the server says that nothing waits, also after a request that failed. */
let mayWait = false;

async function fetchWaiting() {
  const binding = await readBinding();
  if (!binding) return [];
  mayWait = true;
  const { transactions } = await askServer('transactions', {}, binding.deviceSecret);
  mayWait = transactions.length > 0;
  return transactions;
}

const findWaiting = async (id: unknown) => (await fetchWaiting()).find(it => it.transactionId === id);

export const canHandlePushData = async (data: PushData) => typeof data[PUSH_FIELD] === 'string';

export async function handlePushData(data: PushData): Promise<{ seal?: SealPushData }> {
  const transaction = await findWaiting(data[PUSH_FIELD]);
  if (!transaction) return {};
  const { transactionId, remainingTime, alertMessage } = transaction;
  return { seal: { transactionId, expirationDurationInMilliseconds: remainingTime, alertMessage } };
}

export async function getPendingTransactions(
  _request: object,
): Promise<{ success: boolean; pendingTransactions: PendingTransaction[] }> {
  const waiting = await fetchWaiting().catch(() => undefined);
  return { success: waiting !== undefined, pendingTransactions: waiting ?? [] };
}

export function registerAuthorizeTransactionConfirmationCallback(callback: (request: ConfirmationRequest) => void) {
  onConfirmation = callback;
}

export function registerAuthorizeTransactionResultCallback(callback: ResultCallback) {
  onResult = callback;
}

/** The device's key is proof enough for an answer, so no PIN is asked for. */
export async function authorizeTransaction(
  { transactionId }: { transactionId: string },
  _onPinRequest: (request: PinRequest) => void,
) {
  const [ask, report] = [onConfirmation, onResult];
  const transaction = await findWaiting(transactionId);
  if (!transaction) throw new Error('The transaction does not wait for an answer.');
  asked = { transactionId, report };
  ask?.({ transactionDetail: transaction.transactionDetail, remainingTime: transaction.remainingTime });
}

async function sendAnswer(transactionId: string, approved: boolean) {
  const { deviceSecret } = await requireBinding();
  const { taken } = await askServer('answer', { transactionId, approved }, deviceSecret);
  return { success: taken && approved };
}

/** Returns at once; the result follows. */
export async function onConfirmationAcquired(approved: boolean) {
  if (!asked) throw new Error('No transaction waits for an answer.');
  const { transactionId, report } = asked;
  asked = undefined;
  void sendAnswer(transactionId, approved).then(report, () => report?.({ success: false, isUnknown: true }));
}

/**
 * Hands on, as a push, the newest transaction that the member does not see: for a device that the server cannot push to,
 * as every browser, and for what a failed request or a newer transaction has kept from them.
 */
export async function lookForTransaction() {
  if (!mayWait && (await readBinding())?.pushToken) return;
  const [newest] = await fetchWaiting();
  if (!newest || newest.transactionId === asked?.transactionId) return;
  push.deliverMessage({ data: { [PUSH_FIELD]: newest.transactionId } });
}
