import { SealMFAModule } from '@/platform/sealMfa/SealMFAModule';
import type { ConfirmationRequest } from '@/platform/sealMfa/sealTypes';
import { isRecord } from '@/services/isRecord';
import { messageOf } from '@/services/messageOf';
import { recordAction, timeAction } from '@/services/monitoringActions';
import { STORAGE_KEYS, storageService } from '@/services/storageService';
import { t } from '@/services/translations/i18n';
import type { AppStore } from '@/store/store';

import { deleteConfirmationData, setConfirmationData, setSdkData } from '../secureSdkSection';
import { alertFailure } from './alertFailure';
import { holdLoading } from './holdLoading';
import { isStrangerLoggedIn } from './ownerStrings';

const DEFAULT_DURATION_MS = 60_000;

interface Exchange {
  transactionId: string;
  /** Set while the member's answer is on its way. */
  releaseLoading?: () => void;
  isApproved?: boolean;
}

/** Transactions that the layer has not asked about yet. */
const starting = new Set<string>();
/** The exchange that the sheet shows, or showed last. */
let shown: Exchange | undefined;

/** A push, a tapped notification and the look for waiting transactions can all report the same one. */
const isBeingAuthorized = (store: AppStore, transactionId: string) =>
  starting.has(transactionId) ||
  (shown?.transactionId === transactionId && store.getState().secureSdk.confirmationData.awaitingConfirmation);

export async function authorizeTransaction(store: AppStore, transactionId: string) {
  if (isBeingAuthorized(store, transactionId)) return;
  starting.add(transactionId);
  await timeAction(`SEAL_AUTHORIZE_TX_START -> ${transactionId}`, () =>
    askOwner(store, transactionId).catch(failure => {
      starting.delete(transactionId);
      recordAction(`SEAL_AUTHORIZE_TX_ERR -> ${messageOf(failure)}`);
    }),
  );
}

async function askOwner(store: AppStore, transactionId: string) {
  if (await isStrangerLoggedIn(store)) throw new Error('Somebody other than the owner is logged in');
  await startExchange(store, { transactionId });
}

/** Nothing is awaited before the call, so that no other exchange can put its callbacks in between. */
function startExchange(store: AppStore, exchange: Exchange) {
  const { transactionId } = exchange;

  recordAction('SEAL_AUTHORIZE_TX_REGISTER_CONFIRM_CALLBACK');
  SealMFAModule.registerAuthorizeTransactionConfirmationCallback(request => {
    recordAction('SEAL_AUTHORIZE_TX_CONFIRMATION_RECEIVED');
    starting.delete(transactionId);
    shown = exchange;
    askMember(store, request);
  });

  recordAction('SEAL_AUTHORIZE_TX_REGISTER_RESULT_CALLBACK');
  SealMFAModule.registerAuthorizeTransactionResultCallback(({ success, isUnknown }) => {
    recordAction(`SEAL_AUTHORIZE_TX_RESULT -> success: ${success}`);
    starting.delete(transactionId);
    // The sheet may show a newer transaction by now.
    if (shown === exchange) store.dispatch(setConfirmationData({ awaitingConfirmation: false }));
    exchange.releaseLoading?.();
    // The sheet is gone, and the member would take the transaction for approved.
    if (exchange.isApproved && !success) alertFailure(isUnknown ? t('write.unknown.message') : undefined);
  });

  return timeAction('SEAL_AUTHORIZE_TX_NATIVE_CALL', () =>
    SealMFAModule.authorizeTransaction({ transactionId }, ({ pinRequestType }) =>
      recordAction(`SEAL_AUTHORIZE_TX_PIN_REQUEST -> ${pinRequestType}`),
    ),
  );
}

function readDetail(text: string) {
  try {
    const detail: unknown = JSON.parse(text);
    if (!isRecord(detail)) return undefined;
    const { message, referenceCode: code } = detail;
    return {
      message: typeof message === 'string' ? message.trim() : undefined,
      referenceCode: typeof code === 'string' || typeof code === 'number' ? String(code) : null,
    };
  } catch {
    return undefined;
  }
}

function askMember({ dispatch }: AppStore, { transactionDetail, remainingTime }: ConfirmationRequest) {
  const detail = readDetail(transactionDetail);
  // Nobody approves a bare code.
  if (!detail?.message) {
    recordAction('SEAL_AUTHORIZE_TX_ERR -> The transaction detail cannot be read');
    // An answer on an earlier sheet would now count for this transaction, which the member has not seen.
    dispatch(deleteConfirmationData());
    return;
  }
  const expirationDuration = Math.round((remainingTime || DEFAULT_DURATION_MS) / 1000) * 1000;
  storageService.setItem(STORAGE_KEYS.AUTHORIZATION_PUSH_DIES_AT, String(Date.now() + expirationDuration));
  dispatch(setSdkData({ isAnswering: false }));
  dispatch(setConfirmationData({ ...detail, expirationDuration, awaitingConfirmation: true }));
}

/** The member's answer. The layer's result closes the sheet. */
export async function confirmationAcquire(store: AppStore, isConfirmed: boolean) {
  const exchange = shown;
  if (!exchange || exchange.releaseLoading) return;
  const releaseLoading = holdLoading(store);
  exchange.releaseLoading = releaseLoading;
  exchange.isApproved = isConfirmed;
  store.dispatch(setSdkData({ isAnswering: true }));
  await SealMFAModule.onConfirmationAcquired(isConfirmed).catch(() => {
    store.dispatch(setSdkData({ isAnswering: false }));
    exchange.releaseLoading = undefined;
    releaseLoading();
    alertFailure();
  });
}
