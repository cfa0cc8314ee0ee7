import { useForm } from 'react-hook-form';

import { HISTORY_DAY } from '@/features/reports/history/historyQuery';
import {
  clearReportHistoryFilterState,
  NO_HISTORY_FILTER,
  setReportHistoryFilterState,
} from '@/features/reports/history/reportHistoryFilterSection';
import { goBack } from '@/navigation/navigationService';
import { useAppTranslation } from '@/services/translations/useAppTranslation';
import { setError } from '@/store/errorSection';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { asTypedDay, endsBeforeStart, readTypedDay } from '../parts/typedDays';

const storedDay = (text: string) => readTypedDay(text)?.format(HISTORY_DAY) ?? null;

export function useReportHistoryDetailFilter() {
  const dispatch = useAppDispatch();
  const { t } = useAppTranslation();
  const { startDate, endDate, keyWord } = useAppSelector(state => state.reportHistoryFilter);
  const form = useForm({
    defaultValues: {
      minDate: asTypedDay(startDate, HISTORY_DAY),
      maxDate: asTypedDay(endDate, HISTORY_DAY),
      searchContext: keyWord ?? '',
    },
  });

  /** The detailed filter takes the place of the period and of the order. */
  function apply() {
    const { minDate, maxDate, searchContext } = form.getValues();
    const keyword = searchContext.trim();
    if (endsBeforeStart({ minDate, maxDate })) return void dispatch(setError(t('common.enddateearlierstartdate')));
    if (!keyword && !minDate && !maxDate) return void dispatch(setError(t('common.emptyfilter')));

    const entered = { startDate: storedDay(minDate), endDate: storedDay(maxDate), keyWord: keyword || null };
    dispatch(setReportHistoryFilterState({ ...NO_HISTORY_FILTER, ...entered, hasFilter: true }));
    goBack();
  }

  function clear() {
    dispatch(clearReportHistoryFilterState());
    goBack();
  }

  return { form, apply, clear };
}
