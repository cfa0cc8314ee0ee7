import { useSheet } from '@/components/BottomSheet/useSheet';
import { FilterRow } from '@/components/FilterRow/FilterRow';
import { OptionSheet } from '@/components/FilterRow/OptionSheet';
import { setReportHistoryFilterState } from '@/features/reports/history/reportHistoryFilterSection';
import {
  getReportPeriodListFromCMS,
  ORDER_LIST,
  periodTitleOf,
  TimePeriod,
} from '@/features/reports/history/reportPeriods';
import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppTranslation } from '@/services/translations/useAppTranslation';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { UNKNOWN_COUNT } from '../parts/unknownCount';
import { PastReportsIDs } from './PastReportsIDs';

export function ReportHistoryFilter({ urunTipi, totalCount }: { urunTipi: string; totalCount?: number }) {
  const dispatch = useAppDispatch();
  const { t, lang } = useAppTranslation();
  const filter = useAppSelector(state => state.reportHistoryFilter);
  const periodSheet = useSheet();
  const orderSheet = useSheet();
  const periods = getReportPeriodListFromCMS(lang);
  const periodKey = filter.count ?? TimePeriod.LAST_TEN_TRANSACTION;
  const isDetailed = Boolean(filter.startDate || filter.endDate || filter.keyWord?.trim());

  const count = {
    iconName: 'info',
    text: `${totalCount ?? UNKNOWN_COUNT} ${t('common.resultslisted.text')}`,
    textIds: PastReportsIDs.count,
  } as const;
  const period = {
    text: periodTitleOf(periodKey, periods),
    textIds: PastReportsIDs.periodName,
    onPress: () => periodSheet.open(),
  };

  return (
    <>
      <FilterRow
        period={{ ids: PastReportsIDs.periodButton, ...(isDetailed ? count : period) }}
        filter={{
          ids: PastReportsIDs.filterButton,
          isMarked: filter.hasFilter,
          onPress: () => navigate(ScreenNames.ReportHistoryDetailFilterScreen, { urunTipi }),
        }}
        sort={{ ids: PastReportsIDs.sortButton, onPress: () => orderSheet.open() }}
      />
      <OptionSheet
        sheet={periodSheet}
        id={PastReportsIDs.sheet}
        title={t('common.pleaseselect')}
        snapPoints={['65%', '75%']}
        options={periods}
        selectedKey={periodKey}
        onSelect={({ key }) => dispatch(setReportHistoryFilterState({ ...filter, count: key, hasFilter: false }))}
      />
      <OptionSheet
        sheet={orderSheet}
        id={PastReportsIDs.sheet}
        title={t('common.sort')}
        snapPoints={['38%']}
        options={ORDER_LIST}
        selectedKey={filter.ascending}
        onSelect={({ key }) => dispatch(setReportHistoryFilterState({ ...filter, ascending: key }))}
      />
    </>
  );
}
