import { DEFAULT_VARIANT, type ScreenVariant } from '@/features/reports/products';
import { t } from '@/services/translations/i18n';
import type { AppStore } from '@/store/store';

import type { ProductUsage, UserBalanceResponse } from '../paymentTypes';
import {
  resultConfigOf,
  TO_DASHBOARD,
  TO_OPERATIONS,
  type PaymentResultConfig,
  type ResultAction,
} from './resultConfigs';

interface ResultButton {
  label: string;
  onPress: () => void;
}

/** Whom a report for someone else is about. Without a reference it still waits for their consent. */
interface RequestedReport {
  referenceNo?: string;
  maskedName?: string;
  maskedPhone?: string;
}

interface Purchase {
  screenVariant?: ScreenVariant;
  isThirdPartyPurchase?: boolean;
}

interface Receipt {
  remainingUsage?: ProductUsage;
  userBalance?: UserBalanceResponse;
  productRevenue?: string;
  packageFinishDate?: string | null;
  campaignType?: string | null;
}

export interface Success extends Purchase, Receipt {
  riskReportRequestResult?: RequestedReport;
}

export interface Failure extends Purchase {
  errorMessage?: string;
  errorDescription?: string;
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

function pageOf(store: AppStore, { mainButton, secondaryButton, ...texts }: PaymentResultConfig) {
  const buttonOf = ({ label, run }: ResultAction): ResultButton => ({ label, onPress: () => run(store) });
  return { ...texts, mainButton: buttonOf(mainButton), secondaryButton: secondaryButton && buttonOf(secondaryButton) };
}

export function successResult(store: AppStore, success: Success): PaymentResultParams {
  const { screenVariant = DEFAULT_VARIANT, isThirdPartyPurchase = false, riskReportRequestResult: report } = success;
  const awaitingConsent = isThirdPartyPurchase &&
    !report?.referenceNo && {
      message: t('financialreports.successwithoutconsent'),
      mainButton: TO_OPERATIONS,
      secondaryButton: TO_DASHBOARD,
    };

  return {
    ...pageOf(store, { ...resultConfigOf('success', screenVariant, isThirdPartyPurchase), ...awaitingConsent }),
    ...report,
    screenVariant,
    status: 'success',
    description: '',
    isThirdPartyPurchase,
    remainingUsage: success.remainingUsage,
    userBalance: success.userBalance,
    productRevenue: success.productRevenue || '0',
    packageFinishDate: success.packageFinishDate || null,
    campaignType: success.campaignType || null,
  };
}

export function errorResult(store: AppStore, failure: Failure): PaymentResultParams {
  const { screenVariant = DEFAULT_VARIANT, isThirdPartyPurchase, errorMessage, errorDescription } = failure;
  const page = pageOf(store, resultConfigOf('error', screenVariant, isThirdPartyPurchase));
  return {
    ...page,
    screenVariant,
    status: 'error',
    message: errorMessage || page.message,
    description: errorDescription ?? 'Lütfen daha sonra tekrar deneyiniz.',
  };
}
