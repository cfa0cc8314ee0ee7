import type { ResultButton } from '@/components/Outcome/ResultButton';
import type { ProfileBean } from '@/features/auth/authTypes';
import type { InvoiceAddress } from '@/features/invoice/invoiceTypes';
import type { SaleablePackage } from '@/features/packages/packageTypes';
import type { ScreenVariant } from '@/features/reports/products';

import type {
  PaymentFormContent,
  PaymentSelection,
  ProductUsage,
  PurchasedCheque,
  PurchaseForOther,
  UserBalanceResponse,
} from './paymentTypes';

export interface PaymentMethodParams {
  screenVariant?: ScreenVariant;
  purchaseForOther?: PurchaseForOther;
  /** Read by the page guard alone. */
  routeAuthKey?: string;
}

/** What the payment step hands to the summary. */
export interface ReportPurchaseParams extends Partial<PaymentSelection> {
  screenVariant: ScreenVariant;
  purchaseForOther?: PurchaseForOther;
}

/** What a stepper has gathered from its steps so far. It holds the card, so it stays in the stepper's memory. */
export interface ReportPurchaseStepData extends Partial<ReportPurchaseParams> {
  kkckCheckInfo?: PurchasedCheque;
}

/** All that a report's summary has shown, and all that its sale is built from. */
export interface ReportOrder extends PaymentSelection {
  screenVariant: ScreenVariant;
  purchaseForOther?: PurchaseForOther;
  kkckCheckInfo?: PurchasedCheque;
  buyer: ProfileBean;
}

/** The same for a package. */
export interface PackageOrder extends PaymentSelection {
  offer: SaleablePackage;
  /** DD.MM.YYYY */
  firstReportDate: string;
  invoiceAddress: InvoiceAddress;
  /** The address was entered for this purchase, and the sale saves it. */
  isAddressNew: boolean;
}

/** A purchase on its way through a bank's pages. The form may hold the card too, so neither goes into the store. */
export interface BankVisit<Order> {
  order: Order;
  form: PaymentFormContent;
}

export type ResultStatus = 'success' | 'error';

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
  /** A `PaymentOptionCode`. */
  paidBy?: string;
  remainingUsage?: ProductUsage;
  userBalance?: UserBalanceResponse;
  productRevenue?: string;
  packageFinishDate?: string | null;
  campaignType?: string | null;
}

/** What the page on which a purchase ends says and offers. */
export interface PurchaseOutcomeContent {
  /** The stem of the element identifiers. */
  testId: string;
  status: ResultStatus;
  message: string;
  description: string;
  warningMessage?: string;
  mainButton: ResultButton;
  secondaryButton?: ResultButton;
}

/** The route parameters of the result page. They hold functions, and so live in memory only. */
export interface PaymentResultParams extends Purchase, Receipt, RequestedReport, PurchaseOutcomeContent {
  screenVariant: ScreenVariant;
}

export interface PackageResultParams {
  offer: SaleablePackage;
  status: ResultStatus;
  message: string;
  description: string;
  packageUsageList?: ProductUsage['paketKullanimList'];
  warningModalMessage?: string;
}

declare module '@/navigation/routeParams' {
  interface DeclaredParams {
    PurchaseForSomeoneElse: Omit<PaymentMethodParams, 'purchaseForOther'>;
    CreditScorePaymentMethod: PaymentMethodParams;
    CreditScoreInformation: ReportPurchaseParams;
    ThreeDSecure: BankVisit<ReportOrder>;
    Bkm: BankVisit<ReportOrder>;
    PaymentResult: PaymentResultParams;
    PackagePurchase: undefined;
    CreditCard3DSecure: BankVisit<PackageOrder>;
    BkmExpress: BankVisit<PackageOrder>;
    BkmExpressRedirect: undefined;
    PackageResult: PackageResultParams;
  }
}
