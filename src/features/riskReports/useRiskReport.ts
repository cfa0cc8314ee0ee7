import { useState } from 'react';

import { useSheet } from '@/components/BottomSheet/useSheet';
import { useFocus } from '@/components/screenHooks/useFocus';
import { IDLE } from '@/components/screenHooks/useRead';
import { setReport } from '@/features/reports/creditScoreReportSection';
import { useReport } from '@/features/reports/useReport';
import { useReportPdf } from '@/features/reports/useReportPdf';
import { useAppStore } from '@/store/hooks';

const NOTICE = 'Risk Raporunuz şu anda görüntülenemiyor. Lütfen daha sonra tekrar deneyiniz.';
export const WITHOUT_REPORT = { refused: NOTICE, failed: NOTICE };

/** The report of a page, and its PDF. Opened without a reference, the page keeps to the report that was held then. */
export function useRiskReport(kind: 'riskReport' | 'commercialRiskReport', givenReference: string | undefined) {
  const store = useAppStore();
  const heldReport = () => store.getState().creditScoreReport.report;
  const [heldReference] = useState(() => heldReport()?.referenceNo);
  const askedReference = givenReference || heldReference;
  const read = useReport(askedReference, { asksWithoutReference: kind === 'riskReport' });
  const report = read.value;
  const referenceNo = askedReference || report?.referenceNo;
  const pdfErrorSheet = useSheet();
  const pdf = useReportPdf({ kind, referenceNo, requestId: report?.requestId, onPdfShareError: pdfErrorSheet.open });

  // A page opened without a reference draws the held report, and one that lay over this may have put another in its place.
  useFocus(() => report && heldReport() !== report && store.dispatch(setReport({ report })));

  // Asked for no report in particular, the server has none to give, however often it is asked.
  return { read: !askedReference && read.kind === 'refused' ? IDLE : read, report, referenceNo, pdf, pdfErrorSheet };
}
