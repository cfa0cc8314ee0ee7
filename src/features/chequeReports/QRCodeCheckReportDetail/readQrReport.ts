import type { QrCheckReportBean, QrGeneralCheckInfo } from '@/features/reports/chequeReportTypes';
import type { Numeric, ReportDetail } from '@/features/reports/reportTypes';
import { listOf, required, textOf } from '@/services/api/replyFields';

import type { PostDatedCheques } from '../chequeReportRoutes';
import { readMonthlySeries } from '../monthlySeries';
import { textOrDash } from '../reportFields';
import { readPeriod, tallyOf, totalCountOf } from '../summaryPeriods';
import { readReportStatus } from './reportStatus';

export interface ReportNotice {
  /** An alert warns against the cheque; a reminder only informs. */
  kind: 'alert' | 'reminder';
  title?: string;
  text: string;
}

export type QrReport = ReturnType<typeof readQrReport>;
export type ScannedCheque = ReturnType<typeof readCheque>;
export type Drawer = ReturnType<typeof readDrawer>;

const CONTROLS: [title: string, field: keyof QrGeneralCheckInfo][] = [
  ['financialreports.firstcheckpresentationdate', 'firstCheckSubmitDate'],
  ['financialreports.lastcheckpresentationdate', 'lastCheckSubmitDate'],
  ['financialreports.avgcheckamountofchecksdrawn', 'averageOfCheckAmount'],
  ['financialreports.lastcheckpaiddate', 'dateOfLastPaidCheck'],
  ['financialreports.numofbankchecksheld', 'numberOfBank'],
  ['financialreports.numofblankchecks', 'numOfOpenCheck'],
  ['financialreports.dateoflastcheckwritteninlast5years', 'lastCheckSubmitDateInLast5Year'],
  ['financialreports.numofcheckpaidafterwritten', 'numberOfpaidCheck'],
];

const getReportInfoItems = (report: ReportDetail) => [
  { label: 'financialreports.reportowner', value: textOf(report.reportOwner) },
  { label: report.individual ? 'common.userid' : 'financialreports.taxidnumber', value: textOf(report.tcknVkn) },
  { label: 'financialreports.reportdate', value: textOf(report.reportDate) },
  { label: 'financialreports.referencenumber', value: textOf(report.referenceNo) },
];

/** What the query's outcome letter has to say, which depends on whether anything is known of the drawer. */
function readNotices(report: ReportDetail, body: QrCheckReportBean): ReportNotice[] {
  const text = textOf(body.checkRequestResultDesc);
  const info = textOf(body.checkRequestResultInfo);
  const noData = textOf(report.dataExistenceMessage);
  const reminders = (...texts: string[]) =>
    texts.filter(Boolean).map((text): ReportNotice => ({ kind: 'reminder', text }));

  switch (`${body.checkRequestResult} ${report.dataNotExists === true ? 'without data' : 'with data'}`) {
    case 'B with data':
      return reminders(text);
    case 'X with data':
      return [{ kind: 'alert', text }];
    case 'B without data':
      return reminders(text, noData);
    case 'E without data':
      return reminders(noData);
    case 'H without data':
      return [info ? { kind: 'alert', title: text, text: info } : { kind: 'alert', text }];
    default:
      return [];
  }
}

function readCheque(body: QrCheckReportBean) {
  const shown = (field: Numeric | null | undefined) => (textOf(field).trim() ? textOf(field) : '-');
  return {
    bankCode: textOf(body.checkBankInstitutionCode),
    bankName: textOf(body.requestedCheckBank),
    checkAmount: shown(body.checkTotal),
    maturityDate: shown(body.checkDelayDate),
    checkNumber: shown(body.requestedCheckNo),
    checkRegistrationInfo: shown(body.checkSaveDate),
    companyAuthorities: body.showCompanyAuthorizedList === false ? [] : listOf(body.companyAuthorizedList).map(textOf),
  };
}

function readPresented({ checkInfoSummary }: QrCheckReportBean) {
  const periods = checkInfoSummary ? listOf(checkInfoSummary).map(row => readPeriod(row, 'qrReport')) : undefined;
  const tenYears = periods?.find(({ name }) => name === 'Son 10 Yıl') ?? periods?.[0];
  return { periods, total: tenYears?.presented.count ?? '-' };
}

function readPostDated({ postDatedCheckInfo: info, kkckGeneralInfoBean: registered }: QrCheckReportBean) {
  const terms =
    info?.postDatedCheckList &&
    listOf(info.postDatedCheckList).map(({ term, numberOf, amount }) => ({
      term: textOf(term),
      ...tallyOf(numberOf, amount),
    }));
  const cheques: PostDatedCheques | undefined = info && { terms, totalAmount: textOf(info.totalAmount) };
  return {
    cheques,
    registered: registered && tallyOf(registered.checkCount, registered.checkAmount),
    total: totalCountOf(terms),
  };
}

function readDrawer(body: QrCheckReportBean) {
  return {
    /** Empty when none could be calculated. */
    index: textOf(body.checkPointSummary?.point).trim(),
    controls: CONTROLS.map(([title, field]) => ({ title, value: textOrDash(body.qrGeneralCheckInfo?.[field]) })),
    months: readMonthlySeries(body.montlyCheckAmountList),
    presented: readPresented(body),
    postDated: readPostDated(body),
  };
}

/** Throws on a report without its body, unless the report says that nothing is known of the drawer. */
export function readQrReport(report: ReportDetail) {
  const hasData = report.dataNotExists !== true;
  const body = hasData ? required(report.qrCheckReportBean) : (report.qrCheckReportBean ?? {});
  return {
    infoItems: getReportInfoItems(report),
    // A cheque that its bank does not know has no statuses.
    status: body.checkRequestResult === 'H' ? undefined : readReportStatus(body),
    notices: readNotices(report, body),
    cheque: readCheque(body),
    drawer: hasData ? readDrawer(body) : undefined,
  };
}
