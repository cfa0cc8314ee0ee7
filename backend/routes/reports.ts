/*
 * Answers for a member's credit note, for the details of one report and for its PDF. Each route
 * looks among the reports of the member that api.member hands it. The credit note is built from
 * the newest report, while the two PDF routes share findReport and render the document on request.
 */
import dayjs from 'dayjs';

import { monthlyChangeCalculation } from '@/features/creditScore/scoreTrend';
import { calculatePercentage, FIXED_SCORE_BANDS, getScoreZone } from '@/features/creditScore/scoreZones';
import type { DashboardCreditNoteResponse } from '@/features/dashboard/dashboardTypes';
import type * as Wire from '@/features/reports/reportRequestTypes';
import { Endpoints } from '@/services/endpoints';

import type { Api } from '../api';
import { accepted, NO_SUCH_REPORT } from '../envelope';
import { identityOf } from '../world/members';
import { newestReport, reportDetailOf, reportPdfOf, scoreOf, type Report } from '../world/reports';

/**
 * Both numbers must fit the same report. A right reference number with another request number
 * gives undefined, which the PDF routes answer with NO_SUCH_REPORT.
 */
const findReport = ({ reports }: { reports: Report[] }, { referansNo, talepId }: Wire.PdfRequest) =>
  reports.find(own => own.referenceNo === referansNo && own.requestId === talepId);

function creditNoteOf(report: Report): DashboardCreditNoteResponse {
  const skor = scoreOf(report);
  // The change comes as a size and a direction, but the response wants one signed string: a value
  // of 5 that is not increasing becomes '-5'. An absent change passes through as it is.
  const change = monthlyChangeCalculation(report.scores.map(score => ({ score })));
  return {
    krediNotuGosterilecekMi: true,
    uretimTarihi: dayjs(report.createdAt).format('DD.MM.YYYY'),
    skor,
    altiAylikDegisimYuzdesi: change && String(change.isIncreasing ? change.value : -change.value),
    mobilComponentBarYuzdesi: Math.round(calculatePercentage(skor, FIXED_SCORE_BANDS)),
    krediNotuBolgesi: getScoreZone(skor).code,
    detayGosterim: true,
    skorAralikBeanList: FIXED_SCORE_BANDS,
  };
}

export function reportRoutes(api: Api) {
  api.member<void, DashboardCreditNoteResponse>(Endpoints.Dashboard.GetCreditNote, ({ member }) => {
    const report = newestReport(member);
    // A score of 0 counts as no score, so such a report hides the note just as a missing report
    // does.
    return { ...accepted, ...(report && scoreOf(report) ? creditNoteOf(report) : { krediNotuGosterilecekMi: false }) };
  });

  api.member<Wire.ReportDetailRequest, Wire.ReportDetailResponse>(
    Endpoints.Report.RequestDetail,
    ({ body, member }) => {
      const report = member.reports.find(({ referenceNo }) => referenceNo === body.referenceNo);
      return report ? { ...accepted, reportDetail: reportDetailOf(member, report) } : NO_SUCH_REPORT;
    },
  );

  api.member<Wire.PdfRequest, Wire.PdfResponse>(Endpoints.Report.PdfContent, async ({ body, member }) => {
    const report = findReport(member, body);
    if (!report) return NO_SUCH_REPORT;
    return { ...accepted, islemSonucu: '1', pdfIcerik: await reportPdfOf(member, report) };
  });

  api.member<Wire.PdfRequest, Wire.ShareReportResponse>(Endpoints.Report.ShareReport, async ({ body, member }) => {
    const report = findReport(member, body);
    // The identity number in the body must be the member's own; a mismatch gets the same answer as
    // an unknown report.
    if (!report || body.talepEdenKimlikNo !== identityOf(member)) return NO_SUCH_REPORT;
    return { ...accepted, pdfIcerik: await reportPdfOf(member, report) };
  });
}
