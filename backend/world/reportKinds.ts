/*
 * Maps a product id to the functions that make its report: an optional body and a PDF.
 * reportKindOf looks through REPORT_KINDS, and the caller then runs bodyOf and pdfOf of the kind
 * it gets.
 */
import type { ReportDetail } from '@/features/reports/reportTypes';

import { chequeReportPdf, qrChequeReportPdf } from '../pdf/chequeReportPdf';
import { riskReportPdf } from '../pdf/riskReportPdf';
import { scoreReportPdf } from '../pdf/scoreReportPdf';
import { chequeReportOf } from './chequeReport';
import type { Member } from './members';
import { productIdsOf } from './prices';
import { qrChequeReportOf } from './qrChequeReport';
import type { Report } from './reports';
import { riskReportOf } from './riskReport';

/** `subject` is the member whom the report is about. */
interface ReportKind {
  /**
   * Holds both ids of a variant, the one for oneself and the one for somebody else, so both are
   * made alike.
   */
  productIds: number[];
  /** What it adds to the head that all reports share. */
  bodyOf?: (subject: Member, report: Report) => ReportDetail;
  /** Base64. */
  pdfOf: (detail: ReportDetail, subject: Member, report: Report) => Promise<string>;
}

/**
 * Has no bodyOf, so a score report consists of the shared head alone. It is named because it also
 * serves as the fallback below.
 */
const SCORE: ReportKind = { productIds: productIdsOf('veltoraCreditScore'), pdfOf: scoreReportPdf };

const REPORT_KINDS: ReportKind[] = [
  SCORE,
  { productIds: productIdsOf('riskReport'), bodyOf: riskReportOf, pdfOf: riskReportPdf },
  { productIds: productIdsOf('checkReport'), bodyOf: chequeReportOf, pdfOf: chequeReportPdf },
  { productIds: productIdsOf('qrReport'), bodyOf: qrChequeReportOf, pdfOf: qrChequeReportPdf },
];

/**
 * An id that no kind lists gets SCORE, so callers need not handle undefined.
 */
export const reportKindOf = (productId: number) =>
  REPORT_KINDS.find(({ productIds }) => productIds.includes(productId)) ?? SCORE;
