import { lastDayOfMonth } from '@/services/format';
import { ADULT_AGE } from '@/services/validators';

/** Day, month and year as far as they are typed. */
export type DateParts = [day: string, month: string, year: string];

export interface YearRange {
  first: number;
  last: number;
}

export const ANY_YEAR: YearRange = { first: 1900, last: 2099 };

/** Only the year is limited here: the exact age is for the form's schema to judge. */
export const birthYears = (today: Date): YearRange => ({ first: 1920, last: today.getFullYear() - ADULT_AGE });

function limitPart(part: string, highest: number) {
  if (part === '00') return '1';
  return Number(part) > highest ? String(highest) : part;
}

export function limitDate([day, month, year]: DateParts, { first, last }: YearRange): DateParts {
  const isYearComplete = year.length === 4;
  const limitedYear = isYearComplete ? String(Math.min(last, Math.max(first, Number(year)))) : year;
  const mayBeLeapYear = !isYearComplete || (Number(year) % 4 === 0 && Number(limitedYear) % 4 === 0);
  return [limitPart(day, lastDayOfMonth(Number(month), mayBeLeapYear)), limitPart(month, 12), limitedYear];
}
