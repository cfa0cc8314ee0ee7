import type { ScreenVariant } from '@/features/reports/products';

import type {
  CardRecord,
  PaymentOption,
  ProductUsage,
  PurchaseForOther,
  UsablePackage,
  UserBalanceResponse,
} from './paymentTypes';

export interface PaymentMethodParams {
  screenVariant?: ScreenVariant;
  purchaseForOther?: PurchaseForOther;
  /** Read by the page guard alone. */
  routeAuthKey?: string;
}

/** What the payment step hands to the confirmation step. */
export interface ReportPurchaseParams {
  screenVariant: ScreenVariant;
  selectedPaymentMethod?: PaymentOption;
  selectedPackageForPayment?: UsablePackage;
  selectedCardForPayment?: CardRecord;
  purchaseForOther?: PurchaseForOther;
}

export interface ThreeDSecureParams {
  screenVariant?: ScreenVariant;
  cardData?: CardRecord;
  purchaseForOther?: PurchaseForOther;
}

export interface ResultButton {
  label: string;
  onPress: () => void;
}

/** Whom a report for someone else is about. Without a reference it still waits for their consent. */
export interface RequestedReport {
  referenceNo?: string;
  maskedName?: string;
  maskedPhone?: string;
}

export interface Purchase {
  screenVariant?: ScreenVariant;
  isThirdPartyPurchase?: boolean;
}

export interface Receipt {
  remainingUsage?: ProductUsage;
  userBalance?: UserBalanceResponse;
  productRevenue?: string;
  packageFinishDate?: string | null;
  campaignType?: string | null;
}

/** The route parameters of the result page. They hold functions, and so live in memory only. */
export interface PaymentResultParams extends Purchase, Receipt, RequestedReport {
  screenVariant: ScreenVariant;
  testId: string;
  status: 'success' | 'error';
  message: string;
  description: string;
  warningMessage?: string;
  mainButton: ResultButton;
  secondaryButton?: ResultButton;
}

declare module '@/navigation/routeParams' {
  interface DeclaredParams {
    CreditScorePaymentMethod: PaymentMethodParams;
    CreditScoreInformation: ReportPurchaseParams;
    ThreeDSecure: ThreeDSecureParams;
    PaymentResult: PaymentResultParams;
  }
}
