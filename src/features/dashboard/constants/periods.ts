import type { ContentLanguage } from '@/services/content/cmsContent';
import { getOrderedItems } from '@/services/content/getOrderedItems';

const GROUP = 'lasttransaction.periodselection';

/** `item` ends the period's key in the content; `value` is its title where the content has none. */
const PERIODS = [
  { item: 'last10', key: 'lastTenTransaction', value: 'Son 10 Hareket' },
  { item: 'thisweek', key: 'thisWeek', value: 'Bu Hafta' },
  { item: 'thismonth', key: 'thisMonth', value: 'Bu Ay' },
  { item: 'last3month', key: 'lastThreeMonths', value: 'Son 3 Ay' },
  { item: 'last6month', key: 'lastSixMonths', value: 'Son 6 Ay' },
  { item: 'last1year', key: 'lastYear', value: 'Son 1 Yıl' },
] as const;

interface PeriodOption {
  key: (typeof PERIODS)[number]['key'];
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
