import { NavigationContext } from '@react-navigation/native';
import { use } from 'react';

import { SKIP, useRead, type Read } from '@/components/screenHooks/useRead';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { setReport } from './creditScoreReportSection';
import { readReport } from './readReport';
import { reportService } from './reportService';
import type { ReportDetail } from './reportTypes';

interface ReportOptions {
  asksWithoutReference?: boolean;
  /** The reply that the report's own page has got will do. */
  cached?: boolean;
}

/** The report of a reference number, and no other: the section may still hold one about somebody else. */
export function useReport(referenceNo: string | undefined, options: ReportOptions = {}): Read<ReportDetail> {
  const { asksWithoutReference = false, cached } = options;
  const dispatch = useAppDispatch();
  const screen = use(NavigationContext);
  const held = useAppSelector(state => state.creditScoreReport.report);
  const read = useRead(
    reportService.endpoints.getReportRequestDetail,
    referenceNo || asksWithoutReference ? { referenceNo } : SKIP,
    readReport,
    {
      cached,
      // A page that has been opened over this one meanwhile draws the held report as its own.
      onReady: report => screen?.isFocused() !== false && dispatch(setReport({ report })),
    },
  );

  // A report that has just been bought is held already, and can be read even though it could not be loaded again.
  const hasFailed = read.kind === 'failed' || read.kind === 'refused' || read.kind === 'denied';
  return hasFailed && referenceNo && held?.referenceNo === referenceNo
    ? { kind: 'ready', value: held, reload: read.reload }
    : read;
}
