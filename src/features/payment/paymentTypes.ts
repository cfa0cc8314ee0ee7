import type { ApiResponseEnvelope } from '@/services/api/envelope';

export interface PaymentOption {
  /** A `PaymentOptionCode`. */
  paymentOption: string;
  paymentOptionDesc?: string;
  /** In lira. */
  amount?: number;
  packageCode?: string;
}

/** A package is named by its code alone. */
export interface PaymentOptionsRequest {
  packageCode: string;
  reportToBeSold?: number;
  productId?: string;
}

export interface PaymentOptionsResponse extends ApiResponseEnvelope {
  paymentOptionsList?: PaymentOption[];
  recommendedPaymentOption?: string;
  /** Whether the card form lets the member decline 3-D Secure. */
  threeDsecureShow?: boolean;
}

export interface UserBalanceResponse extends ApiResponseEnvelope {
  balance?: number | string;
  balanceFormatted?: string;
}

/** A package of the member's that can pay for the product. */
export interface UsablePackage {
  packageCode?: string;
  packageSaleId?: number | string;
  productId?: number;
  productName?: string;
  remainingUsageCount?: number;
  endDate?: string;
}

export interface UsablePackagesResponse extends ApiResponseEnvelope {
  packageList?: UsablePackage[];
}

export interface ProductUsage extends ApiResponseEnvelope {
  paketKullanimList?: { urunAdi?: string; kalanToplamAdet?: number }[];
}

export interface ThreeDRequiredRequest {
  amount: number;
  /** Digits 1 to 8. */
  firstBinNumber: string;
  lastFourNumber: string;
}

export interface ThreeDRequiredResponse extends ApiResponseEnvelope {
  isRequired?: boolean;
}

export interface InstallmentDetailRequest {
  paketKodu: string;
  kartNo: string;
}

export interface InstallmentOption {
  /** One is a single payment. */
  taksitSayisi?: string | number;
}

export interface InstallmentDetailResponse extends ApiResponseEnvelope {
  taksitBilgiBean?: { taksitListesi?: InstallmentOption[] };
}

export interface ThreeDFormRequest {
  satisTutar: number;
  kartNo: string;
  cvv: string;
  /** MMYY */
  sonKullanimTarihi: string;
  taksitSayisi: number;
  successUrl: string;
  errorUrl: string;
}

export interface BkmExpressFormRequest {
  satisTutar: number;
  taksitSayisi: number;
  odemeSekli: string;
}

/** A page that leads to the bank. */
export interface PaymentFormContent extends ApiResponseEnvelope {
  formContent?: string;
  /** Of 3-D Secure. */
  transactionId?: string;
  /** Of BKM Express. */
  siparisNo?: string;
}

export interface PurchaseAgreementRequest {
  packageCode: string;
  /** A key of `AGREEMENT_TYPE_CODE`. */
  agreementType: string;
}

/** One field that the bank posted to the success address. */
export interface KodDeger {
  kod: string;
  deger: string;
}

/** A field that does not apply is left out, not empty. */
export interface ReportPurchaseRequest {
  paymentType: string;
  requestedTckn?: string;
  requestedVkn?: string;
  productId: string | number;
  packageCode?: string;
  qrContent?: string;
  confirmationType?: 'S';
  thirdPersonTckn?: string;
  /** DDMMYYYY */
  thirdPersonBirthday?: string;
  thirdPersonPhoneNo?: string;
  thirdOrganizationVkn?: string;
  creditCardNo?: string;
  /** MMYY */
  lastUsingDate?: string;
  cvv?: string;
  paymentModel?: '3d';
  transactionId?: string;
  threeDResponseParams?: { kodDegerList: KodDeger[] };
}

export type CheckMemberRequest = { productId: string } & (
  | { tckn: string; thirdPersonPhoneNo: string; birthday: string }
  | { vkn: string }
);

export interface CheckMemberResult {
  adSoyad?: string;
  firmaUnvan?: string;
  cellPhone?: string;
}

export interface CheckMemberResponse extends ApiResponseEnvelope, CheckMemberResult {}

/** As typed into the card form. It stays in memory: never in the store, an address, a log or an error. */
export interface CardFormData {
  /** In groups of four. */
  cardNumber: string;
  nameOnCard: string;
  /** MM/YY */
  expiredDate: string;
  cvv: string;
  use3DSecure: boolean;
}

export interface CardRecord extends CardFormData {
  /** The chosen count; empty when the card was offered none. */
  installment: string;
}

export interface PurchaseForOther {
  type: 'personal' | 'corporate';
  /** Exactly as entered: the first three for a person, the last for a company. */
  formData: { tcIdentityNumber?: string; birthDate?: string; phoneNumber?: string; taxNumber?: string };
  isThirdPartyPurchase: true;
  checkMemberResult?: CheckMemberResult;
}

/** The cheque whose drawer a QR-coded cheque report is about, as its control has answered. */
export interface PurchasedCheque {
  /** The server chooses the product for each cheque. */
  productId?: string | number;
  /** The scanned QR text. */
  checkNo?: string;
  checkOwnerMasked?: string;
}

/** How the member has chosen to pay. */
export interface PaymentSelection {
  selectedPaymentMethod: PaymentOption;
  selectedPackageForPayment?: UsablePackage;
  selectedCardForPayment?: CardRecord;
}

/** A form that a bank's pages have answered with their approval. */
export interface ApprovedForm extends Pick<PaymentFormContent, 'transactionId' | 'siparisNo'> {
  kodDegerList: KodDeger[];
}

/** Reports and packages are sold alike, but for a few rules and texts. */
export type GoodsKind = 'report' | 'package';
