/*
 * Supplies the transaction list with its rows, its periods and the action that changes the period.
 * The request comes from the filter in the store when one is set, and otherwise from the selected
 * period. The filter is shared with the filter form through the store, while the picked period
 * lives only in this hook.
 */
import { useEffect, useState } from 'react';

import { SKIP, useRead } from '@/components/screenHooks/useRead';
import { readAllMovements } from '@/features/dashboard/dashboardReplies';
import { dashboardService } from '@/features/dashboard/dashboardService';
import { dayjs } from '@/services/calendar';
import { useAppTranslation } from '@/services/translations/useAppTranslation';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { clearFilterState } from '../lastTransactionFilterSection';
import { codeOptionsOf } from '../parts/codeOptionsOf';
import { filterRequest, periodRequest } from './transactionRequests';

export function useLastTransaction() {
  const dispatch = useAppDispatch();
  const { lang } = useAppTranslation();
  const filter = useAppSelector(state => state.lastTransactionFilter);
  const [pickedCode, setPickedCode] = useState<string>();
  const periodList = codeOptionsOf('lasttransaction.periodselection', lang);
  // The first period applies until one is picked. An empty list leaves this undefined, and then no
  // period request is made.
  const selectedPeriod = periodList.find(({ key }) => key === pickedCode) ?? periodList[0];

  // The request carries days without times, so renders on the same day build equal content
  // although the clock is read anew.
  const request = filter.hasFilter ? filterRequest(filter, dayjs()) : periodRequest(selectedPeriod?.key, dayjs());
  const transactions = useRead(dashboardService.endpoints.lastTransactions, request ?? SKIP, readAllMovements, {
    on: 'focus',
  });

  // Only the cleanup does anything: the filter is dropped when the screen unmounts, so the next
  // visit starts from a period.
  useEffect(() => () => void dispatch(clearFilterState()), [dispatch]);

  function pickPeriod({ key }: { key: string }) {
    setPickedCode(key);
    dispatch(clearFilterState());
    // Picking the selected period again changes no code, and without a filter the request stays
    // equal too, so fresh rows have to be asked for explicitly.
    if (key === selectedPeriod?.key) transactions.reload();
  }

  return { transactions, hasFilter: filter.hasFilter, periodList, selectedPeriod, pickPeriod };
}
