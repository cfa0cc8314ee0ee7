/*
 * Holds the chosen view and sort order of the limits page and derives the rest from the source
 * report on each render. Cards are built for both views, then those of the current view are
 * sorted.
 */
import { useState } from 'react';

import { TabType } from '@/features/reports/commercial/TabType';

import type { FinancialCompassCommercialParams } from '../financialCompassRoutes';
import { commercialCardsOf, sortInstitutions } from './commercialInstitutions';
import { useSourceReport } from './useSourceReport';

export function useFinancialCompassCommercial(params: FinancialCompassCommercialParams | undefined) {
  const { report, missing } = useSourceReport(params);
  // The parameter counts for the first render only. After that, `chooseView` decides.
  const [chosenView, setChosenView] = useState(params?.viewType ?? TabType.GROUP);
  const [sortChoice, setSortChoice] = useState('');
  const bean = report?.riskReportBean;
  const cards = commercialCardsOf(bean?.limitRiskList ?? []);
  const hasGroups = cards.group.length > 0;
  // A report without groups shows institutions, but the choice is kept and applies again once
  // groups arrive.
  const view = hasGroups ? chosenView : TabType.INSTITUTION;

  function chooseView(next: TabType) {
    setChosenView(next);
    setSortChoice('');
  }

  return {
    /** Why there is no report to show. */
    missing: report ? undefined : missing,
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
