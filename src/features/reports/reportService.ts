/*
 * Adds the report calls to the shared API service and reads two of their replies. Each endpoint
 * ties a request type to a reply type and builds its request with the same helper from a path in
 * the endpoint table. The readers stand apart from the endpoints, so the store keeps a reply as it
 * came and the caller applies the reader.
 */
import { apiService } from '@/services/api/apiService';
import { isGiven } from '@/services/api/isGiven';
import { post } from '@/services/api/operations';
import { listOf, textOf } from '@/services/api/replyFields';
import { Endpoints } from '@/services/endpoints';

import type { CommercialLimitRiskRequest, CommercialLimitRiskResponse } from './commercialLimitTypes';
import type {
  FinancialFitHistoryRequest,
  FinancialFitHistoryResponse,
  ReportHistoryRequest,
  ReportHistoryResponse,
} from './reportHistoryTypes';
import type * as Wire from './reportRequestTypes';

const { Dashboard, FinancialCompass, Report } = Endpoints;

/**
 * Queries are cached by their argument and shared between the components that ask alike. The
 * mutations here, among them both histories and the commercial limit report, run again at each
 * trigger and share no result by argument. Turning one kind into the other changes when a request
 * goes out as well as which hook is generated.
 */
export const reportService = apiService.injectEndpoints({
  endpoints: build => ({
    getSearchReport: build.query<Wire.LatestReportsResponse, void>({ query: post(Report.SearchReport) }),
    getReportRequestDetail: build.query<Wire.ReportDetailResponse, Wire.ReportDetailRequest>({
      query: post(Report.RequestDetail),
    }),
    raporPaylas: build.mutation<Wire.ShareReportResponse, Wire.PdfRequest>({ query: post(Report.ShareReport) }),
    getPDF: build.mutation<Wire.PdfResponse, Wire.PdfRequest>({ query: post(Report.PdfContent) }),
    viewPdf: build.mutation<Wire.FinancialFitPdfResponse, Wire.FinancialFitPdfRequest>({ query: post(Report.Pdf) }),
    getSameDayReportRequestControl: build.query<Wire.SameDayControlResponse, Wire.SameDayControlRequest>({
      query: post(Report.SameDayControlRequest),
    }),
    getCommercialLimitAndRiskReport: build.mutation<CommercialLimitRiskResponse, CommercialLimitRiskRequest>({
      query: post(FinancialCompass.GetLimitRisk),
    }),
    getReportHistory: build.mutation<ReportHistoryResponse, ReportHistoryRequest>({
      query: post(Report.ReportHistory),
    }),
    getFinancialFitHistory: build.mutation<FinancialFitHistoryResponse, FinancialFitHistoryRequest>({
      query: post(Dashboard.FinancialFit),
    }),
  }),
});

/**
 * Endpoints without a hook here are still reached through reportService.endpoints, as useReport
 * does. The lazy hook sends nothing on mount, only when its trigger is called.
 */
export const { useRaporPaylasMutation, useGetPDFMutation, useLazyGetSameDayReportRequestControlQuery } = reportService;

/** Base64, with the line breaks that it came with. */
export const readFinancialFitPdf = (reply: Wire.FinancialFitPdfResponse) => textOf(reply.raporPdfIcerik);

/** Nothing without a list: what is known of the reports then still holds. */
export const readLatestReports = ({ gecmisEnGuncelRaporList: latest }: Wire.LatestReportsResponse) =>
  isGiven(latest) ? listOf(latest) : undefined;
