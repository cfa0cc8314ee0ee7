import { SKIP, useRead, type Read } from '@/components/screenHooks/useRead';
import { readCommercialLimits } from '@/features/reports/commercialLimits';
import { reportService } from '@/features/reports/reportService';
import { useAppSelector } from '@/store/hooks';

import { selectIsThirdPerson } from '../compassSubject';
import type { FinancialCompassCommercialParams } from '../financialCompassRoutes';
import { useSelfReport } from '../useSelfReport';
import { useValueAtOpening } from '../useValueAtOpening';

/** The report that the page was opened from. The member's own stands in for a missing one, but never for a stranger's. */
export function useSourceReport(params: FinancialCompassCommercialParams | undefined) {
  const { report, selfReport } = useAppSelector(state => state.creditScoreReport);
  const isThirdPerson = useAppSelector(state => selectIsThirdPerson(state));
  const opened = useValueAtOpening({ report, isThirdPerson }, params);
  const isOwn = Boolean(params?.isFromDashboard) || (!opened.report && !opened.isThirdPerson);
  const missing = useMissingSelfReport(isOwn && !selfReport);

  return { report: isOwn ? selfReport : opened.report, missing };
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
