import { Notice } from '@/features/reports/parts/Notice';
import type { ReportDetail } from '@/features/reports/reportTypes';

import { ScoreCard } from '../parts/ScoreCard';
import { calculatePercentage, FIXED_SCORE_BANDS } from '../scoreZones';

/** The score on its gauge, or the reason why none could be given. Without a score nobody is put into a zone. */
export function ScoreBlock({ report }: { report: ReportDetail }) {
  if (report.exclusionCode) return <Notice text={report.exclusionCodeExplanation} />;

  const score = Number(report.creditReportBean?.creditPointAreaBean?.creditPoint);
  if (!score) return null;
  return <ScoreCard score={score} percentage={calculatePercentage(score, FIXED_SCORE_BANDS)} />;
}
