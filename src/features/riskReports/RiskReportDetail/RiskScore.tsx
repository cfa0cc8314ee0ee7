import { ScoreCard } from '@/features/creditScore/parts/ScoreCard';
import { scoredMonths } from '@/features/creditScore/scoreTrend';
import { Notice } from '@/features/reports/parts/Notice';
import type { ReportDetail } from '@/features/reports/reportTypes';
import { calculatePercentageFromScore } from '@/features/reports/scoreScale';

import { ScoreTrend } from './ScoreTrend';

/** The score with its trend, or the reason why none could be given. Without a score nobody is put into a zone. */
export function RiskScore({ report }: { report: ReportDetail }) {
  if (report.exclusionCode) return <Notice text={report.exclusionCodeExplanation} />;

  const { creditPoint, trendDataList: trend } = report.creditReportBean?.creditPointAreaBean ?? {};
  const score = Number(creditPoint);
  if (!score) return null;

  return (
    <ScoreCard
      score={score}
      written={creditPoint}
      percentage={calculatePercentageFromScore(score)}
      accordionContent={trend && scoredMonths(trend).length > 1 && <ScoreTrend trend={trend} />}
    />
  );
}
