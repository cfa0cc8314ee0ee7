// What the compass draws. Amounts, ratios and dates are texts ready to be shown; an absent one was not reported.

export type ProductKind = 'card' | 'loan' | 'overdraft';

export const ProductStatus = { OPEN: 'Açık', CLOSED: 'Kapalı', FOLLOW_UP: 'Kanuni Takipte' } as const;

export interface TrendPoint {
  /** The month's Turkish name. */
  month: string;
  year: string;
  limit?: number;
  debt?: number;
  currency: string;
}

export interface PaymentMonth {
  /** ISO 8601 */
  date: string;
  label: string;
  /** "B" on time, "G" delayed, "K" under legal follow-up, "X" unknown. */
  status: string;
}

/** The counts are months. */
export interface PaymentPerformance {
  onTime?: number;
  delayed?: number;
  followUp?: number;
  unknown?: number;
  period?: string;
  months: PaymentMonth[];
}

export interface Bank {
  code?: string;
  name?: string;
  /** Stands for the bank in a report about somebody else. */
  alias?: string;
}

/** A credit card, a loan or an overdraft account, as its bank reports it. */
export interface Product {
  bank: Bank;
  isClosed: boolean;
  status?: string;
  /** Negative on an overpaid card. */
  debt?: string;
  limit?: string;
  overdueDebt?: string;
  ratio?: string;
  percentUsed: number;
  reportedOn?: string;
  loanAmount?: string;
  loanType?: string;
  detail: ProductDetail;
  performance: PaymentPerformance;
  /** Oldest first. */
  trend: TrendPoint[];
  isFromRiskReport: boolean;
}

interface ProductDetail {
  responsibility?: string;
  followUpBalance?: string;
  followUpDate?: string;
  debtInDelay?: string;
  openedOn?: string;
  closedOn?: string;
  reportingPeriod?: string;
  reference?: string;

  // Loans
  loanType?: string;
  instalment?: string;
  instalmentCount?: string;
  remainingPrincipal?: string;

  // Credit cards
  debt?: string;
  availableLimit?: string;
  instalmentBalance?: string;
}

/** All products of one kind. Its amounts are "" when the server has none. */
export interface ProductGroup {
  /** Open and closed together. Absent when the banks have reported no list. */
  products?: Product[];
  count: string;
  debt: string;
  limit: string;
  ratio: string;
  availableLimit: string;
  instalments: string;
  percentUsed: number;
  overdueDebt: string;
  closedOverdueDebt: string;
}

export interface SpendingAlert {
  /** The card debt above which the member wants to be warned, in lira; absent when they have set none. */
  limit?: number;
}
