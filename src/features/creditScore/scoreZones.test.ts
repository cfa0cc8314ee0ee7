/*
 * Checks the two ways of placing a score: by fixed thresholds, where a misfit lands in the lowest
 * zone, and by given ranges, where it yields 0 and an empty label.
 */
import { calculatePercentageFromScore } from '@/features/reports/scoreScale';

import {
  calculatePercentage,
  creditNoteStatusLabelGenerator,
  FIXED_SCORE_BANDS,
  getScoreText,
  getScoreZoneLabel,
} from './scoreZones';

// 1149.5 falls between the whole-number bounds of two zones, so it matches neither and gets the
// lowest.
it.each([
  [969, 'risky'],
  [970, 'opentoimprovement'],
  [1469, 'balanced'],
  [1470, 'safezone'],
  ['1720', 'peak'],
  [2500, 'peak'],
  [1149.5, 'risky'],
  [0, 'risky'],
  ['abc', 'risky'],
])('gives a score of %p the advice of the zone %p', (score, zone) => {
  expect(getScoreText(score)).toBe(`common.${zone}.text`);
});

// 969 ends the first fifth and 970 starts the second, so both stand at 20. For 1483 three zones
// lie below: (3 + 13/249) * 20 = 61.044.
it.each([
  [1, 0, 'Riskli'],
  [969, 20, 'Riskli'],
  [970, 20, 'Gelişmeye Açık'],
  [1483, 61.044, 'Güvenli Bölge'],
  [1900, 100, 'Zirve'],
  [1901, 0, ''],
  [0, 0, ''],
])('puts %p at %p per cent of the gauge, in whatever order the zones come', (score, percentage, label) => {
  for (const ranges of [FIXED_SCORE_BANDS, FIXED_SCORE_BANDS.toReversed()]) {
    expect(calculatePercentage(score, ranges)).toBeCloseTo(percentage);
    expect(getScoreZoneLabel(score, ranges)).toBe(label);
  }
});

// The result is not capped: 2090 of 1900 gives 110.
it("measures a risk report's score against the whole scale", () => {
  expect([950, 2090, 'x', undefined].map(calculatePercentageFromScore)).toEqual([50, 110, 0, 0]);
});

it("reads the server's zone code only as text", () => {
  expect(['3', '6', 3].map(creditNoteStatusLabelGenerator)).toEqual(['common.balanced', undefined, undefined]);
});
