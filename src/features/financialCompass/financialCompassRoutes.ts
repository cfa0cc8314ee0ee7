import type { TabType } from '@/features/reports/commercial/TabType';
import type { ScreenName } from '@/navigation/screenNames';

import type { CommercialInstitution } from './FinancialCompassCommercial/commercialInstitutions';

export interface FinancialCompassParams {
  /** Credit cards, loans, overdraft accounts, commercial limits: 0 to 3. */
  selectedTabs?: number;
  referenceNo?: string;
  isThirdPerson?: boolean;
  /** The screen that opens the compass. */
  screenVariant?: ScreenName;
}

export interface FinancialCompassCommercialParams {
  viewType?: TabType;
  /** Read by the page guard alone. */
  routeAuthKey?: TabType;
  isFromDashboard?: boolean;
}

export interface ClosedProductsParams {
  /** The risk report whose compass they were opened from. A link names none, and means the member. */
  referenceNo?: string;
}

declare module '@/navigation/routeParams' {
  interface DeclaredParams {
    FinancialCompass: FinancialCompassParams | undefined;
    FinancialCompassCommercial: FinancialCompassCommercialParams;
    FinancialInstitutionDetail: { institution: CommercialInstitution; isAnonymousLogo: boolean };
    ClosedCreditCard: ClosedProductsParams | undefined;
    ClosedCredits: ClosedProductsParams | undefined;
    ClosedOverdraftAccountDetail: ClosedProductsParams | undefined;
    // These show what the section holds.
    CreditCardDetail: undefined;
    CreditDetail: undefined;
    OverdraftAccountDetail: undefined;
    PaymentPerformanceDetail: undefined;
    CreditsPaymentPerformanceDetail: undefined;
    OverdraftAccountPaymentPerformanceDetail: undefined;
  }
}
