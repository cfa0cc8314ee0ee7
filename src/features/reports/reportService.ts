import { setSameDayReportRequestControl } from '@/features/operations/operationSection';
import { apiService } from '@/services/api/apiService';
import { post, storeReply } from '@/services/api/operations';
import { Endpoints } from '@/services/endpoints';

import type * as Wire from './reportRequestTypes';

const { Report } = Endpoints;

export const reportService = apiService.injectEndpoints({
  endpoints: build => ({
    reportDetail: build.mutation<Wire.ReportDetailResponse, Wire.ReportDetailRequest>({
      query: post(Report.RequestDetail),
    }),
    raporPaylas: build.mutation<Wire.ShareReportResponse, Wire.ShareReportRequest>({ query: post(Report.ShareReport) }),
    viewPdf: build.mutation<Wire.FinancialFitPdfResponse, Wire.FinancialFitPdfRequest>({ query: post(Report.Pdf) }),
    getSameDayReportRequestControl: build.query<Wire.SameDayControlResponse, Wire.SameDayControlRequest>({
      query: post(Report.SameDayControlRequest),
      onQueryStarted: storeReply(setSameDayReportRequestControl),
    }),
  }),
});

export const { useRaporPaylasMutation, useLazyGetSameDayReportRequestControlQuery } = reportService;

/** @public The risk and cheque reports will read the detail, the financial advice its PDF. */
export const { useReportDetailMutation, useViewPdfMutation } = reportService;
