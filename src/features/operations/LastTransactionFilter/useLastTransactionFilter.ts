/*
 * Holds the state of the filter form and moves it to and from the store. The form starts from the
 * stored filter, and applying it either reports a fault and stays, or stores the values and goes
 * back. The transaction list builds its request from the same stored filter.
 */
import { useEffect } from 'react';
import { useForm, useWatch } from 'react-hook-form';

import { goBack } from '@/navigation/navigationService';
import { dayjs } from '@/services/calendar';
import { useAppTranslation } from '@/services/translations/useAppTranslation';
import { clearError, setError } from '@/store/errorSection';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { clearFilterState, setFilterState } from '../lastTransactionFilterSection';
import { faultOf, isBlank, type TransactionFilterValues } from './transactionFilterRules';

export function useLastTransactionFilter() {
  const dispatch = useAppDispatch();
  const translation = useAppTranslation();
  const filter = useAppSelector(state => state.lastTransactionFilter);
  const form = useForm<TransactionFilterValues>({
    defaultValues: {
      searchContext: filter.searchContext ?? '',
      minDate: filter.startDate ?? '',
      maxDate: filter.endDate ?? '',
      transactionType: filter.transactionType ?? '',
    },
  });
  // With `compute`, typing re-renders the form's owner when blankness flips, not on each
  // keystroke.
  const isUntouched = useWatch({ control: form.control, compute: isBlank });

  // A change of any value removes the shown error. `subscribe` returns its own unsubscribe
  // function, which the effect passes on as cleanup.
  useEffect(
    () => form.subscribe({ formState: { values: true }, callback: () => void dispatch(clearError()) }),
    [form, dispatch],
  );

  function apply() {
    const values = form.getValues();
    const fault = faultOf(values, dayjs(), translation);
    if (fault) return void dispatch(setError(fault));

    // Empty fields are stored as null. The trim only tests the keyword, so " a " is stored with
    // its spaces.
    dispatch(
      setFilterState({
        searchContext: values.searchContext.trim() ? values.searchContext : null,
        startDate: values.minDate || null,
        endDate: values.maxDate || null,
        transactionType: values.transactionType || null,
      }),
    );
    goBack();
  }

  function clear() {
    // The blanks are spelled out because a plain reset would bring back the default values, which
    // hold the stored filter.
    form.reset({ searchContext: '', minDate: '', maxDate: '', transactionType: '' });
    dispatch(clearError());
    dispatch(clearFilterState());
  }

  // A stored filter can still be removed after its fields were emptied by hand.
  return { form, apply, clear: filter.hasFilter || !isUntouched ? clear : undefined };
}
