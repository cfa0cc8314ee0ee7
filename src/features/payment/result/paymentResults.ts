import type { ResultButton } from '@/components/Outcome/ResultButton';
import { DEFAULT_VARIANT } from '@/features/reports/products';
import { t } from '@/services/translations/i18n';
import type { AppStore } from '@/store/store';

import type { RequestedReport, Purchase, Receipt, PaymentResultParams } from '../paymentRoutes';
import {
  resultConfigOf,
  TO_DASHBOARD,
  TO_OPERATIONS,
  type PaymentResultConfig,
  type ResultAction,
} from './resultConfigs';

interface Success extends Purchase, Receipt {
  riskReportRequestResult?: RequestedReport;
}

interface Failure extends Purchase {
  errorMessage?: string;
  errorDescription?: string;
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
    paidBy: success.paidBy,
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
