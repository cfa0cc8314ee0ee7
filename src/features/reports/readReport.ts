import { listOf, required, textOf } from '@/services/api/replyFields';
import { formatExactLiras } from '@/services/format';

import type { ReportDetailResponse } from './reportRequestTypes';
import type { ReportDetail } from './reportTypes';
import type { LimitRiskEntry } from './riskReportTypes';

/** A bare number is written as the server writes the others: a point in it would be taken for a thousands mark. */
const amountOf = (amount?: string | number) =>
  typeof amount === 'number' ? formatExactLiras(amount) : textOf(amount) || undefined;

/** The limits pages sort and reckon with these amounts. */
const readLimitRow = (row: LimitRiskEntry): LimitRiskEntry => ({
  ...row,
  generalRevisedDate: textOf(row.generalRevisedDate),
  totalLimit: amountOf(row.totalLimit),
  totalRisk: amountOf(row.totalRisk),
  cashLimit: amountOf(row.cashLimit),
  cashRisk: amountOf(row.cashRisk),
  nonCashLimit: amountOf(row.nonCashLimit),
  nonCashRisk: amountOf(row.nonCashRisk),
  totalOverdueAmount: amountOf(row.totalOverdueAmount),
  groupLimit: amountOf(row.groupLimit),
  groupRisk: amountOf(row.groupRisk),
});

function withLimitRows(report: ReportDetail): ReportDetail {
  const { riskReportBean: bean } = report;
  if (!bean?.limitRiskList) return report;
  return { ...report, riskReportBean: { ...bean, limitRiskList: listOf(bean.limitRiskList).map(readLimitRow) } };
}

/** A score without its month has no place in the trend. */
function withDatedTrend(report: ReportDetail): ReportDetail {
  const area = report.creditReportBean?.creditPointAreaBean;
  if (!Array.isArray(area?.trendDataList)) return report;
  const trendDataList = area.trendDataList.filter(({ year, month }) => Number(year) && Number(month));
  return { ...report, creditReportBean: { creditPointAreaBean: { ...area, trendDataList } } };
}

export const readReport = (reply: ReportDetailResponse) => withDatedTrend(withLimitRows(required(reply.reportDetail)));
