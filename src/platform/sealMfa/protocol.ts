import type { PendingTransaction, PinRequestType, ResponseExtras } from './sealTypes';

// What passes between the layer and its server. The local back end reads this file too, so it imports no facility.

/** The owner id of a binding made at sign-up, until the server has given the member a number. */
export const UNNUMBERED_OWNER = '0';

export interface NewPin {
  newPin: string;
  /** Until it must be renewed. */
  months?: number;
}

export interface Refusal {
  outcome: 'refused';
  code: string;
}

export interface LoggedIn {
  outcome: 'loggedIn';
  flowId: string;
  extras: ResponseExtras;
}

export interface WaitingTransaction extends PendingTransaction {
  alertMessage: string;
  transactionDetail: string;
}

export interface Calls {
  login: {
    request: { userId?: string; pin: string; extras: Record<string, unknown> };
    reply: Refusal | LoggedIn | { outcome: 'expired'; flowId: string };
  };
  renew: { request: NewPin & { flowId: string }; reply: Refusal | LoggedIn };
  activate: {
    request: Partial<NewPin> & { activationToken: string; pushToken?: string };
    reply:
      | Refusal
      | { outcome: 'pinNeeded'; pinRequestType: PinRequestType; remainingTime: number }
      | { outcome: 'bound'; ownerId: string };
  };
  /** Null when the server has removed the binding. */
  owner: { request: object; reply: { ownerId: string | null } };
  'push-token': { request: { token: string; provider: string }; reply: object };
  /** The newest first. */
  transactions: { request: object; reply: { transactions: WaitingTransaction[] } };
  answer: { request: { transactionId: string; approved: boolean }; reply: { taken: boolean } };
}

export type CallName = keyof Calls;

export const SERVER_KEY_PATH = '/mfa/key';
export const pathOf = (name: CallName) => `/mfa/${name}`;

/** Calls that may carry a PIN, an identity number or an activation code: only the server can read them. */
export const SEALED_CALLS: readonly CallName[] = ['login', 'renew', 'activate'];

/** The body of every call. Keys and bytes are hexadecimal. */
export interface Parcel {
  /** The request as JSON, or sealed. */
  content: string;
  /** Never repeated, so that an overheard call cannot be sent again. */
  nonce: string;
  /** Absent while the device has no key of its own. */
  proof?: { deviceKey: string; signature: string };
}

export const KEY_BYTES = 32;
