import type { Dayjs } from 'dayjs';

import type { Page } from '@/components/PagedList/usePagedRead';
import { dayjs } from '@/services/calendar';

import type { ReportHistoryFilterState } from './reportHistoryFilterSection';
import type { TimePeriod } from './reportPeriods';

export const HISTORY_DAY = 'DDMMYYYY';
/** The state of a request whose report has been made. */
export const COMPLETED = '5';

const LAST_TEN = 10;
const FIRST_PAGE_SIZE = 100;

export interface HistoryRow {
  referenceNo: string;
  /** "DD.MM.YYYY HH:mm", or empty. */
  date: string;
  /** Whom the report is about. */
  name: string;
  isCommercial?: boolean;
  /** Of a financial-fit report alone. */
  requestId?: number;
}

export interface HistoryQuery {
  filter: ReportHistoryFilterState;
  /** DDMMYYYY, taken once for a screen. */
  today: string;
  /** A new one loads the first page again. */
  resetToken?: number;
}

const STARTS: Record<TimePeriod, (today: Dayjs) => Dayjs | undefined> = {
  lastTenTransaction: () => undefined,
  thisWeek: today => today.subtract(1, 'week'),
  thisMonth: today => today.startOf('month'),
  lastThreeMonths: today => today.subtract(3, 'month'),
  lastSixMonths: today => today.subtract(6, 'month'),
  lastYear: today => today.subtract(1, 'year'),
};

const readHistoryDay = (text: string | null) => (text ? dayjs(text, HISTORY_DAY, true) : undefined);

export function isLastTen({ count, hasFilter, startDate, endDate, keyWord }: ReportHistoryFilterState) {
  return count ? count === 'lastTenTransaction' : !(hasFilter || startDate || endDate || keyWord);
}

/** The days of the period, or else of the detailed filter. The last ten have none. */
export function rangeOf({ filter, today }: HistoryQuery): { start?: Dayjs; end?: Dayjs } {
  if (!filter.count) return { start: readHistoryDay(filter.startDate), end: readHistoryDay(filter.endDate) };
  const end = dayjs(today, HISTORY_DAY);
  const start = STARTS[filter.count](end);
  return start ? { start, end } : {};
}

/** The server may give fewer rows than it was asked for, so the first page sets the size of the others. */
const pageSizeAfter = (held: Page<HistoryRow>[]) => held[0]?.rows.length || FIRST_PAGE_SIZE;

export function sizesOf(filter: ReportHistoryFilterState, held: Page<HistoryRow>[]) {
  return isLastTen(filter)
    ? { adet: LAST_TEN, sonHareketAdeti: LAST_TEN }
    : { adet: pageSizeAfter(held), sonHareketAdeti: 0 };
}

export const endsWithFullPage = (held: Page<HistoryRow>[]) => held.at(-1)?.rows.length === pageSizeAfter(held);
