import { useState } from 'react';

import { TabType } from '@/features/reports/commercial/TabType';
import { useAppSelector } from '@/store/hooks';
import type { RootState } from '@/store/sections';

import { selectIsThirdPerson } from '../compassSubject';
import type { FinancialCompassCommercialParams } from '../financialCompassRoutes';
import { commercialCardsOf, sortInstitutions } from './commercialInstitutions';

/** The member's own report stands in for a missing one, but never for a stranger's. */
function selectSource(state: RootState, isFromDashboard?: boolean) {
  const { report, selfReport } = state.creditScoreReport;
  if (isFromDashboard) return selfReport;
  return report ?? (selectIsThirdPerson(state) ? undefined : selfReport);
}

/** Reads a report that is held already, and asks the server nothing. */
export function useFinancialCompassCommercial({ viewType, isFromDashboard }: FinancialCompassCommercialParams = {}) {
  const report = useAppSelector(state => selectSource(state, isFromDashboard));
  const [chosenView, setChosenView] = useState(viewType ?? TabType.GROUP);
  const [sortChoice, setSortChoice] = useState('');
  const bean = report?.riskReportBean;
  const cards = commercialCardsOf(bean?.limitRiskList ?? []);
  const hasGroups = cards.group.length > 0;
  const view = hasGroups ? chosenView : TabType.INSTITUTION;

  function chooseView(next: TabType) {
    setChosenView(next);
    setSortChoice('');
  }

  return {
    view,
    chooseView,
    hasGroups,
    sortChoice,
    setSortChoice,
    /** Absent without a risk report: then nothing is known, which is not the same as zero. */
    summary: bean && (bean.commercialLimitRiskSummaryBean ?? {}),
    sortedInstitutions: sortInstitutions(cards[view], sortChoice),
    isThirdPerson: Boolean(report?.masked),
    reportDate: report?.reportDate ?? '',
  };
}
