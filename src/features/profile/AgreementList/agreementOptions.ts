/*
 * Holds the periods and orders a member can choose for the agreement list, and turns a period into
 * the day its request starts from. The keys of `FILTER_OPTIONS` are also the keys of `LENGTHS`,
 * whose type demands a length for each period.
 */
import { dayjs } from '@/services/calendar';

import type { AgreementOrder, AgreementPeriod } from '../agreementFilterSection';
import { AGREEMENT_DAY_PATTERN } from '../agreementTypes';

/** `value` stands in the sheet, and the text of `cmsKey` on the button. */
export const FILTER_OPTIONS: { key: AgreementPeriod; value: string; cmsKey: string }[] = [
  { key: 'ALL', value: 'Tümü', cmsKey: 'common.All' },
  { key: 'LAST_10', value: 'Son 10 Hareket', cmsKey: 'common.lasttransaction.last10' },
  { key: 'THIS_WEEK', value: 'Bu Hafta', cmsKey: 'common.lasttransaction.thisweek' },
  { key: 'THIS_MONTH', value: 'Bu Ay', cmsKey: 'common.lasttransaction.thismonth' },
  { key: 'LAST_3_MONTHS', value: 'Son 3 Ay', cmsKey: 'common.lasttransaction.last3month' },
  { key: 'LAST_6_MONTHS', value: 'Son 6 Ay', cmsKey: 'common.lasttransaction.last6month' },
  { key: 'LAST_YEAR', value: 'Son 1 Yıl', cmsKey: 'common.lasttransaction.last1year' },
];

export const SORT_OPTIONS: { key: AgreementOrder; value: string }[] = [
  { key: 'DESC', value: 'İşlem Tarihine Göre (En Yeni)' },
  { key: 'ASC', value: 'İşlem Tarihine Göre (En Eski)' },
];

/** Counted back from today: "this month" does not begin on the first. */
const LENGTHS: Record<AgreementPeriod, [number, 'day' | 'month' | 'year']> = {
  ALL: [1, 'year'],
  LAST_10: [1, 'year'],
  THIS_WEEK: [7, 'day'],
  THIS_MONTH: [1, 'month'],
  LAST_3_MONTHS: [3, 'month'],
  LAST_6_MONTHS: [6, 'month'],
  LAST_YEAR: [1, 'year'],
};

/**
 * `today` can be passed in to get a fixed result. Months are calendar months, cut to the last day
 * where needed: from 31 May, THIS_MONTH gives 30 April. ALL and LAST_10 go back as far as
 * LAST_YEAR.
 */
export const startOfPeriod = (period: AgreementPeriod, today = new Date()) =>
  dayjs(today)
    .subtract(...LENGTHS[period])
    .format(AGREEMENT_DAY_PATTERN);
