import { dayjs } from '@/services/calendar';

type Bound = string | null | undefined;

/** Both bounds count, a day as a whole. One that is absent leaves its side open. */
export function between(from: Bound, to: Bound, pattern: string) {
  const unit = pattern.includes('ss') ? 'second' : 'day';
  const start = from ? dayjs(from, pattern).valueOf() : -Infinity;
  const end = to ? dayjs(to, pattern).endOf(unit).valueOf() : Infinity;
  return (at: Date) => at.getTime() >= start && at.getTime() <= end;
}

const folded = (text: string) => text.trim().toLocaleLowerCase('tr');

export const mentions = (text: string, keyword: Bound) => folded(text).includes(folded(keyword ?? ''));

/** Of rows that stand oldest first; all of them without a count. */
export const latest = <Row>(rows: Row[], count?: number | null) => rows.slice(count ? -count : 0);

/** `index` counts from 0. */
export const pageOf = <Row>(rows: Row[], index: number, size: number) => rows.slice(index * size, (index + 1) * size);
