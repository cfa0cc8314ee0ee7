import { guarded, type Routes } from './route';

export const OperationStack = {
  RiskReportDetail: {
    guarded,
    load: async () => (await import('@/features/riskReports/RiskReportDetail/RiskReportDetail')).RiskReportDetail,
  },

  RiskReportTutorial: {
    guarded,
    load: async () => (await import('@/features/riskReports/RiskReportTutorial/RiskReportTutorial')).RiskReportTutorial,
  },

  CommercialRiskReportTutorial: {
    guarded,
    load: async () =>
      (await import('@/features/riskReports/CommercialRiskReportTutorial/CommercialRiskReportTutorial'))
        .CommercialRiskReportTutorial,
  },

  CommercialRiskReportDetail: {
    guarded,
    load: async () =>
      (await import('@/features/riskReports/CommercialRiskReportDetail/CommercialRiskReportDetail'))
        .CommercialRiskReportDetail,
  },

  NonPerformingLoansDetail: {
    load: async () =>
      (await import('@/features/riskReports/NonPerformingLoansDetail/NonPerformingLoansDetail'))
        .NonPerformingLoansDetail,
  },
} satisfies Routes;
