import type { ScoreRange } from '@/features/reports/reportTypes';

const USUAL_SCALE_END = 1000;

export const scaleEndOf = (ranges: ScoreRange[]) => ranges.at(-1)?.max ?? USUAL_SCALE_END;

/** An index that is no number leaves the gauge empty. */
export const gaugePercentageOf = (index: string, scaleEnd: number) =>
  (parseFloat(index) * 100) / (Number(scaleEnd) || USUAL_SCALE_END) || 0;

export function performanceKeyOf(index: string) {
  const whole = parseInt(index, 10);
  // Nothing is said of the drawer, least of all the best, on an index that cannot be read.
  if (Number.isNaN(whole)) return '';
  if (whole === 0) return 'homepage.checkpaymentperformance.0';
  if (whole >= 1 && whole <= 500) return 'homepage.checkpaymentperformance.1-500';
  if (whole >= 501 && whole <= 999) return 'homepage.checkpaymentperformance.501-999';
  return 'homepage.checkpaymentperformance.1000';
}

export function rangeTextOf({ min, max }: Partial<ScoreRange> = {}) {
  if (min == null || max == null) return '';
  return min === max ? `${max}` : `${min} - ${max}`;
}
