import { digitsOf, isCalendarDate, lastDayOfMonth } from '@/services/format';

/** Texts "DD/MM/YYYY"; one that is absent or no date sets no bound. */
export interface DateBounds {
  minDate?: string;
  maxDate?: string;
}

/** A number that sorts as the date does; NaN, which is neither before nor after anything, for what is no date. */
function rankOf(text = ''): number {
  const [, day, month, year] = /^(\d\d)\/(\d\d)\/(\d{4})$/.exec(text) ?? [];
  return isCalendarDate(Number(day), Number(month), Number(year)) ? Number(`${year}${month}${day}`) : NaN;
}

export const areBoundsCrossed = ({ minDate, maxDate }: DateBounds) => rankOf(minDate) > rankOf(maxDate);

function limitPart(part: string, highest: number) {
  if (part === '00') return '01';
  return Number(part) > highest ? String(highest) : part;
}

/** Where all three parts stand, none takes digits from the next: a corrected day leaves the month alone. */
function partsOf(typed: string) {
  const [day = '', month = '', year] = typed.split('/').map(digitsOf);
  if (year !== undefined) return [day.slice(0, 2), month.slice(0, 2), year.slice(0, 4)] as const;
  const digits = digitsOf(typed);
  return [digits.slice(0, 2), digits.slice(2, 4), digits.slice(4, 8)] as const;
}

/** As much of "DD/MM/YYYY" as has been typed, kept inside the calendar and the bounds. */
export function normalizeDate(typed: string, { minDate = '', maxDate = '' }: DateBounds): string {
  const [day, month, year] = partsOf(typed);
  // The next digits of the year may still make it a leap year.
  const mayBeLeapYear = year.length < 4 || Number(year) % 4 === 0;
  const lastDay = lastDayOfMonth(Number(month), mayBeLeapYear);

  const text = [limitPart(day, lastDay), limitPart(month, 12), year].join('/').replace(/\/+$/, '');
  if (rankOf(text) > rankOf(maxDate)) return maxDate;
  return rankOf(text) < rankOf(minDate) ? minDate : text;
}
