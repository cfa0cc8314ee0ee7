/*
 * Turns a drawer's cheques into the counts, sums, averages and percentages that the reports print,
 * mostly as finished strings. The cheques are first sorted into groups by outcome, and the small
 * formatters are then applied to whichever group a figure is about. The summaries by past period
 * and by future term both take the whole record, because they measure from its own date rather
 * than from the clock.
 */
import type { CheckInfoSummaryPeriod } from '@/features/reports/chequeReportTypes';
import { formatExactLiras } from '@/services/format';

import type { DrawerRecord, DrawnCheque } from './drawers';

// What both reports on a drawer work out of their cheques, worded for display.

export const sumOf = (cheques: DrawnCheque[]) => cheques.reduce((sum, { amount }) => sum + amount, 0);
export const countOf = (cheques: DrawnCheque[]) => String(cheques.length);
export const lirasOf = (cheques: DrawnCheque[]) => formatExactLiras(sumOf(cheques));
/**
 * Needs at least one cheque, since an empty list divides zero by zero. Callers drop empty groups
 * first.
 */
export const averageOf = (cheques: DrawnCheque[]) => formatExactLiras(sumOf(cheques) / cheques.length);
export const dayOf = (cheque: DrawnCheque | undefined) => cheque?.dueOn.format('DD.MM.YYYY');
/**
 * The set removes repeats and keeps the order in which the banks first appear.
 */
export const bankNamesOf = (cheques: DrawnCheque[]) => [...new Set(cheques.map(({ bank }) => bank.name))];

/** The leaves that a bank has handed out and not yet seen again. */
export const openCountOf = ({ cheques }: DrawerRecord) => String(byOutcome(cheques).postDated.length + 14);

/**
 * The groups overlap on purpose: a cheque paid later is also dishonoured and presented, so the
 * groups must not be added up. Each is a new array in the order of the input, which callers may
 * rearrange.
 */
export function byOutcome(cheques: DrawnCheque[]) {
  const having = (...outcomes: DrawnCheque['outcome'][]) => cheques.filter(({ outcome }) => outcomes.includes(outcome));
  return {
    presented: having('paid', 'paidLater', 'unpaid'),
    dishonoured: having('paidLater', 'unpaid'),
    paid: having('paid'),
    paidLater: having('paidLater'),
    unpaid: having('unpaid'),
    postDated: having('postDated'),
  };
}

export function periodOf({ cheques, today }: DrawerRecord, periodName: string, months: number): CheckInfoSummaryPeriod {
  const since = today.subtract(months, 'month');
  // Only the start of the period is checked. Cheques still to come pass this filter too, but stay
  // out of the figures because none of the four groups taken here holds post-dated ones.
  const { presented, paid, paidLater, unpaid } = byOutcome(cheques.filter(({ dueOn }) => dueOn.isAfter(since)));
  // With 1 of 8 cheques unpaid, 12.5 rounds to 13, and the paid share is then given as 100 - 13 =
  // 87, so that the two add up to 100. With nothing presented both shares are NaN, which is why
  // the percentages below are left out in that case.
  const [byCount, byAmount] = [unpaid.length / presented.length, sumOf(unpaid) / sumOf(presented)].map(share =>
    Math.round(100 * share),
  ) as [number, number];

  return {
    periodName,
    submitTotal: countOf(presented),
    submitAmount: lirasOf(presented),
    checkCount: countOf(presented),
    checkAmount: lirasOf(presented),
    paymentWhenSubmitTotal: countOf(paid),
    paymentWhenSubmitAmount: lirasOf(paid),
    backWrittenAndPaymentTotal: countOf(paidLater),
    backWrittenAndPaymentAmount: lirasOf(paidLater),
    backWrittenAndNotPaymentTotal: countOf(unpaid),
    backWrittenAndNotPaymentAmount: lirasOf(unpaid),
    ...(presented.length > 0 && {
      paymentTotalPercent: `%${100 - byCount}`,
      notPaymentTotalPercent: `%${byCount}`,
      paymentAmountPercent: `%${100 - byAmount}`,
      notPaymentAmountPercent: `%${byAmount}`,
    }),
  };
}

/** The post-dated cheques by term. A term is named with the number of months after which it ends. */
export function termsOf({ cheques, today }: DrawerRecord, ends: [term: string, months: number][]) {
  // The ends must be in ascending order, as each term starts where the one before it ends.
  return ends.map(([term, months], index) => {
    const start = ends[index - 1]?.[1] ?? 0;
    const due = byOutcome(cheques).postDated.filter(({ dueOn }) => {
      // Counts full months only, so a cheque due in 40 days is 1 month ahead. With ends of 1 and 3
      // it belongs to the second term, since a term includes its start and excludes its end.
      const ahead = dueOn.diff(today, 'month');
      return ahead >= start && ahead < months;
    });
    return { term, numberOf: countOf(due), amount: lirasOf(due) };
  });
}
