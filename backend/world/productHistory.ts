import dayjs, { type Dayjs } from 'dayjs';

import type { BankProduct, Loan } from './finances';

const MONTHS_IN_A_TREND = 6;
const MONTHS_REPORTED = 18;
/** A card's debt in the months before, measured by today's. */
const SWING = [1, 1.46, 0.84, 1.9, 1.22, 0.62];

export type MonthStatus = 'B' | 'G' | 'K' | 'X';

export const isLoan = (product: BankProduct): product is Loan => 'instalment' in product;

export const monthName = (month: Dayjs) => month.toDate().toLocaleString('tr-TR', { month: 'long' });

/** A closed product's reports end with the month in which it was closed. */
export const lastMonthOf = ({ isClosed }: BankProduct) =>
  dayjs()
    .startOf('month')
    .subtract(isClosed ? 7 : 0, 'month');

/** Newest first. What is overdue was late in the last months; all else was paid on time, unless the product says more. */
export function paymentsOf(product: BankProduct) {
  const lastMonths = product.followUp ? 'KKGGG' : product.overdue ? 'G' : '';
  const statuses = (product.payments ?? lastMonths).padEnd(MONTHS_REPORTED, 'B').split('') as MonthStatus[];
  return statuses.map((status, monthsAgo) => ({ status, month: lastMonthOf(product).subtract(monthsAgo, 'month') }));
}

function standingOf(product: BankProduct, monthsAgo: number) {
  const { limit, debt } = product;
  if (isLoan(product)) return { limit, debt: Math.min(limit, debt + 0.82 * product.instalment * monthsAgo) };
  // The limit was raised a few months ago.
  const limitThen = monthsAgo > 3 ? 0.8 * limit : limit;
  const debtThen = monthsAgo === 0 ? debt : Math.min(limitThen, (debt || 0.2 * limit) * (SWING[monthsAgo] ?? 1));
  return { limit: limitThen, debt: debtThen };
}

/** Newest first. */
export const trendOf = (product: BankProduct) =>
  Array.from({ length: MONTHS_IN_A_TREND }, (_, monthsAgo) => ({
    ...standingOf(product, monthsAgo),
    month: lastMonthOf(product).subtract(monthsAgo, 'month'),
  }));
