import type { TabType } from '@/features/reports/commercial/TabType';
import type { ScreenName } from '@/navigation/screenNames';

import type { CommercialInstitution } from './FinancialCompassCommercial/commercialInstitutions';

/** Whom a page of the compass is about. A link names nobody, and means the member. */
export interface CompassSubject {
  /** Of the risk report that the page was opened from. */
  referenceNo?: string;
  /** The report is about somebody else. */
  isThirdPerson?: boolean;
}

export interface FinancialCompassParams extends CompassSubject {
  /** Credit cards, loans, overdraft accounts, commercial limits: 0 to 3. */
  selectedTabs?: number;
  /** The screen that opens the compass. */
  screenVariant?: ScreenName;
}

export interface FinancialCompassCommercialParams {
  viewType?: TabType;
  /** Read by the page guard alone. */
  routeAuthKey?: TabType;
  isFromDashboard?: boolean;
  /** Of the risk report whose limits are shown; without it, they are the member's own. */
  referenceNo?: string;
}

/** The product itself is in the section. */
export type PressedProductParams = Pick<CompassSubject, 'isThirdPerson'>;

declare module '@/navigation/routeParams' {
  interface DeclaredParams {
    FinancialCompass: FinancialCompassParams | undefined;
    FinancialCompassCommercial: FinancialCompassCommercialParams;
    FinancialInstitutionDetail: { institution: CommercialInstitution; isAnonymousLogo: boolean };
    ClosedCreditCard: CompassSubject | undefined;
    ClosedCredits: CompassSubject | undefined;
    ClosedOverdraftAccountDetail: CompassSubject | undefined;
    CreditCardDetail: PressedProductParams;
    CreditDetail: PressedProductParams;
    OverdraftAccountDetail: PressedProductParams;
    PaymentPerformanceDetail: PressedProductParams;
    CreditsPaymentPerformanceDetail: PressedProductParams;
    OverdraftAccountPaymentPerformanceDetail: PressedProductParams;
  }
}
