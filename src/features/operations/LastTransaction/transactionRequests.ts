import type { Dayjs } from 'dayjs';

import { movementsRequest } from '@/features/dashboard/dashboardReplies';
import type { LastTransactionRequest } from '@/features/dashboard/dashboardTypes';

import type { TransactionFilter } from '../lastTransactionFilterSection';
import { readTypedDay } from '../parts/typedDays';

const UNITS: Partial<Record<string, 'day' | 'week' | 'month' | 'year'>> = {
  D: 'day',
  W: 'week',
  M: 'month',
  Y: 'year',
};

const mondayOf = (day: Dayjs) => day.subtract((day.day() + 6) % 7, 'day');

/**
 * A period's code is a count or "t" (this), a hyphen and a unit: "3-m", "t-w", and "10-t" for ten movements. A code of
 * another form asks for today, and one with an unknown unit for nothing.
 */
export function periodRequest(code: string | undefined, today: Dayjs): LastTransactionRequest | undefined {
  if (!code) return undefined;
  const [, count, letter = ''] = /^(\d+|t)-([^-]*)$/.exec(code) ?? [];
  if (!count) return movementsRequest(today, today);

  if (count !== 't' && letter.toUpperCase() === 'T') {
    return { ...movementsRequest(today.subtract(1, 'year'), today), movementCount: Number(count) };
  }
  const unit = UNITS[letter.toUpperCase()];
  if (!unit) return undefined;
  if (count !== 't') return movementsRequest(today.subtract(Number(count), unit), today);
  return movementsRequest(unit === 'week' ? mondayOf(today) : today.startOf(unit), today);
}

const earlierOf = (a: Dayjs, b: Dayjs) => (a.isBefore(b) ? a : b);

/** The range never ends after today and never spans more than a year. An open end lies a year from the other. */
function resolveFilterDateRange({ startDate, endDate }: TransactionFilter, today: Dayjs) {
  const typedStart = readTypedDay(startDate);
  const end = earlierOf(readTypedDay(endDate) ?? typedStart?.add(1, 'year') ?? today, today);
  const earliest = end.subtract(1, 'year');
  return [typedStart?.isAfter(earliest) ? earlierOf(typedStart, end) : earliest, end] as const;
}

export const filterRequest = (filter: TransactionFilter, today: Dayjs): LastTransactionRequest => ({
  ...movementsRequest(...resolveFilterDateRange(filter, today)),
  accountingType: filter.transactionType || null,
  searchContext: filter.searchContext || null,
});
