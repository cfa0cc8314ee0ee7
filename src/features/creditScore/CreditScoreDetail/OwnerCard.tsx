/*
 * Lists a report's owner, reference, date and identity number as label and value pairs.
 */
import { ReportInfoList } from '@/features/reports/reportPage/ReportInfoList';
import type { ReportDetail } from '@/features/reports/reportTypes';

import { CREDIT_SCORE_DETAIL_STRINGS as STRINGS } from '../creditScoreStrings';

export function OwnerCard({ report }: { report: ReportDetail }) {
  // The values are passed on as they are, so a missing one is left to ReportInfoList to deal with.
  const items = [
    { label: STRINGS.REPORT_OWNER, value: report.reportOwner },
    { label: STRINGS.REFERENCE_NO, value: report.referenceNo },
    { label: STRINGS.REPORT_DATE_PREFIX, value: report.reportDate },
    { label: STRINGS.TCKN, value: report.tcknVkn },
  ];

  return <ReportInfoList items={items} lines={3} />;
}
