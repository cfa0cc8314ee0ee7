import type { PackagePurchaseRequest, PackagePurchaseResponse } from '@/features/packages/packageTypes';
import type { ReportDetail } from '@/features/reports/reportTypes';
import { apiService } from '@/services/api/apiService';
import type { ApiResponseEnvelope } from '@/services/api/envelope';
import { purchase } from '@/services/api/operations';
import { Endpoints } from '@/services/endpoints';
import { isRecord } from '@/services/isRecord';

import type { ReportPurchaseRequest } from '../paymentTypes';

export interface ReportPurchaseResponse extends ApiResponseEnvelope {
  reportDetail?: ReportDetail;
}

/** A sale's status may come as a number, and 200 must not be taken for a refusal. */
const withTextStatus = <Reply extends ApiResponseEnvelope>(reply: Reply): Reply =>
  isRecord(reply) && typeof reply.status === 'number' ? { ...reply, status: String(reply.status) } : reply;

/** The two operations that take money. They are sent through `useSale` alone. */
export const purchaseService = apiService.injectEndpoints({
  endpoints: build => ({
    /** Buys every kind of report, whatever its name says. */
    creditScoreReport: build.mutation<ReportPurchaseResponse, ReportPurchaseRequest>({
      query: purchase(Endpoints.Report.Requests),
      transformResponse: withTextStatus<ReportPurchaseResponse>,
    }),
    purchasePackage: build.mutation<PackagePurchaseResponse, PackagePurchaseRequest>({
      query: purchase(Endpoints.Payment.SellPackage),
      transformResponse: withTextStatus<PackagePurchaseResponse>,
      invalidatesTags: ['Packages'],
    }),
  }),
});
