/*
 * Draws the row above the purchases, with the period or the count of what was found, the way to
 * the filter page and the sort button, along with the two sheets that the row opens. What is
 * picked in a sheet goes to the store and comes back through the selector, so the row and the
 * marked option follow the same state. The header starts no read itself.
 */
import { useSheet } from '@/components/BottomSheet/useSheet';
import { FilterRow } from '@/components/FilterRow/FilterRow';
import { OptionSheet } from '@/components/FilterRow/OptionSheet';
import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { getOrderedItems } from '@/services/content/getOrderedItems';
import { useAppTranslation } from '@/services/translations/useAppTranslation';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { setBottomSheetDateSelected, setBottomSheetOrderSelected, setLastTen } from '../financialMovementSection';
import { codeOptionsOf } from '../parts/codeOptionsOf';
import { UNKNOWN_COUNT } from '../parts/unknownCount';
import { FinancialMovementsIDs as IDs } from './FinancialMovementsIDs';

/**
 * This option is no range of dates: it has an action of its own and travels in the request as a
 * flag.
 */
const LAST_TEN = 'lasttransaction.periodselection.last10';
/**
 * The order counts, as the sheet lists the options of the first group before those of the second.
 */
const DATE_GROUPS = ['invoicesettings.financialtransactions.quickfilter', 'lasttransaction.periodselection'];

/** `dataLength` counts the rows loaded so far: the server tells no total. */
export function FinancialMovementsHeader({ dataLength }: { dataLength?: number }) {
  const dispatch = useAppDispatch();
  const { t, lang } = useAppTranslation();
  const { isFilter, lastTen, dateKey, order } = useAppSelector(state => state.financialMovement);
  const dateSheet = useSheet();
  const orderSheet = useSheet();
  const dates = DATE_GROUPS.flatMap(group => getOrderedItems(group, lang)).map(({ key, title = '' }) => ({
    key,
    value: title,
  }));
  // `lastTen` goes before `dateKey`, so a key still held beside it is neither shown nor marked in
  // the sheet.
  const shownKey = lastTen ? LAST_TEN : dateKey;
  // With a filter on and 20 rows loaded, the text begins with "20" and grows as further pages
  // come. `??` lets a true 0 through and puts UNKNOWN_COUNT only where there is no length yet.
  const text = isFilter ? `${dataLength ?? UNKNOWN_COUNT} ${t('common.movementfound')}` : t(shownKey ?? '');

  return (
    <>
      <FilterRow
        period={{
          ids: IDs.dateButton,
          text,
          textIds: IDs.dateText,
          hasChevron: !isFilter,
          onPress: () => dateSheet.open(),
        }}
        filter={{
          ids: IDs.filterButton,
          isMarked: isFilter,
          onPress: () => navigate(ScreenNames.FinancialMovementsFilter),
        }}
        sort={{ ids: IDs.orderButton, onPress: () => orderSheet.open() }}
      />
      <OptionSheet
        sheet={dateSheet}
        id={IDs.dateSheet}
        title={t('common.pleaseselect')}
        snapPoints={['65%']}
        options={dates}
        selectedKey={shownKey}
        onSelect={({ key }) => dispatch(key === LAST_TEN ? setLastTen() : setBottomSheetDateSelected(key))}
      />
      <OptionSheet
        sheet={orderSheet}
        id={IDs.orderSheet}
        title={t('common.sort')}
        snapPoints={['48%']}
        options={codeOptionsOf('invoicesettings.financialtransactions.sorting', lang)}
        selectedKey={order}
        onSelect={({ key }) => dispatch(setBottomSheetOrderSelected(key))}
      />
    </>
  );
}
