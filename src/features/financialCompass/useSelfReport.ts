import { SKIP, useRead, type Read } from '@/components/screenHooks/useRead';
import { readCommercialLimits } from '@/features/reports/commercialLimits';
import { setSelfReport } from '@/features/reports/creditScoreReportSection';
import { readReport } from '@/features/reports/readReport';
import type { ReportDetailRequest } from '@/features/reports/reportRequestTypes';
import { reportService } from '@/features/reports/reportService';
import type { ReportDetail } from '@/features/reports/reportTypes';
import { useAppDispatch } from '@/store/hooks';

const { getCommercialLimitAndRiskReport, getReportRequestDetail } = reportService.endpoints;

/**
 * The member's own report behind their commercial limits, which name it: a page that has not read them says "unnamed".
 * It is kept for the commercial limits screen.
 */
export function useSelfReport(ownReport: ReportDetailRequest | 'unnamed' | undefined): Read<ReportDetail> {
  const dispatch = useAppDispatch();
  const isUnnamed = ownReport === 'unnamed';
  const limits = useRead(getCommercialLimitAndRiskReport, isUnnamed ? {} : SKIP, readCommercialLimits);
  const named = isUnnamed ? limits.value?.ownReport : ownReport;
  const report = useRead(getReportRequestDetail, named ?? SKIP, readReport, {
    cached: true,
    onReady: value => dispatch(setSelfReport({ report: value })),
  });
  return isUnnamed && limits.kind !== 'ready' ? { ...limits, lastValue: undefined } : report;
}
