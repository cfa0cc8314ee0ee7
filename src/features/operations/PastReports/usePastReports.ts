import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { usePagedRead } from '@/components/PagedList/usePagedRead';
import { SKIP } from '@/components/screenHooks/useRead';
import { useIsFinancialFitOffered } from '@/features/financialFit/useIsFinancialFitOffered';
import { HISTORY_DAY, type HistoryRow } from '@/features/reports/history/historyQuery';
import { clearReportHistoryFilterState } from '@/features/reports/history/reportHistoryFilterSection';
import { reportHistorySource } from '@/features/reports/history/reportHistorySource';
import { useFinancialFitHistory } from '@/features/reports/history/useFinancialFitHistory';
import { navigateTo, openAbove } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { dayjs } from '@/services/calendar';
import { selectIsCommercial } from '@/store/authSection';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import type { PastReportsParams } from '../operationsRoutes';
import { FINANCIAL_FIT, PRODUCT_TABS, type ProductTab } from './productTabs';

export function usePastReports(params?: PastReportsParams) {
  const isAuthenticated = useAppSelector(state => state.auth.isAuthenticated);
  const isCommercial = useAppSelector(selectIsCommercial);
  const filter = useAppSelector(state => state.reportHistoryFilter);
  const { tabs, tab, resetToken, selectTab } = useProductTab(params, isCommercial);
  const page = useNavigation();
  const [today] = useState(() => dayjs().format(HISTORY_DAY));

  const query = { filter, today, resetToken };
  const isFinancialFit = tab.key === FINANCIAL_FIT;
  const reports = usePagedRead(reportHistorySource, isFinancialFit ? SKIP : { ...query, urunTipi: tab.key });
  const financialFits = useFinancialFitHistory(isFinancialFit ? query : SKIP);

  return {
    tabs,
    tab,
    selectTab,
    history: isFinancialFit ? financialFits : reports,
    openReport(row: HistoryRow) {
      // Without a reference a risk report's page shows the report held last, which may be about somebody else.
      // A double press must not open the report twice.
      if (row.referenceNo && page.isFocused()) openAbove(tab.reportOf(row));
    },
    startNewReport: () => navigateTo(isAuthenticated ? tab.productPage(isCommercial) : { name: ScreenNames.Login }),
  };
}

/** A pressed tab holds until another is pressed or the page is opened anew. Each of these starts without a filter. */
function useProductTab(params: PastReportsParams | undefined, isCommercial: boolean) {
  const dispatch = useAppDispatch();
  const hasFinancialFit = useIsFinancialFitOffered() && !isCommercial;
  const tabs = PRODUCT_TABS.filter(({ key }) => key !== FINANCIAL_FIT || hasFinancialFit);

  const [choice, setChoice] = useState({ params, key: String(params?.urunTipi), resetToken: 0 });
  if (params !== choice.params && params?.urunTipi !== undefined) {
    setChoice({ params, key: String(params.urunTipi), resetToken: choice.resetToken + 1 });
  }

  useEffect(() => () => void dispatch(clearReportHistoryFilterState()), [dispatch, choice.params]);

  function selectTab({ key }: ProductTab) {
    dispatch(clearReportHistoryFilterState());
    setChoice({ ...choice, key, resetToken: choice.resetToken + 1 });
  }

  const tab = tabs.find(({ key }) => key === choice.key) ?? PRODUCT_TABS[0];
  return { tabs, tab, resetToken: choice.resetToken, selectTab };
}
