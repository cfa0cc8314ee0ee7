import { apiService } from '@/services/api/apiService';
import type { ApiResponseEnvelope } from '@/services/api/envelope';
import { purchase } from '@/services/api/operations';
import { Endpoints } from '@/services/endpoints';

export const PRODUCT_ID = { PERSONAL_FINANCIAL_FIT_PRODUCT_ID: '48' };

export const FINANCIAL_FIT_AI_ERROR_CODES = {
  SAME_DAY_REPORT_EXIST: 'YZE039',
  REPORT_CREATION_IN_PROGRESS: 'YZE040',
  CREDIT_SCORE_CALCULATION_FAILED: 'YZE019',
};

export interface FinancialFitCheckRequest {
  urunId: string;
  /** True only asks whether a report may be ordered now; false orders it. */
  sadeceTalepKontroluYap: boolean;
}

export interface FinancialFitCheckResponse extends ApiResponseEnvelope {
  /** "1" allows and "0" refuses; only as text. */
  islemSonuc?: string;
  /** The first one gives the reason for a refusal. */
  messageList?: { hataKodu?: string }[];
}

export const financialFitService = apiService.injectEndpoints({
  endpoints: build => ({
    requestCheckService: build.mutation<FinancialFitCheckResponse, FinancialFitCheckRequest>({
      query: purchase(Endpoints.Discover.RequestCheckService),
    }),
  }),
});
