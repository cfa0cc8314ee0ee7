import { SKIP, useRead, type Read } from '@/components/screenHooks/useRead';
import { readCommercialLimits } from '@/features/reports/commercialLimits';
import { reportService } from '@/features/reports/reportService';
import { useReport } from '@/features/reports/useReport';
import { useAppSelector } from '@/store/hooks';

import type { FinancialCompassCommercialParams } from '../financialCompassRoutes';
import { useSelfReport } from '../useSelfReport';

/** The report that the page was opened from, or the member's own. */
export function useSourceReport({ isFromDashboard, referenceNo }: FinancialCompassCommercialParams = {}) {
  const selfReport = useAppSelector(state => state.creditScoreReport.selfReport);
  const isOwn = Boolean(isFromDashboard) || !referenceNo;
  const missingSelfReport = useMissingSelfReport(isOwn && !selfReport);
  const reportOnScreen = useReport(isOwn ? undefined : referenceNo, { cached: true });

  return isOwn
    ? { report: selfReport, missing: missingSelfReport }
    : { report: reportOnScreen.value, missing: reportOnScreen };
}

/** The page before this one fetches it. When that has failed, or not ended yet, this one asks too. */
function useMissingSelfReport(isMissing: boolean): Read<unknown> {
  const limits = useRead(
    reportService.endpoints.getCommercialLimitAndRiskReport,
    isMissing ? {} : SKIP,
    readCommercialLimits,
  );
  const report = useSelfReport(limits.value?.ownReport);
  return limits.kind === 'ready' ? report : limits;
}
