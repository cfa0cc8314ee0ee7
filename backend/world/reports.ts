/*
 * Makes the reports that members own, adds one for each purchase and turns a stored report into
 * the detail and the PDF. Members start with what the part registered at the end gives them. A
 * purchase continues the trend of the member whom the report is about but is stored with the
 * buyer, and detail and PDF likewise describe that member, or the buyer when there is no other.
 */
import dayjs from 'dayjs';

import { trendEndingAt } from '@/features/creditScore/scoreTrend';
import { FIXED_SCORE_BANDS } from '@/features/creditScore/scoreZones';
import type { ReportDetail } from '@/features/reports/reportTypes';
import { MAX_CREDIT_POINT } from '@/features/reports/scoreScale';

import { fullName, maskTckn, type Member } from './members';
import { addMemberPart } from './parts';
import { reportKindOf } from './reportKinds';

export const RISK_REPORT = 3;
export const CHEQUE_REPORT = 7;
export const CREDIT_SCORE = 9;

/** A report that a member has bought. */
export interface Report {
  referenceNo: string;
  requestId: number;
  productId: number;
  createdAt: Date;
  /** One for each month; the last is the report's own. */
  scores: number[];
  /** Why no score could be given. */
  exclusion?: string;
  /** The other member whom it is about. */
  about?: Member;
}

/**
 * Seven months, one more than a trend holds, so that two sample reports a month apart agree: the
 * older ends at 1509, the newer has 1509 and then 1562.
 */
const SAMPLE_SCORES = [1392, 1418, 1463, 1441, 1486, 1509, 1562];
/** Of somebody who has had no credit for years. */
const THIN_FILE_SCORES = [1104, 1104, 1110, 1110, 1115, 1115];
const MONTHS_IN_A_TREND = 6;
const RISE_OF_A_NEW_SCORE = 17;

export const daysAgo = (days: number) => dayjs().subtract(days, 'day').hour(14).minute(32).toDate();

/**
 * `fields` is spread last, so what is given replaces the default. `requestId` is read beforehand
 * because the default `referenceNo` is built from it.
 */
export function aReport(fields: Partial<Report> = {}): Report {
  const { requestId = 48_215_730 } = fields;
  return {
    referenceNo: `VL${requestId}`,
    requestId,
    productId: CREDIT_SCORE,
    createdAt: daysAgo(9),
    scores: SAMPLE_SCORES.slice(-MONTHS_IN_A_TREND),
    ...fields,
  };
}

function sampleReports() {
  const latest = aReport();
  const createdAt = dayjs(latest.createdAt).subtract(1, 'month').toDate();
  return [
    aReport({ requestId: 47_906_114, productId: RISK_REPORT, createdAt, scores: SAMPLE_SCORES.slice(0, -1) }),
    latest,
  ];
}

/** The member's newest report of a product, or the newest that holds their own score. */
export const newestReport = ({ reports }: Member, productId?: number) =>
  reports.findLast(report =>
    (productId === undefined ? [RISK_REPORT, CREDIT_SCORE] : [productId]).includes(report.productId),
  );

export const scoreOf = ({ scores }: Report) => scores.at(-1) ?? 0;

/** "M*** A****" */
export const maskedName = (name: string) => name.replace(/(?<=\S)\S/g, '*');

/**
 * Starts at the highest number among the ready-made reports, so the first purchase gets 48215731.
 * All worlds in one process share the counter.
 */
let lastRequestId = aReport().requestId;

/** What a purchase does: the score has risen a little since the last report, and the trend reaches this month. */
export function addReport(member: Member, productId: number, subject: Pick<Report, 'about' | 'scanned'> = {}): Report {
  const owner = subject.about ?? member;
  const newest = newestReport(owner);
  // An owner whose newest report has no scores, such as a demo company, starts from
  // `unreportedScores`, dated now so that no months need filling.
  const last = newest?.scores.length ? newest : aReport({ scores: owner.unreportedScores, createdAt: new Date() });
  const monthsSince = dayjs().startOf('month').diff(dayjs(last.createdAt).startOf('month'), 'month');
  // Skipped months repeat the last score; the slice then keeps five and drops the newest, whose
  // place the new score takes. After 1418 … 1509, 1562, a purchase in the same month gives 1418 …
  // 1509, 1579, and one in the next month 1463 … 1562, 1579.
  const earlierScores = [...last.scores, ...Array<number>(monthsSince).fill(scoreOf(last))].slice(
    -MONTHS_IN_A_TREND,
    -1,
  );
  const report = aReport({
    ...subject,
    requestId: ++lastRequestId,
    productId,
    createdAt: new Date(),
    scores: [...earlierScores, Math.min(scoreOf(last) + RISE_OF_A_NEW_SCORE, MAX_CREDIT_POINT)],
  });
  // Appending keeps the list oldest first, which `newestReport` relies on when it searches from
  // the end.
  member.reports.push(report);
  return report;
}

/**
 * The body of the product's kind is spread last, so it can replace the common fields, even with
 * undefined. Another person's name is masked, while a company's name is given whole.
 */
export function reportDetailOf(buyer: Member, report: Report): ReportDetail {
  const { referenceNo, requestId, productId, createdAt, scores, exclusion, about } = report;
  const member = about ?? buyer;
  const name = fullName(member);
  return {
    referenceNo,
    requestId,
    productId,
    productFeature: about ? '2' : '1',
    productFeatureExplanation: about ? 'Diğer Kişi' : 'Şahsi',
    individual: !member.company,
    masked: Boolean(about),
    reportOwner: member.company?.name ?? (about ? maskedName(name) : name),
    reportDate: dayjs(createdAt).format('DD.MM.YYYY'),
    tcknVkn: member.company?.vkn ?? maskTckn(member.tckn),
    exclusionCode: exclusion ? '1' : '',
    exclusionCodeExplanation: exclusion,
    creditReportBean: {
      creditPointAreaBean: {
        creditPoint: String(scoreOf(report)),
        trendDataList: trendEndingAt(createdAt, scores),
        graphicPropertyList: FIXED_SCORE_BANDS,
      },
    },
    ...reportKindOf(productId).bodyOf?.(member, report),
  };
}

export const reportPdfOf = (buyer: Member, report: Report) =>
  reportKindOf(report.productId).pdfOf(reportDetailOf(buyer, report), report.about ?? buyer, report);

declare module './members' {
  interface Member {
    /** Oldest first. */
    reports: Report[];
    /** Where the trend of a first report starts from. */
    unreportedScores: number[];
  }
}

const companyReports = () => [
  aReport({ requestId: 48_031_967, productId: CHEQUE_REPORT, createdAt: daysAgo(16), scores: [] }),
  aReport({ requestId: 48_102_457, productId: RISK_REPORT, createdAt: daysAgo(12), scores: [] }),
];

addMemberPart(({ kind, isDemo }) => ({
  unreportedScores: kind === 'applicant' ? THIN_FILE_SCORES : SAMPLE_SCORES,
  reports: kind === 'person' ? sampleReports() : kind === 'company' && isDemo ? companyReports() : [],
}));
