import type { Sheet } from '@/components/BottomSheet/useSheet';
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

interface ReportHistorySheetsProps {
  periodSheet: Sheet;
  orderSheet: Sheet;
}

interface ReportHistoryFilterProps extends ReportHistorySheetsProps {
  urunTipi: string;
  totalCount?: number;
}

export function ReportHistoryFilter({ urunTipi, totalCount, periodSheet, orderSheet }: ReportHistoryFilterProps) {
  const { t, lang } = useAppTranslation();
  const filter = useAppSelector(state => state.reportHistoryFilter);
  const periodKey = filter.count ?? TimePeriod.LAST_TEN_TRANSACTION;
  const isDetailed = Boolean(filter.startDate || filter.endDate || filter.keyWord?.trim());

  const count = {
    iconName: 'info',
    text: `${totalCount ?? UNKNOWN_COUNT} ${t('common.resultslisted.text')}`,
    textIds: PastReportsIDs.count,
  } as const;
  const period = {
    text: periodTitleOf(periodKey, getReportPeriodListFromCMS(lang)),
    textIds: PastReportsIDs.periodName,
    onPress: () => periodSheet.open(),
  };

  return (
    <FilterRow
      period={{ ids: PastReportsIDs.periodButton, ...(isDetailed ? count : period) }}
      filter={{
        ids: PastReportsIDs.filterButton,
        isMarked: filter.hasFilter,
        onPress: () => navigate(ScreenNames.ReportHistoryDetailFilterScreen, { urunTipi }),
      }}
      sort={{ ids: PastReportsIDs.sortButton, onPress: () => orderSheet.open() }}
    />
  );
}

/** What the filter opens. The page holds it, and keeps it open while a low window takes the filter into the list. */
export function ReportHistorySheets({ periodSheet, orderSheet }: ReportHistorySheetsProps) {
  const dispatch = useAppDispatch();
  const { t, lang } = useAppTranslation();
  const filter = useAppSelector(state => state.reportHistoryFilter);

  return (
    <>
      <OptionSheet
        sheet={periodSheet}
        id={PastReportsIDs.sheet}
        title={t('common.pleaseselect')}
        snapPoints={['65%', '75%']}
        options={getReportPeriodListFromCMS(lang)}
        selectedKey={filter.count ?? TimePeriod.LAST_TEN_TRANSACTION}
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
