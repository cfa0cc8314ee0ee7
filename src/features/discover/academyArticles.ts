import type { OrderedItem } from '@/services/content/getOrderedItems';
import { isCalendarDate, monthIndexOf } from '@/services/format/dates';

/** An article. Its key is also that of its category; `detail` is HTML, and `date` reads "28 Şubat 2025". */
export interface AcademyContentItem extends Pick<OrderedItem, 'key' | 'title' | 'desc' | 'image' | 'date' | 'detail'> {
  /** The place among the articles in the content, which alone tells those of a category apart. */
  index: number;
}
export type AcademyCategory = Pick<OrderedItem, 'key' | 'title'>;

export const ALL_CATEGORY = { key: 'all', title: 'Hepsi' };

export const SORT_OPTIONS = [
  { key: '0', title: 'common.sort.explanation.1' },
  { key: '1', title: 'common.sort.explanation.2' },
];
export const NEWEST_FIRST = '0';
const OLDEST_FIRST = '1';

/** 0 for a date that cannot be read. */
function timeOf({ date = '' }: AcademyContentItem) {
  const [, day, monthName = '', year] = /^(\d\d) (\S+) (\d{4})$/.exec(date) ?? [];
  const month = monthIndexOf(monthName);
  return isCalendarDate(Number(day), month + 1, Number(year)) ? Date.UTC(Number(year), month, Number(day)) : 0;
}

/** Articles of the same day keep the content's order, whichever way the list runs. */
export function listArticles(articles: AcademyContentItem[], filterKey: string, sortKey: string) {
  const direction = sortKey === OLDEST_FIRST ? 1 : -1;
  return articles
    .filter(({ key }) => filterKey === ALL_CATEGORY.key || key === filterKey)
    .sort((a, b) => direction * (timeOf(a) - timeOf(b)));
}
