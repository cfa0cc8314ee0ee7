export type PinRequestType = 'PIN_VERIFY' | 'PIN_DEFINE' | 'PIN_EXPIRED';

export interface PinRequest {
  pinRequestType: PinRequestType;
  /** Milliseconds. */
  remainingTime?: number;
}

export interface UserPin {
  /** One digit for each entry. */
  currentPin: string[];
  newPin?: string[];
  /** Months until the new PIN must be renewed. */
  expirationDuration?: number;
  /** Passed on to the server with the PIN. */
  requestExtras: Record<string, unknown>;
}

/** The server's fields, all as texts: a boolean arrives as "true" or "false". */
export type ResponseExtras = Partial<Record<string, string>>;

/** The code that refuses a PIN because no exchange waits for it any more. */
export const EXCHANGE_OVER_CODE = 'MFA003';

export interface PinAnswer {
  /** "VALID" when the PIN was accepted. */
  pinStatus: string;
  responseExtras?: ResponseExtras;
}

export interface SealError {
  code: string;
  message: string;
  areKeysDeleted?: boolean;
}

export type LoginResult =
  | { success: true; flowId: string; responseExtras: ResponseExtras }
  | { success: false; error?: SealError };

export type ActivateResult = { success: true; deviceOwnerId: string } | { success: false; error?: SealError };

export interface PinPolicy {
  rule: 'exactLength' | 'noConsecutive';
  length: number;
}

export type PushData = Record<string, unknown>;

export interface SealPushData {
  transactionId: string;
  expirationDurationInMilliseconds: number;
  alertMessage: string;
}

export interface PendingTransaction {
  transactionId: string;
  /** Milliseconds. */
  remainingTime: number;
}

export interface ConfirmationRequest {
  /** JSON with `referenceCode` and `message`. */
  transactionDetail: string;
  /** Milliseconds. */
  remainingTime?: number;
}
