import type { ColorKey } from '@/components/theme/colors';
import { useTheme } from '@/components/theme/useTheme';

import { CREDIT_SCORE_ZONE_LABELS } from './scoreZones';

const ZONE_COLORS: ColorKey[] = ['highRisk', 'middleRisk', 'lowRisk', 'good', 'great'];

/** The theme's colour for a zone's short label; any other text has the colour of the best zone. */
export function useCreditScoreStatusColorMapper(label = '') {
  const { colors } = useTheme().theme;
  return colors[ZONE_COLORS[CREDIT_SCORE_ZONE_LABELS.indexOf(label)] ?? 'great'];
}
