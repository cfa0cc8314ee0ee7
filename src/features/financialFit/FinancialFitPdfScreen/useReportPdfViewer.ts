/*
 * Asks for a report's PDF in the member's name and passes the content on to be shown from a file.
 */
import { useShowPdf } from '@/components/PdfViewer/useShowPdf';
import { useRead, SKIP } from '@/components/screenHooks/useRead';
import { readFinancialFitPdf, reportService } from '@/features/reports/reportService';
import { useAppSelector } from '@/store/hooks';

import type { FinancialFitPdfParams } from '../financialFitRoutes';

export function useReportPdfViewer({ referenceNo, talepId }: FinancialFitPdfParams = {}) {
  // `||` and not `??`, since an empty tax number must fall back to the identity number too.
  const requester = useAppSelector(({ auth }) => auth.accountInfo.vkn || auth.accountInfo.tckn);
  // The file is named after the number, so that no text of the server's becomes part of a path.
  const requestId = Number(talepId ?? Number.NaN);
  // "0123" counts as 123; "../x" or an absent id becomes NaN, and no request is sent.
  const isNamed = Boolean(referenceNo) && Number.isFinite(requestId);

  const content = useRead(
    reportService.endpoints.viewPdf,
    referenceNo && isNamed && requester
      ? { raporReferansNo: referenceNo, talepId: requestId, talepEdenKimlikNo: requester }
      : SKIP,
    readFinancialFitPdf,
  );
  const pdf = useShowPdf({ data: content.value, fileName: `fit_report_${requestId}.pdf` });

  return { content, pdf, lacksIdentity: isNamed && !requester };
}
