/*
 * Builds the report on a QR-coded cheque from the scanned leaf and the record of its drawer.
 * scannedLeafOf captures the leaf and its registration for a report to carry as `scanned`;
 * qrChequeReportOf later combines that with the drawer's record and legal status as of the
 * report's creation. The cheque's own details come from chequeOf, and the drawer's history from
 * historyOf and controlsOf, which are used only when a record exists.
 */
import { MONTH_ABBREVIATIONS } from '@/features/chequeReports/monthlySeries';
import type { MonthlyCheckAmount, QrCheckReportBean } from '@/features/reports/chequeReportTypes';
import type { ReportDetail } from '@/features/reports/reportTypes';
import { formatCurrencyInput } from '@/services/format';

import {
  averageOf,
  bankNamesOf,
  byOutcome,
  countOf,
  dayOf,
  lirasOf,
  openCountOf,
  periodOf,
  sumOf,
  termsOf,
} from './chequeFigures';
import { CHEQUES, type ChequeLeaf } from './chequeLeaves';
import { CURRENCIES, findLeaf, type ChequeRegistration } from './chequeRegistrations';
import { legalStatusOf, recordOf, type DrawerRecord } from './drawers';
import { identityOf, maskTckn, type Member } from './members';
import type { Report } from './reports';
import { timeOf } from './timeOf';
import type { World } from './world';

/** A leaf as it stood when its report was bought. */
export interface ScannedLeaf {
  leaf: ChequeLeaf;
  /**
   * Absent when nobody had registered the cheque by the time of the scan.
   */
  registration?: Pick<ChequeRegistration, 'terms' | 'registeredAt'>;
}

/**
 * Gives undefined when the content leads to no leaf. Registrations are matched by the leaf's order
 * number, and only the terms and the time are kept, so one made after the scan does not appear in
 * the result.
 */
export function scannedLeafOf(world: World, qrContent: string | undefined): ScannedLeaf | undefined {
  const leaf = findLeaf(world, qrContent);
  const registration = world.chequeRegistrations.find(it => it.leaf.orderNo === leaf?.orderNo);
  return (
    leaf && {
      leaf,
      registration: registration && { terms: registration.terms, registeredAt: registration.registeredAt },
    }
  );
}

/**
 * Listed after the signatory for every drawer that is a company.
 */
const OTHER_OFFICIALS = ['Elif Sarıkaya', 'Oğuz Demirtaş'];

function chequeOf({ leaf, registration }: ScannedLeaf): QrCheckReportBean {
  const { company } = leaf.drawer;
  // A currency that CURRENCIES does not hold falls back to TRY, which the total shows as TL.
  const currency = CURRENCIES[registration?.terms.currency ?? '']?.code ?? 'TRY';
  // The terms hold the amount with a decimal point, and the formatter is given a comma: 1250.50
  // goes in as 1250,50. Without a registration this stays undefined, and so does checkTotal.
  const amount = registration && formatCurrencyInput(registration.terms.amount.replace('.', ','), true);
  return {
    checkRequestResult: 'E',
    checkBankInstitutionCode: leaf.bank.code,
    requestedCheckBank: leaf.bank.name,
    requestedCheckNo: leaf.orderNo,
    // Only a holder who has registered the cheque has told these.
    checkTotal: amount && `${amount} ${currency === 'TRY' ? 'TL' : currency}`,
    checkDelayDate: registration?.terms.dueDate,
    checkSaveDate: registration && timeOf(registration.registeredAt),
    showCompanyAuthorizedList: Boolean(company),
    companyAuthorizedList: company && [company.signatory.name, ...OTHER_OFFICIALS],
  };
}

/**
 * Covers twelve months, from five before the record's `today` to six after it. For a `today` in
 * March 2025 that is October 2024 to September 2025.
 */
const monthsOf = ({ cheques, today, rush }: DrawerRecord): MonthlyCheckAmount[] =>
  Array.from({ length: 12 }, (_, index) => {
    const month = today.startOf('month').add(index - 5, 'month');
    return {
      term: `${MONTH_ABBREVIATIONS[month.month()]} ${month.format('YY')}`,
      total: countOf(cheques.filter(({ dueOn }) => dueOn.isSame(month, 'month'))),
      warning: index - 5 === rush ? 'Y' : 'N',
    };
  });

/**
 * Relies on byOutcome giving each list oldest first, as the first and last entries are read as the
 * earliest and latest cheque.
 */
function controlsOf(record: DrawerRecord) {
  const { presented, dishonoured, paid } = byOutcome(record.cheques);
  // Undefined when no cheque was dishonoured, which also leaves numberOfpaidCheck undefined.
  // Otherwise only paid cheques due after this one count: with it due on 10 March, those paid for
  // 20 March and 5 April count and one for 1 February does not.
  const lastDishonoured = dishonoured.at(-1);
  return {
    firstCheckSubmitDate: dayOf(presented[0]),
    lastCheckSubmitDate: dayOf(presented.at(-1)),
    averageOfCheckAmount: averageOf(record.cheques),
    dateOfLastPaidCheck: dayOf(paid.at(-1)),
    numberOfBank: bankNamesOf(record.cheques).length,
    numOfOpenCheck: openCountOf(record),
    lastCheckSubmitDateInLast5Year: dayOf(lastDishonoured),
    numberOfpaidCheck: lastDishonoured && countOf(paid.filter(({ dueOn }) => dueOn.isAfter(lastDishonoured.dueOn))),
  };
}

function historyOf(record: DrawerRecord): QrCheckReportBean {
  const { postDated } = byOutcome(record.cheques);
  // Every third post-dated cheque stands as registered, starting with the first: of seven, those
  // at index 0, 3 and 6.
  const registered = postDated.filter((_, index) => index % 3 === 0);
  const firstMonths = [1, 2, 3, 4, 5].map((month): [string, number] => [`${month}. Ay`, month]);
  return {
    checkPointSummary: { point: record.indexes.at(-1) },
    checkInfoSummary: [periodOf(record, 'Son 12 Ay', 12), periodOf(record, 'Son 10 Yıl', 120)],
    montlyCheckAmountList: monthsOf(record),
    postDatedCheckInfo: {
      totalAmount: sumOf(postDated),
      postDatedCheckList: termsOf(record, [...firstMonths, ['6 - 12 Ay', 12], ['12 Aydan Uzun', Infinity]]),
    },
    kkckGeneralInfoBean: { checkCount: countOf(registered), checkAmount: lirasOf(registered) },
  };
}

/** A QR-coded cheque report is about the cheque's drawer, who need not be a member. */
export function qrChequeReportOf(buyer: Member, report: Report): ReportDetail {
  // A report without a scanned leaf falls back to the sample company cheque, with no registration.
  const { createdAt, scanned = { leaf: CHEQUES.company } } = report;
  const { drawer } = scanned.leaf;
  // May be missing for a drawer. The report then says that no data exists, but still carries the
  // cheque's details and legal status.
  const record = recordOf(drawer, createdAt);
  // The decisions are split off because they sit beside qrGeneralCheckInfo in the result, not
  // inside it.
  const { uyapDecisionList, ...status } = legalStatusOf(scanned.leaf, createdAt);
  const isOwn = drawer.id === identityOf(buyer);

  return {
    creditReportBean: undefined,
    productFeature: isOwn ? '1' : '2',
    productFeatureExplanation: isOwn ? 'Şahsi' : 'Diğer Kişi',
    individual: !drawer.company,
    reportOwner: drawer.name,
    tcknVkn: drawer.company ? drawer.id : maskTckn(drawer.id),
    dataNotExists: !record,
    dataExistenceMessage: record
      ? ''
      : 'Rapor tarihi itibarıyla keşideciye ait bildirilmiş bir çek bilgisi bulunmamaktadır.',
    qrCheckReportBean: {
      ...chequeOf(scanned),
      ...(record && historyOf(record)),
      qrGeneralCheckInfo: { ...status, ...(record && controlsOf(record)) },
      uyapDecisionList,
    },
  };
}

declare module './reports' {
  // Merges the field into Report from here, so reports of other kinds simply lack it.
  interface Report {
    /** The cheque whose drawer it is about. */
    scanned?: ScannedLeaf;
  }
}
