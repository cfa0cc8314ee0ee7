import { framed, type Routes } from './route';

export const CalculationToolsStack = {
  CalculationResult: {
    framed,
    title: 'Hesaplama Sonucu',
    load: async () =>
      (await import('@/features/calculationTools/CalculationResult/CalculationResult')).CalculationResult,
  },

  CalculationTools: {
    framed,
    load: async () => (await import('@/features/calculationTools/CalculationTools/CalculationTools')).CalculationTools,
  },

  RentIncreaseCalculator: {
    framed,
    load: async () =>
      (await import('@/features/calculationTools/RentIncreaseCalculator/RentIncreaseCalculator'))
        .RentIncreaseCalculator,
  },

  CreditCalculator: {
    framed,
    load: async () => (await import('@/features/calculationTools/CreditCalculator/CreditCalculator')).CreditCalculator,
  },

  CreditTypeCalculator: {
    framed,
    title: 'Kredi Hesapla',
    load: async () =>
      (await import('@/features/calculationTools/CreditTypeCalculator/CreditTypeCalculator')).CreditTypeCalculator,
  },

  CreditDepositCalculation: {
    framed,
    load: async () =>
      (await import('@/features/calculationTools/CreditDepositCalculation/CreditDepositCalculation'))
        .CreditDepositCalculation,
  },

  CreditCardMinPayment: {
    framed,
    load: async () =>
      (await import('@/features/calculationTools/CreditCardMinPayment/CreditCardMinPayment')).CreditCardMinPayment,
  },
} satisfies Routes;
