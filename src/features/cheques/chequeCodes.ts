/** What a scan is for. */
export const TRANSACTION_TYPE = {
  QR_REPORT_PURCHASE: 'QR_REPORT_PURCHASE',
  QR_CHECK_REGISTRATION: 'QR_CHECK_REGISTRATION',
  QR_CHECK_UPDATE: 'QR_CHECK_UPDATE',
  QR_CHECK_CANCEL: 'QR_CHECK_CANCEL',
} as const;

export type ScanPurpose = keyof typeof TRANSACTION_TYPE;

/** The steps by which a visitor proves who they are. */
export const KKCK_STEP = { REGISTER_FORM: 0, KRS: 1, CARD_VAL: 2, OTP: 3, SELECTION: 4 } as const;

export type KkckStep = (typeof KKCK_STEP)[keyof typeof KKCK_STEP];

export const CHECK_TAB_TYPES = {
  /** What the member has registered. */
  MY_REGISTERED_CHECKS: 'myRegisteredChecks',
  /** The member's own cheques, registered by others. */
  REGISTERED_CHECKS: 'registeredChecks',
} as const;

export type CheckTab = (typeof CHECK_TAB_TYPES)[keyof typeof CHECK_TAB_TYPES];
