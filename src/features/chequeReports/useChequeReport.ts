import { useSheet } from '@/components/BottomSheet/useSheet';
import { SKIP, useRead } from '@/components/screenHooks/useRead';
import { readReport } from '@/features/reports/readReport';
import type { ReportDetailResponse } from '@/features/reports/reportRequestTypes';
import { reportService } from '@/features/reports/reportService';
import type { ReportDetail } from '@/features/reports/reportTypes';
import { useReportPdf } from '@/features/reports/useReportPdf';

/** Either report on a drawer, with its PDF. Both count only under the reference that they were asked for. */
export function useChequeReport<Report>(referenceNo: string | undefined, reader: (report: ReportDetail) => Report) {
  const view = useRead(
    reportService.endpoints.getReportRequestDetail,
    referenceNo ? { referenceNo } : SKIP,
    (reply: ReportDetailResponse) => {
      const detail = readReport(reply);
      return { ...reader(detail), requestId: detail.requestId, isAboutMember: detail.productFeature === '1' };
    },
  );
  const pdfErrorSheet = useSheet();
  const pdf = useReportPdf({
    kind: 'chequeReport',
    referenceNo,
    requestId: view.value?.requestId,
    onPdfShareError: pdfErrorSheet.open,
  });

  return { view, pdf, pdfErrorSheet };
}

/** Says nothing of the drawer, good or bad. */
export const WITHOUT_REPORT = { failed: 'Rapor şu anda görüntülenemiyor.' };
