import { framed, guarded, type Routes } from './route';

export const FinancialCompassStack: Routes = {
  FinancialCompass: { framed },

  FinancialCompassCommercial: { framed, guarded },

  CreditCardDetail: { framed },

  FinancialInstitutionDetail: { framed, guarded },

  ClosedCreditCard: { framed },

  CreditDetail: {},

  PaymentPerformanceDetail: { framed },

  ClosedCredits: { framed },

  CreditsPaymentPerformanceDetail: { framed },

  OverdraftAccountPaymentPerformanceDetail: { framed },

  OverdraftAccountDetail: { framed },

  ClosedOverdraftAccountDetail: { framed },
};
