/*
 * Ties the form of the filter page to the stored filter. The form starts from the store; `apply`
 * writes it back and leaves the page, or reports the fault and stays.
 */
import { useForm } from 'react-hook-form';

import { goBack } from '@/navigation/navigationService';
import { useAppTranslation } from '@/services/translations/useAppTranslation';
import { setError } from '@/store/errorSection';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { NO_PURCHASE_FILTER, setFilterClear, setPurchaseFilter } from '../financialMovementSection';
import { faultOf, filterOf, valuesOf } from './purchaseFilterRules';

export function useFinancialMovementsFilter() {
  const dispatch = useAppDispatch();
  const { t } = useAppTranslation();
  const stored = useAppSelector(state => state.financialMovement);
  const form = useForm({ defaultValues: valuesOf(stored) });

  function apply() {
    const values = form.getValues();
    const fault = faultOf(values, t);
    if (fault) return void dispatch(setError(fault));
    dispatch(setPurchaseFilter(filterOf(values)));
    goBack();
  }

  function clear() {
    dispatch(setFilterClear());
    // Needs the empty filter as its argument: a bare reset would bring back the values the page
    // opened with.
    form.reset(valuesOf(NO_PURCHASE_FILTER));
  }

  return { form, apply, clear };
}
