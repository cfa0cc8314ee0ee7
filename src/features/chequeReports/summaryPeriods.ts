import type { CheckInfoSummaryPeriod } from '@/features/reports/chequeReportTypes';
import { textOf } from '@/services/api/replyFields';

import { beginsWithNumber, integerOf, textOrDash } from './reportFields';

/** A number of cheques and their sum, as worded by the server; "-" for what it did not send. */
export interface Tally {
  count: string;
  amount: string;
}

/** What became of the cheques that were presented in one period. */
export interface SummaryPeriod {
  name: string;
  presented: Tally;
  paid: Tally;
  paidLater: Tally;
  unpaid: Tally;
  percentages: { label: string; value: string }[];
}

/** The titles of a presented cheque's three ends, with the colour of the news. */
export const OUTCOMES = [
  { outcome: 'paid', label: 'financialreports.checkğaidonpresentation', color: 'malachite' },
  { outcome: 'paidLater', label: 'financialreports.writtencheckandpaidlater', color: 'orange' },
  { outcome: 'unpaid', label: 'financialreports.writtencheckandstillnotpaid', color: 'error' },
] as const;

type Field = CheckInfoSummaryPeriod['periodName'];

export const tallyOf = (count: Field, amount: Field): Tally => ({
  count: textOrDash(count),
  amount: textOrDash(amount),
});

/** The cheques of several tallies; "-" when there are some, and none of them is counted. */
export const totalCountOf = (tallies: Tally[] = []) =>
  tallies.length === 0 || tallies.some(({ count }) => beginsWithNumber(count))
    ? String(tallies.reduce((sum, { count }) => sum + integerOf(count), 0))
    : '-';

export const generalDetailsData = (period: CheckInfoSummaryPeriod = {}) => [
  { label: 'Ödeme Adet Yüzdesi', value: textOrDash(period.paymentTotalPercent) },
  { label: 'Ödememe Adet Yüzdesi', value: textOrDash(period.notPaymentTotalPercent) },
  { label: 'Ödeme Tutar Yüzdesi', value: textOrDash(period.paymentAmountPercent) },
  { label: 'Ödememe Tutar Yüzdesi', value: textOrDash(period.notPaymentAmountPercent) },
];

export function readPeriod(period: CheckInfoSummaryPeriod, reportType: 'qrReport' | 'checkReport'): SummaryPeriod {
  return {
    name: textOf(period.periodName),
    presented:
      reportType === 'qrReport'
        ? tallyOf(period.submitTotal, period.submitAmount)
        : tallyOf(period.checkCount, period.checkAmount),
    paid: tallyOf(period.paymentWhenSubmitTotal, period.paymentWhenSubmitAmount),
    paidLater: tallyOf(period.backWrittenAndPaymentTotal, period.backWrittenAndPaymentAmount),
    unpaid: tallyOf(period.backWrittenAndNotPaymentTotal, period.backWrittenAndNotPaymentAmount),
    percentages: generalDetailsData(period),
  };
}
