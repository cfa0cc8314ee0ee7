import type { ReportDetail } from '@/features/reports/reportTypes';
import { apiService } from '@/services/api/apiService';
import { isSuccess, type ApiResponseEnvelope } from '@/services/api/envelope';
import { post, purchase } from '@/services/api/operations';
import { Endpoints } from '@/services/endpoints';

import type * as Wire from '../paymentTypes';

export interface ReportPurchaseResponse extends Omit<ApiResponseEnvelope, 'status'> {
  /** 200, as text or as a number, when the report was bought. */
  status?: string | number;
  reportDetail?: ReportDetail;
}

export const isBought = (reply: ReportPurchaseResponse) =>
  isSuccess({ ...reply, status: String(reply.status) }, 'status');

const purchaseService = apiService.injectEndpoints({
  endpoints: build => ({
    /** Buys every kind of report, whatever its name says. */
    creditScoreReport: build.mutation<ReportPurchaseResponse, Wire.ReportPurchaseRequest>({
      query: purchase(Endpoints.Report.Requests),
    }),
    getPackages: build.mutation<Wire.UsablePackagesResponse, { productId: string }>({
      query: post(Endpoints.Payment.Packages),
    }),
    checkMember: build.mutation<Wire.CheckMemberResponse, Wire.CheckMemberRequest>({
      query: post(Endpoints.Report.CheckMember),
    }),
  }),
});

export const { useCreditScoreReportMutation, useGetPackagesMutation } = purchaseService;

/** @public The purchase for someone else will read it. */
export const useCheckMemberMutation = purchaseService.useCheckMemberMutation;
