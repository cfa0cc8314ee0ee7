import type { UyapDecision } from '@/features/reports/chequeReportTypes';
import type { ApiResponseEnvelope } from '@/services/api/envelope';

/** What tells one cheque leaf from another. */
export interface CheckNumbers {
  checkSerialNo?: string;
  checkOrderNo?: string;
  checkEftCode?: string;
  checkBankName?: string;
  checkBranchNo?: string;
  checkBranchName?: string;
  checkAccountNo?: string;
}

/** A scanned cheque. */
export interface CheckInfo extends CheckNumbers {
  checkEditedMersisNo?: string;
  /** The drawer's, or that of the member of staff who drew a company's cheque. */
  checkEditedTckn?: string;
  /** The drawing company's. */
  requestedVkn?: string;
  requestedVknUnmasked?: string;
}

export interface QrCodeInfo extends ApiResponseEnvelope {
  checkInfo?: CheckInfo;
  checkBankName?: string;
  /** Some refusals name their code and their message here. */
  code?: string;
  data?: unknown;
}

export interface RegisteredCheck extends CheckNumbers {
  requestId?: string;
  checkAmount?: number | string;
  /** "TRY" */
  checkCurrencyType?: string;
  /** The key in the currency list: "50". */
  checkCurrencyTypeCode?: string;
  checkCurrencyTypeDesc?: string;
  /** DD.MM.YYYY */
  checkExpiryDate?: string;
  checkEditedTckn?: string;
  checkEditedTcknMasked?: string;
  checkEditedTitle?: string;
  requestedTitle?: string;
  requestedTckn?: string;
  requestedTcknUnmasked?: string;
  requestedVkn?: string;
  requestedVknUnmasked?: string;
  operationTitle?: string;
  operationTckn?: string;
  requestStartTime?: string;
  requestEndTime?: string;
  requestStatus?: string;
  requestStatusDesc?: string;
  productId?: string;
  productProperty?: string;
  productPropertyDesc?: string;
  productType?: string;
  productTypeDesc?: string;
  /** Only `false` forbids it. */
  cancelable?: boolean;
}

/** One of the two is "". */
export interface Requester {
  requestedTckn: string;
  requestedVkn: string;
}

export interface VerifyQrRequest extends Requester {
  qrContent: string;
  checkUpdate: boolean;
  checkCancel?: boolean;
  editedByTckn?: string;
  /** DDMMYYYY */
  editedByBirthday?: string;
}

export interface CheckCancelRequest extends Requester {
  qrContent: string;
}

export interface CheckSaveRequest extends Requester {
  qrContent: string;
  checkCurrencyType: string;
  /** DDMMYYYY */
  checkExpiryDate: string;
  checkEditedTckn: string;
  /** "1234" or "1234.50" */
  checkAmount: string;
  kvkkTextReadInfo: true;
}

export interface CheckChangeControlResponse extends ApiResponseEnvelope {
  /** The cheque is registered already, with other data. */
  changed?: boolean;
}

export interface CheckUpdateRequest extends Omit<RegisteredCheck, 'requestedVkn'> {
  qrContent: string;
  checkAmount: string;
  checkCurrencyType: string;
  checkExpiryDate: string;
  requestedVkn: string | null;
  listType: 1;
}

export interface CheckListRequest {
  movementCount: number;
  /** From 1. */
  pageNumber: number;
  /** 1: what the member has registered. 2: the member's own cheques that others have. */
  listType: 1 | 2;
  totalInfo?: true;
}

export interface CheckListResponse extends ApiResponseEnvelope {
  requestList?: RegisteredCheck[];
  totalCount?: number;
  /** In lira, whatever the cheques' currencies. */
  totalAmount?: number | string;
}

export interface CheckHistoryRequest {
  movementCount: number;
  pageNumber: number;
  requestId: string;
}

export interface CheckHistoryEntry {
  processTime?: string;
  /** A list, or one text with commas. */
  updatedAreas?: string[] | string | null;
  checkAmount?: number | string;
  checkCurrencyType?: string;
  currencyTypeDesc?: string;
  checkExpiryDate?: string;
  userTckn?: string;
  userVkn?: string;
  userNameSurname?: string;
  userTitle?: string;
  checkEditedTckn?: string;
}

export interface CheckHistoryResponse extends ApiResponseEnvelope {
  historyList?: CheckHistoryEntry[];
}

export interface CurrencyListResponse extends ApiResponseEnvelope {
  /** A label reads "TRY - Türk Lirası". */
  currencyTypeList?: { value?: string; label?: string }[];
}

export interface CheckControlRequest {
  qrContent: string;
  requestedTcknVkn: string;
}

/** What is known of a scanned cheque before its report is bought. */
export interface CheckControlInfo extends ApiResponseEnvelope {
  /** The text of the QR code. */
  checkNo?: string;
  maskedCheckNo?: string;
  checkOwner?: string;
  checkOwnerMasked?: string;
  checkBankName?: string;
  productId?: number | string;
  micrNo?: string;
  securityNo?: string;
  banOfCheckStatus?: string;
  banOfCheckDescription?: string;
  checkBanDate?: string;
  bankruptcyDecision?: string;
  bankruptcyDecisionDescription?: string;
  injunctionStatus?: string;
  injunctionDescription?: string;
  uyapDecisionList?: UyapDecision[];
  showNewLegalWarning?: boolean;
}

export interface MicrNoPermissionRequest {
  micrNo?: string;
  securityNo?: string;
}

export interface MicrNoPermissionResponse extends ApiResponseEnvelope {
  hasPermission?: boolean;
}

/** Who a visitor says they are. */
export interface NonRegisteredUserInfo {
  tckn: string;
  /** "" for a person. */
  vkn: string;
  cellPhone: string;
  /** DDMMYYYY */
  birthday: string;
  email: string;
  /** A company is not asked. */
  lightingTextClicked?: boolean;
}

export interface NewUserResponse extends ApiResponseEnvelope {
  bankServiceInputId?: number | string;
  gsmVerified?: boolean;
  isDifferentGsm?: boolean;
  isExistMember?: boolean;
  /** The person is one of the member company's users. */
  subMember?: boolean;
}

export interface KkckBankCardRequest {
  firstBinDigits: string;
  lastFourDigits: string;
}

export interface KkckBankCardResponse extends ApiResponseEnvelope {
  bankServiceInputId?: number;
  /** The phone that the bank knows for the card. */
  maskedCellPhone?: string;
}

export interface KkckOtpRequest {
  bankServiceInputId: number;
  cellPhone: string;
}

export interface KkckOtpResponse extends ApiResponseEnvelope {
  maskedCellPhone?: string;
  otpId?: number;
  otpSiraNo?: number;
  /** Seconds. */
  otpExpireTime?: number | string;
}
