import { useState } from 'react';

import { useSheet } from '@/components/BottomSheet/useSheet';
import { useFocus } from '@/components/screenHooks/useFocus';
import { setReport } from '@/features/reports/creditScoreReportSection';
import { useReport } from '@/features/reports/useReport';
import { useReportPdf } from '@/features/reports/useReportPdf';
import { useAppStore } from '@/store/hooks';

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

  // The compass pages draw the held report, and a page that lay over this one may have put another in its place.
  useFocus(() => report && heldReport() !== report && store.dispatch(setReport({ report })));

  return { read, report, referenceNo, pdf, pdfErrorSheet };
}
