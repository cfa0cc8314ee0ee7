/*
 * Turns the server's reply for a cheque report into the texts and rows that the page shows.
 * `readCheckReport` takes the facts about the report and hands the rest to `readRecord`, which
 * reads the index and its history and leaves the tables to `readTables`. One rule governs it all:
 * the drawer may look clear only if the reply says so. A missing body therefore throws, a missing
 * table stays `undefined`, and a missing value in the fixed rows becomes a dash.
 */
import type {
  BackWrittenCheck,
  CheckReportBean,
  DrawerCheckSummary,
  GeneralCheckInfo,
  PostDatedTerm,
  PrecautionaryCheck,
} from '@/features/reports/chequeReportTypes';
import type { ReportDetail } from '@/features/reports/reportTypes';
import { isGiven } from '@/services/api/isGiven';
import { listOf, required, textOf } from '@/services/api/replyFields';
import { MONTH_NAMES } from '@/services/format/dates';

import { beginsWithNumber, integerOf, textOrDash } from '../reportFields';
import { readPeriod, tallyOf } from '../summaryPeriods';

/** A cheque that was not paid when it was presented, or that a court has stopped. */
export interface CautiousCheckData {
  /**
   * Comes from `organizationName` in the back-written table and from `bankName` in the
   * precautionary one.
   */
  bankName: string;
  amount: string;
  branch: string;
  /**
   * The reply calls it `orderNo` in one table and `seqNo` in the other.
   */
  serialNumber: string;
  presentationDate: string;
  /**
   * `CautiousCheckItem` compares this text to choose its colour, so it has to stay as the server
   * words it.
   */
  statusDesc: string;
}

/**
 * These types follow the readers, so a field added to or taken from a reader's result is checked
 * at once in the cards that use it.
 */
export type ChequeRecord = ReturnType<typeof readRecord>;
export type ChequeTables = ReturnType<typeof readTables>;
export type DrawnAmounts = ReturnType<typeof readDrawnAmounts>;

/** A report of this `productType` holds the index and its history, and no tables. */
const INDEX_ONLY = '3';
/**
 * Counted before the months without a score are dropped. Of eight months the last six are kept,
 * and if one of them has no score, five points are drawn.
 */
const MONTHS_IN_A_TREND = 6;

type General = keyof GeneralCheckInfo;

/**
 * The fields must be spelled as the reply spells them, odd spellings included, because each value
 * is looked up by this name.
 */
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

/**
 * Labels are translation keys, except for an individual's, which is the Turkish text itself.
 */
const getCheckReportInfoItems = (report: ReportDetail) => [
  { label: 'financialreports.reportowner', value: textOrDash(report.reportOwner) },
  { label: 'financialreports.referencenumber', value: textOrDash(report.referenceNo) },
  { label: 'financialreports.reportdate', value: textOrDash(report.reportDate) },
  {
    label: report.individual ? 'TC Kimlik Numarası' : 'financialreports.taxidnumber',
    value: textOrDash(report.tcknVkn),
  },
];

/**
 * A term of 3 gives "3 Ay İçerisinde Vadesi Dolacak Çekler". `B12` has no number of months to put
 * there and gets words of its own.
 */
const getPostDatedCheckTitle = (term: string) =>
  term === 'B12' ? '12 Aydan Uzun Zamanda Vadesi Dolacak Çekler' : `${term} Ay İçerisinde Vadesi Dolacak Çekler`;

/**
 * Absent where the words for an empty table would clear the drawer without reason: no rows have come, and the counts of
 * what the table should hold are not all 0. An empty list needs no counts.
 */
function tableOf<Entry, Row>(
  list: Entry[] | undefined,
  readRow: (entry: Entry) => Row,
  ...counts: GeneralCheckInfo[General][]
): Row[] | undefined {
  const rows = listOf(list).map(readRow);
  // With a list, a missing count passes as 0, but a count of 5 beside an empty list contradicts it
  // and makes the table absent. Without a list, every count must really be there and be 0. The
  // check on the length is needed because `every` is true for no counts at all, which would turn a
  // missing table into an empty one.
  const isNone = list
    ? counts.every(count => integerOf(count) === 0)
    : counts.length > 0 && counts.every(count => beginsWithNumber(count) && integerOf(count) === 0);
  // Rows that have come are shown whatever the counts say.
  return rows.length > 0 || isNone ? rows : undefined;
}

const readBackWritten = (cheque: BackWrittenCheck): CautiousCheckData => ({
  bankName: textOf(cheque.organizationName),
  amount: textOf(cheque.amount),
  branch: textOrDash(cheque.branchName),
  serialNumber: textOf(cheque.orderNo),
  presentationDate: textOf(cheque.notificationDate),
  statusDesc: textOf(cheque.statusCodeDescription),
});

const readPrecautionary = (cheque: PrecautionaryCheck): CautiousCheckData => ({
  bankName: textOrDash(cheque.bankName),
  amount: textOrDash(cheque.amount),
  branch: textOrDash(cheque.branchName),
  serialNumber: textOrDash(cheque.seqNo),
  presentationDate: textOrDash(cheque.notificationDate),
  statusDesc: textOrDash(cheque.statusDesc),
});

/**
 * The term, year and type may stay empty, as they serve for the title and the identifiers. The
 * three amounts are shown as figures and get a dash.
 */
const readDrawnAmounts = (row: DrawerCheckSummary) => ({
  term: textOf(row.term),
  year: textOf(row.year),
  type: textOf(row.type),
  lowest: textOrDash(row.lowestAmaount),
  highest: textOrDash(row.highestAmount),
  average: textOrDash(row.averageCheckAmount),
});

const readPostDated = ({ term, numberOf, amount }: PostDatedTerm) => ({
  title: getPostDatedCheckTitle(textOf(term)),
  ...tallyOf(numberOf, amount),
});

/**
 * Throws on a body whose parts are all null or missing, and otherwise returns all nine tables, of
 * which those made by `tableOf` may be `undefined`.
 */
function readTables(body: CheckReportBean) {
  // The empty tables of a body that holds nothing would clear the drawer.
  if (typeof body !== 'object' || Object.values(body).every(part => part == null))
    throw new TypeError('The body is empty');
  const { generalCheckInfo: general = {}, openCheckInfo: open } = body;
  const { nofSubmittedCheck, nofbackWrittenUnpaid, nofbackWrittenPaid } = general;

  // Each table is paired with the counts that would have to be 0 if it were rightly empty. The
  // back-written one needs two: with 0 unpaid but 2 paid later, an empty list is not believed.
  const tables = {
    drawnAmounts: tableOf(body.drawerCheckSummaryList, readDrawnAmounts, nofSubmittedCheck),
    periods: tableOf(body.checkInfoSummaryList, row => readPeriod(row, 'checkReport'), nofSubmittedCheck),
    postDated: tableOf(body.postDatedCheckList, readPostDated, open?.forwardTerm),
    banks: tableOf(body.checkAccountOnBank, textOf, general.nofBank),
    backWritten: tableOf(body.backWrittenCheckList, readBackWritten, nofbackWrittenUnpaid, nofbackWrittenPaid),
  };
  // Must come after `tables`, since their results count as reported too. It matters when the
  // precautionary list is missing: the 0 then passed below makes it an empty table, while
  // `undefined` leaves it absent.
  const hasReported = Object.values({ ...general, ...open, ...tables }).some(isGiven);

  // General, presented and open are built from fixed rows, so they keep their length even when the
  // reply has none of their values.
  return {
    ...tables,
    general: GENERAL_ROWS.map(([label, field]) => ({ label, value: textOrDash(general[field]) })),
    presented: PRESENTED_CARDS.map(([title, count, amount]) => ({
      title,
      ...tallyOf(general[count], general[amount]),
    })),
    open: [
      { label: 'Bankalarda "Açık" Statüde Bulunan Çek Adedi', value: textOrDash(open?.nofOpenCheck) },
      { label: 'İleri Vadeli Çek Adedi', value: textOrDash(open?.forwardTerm) },
    ],
    // The server does not count these: there are none where it has reported anything else.
    precautionary: tableOf(body.precautionaryCheckList, readPrecautionary, hasReported ? 0 : undefined),
  };
}

/**
 * Reads the parts in a set order of trust: no body at all throws first, and an index-only report
 * skips `readTables` together with its check for an empty body. In the history, 2026 becomes 26,
 * and a month outside 1 to 12 gets an empty name but keeps its score.
 */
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
  // Only the boolean `true` means that there are no cheques. With any other value, or none, the
  // body is read, and if it is missing the whole report fails instead of looking clear.
  return {
    infoItems: getCheckReportInfoItems(report),
    /** Absent when the banks have reported no cheque. */
    record: report.dataNotExists === true ? undefined : readRecord(report),
  };
}
