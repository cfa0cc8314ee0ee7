import type { ContentLanguage } from '@/services/content/cmsContent';
import { getOrderedItems } from '@/services/content/getOrderedItems';

const GROUP = 'lasttransaction.periodselection';

export const TimePeriod = {
  LAST_TEN_TRANSACTION: 'lastTenTransaction',
  THIS_WEEK: 'thisWeek',
  THIS_MONTH: 'thisMonth',
  LAST_THREE_MONTHS: 'lastThreeMonths',
  LAST_SIX_MONTHS: 'lastSixMonths',
  LAST_YEAR: 'lastYear',
} as const;

export type TimePeriod = (typeof TimePeriod)[keyof typeof TimePeriod];

/** `item` ends the period's key in the content; `value` is its title where the content has none. */
const PERIODS = [
  { item: 'last10', key: TimePeriod.LAST_TEN_TRANSACTION, value: 'Son 10 Hareket' },
  { item: 'thisweek', key: TimePeriod.THIS_WEEK, value: 'Bu Hafta' },
  { item: 'thismonth', key: TimePeriod.THIS_MONTH, value: 'Bu Ay' },
  { item: 'last3month', key: TimePeriod.LAST_THREE_MONTHS, value: 'Son 3 Ay' },
  { item: 'last6month', key: TimePeriod.LAST_SIX_MONTHS, value: 'Son 6 Ay' },
  { item: 'last1year', key: TimePeriod.LAST_YEAR, value: 'Son 1 Yıl' },
] as const;

interface PeriodOption<Key = TimePeriod> {
  key: Key;
  value: string;
}

/** The periods that a list of movements or reports can be narrowed to, in the content's order. */
export function getReportPeriodListFromCMS(lang: ContentLanguage = 'tr'): PeriodOption[] {
  const options = getOrderedItems(GROUP, lang).flatMap(({ key, title }) => {
    const period = PERIODS.find(({ item }) => key === `${GROUP}.${item}`);
    return period ? [{ key: period.key, value: title || period.value }] : [];
  });
  return options.length > 0 ? options : PERIODS.map(({ key, value }) => ({ key, value }));
}

/** A `key` tells whether the order is ascending. */
export const ORDER_LIST: PeriodOption<boolean>[] = [
  { key: false, value: 'İşlem Tarihine Göre (En Yeni)' },
  { key: true, value: 'İşlem Tarihine Göre (En Eski)' },
];

/** Also of a period that the content does not offer. */
export const periodTitleOf = (key: TimePeriod, offered: PeriodOption[]) =>
  ([...offered, ...PERIODS].find(period => period.key === key) ?? PERIODS[0]).value;
