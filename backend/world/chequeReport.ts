/*
 * Assembles the body of a cheque report about one member. The member is reduced to a drawer, the
 * drawer's record is looked up for the time the report was created, and the sections are then
 * filled from that record with the shared figures. Sections sort the cheques by outcome for
 * themselves, so none depends on another having run. A drawer without a record gets a report that
 * says so and has no body.
 */
import { trendEndingAt } from '@/features/creditScore/scoreTrend';
import type { CheckReportBean, DrawerCheckSummary, GeneralCheckInfo } from '@/features/reports/chequeReportTypes';
import type { ReportDetail } from '@/features/reports/reportTypes';
import { formatExactLiras } from '@/services/format';

import {
  averageOf,
  bankNamesOf,
  byOutcome,
  countOf,
  dayOf,
  lirasOf,
  openCountOf,
  periodOf,
  termsOf,
} from './chequeFigures';
import type { Drawer } from './chequeLeaves';
import { recordOf, type DrawerRecord, type DrawnCheque } from './drawers';
import { identityOf, nameOf, type Member } from './members';
import type { Report } from './reports';

/**
 * Used both for the comparison and in the sentence that reports it, so the two cannot disagree.
 */
const COUNTRY_AVERAGE = 871;

/**
 * Never sets the company part, so only the number and the name identify the drawer to the lookup.
 */
export const drawerOf = (member: Member): Drawer => ({ id: identityOf(member), name: nameOf(member) });

/**
 * First and last dates are taken by position, which relies on the cheques being ordered by due
 * date, the oldest first. An empty group leaves its date undefined.
 */
function generalInfoOf(cheques: DrawnCheque[]): GeneralCheckInfo {
  const { presented, dishonoured, paid, paidLater, unpaid } = byOutcome(cheques);
  return {
    nofSubmittedCheck: countOf(presented),
    submittedCheckAmount: lirasOf(presented),
    nofPaidCheckWhenSubmitted: countOf(paid),
    paidCheckWhenSubmittedAmount: lirasOf(paid),
    nofbackWrittenUnpaid: countOf(unpaid),
    backWrittenUnpaidAmount: lirasOf(unpaid),
    nofbackWrittenPaid: countOf(paidLater),
    backWrittenPaidAmount: lirasOf(paidLater),
    dateOfFirstSubmitCheck: dayOf(presented[0]),
    dateOfLasttSubmitCheck: dayOf(paid.at(-1)),
    backWrittenOfFirstCheckDate: dayOf(dishonoured[0]),
    backWrittenOfLastCheckDate: dayOf(dishonoured.at(-1)),
    unPaidCheckAmount: lirasOf(unpaid),
    nofBank: bankNamesOf(cheques).length,
  };
}

function yearlyAmountsOf({ cheques, today }: DrawerRecord): DrawerCheckSummary[] {
  const { presented, postDated } = byOutcome(cheques);
  // Carries its cheques along with the labels, so that one pass below can work out the figures for
  // years and for post-dated cheques alike.
  const ofYear = (year: number) => ({
    term: String(year),
    year,
    type: 'OKG',
    drawn: presented.filter(({ dueOn }) => dueOn.year() === year),
  });
  // Post-dated cheques get one row of their own, whatever year they fall due in. The rows after it
  // cover the current year and the two before: with a record dated in 2024 these are 2024, 2023
  // and 2022.
  const terms = [
    { term: 'İleri Vadeli', year: today.year(), type: 'V', drawn: postDated },
    ...[0, 1, 2].map(back => ofYear(today.year() - back)),
  ];

  // Empty rows have to go before the figures are computed, since the minimum of nothing is
  // Infinity and the average of nothing is NaN. The cheques themselves are taken out of the row
  // and do not reach the report.
  return terms
    .filter(({ drawn }) => drawn.length > 0)
    .map(({ drawn, ...term }) => ({
      ...term,
      lowestAmaount: formatExactLiras(Math.min(...drawn.map(({ amount }) => amount))),
      highestAmount: formatExactLiras(Math.max(...drawn.map(({ amount }) => amount))),
      averageCheckAmount: averageOf(drawn),
    }));
}

function bodyOf(record: DrawerRecord): CheckReportBean {
  const { cheques, indexes, today, usualAmount, stopped = [] } = record;
  // These arrays belong to this call alone, so reversing the dishonoured cheques in place further
  // down, to list the latest first, leaves the record and the other sections untouched.
  const { dishonoured, postDated } = byOutcome(cheques);
  // The last index is the current one, and a record without any counts as 0.
  const index = indexes.at(-1) ?? 0;

  // The ends of the terms rise from 1 to Infinity, as the split by term requires. Infinity catches
  // everything a year or more ahead and is the only end to be labelled B12; the others are
  // labelled with their own number. The stopped cheques carry no amount of their own here, so each
  // is listed with the drawer's usual amount.
  return {
    checkPointSummary: { point: String(index) },
    trendDataList: trendEndingAt(today.toDate(), indexes),
    checkTurkeyGenelSummary: {
      message: `Keşidecinin çek endeksi, ${COUNTRY_AVERAGE} olan Türkiye ortalamasının ${index < COUNTRY_AVERAGE ? 'altındadır' : 'üzerindedir'}.`,
    },
    generalCheckInfo: generalInfoOf(cheques),
    openCheckInfo: { nofOpenCheck: openCountOf(record), forwardTerm: countOf(postDated) },
    drawerCheckSummaryList: yearlyAmountsOf(record),
    checkInfoSummaryList: [1, 3, 12].map(months => periodOf(record, `Son ${months} Ay`, months)),
    postDatedCheckList: termsOf(
      record,
      [1, 3, 6, 12, Infinity].map(end => [end > 12 ? 'B12' : String(end), end]),
    ),
    checkAccountOnBank: bankNamesOf(cheques),
    backWrittenCheckList: dishonoured.reverse().map(cheque => ({
      organizationName: cheque.bank.name,
      amount: lirasOf([cheque]),
      branchName: cheque.branch.name,
      orderNo: cheque.orderNo,
      notificationDate: dayOf(cheque),
      statusCodeDescription: cheque.outcome === 'unpaid' ? 'Karşılıksız' : 'Ödendi',
    })),
    precautionaryCheckList: stopped.map(({ bank, branch, orderNo }) => ({
      bankName: bank.name,
      amount: formatExactLiras(usualAmount),
      branchName: branch.name,
      seqNo: orderNo,
      notificationDate: today.subtract(20, 'day').format('DD.MM.YYYY'),
      statusDesc: 'Tedbir Konuldu',
    })),
  };
}

/** What a cheque report adds to the head that all reports share. */
export function chequeReportOf(subject: Member, { createdAt }: Report): ReportDetail {
  // A missing record sets the flag and leaves the body undefined, so the two always agree.
  const record = recordOf(drawerOf(subject), createdAt);
  return { creditReportBean: undefined, dataNotExists: !record, checkReportBean: record && bodyOf(record) };
}
