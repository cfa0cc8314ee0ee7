import { apiService } from '@/services/api/apiService';
import { post } from '@/services/api/operations';
import { Endpoints } from '@/services/endpoints';

import type * as Wire from './dashboardTypes';

const { Dashboard, FinancialCompass, Report } = Endpoints;

const dashboardService = apiService.injectEndpoints({
  endpoints: build => ({
    lastTransactions: build.mutation<Wire.LastTransactionResponse, Wire.LastTransactionRequest>({
      query: post(Dashboard.LastTransactions),
    }),
    warningRequest: build.mutation<Wire.DashboardWarningsResponse, void>({ query: post(Dashboard.Warnings) }),
    fetchDashboardComponents: build.mutation<Wire.DashboardComponentsResponse, void>({
      query: post(Dashboard.DashboardComponents),
    }),
    getCreditNote: build.mutation<Wire.DashboardCreditNoteResponse, void>({ query: post(Dashboard.GetCreditNote) }),
    getCashCheckSummary: build.mutation<Wire.CashCheckSummaryResponse, void>({ query: post(Dashboard.CheckCard) }),
    getCommercialLimitAndRiskReport: build.mutation<Wire.CommercialLimitRiskResponse, Wire.CommercialLimitRiskRequest>({
      query: post(FinancialCompass.GetLimitRisk),
    }),
    getReportHistory: build.mutation<Wire.ReportHistoryResponse, Wire.ReportHistoryRequest>({
      query: post(Report.ReportHistory),
    }),
    getFinancialFitHistory: build.mutation<Wire.FinancialFitHistoryResponse, Wire.FinancialFitHistoryRequest>({
      query: post(Dashboard.FinancialFit),
    }),
  }),
});

export const {
  useLastTransactionsMutation,
  useWarningRequestMutation,
  useFetchDashboardComponentsMutation,
  useGetCreditNoteMutation,
  useGetCashCheckSummaryMutation,
  useGetCommercialLimitAndRiskReportMutation,
  useGetReportHistoryMutation,
} = dashboardService;

/** @public The history of the financial advice will read it. */
export const { useGetFinancialFitHistoryMutation } = dashboardService;
