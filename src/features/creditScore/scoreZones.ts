import type { Numeric, ScoreRange } from '@/features/reports/reportTypes';
import { MAX_CREDIT_POINT, SCORE_ZONES } from '@/features/reports/scoreScale';

import type { CreditScoreState } from './creditScoreSection';

export type ZoneKey = (typeof SCORE_ZONES)[number]['key'];

export const FIXED_SCORE_BANDS: ScoreRange[] = SCORE_ZONES.map(({ min, max }) => ({ min, max }));

/** The zones' short labels, in the same order. */
export const CREDIT_SCORE_ZONE_LABELS = ['Riskli', 'Gelişmeye Açık', 'Dengeli', 'Güvenli Bölge', 'Zirve'];

const SCORE_ZONE_CONFIG = { ZONE_COUNT: 5, PERCENTAGE_PER_ZONE: 20, MIN_PERCENTAGE: 0, MAX_PERCENTAGE: 100 };

type Score = Numeric | null | undefined;

/** The zone key of the server's zone code. */
export const creditNoteStatusLabelGenerator = (code: unknown) => SCORE_ZONES.find(zone => zone.code === code)?.key;

/** The zone by the fixed thresholds: the scale is open at its top, and what fits no zone is in the lowest. */
export function getScoreZone(score: Score) {
  const value = Math.min(Number(score), MAX_CREDIT_POINT);
  return SCORE_ZONES.find(({ min, max }) => min <= value && value <= max) ?? SCORE_ZONES[0];
}

export const getScoreTitle = (score: Score) => getScoreZone(score).key;

/** The CMS key of the zone's advice. */
export const getScoreText = (score: Score) => `${getScoreTitle(score)}.text`;

/** `rank` counts from the lowest range; `position` runs from 0 to 1 within the range. */
function placeAmong(ranges: readonly ScoreRange[] | undefined, score: Score) {
  const value = Number(score);
  const range = ranges?.find(({ min, max }) => min <= value && value <= max);
  if (!value || !ranges || !range) return undefined;
  return {
    rank: ranges.filter(({ min }) => min < range.min).length,
    position: (value - range.min) / (range.max - range.min) || 0,
  };
}

/** The place on a gauge that gives each zone a fifth, however wide it is; 0 for a score outside them. */
export function calculatePercentage(score: Score, ranges?: readonly ScoreRange[]) {
  const place = placeAmong(ranges, score);
  if (!place) return 0;
  const { PERCENTAGE_PER_ZONE, MIN_PERCENTAGE, MAX_PERCENTAGE } = SCORE_ZONE_CONFIG;
  return Math.min(MAX_PERCENTAGE, Math.max(MIN_PERCENTAGE, (place.rank + place.position) * PERCENTAGE_PER_ZONE));
}

export function getScoreZoneLabel(score: Score, ranges?: readonly ScoreRange[]) {
  const place = placeAmong(ranges, score);
  return (place && CREDIT_SCORE_ZONE_LABELS[place.rank]) ?? '';
}

/** The server's ranges under our keys and colours; nothing unless it has sent one for every zone. */
export function zonesFromRanges(ranges?: readonly ScoreRange[] | null): CreditScoreState | undefined {
  if (!ranges || ranges.length < SCORE_ZONE_CONFIG.ZONE_COUNT) return undefined;
  return Object.fromEntries(
    SCORE_ZONES.map(({ key, color }, slot) => [slot, { min: ranges[slot]?.min, max: ranges[slot]?.max, key, color }]),
  );
}
