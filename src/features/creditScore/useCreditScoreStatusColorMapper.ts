import type { ColorKey } from '@/components/theme/colors';
import { useTheme } from '@/components/theme/useTheme';

import { SCORE_ZONES } from './scoreZones';

const ZONE_COLORS: ColorKey[] = ['highRisk', 'middleRisk', 'lowRisk', 'good', 'great'];

/** The theme's colour for a zone's short label; any other text has the colour of the best zone. */
export function useCreditScoreStatusColorMapper(label?: string) {
  const { colors } = useTheme().theme;
  return colors[ZONE_COLORS[SCORE_ZONES.findIndex(zone => zone.label === label)] ?? 'great'];
}
