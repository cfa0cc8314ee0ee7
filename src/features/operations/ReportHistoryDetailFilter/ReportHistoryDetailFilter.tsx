import { DateRangeFields } from '@/components/FilterPage/DateRangeFields';
import { FilterPage, FilterSection } from '@/components/FilterPage/FilterPage';
import { Input } from '@/components/Input/Input';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { filterIdsOf } from '../parts/filterIdsOf';
import { useReportHistoryDetailFilter } from './useReportHistoryDetailFilter';

const IDS = filterIdsOf('ReportHistoryDetailFilterScreen');

export function ReportHistoryDetailFilter() {
  const { t } = useAppTranslation();
  const { form, apply, clear } = useReportHistoryDetailFilter();

  return (
    <FilterPage form={form} ids={IDS} onApply={apply} onClear={clear}>
      <FilterSection title={t('common.daterange')}>
        <DateRangeFields />
      </FilterSection>
      <FilterSection title="Anahtar Kelime ile Ara">
        <Input
          control={form.control}
          name="searchContext"
          label="İsim veya Tc Kimlik Numarası"
          autoComplete="off"
          pressesButton
        />
      </FilterSection>
    </FilterPage>
  );
}
