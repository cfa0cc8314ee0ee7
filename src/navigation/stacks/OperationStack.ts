import { guarded, type Routes } from './route';

export const OperationStack: Routes = {
  RiskReportDetail: {},

  RiskReportTutorial: { guarded },

  CommercialRiskReportTutorial: { guarded },

  CommercialRiskReportDetail: { guarded },

  NonPerformingLoansDetail: { title: 'Takipteki Krediler' },
};
