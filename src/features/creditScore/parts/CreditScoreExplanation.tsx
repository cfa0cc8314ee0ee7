import { SCORE_ZONES } from '@/features/reports/scoreScale';
import { useAppTranslation } from '@/services/translations/useAppTranslation';
import { useAppSelector } from '@/store/hooks';

import type { CreditScoreZone } from '../creditScoreSection';
import { Legend } from './Legend';

/** The five zones with the server's ranges, or with those of the CMS until the server has sent any. */
export function CreditScoreExplanation() {
  const { c } = useAppTranslation();
  const slots = useAppSelector(state => state.creditScore);

  const zones: CreditScoreZone[] = slots[0]?.key
    ? Object.values(slots).filter(Boolean)
    : SCORE_ZONES.map(({ key, color }) => {
        const [min, max] = (c(key).desc ?? '').split('-').map(Number);
        return { key, color, min: min || 0, max: max || 0 };
      });

  return (
    <Legend
      mark="square"
      rows={zones.map(({ key, color, min, max }) => ({ color, title: c(key).value ?? key, range: `${min} - ${max}` }))}
    />
  );
}
