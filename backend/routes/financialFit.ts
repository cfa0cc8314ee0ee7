/*
 * Handles the check that precedes a fit report and the delivery of its PDF. A full check that
 * passes also creates the report in member.fitReports, where the PDF call later finds it by
 * reference number and request id together. A declined check is still an accepted envelope, with
 * islemSonuc '0' and a code.
 */
import type { FinancialFitCheckRequest, FinancialFitCheckResponse } from '@/features/financialFit/financialFitService';
import type { FinancialFitPdfRequest, FinancialFitPdfResponse } from '@/features/reports/reportRequestTypes';
import { dayjs } from '@/services/calendar';
import { Endpoints } from '@/services/endpoints';

import type { Api } from '../api';
import { accepted, NO_SUCH_REPORT } from '../envelope';
import { fitReportPdf } from '../pdf/fitReportPdf';
import { aFitReport } from '../world/fitReports';
import { identityOf } from '../world/members';
import { productsOf } from '../world/riskReport';

const ALLOWED = { ...accepted, islemSonuc: '1', messageList: [] };
const declined = (hataKodu: string) => ({ ...accepted, islemSonuc: '0', messageList: [{ hataKodu }] });

export function financialFitRoutes(api: Api) {
  api.member<FinancialFitCheckRequest, FinancialFitCheckResponse>(
    Endpoints.Discover.RequestCheckService,
    ({ body, member }) => {
      const hasOneOfToday = member.fitReports.some(({ createdAt }) => dayjs().isSame(createdAt, 'day'));
      // Returns in both cases, so a request that only checks never adds a report.
      if (body.sadeceTalepKontroluYap) return hasOneOfToday ? declined('YZE039') : ALLOWED;
      if (productsOf(member.finances).length === 0) return declined('YZE019');
      member.fitReports.push(aFitReport());
      return ALLOWED;
    },
  );

  api.member<FinancialFitPdfRequest, FinancialFitPdfResponse>(Endpoints.Report.Pdf, async ({ body, member }) => {
    const report = member.fitReports.find(
      own => own.referenceNo === body.raporReferansNo && own.requestId === body.talepId,
    );
    // The identity number in the request must be the member's own, even when the report was found.
    if (!report || body.talepEdenKimlikNo !== identityOf(member)) return NO_SUCH_REPORT;
    const base64 = await fitReportPdf(member, report);
    // Breaks the base64 text after every full 76 characters: 200 characters get breaks after 76
    // and 152, and the last 48 get none.
    return { ...accepted, raporPdfIcerik: base64.replace(/.{76}/g, '$&\r\n') };
  });
}
