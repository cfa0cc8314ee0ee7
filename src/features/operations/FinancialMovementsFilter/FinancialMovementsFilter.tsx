/*
 * Lays out the filter page of the purchases: a range of dates, a lowest and a highest amount, and
 * one report or package type, all in a single form. The hook owns the form and both actions, which
 * go to the page around the fields. What is typed stays in the form until `apply` has accepted it.
 */
import { View } from 'react-native';

import { fixedID } from '@/components/elementIds/elementIds';
import { DateRangeFields } from '@/components/FilterPage/DateRangeFields';
import { FilterPage, FilterSection } from '@/components/FilterPage/FilterPage';
import { filterPageStyle } from '@/components/FilterPage/filterPageStyle';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { Currency } from './Currency';
import { PurchaseTypeField } from './PurchaseTypeField';
import { useFinancialMovementsFilter } from './useFinancialMovementsFilter';

const IDS = { filterButton: fixedID('financial_movements_filter_button') };

export function FinancialMovementsFilter() {
  const styles = useThemedStyle(filterPageStyle);
  const { t } = useAppTranslation();
  // The names given to the amount fields have to be the keys that `filterOf` reads, or their text
  // would not reach the filter.
  const { form, apply, clear } = useFinancialMovementsFilter();
  // Serves as the heading of the section and as the title of the sheet that its field opens.
  const typeTitle = t('settings.invoicesettings.financialtransactions.filter.reportpackagetype');

  return (
    <FilterPage form={form} ids={IDS} buttonTitle={t('common.filtering.title')} onApply={apply} onClear={clear}>
      <FilterSection title={t('common.daterange')}>
        <DateRangeFields earliest="01/01/1920" />
      </FilterSection>
      <FilterSection title={t('common.amount')}>
        <View style={styles.pair}>
          <Currency control={form.control} name="minAmount" id="minimum_price" label={t('common.minimumamount')} />
          <Currency control={form.control} name="maxAmount" id="maximum_price" label={t('common.maximumamount')} />
        </View>
      </FilterSection>
      <FilterSection title={typeTitle}>
        <PurchaseTypeField control={form.control} title={typeTitle} />
      </FilterSection>
    </FilterPage>
  );
}
