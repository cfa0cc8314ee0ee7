/*
 * Adds the dashboard's requests to the shared API service as typed mutations, each posting to its
 * own endpoint. Replies are typed as they come over the wire, and the readers in
 * `dashboardReplies` turn them into what the screens use.
 */
import { apiService } from '@/services/api/apiService';
import { post } from '@/services/api/operations';
import { Endpoints } from '@/services/endpoints';

import type * as Wire from './dashboardTypes';

const { Dashboard } = Endpoints;

/**
 * Being mutations, these send a request on each trigger and do not answer from a query cache.
 */
export const dashboardService = apiService.injectEndpoints({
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
  }),
});
