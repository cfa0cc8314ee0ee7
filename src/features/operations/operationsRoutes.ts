export interface PastReportsParams {
  /** The product whose tab is shown first. */
  urunTipi?: number | string;
}

declare module '@/navigation/routeParams' {
  interface DeclaredParams {
    Operations: undefined;
    CommercialSolution: undefined;
    PastReports: PastReportsParams;
    /** The filter is the same for every product. */
    ReportHistoryDetailFilterScreen: PastReportsParams;
    FinancialMovements: undefined;
    FinancialMovementsFilter: undefined;
    LastTransaction: undefined;
    LastTransactionFilter: undefined;
  }
}
