import { framed, guarded, type Routes } from './route';

export const FinancialCompassStack = {
  FinancialCompass: {
    framed,
    load: async () => (await import('@/features/financialCompass/FinancialCompass/FinancialCompass')).FinancialCompass,
  },

  FinancialCompassCommercial: {
    framed,
    guarded,
    load: async () =>
      (await import('@/features/financialCompass/FinancialCompassCommercial/FinancialCompassCommercial'))
        .FinancialCompassCommercial,
  },

  CreditCardDetail: {
    framed,
    load: async () => (await import('@/features/financialCompass/ProductDetail/ProductDetail')).CreditCardDetail,
  },

  FinancialInstitutionDetail: {
    framed,
    guarded,
    load: async () =>
      (await import('@/features/financialCompass/FinancialInstitutionDetail/FinancialInstitutionDetail'))
        .FinancialInstitutionDetail,
  },

  ClosedCreditCard: {
    framed,
    load: async () => (await import('@/features/financialCompass/ClosedProducts/ClosedProducts')).ClosedCreditCard,
  },

  CreditDetail: {
    load: async () => (await import('@/features/financialCompass/ProductDetail/ProductDetail')).CreditDetail,
  },

  PaymentPerformanceDetail: {
    framed,
    load: async () =>
      (await import('@/features/financialCompass/PaymentPerformance/PaymentPerformance')).PaymentPerformanceDetail,
  },

  ClosedCredits: {
    framed,
    load: async () => (await import('@/features/financialCompass/ClosedProducts/ClosedProducts')).ClosedCredits,
  },

  CreditsPaymentPerformanceDetail: {
    framed,
    load: async () =>
      (await import('@/features/financialCompass/PaymentPerformance/PaymentPerformance'))
        .CreditsPaymentPerformanceDetail,
  },

  OverdraftAccountPaymentPerformanceDetail: {
    framed,
    load: async () =>
      (await import('@/features/financialCompass/PaymentPerformance/PaymentPerformance'))
        .OverdraftAccountPaymentPerformanceDetail,
  },

  OverdraftAccountDetail: {
    framed,
    load: async () => (await import('@/features/financialCompass/ProductDetail/ProductDetail')).OverdraftAccountDetail,
  },

  ClosedOverdraftAccountDetail: {
    framed,
    load: async () =>
      (await import('@/features/financialCompass/ClosedProducts/ClosedProducts')).ClosedOverdraftAccount,
  },
} satisfies Routes;
