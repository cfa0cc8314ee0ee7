/*
 * Offers the period and the order of the agreement list, each through a sheet of its own. The
 * current choices are read from the store and every pick is dispatched back to it, so this
 * component holds nothing but the two sheets.
 */
import { useSheet } from '@/components/BottomSheet/useSheet';
import { FilterRow } from '@/components/FilterRow/FilterRow';
import { OptionSheet } from '@/components/FilterRow/OptionSheet';
import { useAppTranslation } from '@/services/translations/useAppTranslation';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { setAgreementOrder, setAgreementPeriod } from '../agreementFilterSection';
import { FILTER_OPTIONS, SORT_OPTIONS, startOfPeriod } from './agreementOptions';

const SHEET_ID = 'agreement_filter_select';

export function AgreementFilter() {
  const dispatch = useAppDispatch();
  const { t } = useAppTranslation();
  const { period, order } = useAppSelector(state => state.agreementFilter);
  const periodSheet = useSheet();
  const orderSheet = useSheet();
  // The store keeps only the option's key, so the label to translate is looked up among the
  // options.
  const periodKey = FILTER_OPTIONS.find(({ key }) => key === period)?.cmsKey ?? '';

  // The start date is worked out when a period is picked and stored along with it, so it stays put
  // across later renders.
  return (
    <>
      <FilterRow period={{ text: t(periodKey), onPress: periodSheet.open }} sort={{ onPress: orderSheet.open }} />
      <OptionSheet
        sheet={periodSheet}
        id={SHEET_ID}
        title={t('common.pleaseselect')}
        snapPoints={['65%', '75%']}
        options={FILTER_OPTIONS}
        selectedKey={period}
        onSelect={({ key }) => dispatch(setAgreementPeriod({ period: key, startDate: startOfPeriod(key) }))}
      />
      <OptionSheet
        sheet={orderSheet}
        id={SHEET_ID}
        title={t('common.sort')}
        snapPoints={['38%']}
        options={SORT_OPTIONS}
        selectedKey={order}
        onSelect={({ key }) => dispatch(setAgreementOrder(key))}
      />
    </>
  );
}
