/**
 * Adds the calculation screens to the app's route types by declaration merging; none takes
 * parameters.
 */
declare module '@/navigation/routeParams' {
  interface DeclaredParams {
    CalculationTools: undefined;
    RentIncreaseCalculator: undefined;
    CreditCalculator: undefined;
    CreditTypeCalculator: undefined;
    CreditDepositCalculation: undefined;
    CreditCardMinPayment: undefined;
    CalculationResult: undefined;
  }
}
