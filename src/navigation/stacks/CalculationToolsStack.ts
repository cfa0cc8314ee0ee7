import { framed, type Routes } from './route';

export const CalculationToolsStack: Routes = {
  CalculationResult: { framed, title: 'Hesaplama Sonucu' },

  CalculationTools: { framed },

  RentIncreaseCalculator: { framed },

  CreditCalculator: { framed },

  CreditTypeCalculator: { framed, title: 'Kredi Hesapla' },

  CreditDepositCalculation: { framed },

  CreditCardMinPayment: { framed },
};
