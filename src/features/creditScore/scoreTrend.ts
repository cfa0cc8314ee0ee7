import type { CreditScoreTrendPoint, Numeric } from '@/features/reports/reportTypes';
import { MONTH_NAMES } from '@/services/format/dates';

export interface ScoreChartPoint {
  yil: number;
  /** The month's Turkish name. */
  ay: string;
  score: number;
}

export interface ScoreChange {
  /** Never negative. */
  value: number;
  isIncreasing: boolean;
}

type Scores = readonly { score: Numeric }[] | null | undefined;

const LEAST_POINTS_FOR_A_PERCENTAGE = 6;

const getMonthName = (month: Numeric) => MONTH_NAMES[parseInt(String(month), 10) - 1] ?? 'Bilinmiyor';

export function transformTrendDataToChart(trend?: CreditScoreTrendPoint[] | null): ScoreChartPoint[] {
  if (!Array.isArray(trend)) return [];
  return trend.map(({ year, month, score }) => ({
    yil: parseInt(String(year), 10),
    ay: getMonthName(month),
    score: Number(score) || 0,
  }));
}

/** The change between the last two points, in points. */
export function calculateMonthlyChange(points: Scores): ScoreChange {
  const change = Number(points?.at(-1)?.score) - Number(points?.at(-2)?.score) || 0;
  return { value: Math.abs(change), isIncreasing: change > 0 };
}

/** The change from the first point to the last, in whole per cent. */
export function monthlyChangeCalculation(points: Scores): ScoreChange | undefined {
  const first = Number(points?.[0]?.score);
  if (!points || !first || points.length < LEAST_POINTS_FOR_A_PERCENTAGE) return undefined;
  const change = Number(points.at(-1)?.score) - first;
  return { value: Math.abs(Math.round((change / first) * 100)), isIncreasing: change > 0 };
}

/** Pairs the scores with the latest months, the month of `today` last. */
export function trendEndingAt(today: Date, scores: readonly number[]): CreditScoreTrendPoint[] {
  return scores.map((score, index) => {
    const date = new Date(today.getFullYear(), today.getMonth() - (scores.length - 1 - index));
    return { year: date.getFullYear(), month: date.getMonth() + 1, score };
  });
}

/** The point of today's month, or else the first. */
export function getCurrentMonthIndex(points: readonly ScoreChartPoint[], today: Date) {
  const isCurrent = ({ ay, yil }: ScoreChartPoint) =>
    ay === MONTH_NAMES[today.getMonth()] && yil === today.getFullYear();
  return Math.max(0, points.findIndex(isCurrent));
}
