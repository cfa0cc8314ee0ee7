/*
 * Decides whether typed filter values may be applied and lists the transaction types to choose
 * from. The form's hook calls faultOf before it stores anything and shows the message it returns,
 * while undefined lets the values through. The order of the checks decides which message wins when
 * several apply.
 */
import type { Dayjs } from 'dayjs';

import type { DateRangeValues } from '@/components/FilterPage/DateRangeFields';
import type { AppTranslation } from '@/services/translations/useAppTranslation';

import { endsBeforeStart, readTypedDay } from '../parts/typedDays';

export interface TransactionFilterValues extends DateRangeValues {
  searchContext: string;
  transactionType: string;
}

export const actionTypeListIn = (t: AppTranslation['t']) => [
  { key: '3', value: t('common.delay') },
  { key: '1', value: t('common.productlaunch') },
  { key: '2', value: t('common.productclosure') },
  { key: '0', value: t('common.productapplication') },
  { key: '5', value: t('common.totaldebt') },
  { key: '4', value: t('common.unfollowed') },
  { key: '7', value: t('common.other') },
];

/**
 * Text made only of spaces counts as blank.
 */
export const isBlank = (values: Partial<TransactionFilterValues>) => Object.values(values).every(text => !text.trim());

/** The message of the first check that fails. */
export function faultOf(values: TransactionFilterValues, today: Dayjs, { t, c }: Pick<AppTranslation, 't' | 'c'>) {
  const { minDate, maxDate } = values;
  if (isBlank(values)) return t('common.emptyfilter');
  // An empty day is allowed, so the checks below run with each day either empty or readable.
  if ([minDate, maxDate].some(text => text && !readTypedDay(text))) return t('common.faildate');
  // Comparing by day ignores the time of today, so the day exactly a year ago is accepted at any
  // hour.
  if (readTypedDay(minDate)?.isBefore(today.subtract(1, 'year'), 'day')) {
    return c('homepage.lasttransaction.morethan1year.error').value || 'Sadece son 1 yıl içindeki tarihler seçilebilir.';
  }
  if (endsBeforeStart(values)) return t('common.enddateearlierstartdate');
  if (readTypedDay(maxDate)?.isAfter(today, 'day')) return c('common.faildate').value || 'Gelecek tarih olamaz.';
  return undefined;
}
