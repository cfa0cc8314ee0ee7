/** The ways of paying, for reports and packages alike. The server may list others; no flow offers the last three. */
export const PaymentOptionCode = {
  BALANCE: 'H',
  CREDIT_CARD: 'K',
  PACKAGE: 'P',
  BKM: 'B',
  GARANTI: 'G',
  FAST_PAY: 'Z',
} as const;

/** The two agreements of a purchase, as the payment section names them. */
export const AgreementType = { INFO_FORM: 'infoForm', SERVICE_AGREEMENT: 'serviceAgreement' } as const;
export type AgreementKey = (typeof AgreementType)[keyof typeof AgreementType];

/** From the `agreementType` of a request to the agreement it asks for. */
export const AGREEMENT_TYPE_CODE: Partial<Record<string, AgreementKey>> = {
  1: AgreementType.SERVICE_AGREEMENT,
  2: AgreementType.INFO_FORM,
};

/** Where the bank's last page posts its verdict, under the web branch's address. */
export const THREE_D_SECURE_PATHS = {
  success: '/ers/anasayfa/odeme/ThreeDSecureGateWay_success',
  error: '/ers/anasayfa/odeme/ThreeDSecureGateWay_error',
};

export const PAYMENT_ERROR_CODES = {
  /** The member check found no membership for the company that was asked about. */
  MEMBERSHIP_EXISTS: 'R002',
  BANK_ERROR: 'P001',
  PAYMENT_GENERIC: 'P100',
  /** No invoice address is on record. */
  BILL_ADDRESS_INFO_ERROR: 'V214',
  /** The contact data of the report's owner could not be verified. */
  PAYMENT_ERROR_ACTION_CONTACT_INFO_ERROR: 'R031',
  SABAS_AND_BLACKLIST_ERROR: 'E441',
} as const;
