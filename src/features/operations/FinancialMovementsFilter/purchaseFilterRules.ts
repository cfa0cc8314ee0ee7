/*
 * Translates the purchase filter between the store and the texts of the form, and finds what is
 * wrong with the typed values. `valuesOf` fills the form and `filterOf` reads it back, with null
 * for a missing bound. `faultOf` judges the result of `filterOf`, so the checks see the same
 * values that would be stored.
 */
import type { DateRangeValues } from '@/components/FilterPage/DateRangeFields';
import type { AppTranslation } from '@/services/translations/useAppTranslation';

import type { PurchaseFilter } from '../financialMovementSection';
import { PURCHASE_MOMENT } from '../financialMovementsTypes';
import { asTypedDay, endsBeforeStart, readTypedDay } from '../parts/typedDays';
import { amountOf, amountText } from './typedAmounts';

export type PurchaseType = Pick<PurchaseFilter, 'reportType' | 'packageType'>;

export interface PurchaseFilterValues extends DateRangeValues {
  minAmount: string;
  maxAmount: string;
  type: PurchaseType;
}

export const valuesOf = (filter: PurchaseFilter): PurchaseFilterValues => ({
  minDate: asTypedDay(filter.startDate, PURCHASE_MOMENT),
  maxDate: asTypedDay(filter.endDate, PURCHASE_MOMENT),
  minAmount: amountText(filter.minAmount),
  maxAmount: amountText(filter.maxAmount),
  type: { reportType: filter.reportType, packageType: filter.packageType },
});

/**
 * The end moves to the last moment of its day, so that a range ending on 01/02/2020 takes in the
 * purchases made during that day.
 */
export const filterOf = (values: PurchaseFilterValues): PurchaseFilter => ({
  startDate: readTypedDay(values.minDate)?.format(PURCHASE_MOMENT) ?? null,
  endDate: readTypedDay(values.maxDate)?.endOf('day').format(PURCHASE_MOMENT) ?? null,
  minAmount: amountOf(values.minAmount),
  maxAmount: amountOf(values.maxAmount),
  ...values.type,
});

/** The message of the first check that fails. */
export function faultOf(values: PurchaseFilterValues, t: AppTranslation['t']) {
  const { startDate, endDate, minAmount, maxAmount } = filterOf(values);
  // `filterOf` gives null for an empty day and for an unreadable one, and only the text tells
  // which it was.
  if (values.minDate && !startDate) return t('settings.invoicesettings.financialtransactions.filter.datevalidation1');
  if (values.maxDate && !endDate) return t('settings.invoicesettings.financialtransactions.filter.datevalidation2');
  if (endsBeforeStart(values)) return t('settings.invoicesettings.financialtransactions.filter.datevalidation3');
  // Equal amounts pass. A bound of 0 still counts, since the comparison is skipped for null alone.
  if (minAmount !== null && maxAmount !== null && minAmount > maxAmount) {
    return t('settings.invoicesettings.financialtransactions.filter.amountvalidation1');
  }
  return undefined;
}
