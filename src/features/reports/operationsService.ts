/*
 * Adds two report queries to the shared API service and exports only their lazy hooks, so a
 * request goes out when a component triggers it and not when it mounts.
 */
import { apiService } from '@/services/api/apiService';
import { post } from '@/services/api/operations';
import { Endpoints } from '@/services/endpoints';

import type * as Wire from './reportRequestTypes';

const { Report } = Endpoints;

const operationsService = apiService.injectEndpoints({
  endpoints: build => ({
    getSearchReport: build.query<Wire.LatestReportsResponse, void>({ query: post(Report.SearchReport) }),
    getReportRequestDetail: build.query<Wire.ReportDetailResponse, Wire.ReportDetailRequest>({
      query: post(Report.RequestDetail),
    }),
  }),
});

export const { useLazyGetSearchReportQuery, useLazyGetReportRequestDetailQuery } = operationsService;
