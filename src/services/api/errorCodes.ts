/** Result codes: `hataKodu` of a reply, or `errorCode` of the login and account replies. */
export const ERROR_CODES = {
  SUCCESS: 'E000',
  /** The one-time password was not delivered. */
  OTP_ERROR_1: 'E746',
  /** This and the next: the phone number may be out of date. */
  OTP_ERROR_2: 'E747',
  OTP_ERROR_3: 'E122',
  LOCKED_ERROR: 'E600',
  /** No more one-time passwords until midnight. */
  OTP_TRANSACTION_RESTRICTED: 'E601',
  PUZZLE_CAPTCHA_CONFIRMATION: 'E756',
  TEXT_CAPTCHA_CONFIRMATION: 'E757',
  PUZZLE_CAPTCHA_UNVERIFIED: 'E752',
  TEXT_CAPTCHA_UNVERIFIED: 'E753',
  NO_CAPTCHA_VERIFIY_REQUIRED: 'E758',
  PUZZLE_CAPTCHA_PASSWORD_FALSE_CAPTCHA_CONFIRMED: 'E034',
  /** An HTTP status, not a field of the reply. */
  UNAUTHORIZED_USER_STATUS: 420,
} as const;
