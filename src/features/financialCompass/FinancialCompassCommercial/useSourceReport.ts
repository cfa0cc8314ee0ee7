import { useReport } from '@/features/reports/useReport';
import { useAppSelector } from '@/store/hooks';

import type { FinancialCompassCommercialParams } from '../financialCompassRoutes';
import { useSelfReport } from '../useSelfReport';

/** The report that the page was opened from, or the member's own. */
export function useSourceReport({ isFromDashboard, referenceNo }: FinancialCompassCommercialParams = {}) {
  const selfReport = useAppSelector(state => state.creditScoreReport.selfReport);
  const isOwn = Boolean(isFromDashboard) || !referenceNo;
  // The page before this one fetches it. When that has failed, or not ended yet, this one asks too.
  const missingSelfReport = useSelfReport(isOwn && !selfReport ? 'unnamed' : undefined);
  const reportOnScreen = useReport(isOwn ? undefined : referenceNo, { cached: true });

  return isOwn
    ? { report: selfReport, missing: missingSelfReport }
    : { report: reportOnScreen.value, missing: reportOnScreen };
}
