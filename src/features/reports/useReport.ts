import { SKIP, useRead, type Read } from '@/components/screenHooks/useRead';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { setReport } from './creditScoreReportSection';
import { reportService, readReport } from './reportService';
import type { ReportDetail } from './reportTypes';

/** The report of a reference number, and no other: the section may still hold one about somebody else. */
export function useReport(referenceNo: string | undefined, { asksWithoutReference = false } = {}): Read<ReportDetail> {
  const dispatch = useAppDispatch();
  const held = useAppSelector(state => state.creditScoreReport.report);
  const read = useRead(
    reportService.endpoints.getReportRequestDetail,
    referenceNo || asksWithoutReference ? { referenceNo } : SKIP,
    readReport,
    {
      onReady: report => dispatch(setReport({ report })),
    },
  );

  // A report that has just been bought is held already, and can be read even though it could not be loaded again.
  const hasFailed = read.kind === 'failed' || read.kind === 'refused' || read.kind === 'denied';
  return hasFailed && referenceNo && held?.referenceNo === referenceNo
    ? { kind: 'ready', value: held, reload: read.reload }
    : read;
}
