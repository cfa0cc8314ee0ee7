import dayjs, { type Dayjs } from 'dayjs';

import type { BankProduct, CreditLine, Finances, Loan } from './finances';

const MONTHS_IN_A_TREND = 6;
const MONTHS_REPORTED = 18;
const CLOSED_MONTHS_AGO = 7;
/** A card's debt in the months before, measured by today's. */
const SWING = [1, 1.46, 0.84, 1.9, 1.22, 0.62];
const COMPANY_GROWTH_IN_A_MONTH = 0.025;
const MONTHS_A_COMPANY_IS_LATE = 3;

export type MonthStatus = 'B' | 'G' | 'K' | 'X';

/** A product as its bank told of it in some month. Both lists begin with `lastMonth`, and go back. */
export type ReportedProduct = BankProduct & {
  referenceNo: string;
  openedIn: Dayjs;
  /** A closed product's reports end with the month in which it was closed. */
  lastMonth: Dayjs;
  statuses: { month: Dayjs; status: MonthStatus }[];
  trend: (CreditLine & { month: Dayjs })[];
};

export const isLoan = <Product extends BankProduct>(product: Product): product is Product & Loan =>
  'instalment' in product;

export const monthName = (month: Dayjs) => month.toDate().toLocaleString('tr-TR', { month: 'long' });

/** What is overdue was late in the last months; all else was paid on time, unless the product says more. */
function statusOf({ payments, followUp, overdue }: BankProduct, monthsAgo: number) {
  return ((payments ?? (followUp ? 'KKGGG' : overdue ? 'G' : ''))[monthsAgo] ?? 'B') as MonthStatus;
}

function standingOf(product: BankProduct, monthsAgo: number) {
  const { limit, debt } = product;
  if (isLoan(product)) return { limit, debt: Math.min(limit, debt + 0.82 * product.instalment * monthsAgo) };
  // The limit was raised a few months ago.
  const limitThen = monthsAgo > 3 ? 0.8 * limit : limit;
  const swing = SWING[monthsAgo % SWING.length] ?? 1;
  return { limit: limitThen, debt: monthsAgo === 0 ? debt : Math.min(limitThen, (debt || 0.2 * limit) * swing) };
}

/** `back` counts from the product's own last month. */
function figuresBefore(product: BankProduct, back: number) {
  const standing = standingOf(product, back);
  const status = statusOf(product, back);
  return {
    ...standing,
    isClosed: false,
    overdue: status === 'G' ? Math.round(0.15 * standing.debt) : undefined,
    followUp: status === 'K' ? product.followUp : undefined,
  };
}

function reportedProduct(product: BankProduct, monthsAgo: number): ReportedProduct {
  const endedAgo = product.isClosed ? CLOSED_MONTHS_AGO : 0;
  const end = dayjs().startOf('month').subtract(endedAgo, 'month');
  const age = MONTHS_REPORTED + (Number(product.bank.code) % 7);
  const back = Math.min(Math.max(monthsAgo - endedAgo, 0), age);
  const months = Array.from({ length: Math.min(MONTHS_REPORTED, age - back + 1) }, (_, index) => back + index);
  return {
    ...product,
    ...(back > 0 && figuresBefore(product, back)),
    referenceNo: String(7_310_000_000 + ((Number(product.bank.code) * 7919 + 13 * product.limit) % 9_999_991)),
    openedIn: end.subtract(age, 'month'),
    lastMonth: end.subtract(back, 'month'),
    statuses: months.map(ago => ({ month: end.subtract(ago, 'month'), status: statusOf(product, ago) })),
    trend: months
      .slice(0, MONTHS_IN_A_TREND)
      .map(ago => ({ month: end.subtract(ago, 'month'), ...standingOf(product, ago) })),
  };
}

const commercialLine = ({ limit, debt, overdue }: CreditLine, monthsAgo: number): CreditLine => ({
  limit,
  debt: debt / (1 + COMPANY_GROWTH_IN_A_MONTH * monthsAgo),
  overdue: monthsAgo < MONTHS_A_COMPANY_IS_LATE ? overdue : undefined,
});

/** What the banks told on that day: one month of today's trends. They tell once a month, so the last 30 days are today. */
export function financesOn({ cards, loans, overdrafts, commercial }: Finances, day = new Date()) {
  const isRecent = dayjs().diff(day, 'day') < 30;
  const monthsAgo = isRecent ? 0 : dayjs().startOf('month').diff(dayjs(day).startOf('month'), 'month');
  const reported = (products?: BankProduct[]) => products?.map(product => reportedProduct(product, monthsAgo));
  return {
    cards: reported(cards),
    loans: reported(loans)?.filter(isLoan),
    overdrafts: reported(overdrafts),
    commercial: commercial && {
      ...commercial,
      cash: commercialLine(commercial.cash, monthsAgo),
      nonCash: commercialLine(commercial.nonCash, monthsAgo),
    },
  };
}
