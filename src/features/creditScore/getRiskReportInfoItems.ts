import type { ReportDetail } from './creditScoreTypes';

/**
 * The head of a company's report. Each label is a CMS key.
 * @public The commercial risk report's page will read it.
 */
export const getRiskReportInfoItems = (report?: ReportDetail) => [
  { label: 'financialreports.reportowner', value: report?.reportOwner },
  { label: 'financialreports.reportdate', value: report?.reportDate },
  { label: 'financialreports.referencenumber', value: report?.referenceNo },
  { label: 'common.taxuserid', value: report?.tcknVkn },
];
