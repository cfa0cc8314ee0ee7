/** Sent as `islemKodu`: tells the server which flow a request belongs to. */
export const TRANSACTIONTYPES = {
  REGISTER: 'UYELIK',
  LOGIN: 'LOGIN',
  NEW_LOGIN: 'YENI_LOGIN',
  NEW_COMMERCIAL_LOGIN: 'YENI_TICARI_LOGIN',
  GSM_NO_GUNCELLEME: 'GSM_NO_GUNCELLEME',
  FORGOT_PASSWORD: 'FORGOT_PASSWORD',
  PAROLAMI_UNUTTUM: 'PAROLAMI_UNUTTUM',
  MY_ACCOUNT: 'HESABIM',
  KKCK: 'KAREKOD_CEK_KAYIT',
} as const;

export type TransactionType = (typeof TRANSACTIONTYPES)[keyof typeof TRANSACTIONTYPES];

export const REGISTER_STEP = { REGISTER_FORM: 0, KRS: 1, CARD_VAL: 2, LAST: 3 } as const;

/** @public Belongs to the shared code tables; no screen reads it. */
export const REGISTER_STEP2 = { KRS: 1, LAST: 2, RESET_PASSWORD: 3 } as const;

export const AGREEMENT_TYPE = {
  CLARIFICATION: '3',
  MEMBERSHIP: '4',
  KKCK: '6',
  REPORT_CLARIFICATION: '8',
  /** A template code, which the server takes as a number. */
  AGREEMENT: 116,
} as const;

export const DOCUMENT_AGREEMENT_TYPE = {
  CLARIFICATION_TEXT: '7',
  MEMBERSHIP_AGREEMENT: '4',
  EXPLICIT_CONSENT_TEXT: '8',
  DATA_PROCESSING: '16',
  SALES_AGREEMENT: '1;2;3;11;12;13;14;15;19;21',
} as const;

export const DOCUMENTS_AGREEMENT_MAPPING = {
  'Aydınlatma Metni': DOCUMENT_AGREEMENT_TYPE.CLARIFICATION_TEXT,
  'Üyelik Sözleşmesi': DOCUMENT_AGREEMENT_TYPE.MEMBERSHIP_AGREEMENT,
  'Açık Rıza Metni': DOCUMENT_AGREEMENT_TYPE.EXPLICIT_CONSENT_TEXT,
  'Veri İşleme': DOCUMENT_AGREEMENT_TYPE.DATA_PROCESSING,
  'Satış Sözleşmeleri': DOCUMENT_AGREEMENT_TYPE.SALES_AGREEMENT,
} as const;

/** The rules listed under a new password; `status` names the check. */
export const PASSWORD_CRITERIA = [
  { id: 2, status: 'isValidLength', text: '6 haneli olmalı ve rakamlardan oluşmalı' },
  { id: 3, status: 'hasSequentialNumbers', text: 'Ardışık rakamlardan oluşmamalı (123 gibi)' },
  { id: 4, status: 'hasRepeatedNumbers', text: '3 ya da daha fazla tekrar eden rakam içermemeli (111 gibi)' },
] as const;

/** Where the links of the login screen lead. The last key is spelled with a dotted İ. */
export const SCREEN_ROUTES = {
  REGISTER: 'Register',
  FORGOT_PASSWORD: 'UserIdentityStep',
  UPDATE_PHONE_NUMBER: 'UpdatePhoneNumberFormStep',
  SECURITY_QUESTION: 'SecurityQuestionScreen',
  REGİSTER_BUSINESS: 'RegisterBusiness',
} as const;

export const USER_TYPE = { INDIVIDUAL: 'INDIVIDUAL', COMMERCIAL: 'COMMERCIAL' } as const;

/** @public Belongs to the shared code tables; no screen reads it. */
export const DEFAULT_ERROR_MESSAGE = 'Bir Hata Oluştu';

export const BusinessRegisterStepperCardList = [
  { cmsKey: 'register.commercial.bankapplication', iconName: 'appealProduct' },
  { cmsKey: 'register.commercial.requireddocuments', iconName: 'secondDocument' },
  { cmsKey: 'register.commercial.authorizedsignatory', iconName: 'userWithPenIcon' },
] as const;
