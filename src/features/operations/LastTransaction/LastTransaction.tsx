/*
 * Lists the movements below a row that names the picked period or, while a filter is on, the
 * number of movements found. The hook supplies the rows, the periods and the pick; the page itself
 * holds only the sheet in which a period is chosen. The filter is set on a page of its own, and
 * comes back here as `hasFilter` and as other rows.
 */
import { View } from 'react-native';

import { useSheet } from '@/components/BottomSheet/useSheet';
import { FilterRow } from '@/components/FilterRow/FilterRow';
import { OptionSheet } from '@/components/FilterRow/OptionSheet';
import { NoResult } from '@/components/PagedList/NoResult';
import { PagedList } from '@/components/PagedList/PagedList';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import type { Movement } from '@/features/dashboard/dashboardReplies';
import { LastTransactionItem } from '@/features/dashboard/parts/LastTransactionSection/LastTransactionItem';
import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { listPageStyle } from '../parts/listPageStyle';
import { UNKNOWN_COUNT } from '../parts/unknownCount';
import { LastTransactionIDs } from './LastTransactionIDs';
import { useLastTransaction } from './useLastTransaction';

// The line above the first row is the filter row's.
const renderRow = ({ date, description, type }: Movement) => (
  <LastTransactionItem date={date} description={description} iconName={type} />
);

/** What the banks have reported about the member. */
export function LastTransaction() {
  const styles = useThemedStyle(listPageStyle);
  const { t } = useAppTranslation();
  const { transactions, hasFilter, periodList, selectedPeriod, pickPeriod } = useLastTransaction();
  const periodSheet = useSheet();
  // Serves the list twice, as its idle text and as the message for a list without rows.
  const noResult = t('common.noresultfound.error');
  // The two cases differ in more than their text: with a filter on there is no `onPress`, so the
  // row does not open the periods. Twelve loaded rows give "12 hareket bulundu."; without a value,
  // as after a failed read, UNKNOWN_COUNT stands in for the number, so that no 0 is claimed.
  const period = hasFilter
    ? { text: `${transactions.value?.length ?? UNKNOWN_COUNT} hareket bulundu.` }
    : { text: selectedPeriod?.value ?? t('common.pleaseselect'), onPress: () => periodSheet.open() };

  // `period` is spread after the ids and brings its `onPress` along only when it has one. The
  // sheet is rendered in both cases, and opens through `periodSheet`.
  return (
    <View style={styles.page}>
      <FilterRow
        ground="secondaryBackground"
        period={{ ids: LastTransactionIDs.periodButton, textIds: LastTransactionIDs.periodText, ...period }}
        filter={{
          ids: LastTransactionIDs.filterButton,
          isMarked: hasFilter,
          onPress: () => navigate(ScreenNames.LastTransactionFilter),
        }}
      />
      <PagedList
        {...LastTransactionIDs.list}
        list={transactions}
        renderRow={renderRow}
        texts={{ idle: noResult }}
        empty={<NoResult {...LastTransactionIDs.errorText} iconName="lastTransactionSearch" text={noResult} />}
      />
      <OptionSheet
        sheet={periodSheet}
        id={LastTransactionIDs.periodOptions}
        sheetIds={LastTransactionIDs.periodSheet}
        title={t('common.lasttransaction.periodselection')}
        snapPoints={['62%', '75%']}
        options={periodList}
        selectedKey={selectedPeriod?.key}
        onSelect={pickPeriod}
      />
    </View>
  );
}
