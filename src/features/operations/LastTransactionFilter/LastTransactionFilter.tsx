/*
 * Draws the form that narrows the transaction list by keyword, dates and transaction type. The
 * hook owns the form state and both actions, and this component only connects them to the fields.
 * The keyword and type fields get the form's control directly, while the date fields are given no
 * props here.
 */
import { DateRangeFields } from '@/components/FilterPage/DateRangeFields';
import { FilterPage } from '@/components/FilterPage/FilterPage';
import { Input } from '@/components/Input/Input';
import { SelectInput } from '@/components/SelectInput/SelectInput';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { filterIdsOf } from '../parts/filterIdsOf';
import { actionTypeListIn } from './transactionFilterRules';
import { useLastTransactionFilter } from './useLastTransactionFilter';

const IDS = filterIdsOf('LastTransactionFilter');

export function LastTransactionFilter() {
  const { t } = useAppTranslation();
  // `clear` is undefined while there is nothing to clear, and FilterPage receives it as it is.
  const { form, apply, clear } = useLastTransactionFilter();

  return (
    <FilterPage form={form} ids={IDS} onApply={apply} onClear={clear}>
      <Input control={form.control} name="searchContext" label={t('common.keyword')} pressesButton />
      <DateRangeFields />
      <SelectInput
        control={form.control}
        name="transactionType"
        testId="last_transaction_filter_select_transactionType"
        label={t('common.transactiontype')}
        options={actionTypeListIn(t)}
        isFiltered={false}
      />
    </FilterPage>
  );
}
