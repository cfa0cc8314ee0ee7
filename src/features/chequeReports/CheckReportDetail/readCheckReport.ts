import type { CheckReportBean, GeneralCheckInfo } from '@/features/reports/chequeReportTypes';
import type { ReportDetail } from '@/features/reports/reportTypes';
import { listOf, required, textOf } from '@/services/api/replyFields';
import { MONTH_NAMES } from '@/services/format/dates';

import { beginsWithNumber, integerOf, sentOr, textOrDash } from '../reportFields';
import { readPeriod } from '../summaryPeriods';

/** A cheque that was not paid when it was presented, or that a court has stopped. */
export interface CautiousCheckData {
  bankName: string;
  amount: string;
  branch: string;
  serialNumber: string;
  presentationDate: string;
  statusDesc: string;
}

export type ChequeRecord = ReturnType<typeof readRecord>;
export type ChequeTables = ReturnType<typeof readTables>;
export type DrawnAmounts = ChequeTables['drawnAmounts'][number];

/** A report of this `productType` holds the index and its history, and no tables. */
const INDEX_ONLY = '3';
const MONTHS_IN_A_TREND = 6;

type General = keyof GeneralCheckInfo;

const GENERAL_ROWS: [label: string, field: General][] = [
  ['financialreports.dateoffirstcheckpresented', 'dateOfFirstSubmitCheck'],
  ['financialreports.lastcheckpaidonpresentationdate', 'dateOfLasttSubmitCheck'],
  ['financialreports.firstcheckdatepresentedandwritten', 'backWrittenOfFirstCheckDate'],
  ['financialreports.lastcheckdatepresentedandwritten', 'backWrittenOfLastCheckDate'],
  ['financialreports.numofunpaidchecks', 'nofbackWrittenUnpaid'],
  ['financialreports.totaloutstandingcheckamount', 'unPaidCheckAmount'],
  ['financialreports.numberofbanks', 'nofBank'],
];

const PRESENTED_CARDS: [title: string, count: General, amount: General][] = [
  ['İbraz Edilen Çekler', 'nofSubmittedCheck', 'submittedCheckAmount'],
  ['İbrazında Ödenen Çekler', 'nofPaidCheckWhenSubmitted', 'paidCheckWhenSubmittedAmount'],
  ['Arkası Yazılan ve Halen Ödenmemiş Çekler', 'nofbackWrittenUnpaid', 'backWrittenUnpaidAmount'],
  ['Arkası Yazılan ve Sonradan Ödenen Çekler', 'nofbackWrittenPaid', 'backWrittenPaidAmount'],
];

const getCheckReportInfoItems = (report: ReportDetail) => [
  { label: 'financialreports.reportowner', value: sentOr(report.reportOwner, '-') },
  { label: 'financialreports.referencenumber', value: sentOr(report.referenceNo, '-') },
  { label: 'financialreports.reportdate', value: sentOr(report.reportDate, '-') },
  {
    label: report.individual ? 'TC Kimlik Numarası' : 'financialreports.taxidnumber',
    value: sentOr(report.tcknVkn, '-'),
  },
];

const getPostDatedCheckTitle = (term: string) =>
  term === 'B12' ? '12 Aydan Uzun Zamanda Vadesi Dolacak Çekler' : `${term} Ay İçerisinde Vadesi Dolacak Çekler`;

function readCautiousCheques(body: CheckReportBean): Record<'backWritten' | 'precautionary', CautiousCheckData[]> {
  return {
    backWritten: listOf(body.backWrittenCheckList).map(cheque => ({
      bankName: textOf(cheque.organizationName),
      amount: textOf(cheque.amount),
      branch: textOrDash(cheque.branchName),
      serialNumber: textOf(cheque.orderNo),
      presentationDate: textOf(cheque.notificationDate),
      statusDesc: textOf(cheque.statusCodeDescription),
    })),
    precautionary: listOf(body.precautionaryCheckList).map(cheque => ({
      bankName: textOrDash(cheque.bankName),
      amount: textOrDash(cheque.amount),
      branch: textOrDash(cheque.branchName),
      serialNumber: textOrDash(cheque.seqNo),
      presentationDate: textOrDash(cheque.notificationDate),
      statusDesc: textOrDash(cheque.statusDesc),
    })),
  };
}

function readTables(body: CheckReportBean) {
  // The empty tables of a body that holds nothing would clear the drawer.
  if (typeof body !== 'object' || Object.values(body).every(part => part == null))
    throw new TypeError('The body is empty');
  const general = (field: General) => sentOr(body.generalCheckInfo?.[field], '-');
  return {
    general: GENERAL_ROWS.map(([label, field]) => ({ label, value: general(field) })),
    presented: PRESENTED_CARDS.map(([title, count, amount]) => ({
      title,
      count: general(count),
      amount: general(amount),
    })),
    drawnAmounts: listOf(body.drawerCheckSummaryList).map(row => ({
      term: textOf(row.term),
      year: textOf(row.year),
      type: textOf(row.type),
      lowest: textOf(row.lowestAmaount),
      highest: textOf(row.highestAmount),
      average: textOf(row.averageCheckAmount),
    })),
    periods: listOf(body.checkInfoSummaryList).map(period => readPeriod(period, 'checkReport')),
    open: [
      { label: 'Bankalarda "Açık" Statüde Bulunan Çek Adedi', value: sentOr(body.openCheckInfo?.nofOpenCheck, '0') },
      { label: 'İleri Vadeli Çek Adedi', value: sentOr(body.openCheckInfo?.forwardTerm, '0') },
    ],
    postDated: listOf(body.postDatedCheckList).map(({ term, numberOf, amount }) => ({
      title: getPostDatedCheckTitle(textOf(term)),
      count: sentOr(numberOf, '-'),
      amount: sentOr(amount, '-'),
    })),
    banks: listOf(body.checkAccountOnBank).map(textOf),
    ...readCautiousCheques(body),
  };
}

function readRecord({ checkReportBean, productType }: ReportDetail) {
  const body = required(checkReportBean);
  return {
    /** Empty when none could be calculated. */
    index: textOf(body.checkPointSummary?.point).trim(),
    countryMessage: body.checkTurkeyGenelSummary ? textOf(body.checkTurkeyGenelSummary.message) : undefined,
    trend: listOf(body.trendDataList)
      .slice(-MONTHS_IN_A_TREND)
      // Drawn as 0, a month without an index would say that every cheque was dishonoured.
      .filter(({ score }) => beginsWithNumber(score))
      .map(({ month, year, score }) => ({
        ay: MONTH_NAMES[integerOf(month) - 1] ?? '',
        yil: integerOf(year) % 100,
        score: integerOf(score),
      })),
    tables: productType === INDEX_ONLY ? undefined : readTables(body),
  };
}

/** Throws on a report without its body. */
export function readCheckReport(report: ReportDetail) {
  return {
    infoItems: getCheckReportInfoItems(report),
    /** Absent when the banks have reported no cheque. */
    record: report.dataNotExists === true ? undefined : readRecord(report),
  };
}
