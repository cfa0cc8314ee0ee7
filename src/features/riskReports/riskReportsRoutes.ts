declare module '@/navigation/routeParams' {
  interface DeclaredParams {
    RiskReportTutorial: undefined;
    /** Without a reference, the report that was last loaded or bought. */
    RiskReportDetail: RiskReportParams;
    /** The page reads neither: a restricted role is led here in place of its report. */
    CommercialRiskReportTutorial: { referenceNo?: string; routeAuthKey?: string };
    CommercialRiskReportDetail: RiskReportParams;
  }
}

export interface RiskReportParams {
  referenceNo?: string;
  /** For the page guard: just bought about oneself or about another, or opened from the history. */
  routeAuthKey?: 'kendim' | 'diger' | 'gecmis';
  /** Given by callers that open any report's page. This one always goes back. */
  back?: boolean;
}
