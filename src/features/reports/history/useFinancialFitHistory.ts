import { useState } from 'react';

import { usePagedRead } from '@/components/PagedList/usePagedRead';
import { SKIP } from '@/components/screenHooks/useRead';
import { dayjs } from '@/services/calendar';
import { useAppSelector } from '@/store/hooks';

import { financialFitHistorySource } from './financialFitHistorySource';
import { HISTORY_DAY, type HistoryQuery } from './historyQuery';
import { NO_HISTORY_FILTER } from './reportHistoryFilterSection';

/**
 * The member's financial-fit reports; `idle` for a guest. Without a query it loads the last ten once, whatever filter
 * the report history holds behind the caller's page.
 */
export function useFinancialFitHistory(query?: HistoryQuery | typeof SKIP) {
  const isAuthenticated = useAppSelector(state => state.auth.isAuthenticated);
  const [lastTen] = useState(() => ({ filter: NO_HISTORY_FILTER, today: dayjs().format(HISTORY_DAY) }));
  return usePagedRead(financialFitHistorySource, isAuthenticated ? (query ?? lastTen) : SKIP);
}
