/*
 * Checks how a report's reply is read, for the limit rows and for the score trend. Each test sends
 * a bare report through the reader and compares one list.
 */
import { readReport } from './readReport';
import type { ReportDetail } from './reportTypes';

const read = (report: object) => readReport({ reportDetail: report as ReportDetail });

it("writes a bank's amounts as text when they come as numbers, and leaves an absent one absent", () => {
  const limitRiskList = [{ cashLimit: 1234.5, cashRisk: '7 TL', totalLimit: null, generalRevisedDate: 2027 }];
  // toEqual passes over undefined keys, so a null totalLimit and the amounts the row never had
  // both count as absent.
  expect(read({ riskReportBean: { limitRiskList } }).riskReportBean?.limitRiskList).toEqual([
    { cashLimit: '1.234,50 TL', cashRisk: '7 TL', generalRevisedDate: '2027' },
  ]);
});

it('leaves a score without its month or year out of the trend', () => {
  const dated = { year: '2026', month: '03', score: 1400 };
  // The missing year gives NaN and the null month 0, so both points drop out, while '03' gives 3
  // and stays.
  const trendDataList = [{ month: 1, score: 1380 }, { year: 2026, month: null, score: 1390 }, dated];
  const report = read({ creditReportBean: { creditPointAreaBean: { trendDataList } } });
  expect(report.creditReportBean?.creditPointAreaBean?.trendDataList).toEqual([dated]);
});
