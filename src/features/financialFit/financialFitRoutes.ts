/**
 * Adds this feature's routes to the navigator's parameter types; `undefined` marks a route that
 * takes none.
 */
export interface FinancialFitPdfParams {
  referenceNo?: string;
  talepId?: number | string;
}

declare module '@/navigation/routeParams' {
  interface DeclaredParams {
    FinancialFitTutorial: undefined;
    FinancialFitTutorialWithAI: undefined;
    FinancialFitPdfScreen: FinancialFitPdfParams;
  }
}
