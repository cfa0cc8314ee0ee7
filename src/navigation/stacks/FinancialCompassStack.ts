import type { Destination } from '../routeParams';
import { framed, guarded, type Routes } from './route';

/** The tab of the compass on which a product of that kind is pressed. */
const compassAt = (selectedTabs: number): Destination[] => [{ name: 'FinancialCompass', params: { selectedTabs } }];
const CARDS = compassAt(0);
const LOANS = compassAt(1);
const OVERDRAFTS = compassAt(2);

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
    linked: CARDS,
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
    linked: LOANS,
    load: async () => (await import('@/features/financialCompass/ProductDetail/ProductDetail')).CreditDetail,
  },

  PaymentPerformanceDetail: {
    framed,
    linked: CARDS,
    load: async () =>
      (await import('@/features/financialCompass/PaymentPerformance/PaymentPerformance')).PaymentPerformanceDetail,
  },

  ClosedCredits: {
    framed,
    load: async () => (await import('@/features/financialCompass/ClosedProducts/ClosedProducts')).ClosedCredits,
  },

  CreditsPaymentPerformanceDetail: {
    framed,
    linked: LOANS,
    load: async () =>
      (await import('@/features/financialCompass/PaymentPerformance/PaymentPerformance'))
        .CreditsPaymentPerformanceDetail,
  },

  OverdraftAccountPaymentPerformanceDetail: {
    framed,
    linked: OVERDRAFTS,
    load: async () =>
      (await import('@/features/financialCompass/PaymentPerformance/PaymentPerformance'))
        .OverdraftAccountPaymentPerformanceDetail,
  },

  OverdraftAccountDetail: {
    framed,
    linked: OVERDRAFTS,
    load: async () => (await import('@/features/financialCompass/ProductDetail/ProductDetail')).OverdraftAccountDetail,
  },

  ClosedOverdraftAccountDetail: {
    framed,
    load: async () =>
      (await import('@/features/financialCompass/ClosedProducts/ClosedProducts')).ClosedOverdraftAccount,
  },
} satisfies Routes;
