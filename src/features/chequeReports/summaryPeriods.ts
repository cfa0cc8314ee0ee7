import type { CheckInfoSummaryPeriod } from '@/features/reports/chequeReportTypes';
import { textOf } from '@/services/api/replyFields';

import { sentOr } from './reportFields';

/** A number of cheques and their sum, as worded by the server. What it did not send is absent. */
export interface Tally {
  count?: string;
  amount?: string;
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

const tallyOf = (count: Field, amount: Field): Tally => ({
  ...(count != null && { count: textOf(count) }),
  ...(amount != null && { amount: textOf(amount) }),
});

export const generalDetailsData = (period: CheckInfoSummaryPeriod = {}) => [
  { label: 'Ödeme Adet Yüzdesi', value: sentOr(period.paymentTotalPercent, '-') },
  { label: 'Ödememe Adet Yüzdesi', value: sentOr(period.notPaymentTotalPercent, '-') },
  { label: 'Ödeme Tutar Yüzdesi', value: sentOr(period.paymentAmountPercent, '-') },
  { label: 'Ödememe Tutar Yüzdesi', value: sentOr(period.notPaymentAmountPercent, '-') },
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
