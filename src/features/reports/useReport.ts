import { useEffect, useState } from 'react';

import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { setReport } from './creditScoreReportSection';
import { useLazyGetReportRequestDetailQuery } from './reportService';
import type { ReportDetail } from './reportTypes';

export type ReportView =
  | { kind: 'loading' }
  | { kind: 'none' }
  | { kind: 'failed'; retry: () => void }
  | { kind: 'ready'; report: ReportDetail };

/** The report of a reference number, and no other: the section may still hold one about somebody else. */
export function useReport(referenceNo: string | undefined): ReportView {
  const dispatch = useAppDispatch();
  const held = useAppSelector(state => state.creditScoreReport.report);
  const [getReportRequestDetail] = useLazyGetReportRequestDetailQuery();
  const [answer, setAnswer] = useState<{ referenceNo: string; report?: ReportDetail }>();
  const isAnswered = answer !== undefined && answer.referenceNo === referenceNo;

  useEffect(() => {
    if (!referenceNo || isAnswered) return;
    let isCurrent = true;
    void getReportRequestDetail({ referenceNo }).then(({ data, isError }) => {
      if (!isCurrent) return;
      const report = isError ? undefined : data?.reportDetail;
      if (report) dispatch(setReport({ report }));
      setAnswer({ referenceNo, report });
    });
    return () => {
      isCurrent = false;
    };
  }, [referenceNo, isAnswered, getReportRequestDetail, dispatch]);

  if (!referenceNo) return { kind: 'none' };
  if (!isAnswered) return { kind: 'loading' };
  // A report that has just been bought is held already, and can be read even though it could not be loaded again.
  const report = answer.report ?? (held?.referenceNo === referenceNo ? held : undefined);
  return report ? { kind: 'ready', report } : { kind: 'failed', retry: () => setAnswer(undefined) };
}
