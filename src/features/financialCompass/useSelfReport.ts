import { SKIP, useRead } from '@/components/screenHooks/useRead';
import { setSelfReport } from '@/features/reports/creditScoreReportSection';
import { readReport } from '@/features/reports/readReport';
import type { ReportDetailRequest } from '@/features/reports/reportRequestTypes';
import { reportService } from '@/features/reports/reportService';
import { useAppDispatch } from '@/store/hooks';

/** Fetches the member's own report behind their commercial limits, which the commercial limits screen shows. */
export function useSelfReport(ownReport: ReportDetailRequest | undefined) {
  const dispatch = useAppDispatch();
  return useRead(reportService.endpoints.getReportRequestDetail, ownReport ?? SKIP, readReport, {
    onReady: report => dispatch(setSelfReport({ report })),
  });
}
