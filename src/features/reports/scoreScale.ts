import type { Numeric } from './reportTypes';

export const MAX_CREDIT_POINT = 1900;

/** In ascending order. `key` is the CMS key of the zone's title, `color` its colour in a legend. */
export const SCORE_ZONES = [
  { code: '1', key: 'common.risky', color: '#D46D49', min: 1, max: 969 },
  { code: '2', key: 'common.opentoimprovement', color: '#DD9244', min: 970, max: 1149 },
  { code: '3', key: 'common.balanced', color: '#EFD04D', min: 1150, max: 1469 },
  { code: '4', key: 'common.safezone', color: '#4D7CB4', min: 1470, max: 1719 },
  { code: '5', key: 'common.peak', color: '#74B681', min: 1720, max: MAX_CREDIT_POINT },
] as const;

/** The score's share of the whole scale. */
export const calculatePercentageFromScore = (score: Numeric | null | undefined) =>
  (100 * Number(score)) / MAX_CREDIT_POINT || 0;
