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

/** A month without a score comes as 0, or without the figure. Nobody's score has fallen to zero. */
const scoreOf = (point?: { score: Numeric }) => Number(point?.score) || NaN;

/** The months that can be drawn. */
export const scoredMonths = (trend?: CreditScoreTrendPoint[] | null) =>
  Array.isArray(trend) ? trend.filter(scoreOf) : [];

export const transformTrendDataToChart = (trend?: CreditScoreTrendPoint[] | null): ScoreChartPoint[] =>
  scoredMonths(trend).map(({ year, month, score }) => ({
    yil: parseInt(String(year), 10),
    ay: getMonthName(month),
    score: Number(score),
  }));

/** The change between the last two months, in points; none when either has no score. */
export function calculateMonthlyChange(points: Scores): ScoreChange {
  const change = scoreOf(points?.at(-1)) - scoreOf(points?.at(-2)) || 0;
  return { value: Math.abs(change), isIncreasing: change > 0 };
}

/** The change from the first point to the last, in whole per cent. */
export function monthlyChangeCalculation(points: Scores): ScoreChange | undefined {
  const first = scoreOf(points?.[0]);
  const change = scoreOf(points?.at(-1)) - first;
  if (!points || Number.isNaN(change) || points.length < LEAST_POINTS_FOR_A_PERCENTAGE) return undefined;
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
