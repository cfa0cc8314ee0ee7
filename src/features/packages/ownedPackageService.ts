import { apiService } from '@/services/api/apiService';
import type { ApiResponseEnvelope } from '@/services/api/envelope';
import { post } from '@/services/api/operations';
import { Endpoints } from '@/services/endpoints';

const { Payment, Report } = Endpoints;

export interface PackageSale {
  /** The `packageSaleId` of an owned package. */
  packageSalesId: number;
}

export interface ReportDayRequest extends PackageSale {
  /** "1" to "31" */
  newRegularReportDay: string;
}

export interface PackageUsingStatusInfo {
  /** DD/MM/YYYY */
  productUsedDate?: string;
  /** "Kullanıldı" for a report that has been produced, "Blokeli" for one to come. */
  productUsedStatus?: string;
}

export interface RegularReportDateDisplayResponse extends ApiResponseEnvelope {
  numberOfRemainingChanged?: number;
  numberOfChanged?: number;
  regularReportDateDisplayBeanList?: { packageUsingStatusInfoBean?: PackageUsingStatusInfo[] }[];
}

/** Its dates are DDMMYYYY. */
export interface RegularDateSimulateResponse extends ApiResponseEnvelope {
  oldReportDates?: string[];
  newReportDates?: string[];
}

export interface RefundResponse extends ApiResponseEnvelope {
  requestedRefundNo?: string;
}

/** What a member can do with the packages that they own. */
export const ownedPackageService = apiService.injectEndpoints({
  endpoints: build => ({
    getRegularDateDisplay: build.query<RegularReportDateDisplayResponse, PackageSale>({
      query: post(Report.RegularReportDateDisplay),
      keepUnusedDataFor: 1,
    }),
    getRegularDateSimulate: build.query<RegularDateSimulateResponse, ReportDayRequest>({
      query: post(Report.RegularDateSimulate),
    }),
    getRegularReportDateUpdate: build.mutation<ApiResponseEnvelope, ReportDayRequest>({
      query: post(Report.RegularReportDateUpdate),
    }),
    /** Each call creates a request. */
    getPackagesRefund: build.mutation<RefundResponse, void>({ query: post(Payment.PackagesRefund) }),
  }),
});
