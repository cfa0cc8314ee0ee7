/*
 * Chooses what the sheet's first section shows: a placeholder, nothing, a failure notice, an
 * invitation or the slider. The slider hook merges the limits and the compass reads, and the
 * checks run from waiting to content.
 */
import { UnreadSection } from '@/components/ReadState/UnreadSection';
import { FinancialCompassSlider } from '@/features/financialCompass/parts/FinancialCompassSlider/FinancialCompassSlider';
import { useFinancialCompassSlider } from '@/features/financialCompass/parts/FinancialCompassSlider/useFinancialCompassSlider';
import { ScreenNames } from '@/navigation/screenNames';

import { FINANCIAL_COMPASS_CARD } from '../constants/financialCompassCard';
import { FinancialCompassCard } from '../parts/FinancialCompassCard/FinancialCompassCard';
import type { DashboardController } from '../useDashboard';
import { CompassSectionPlaceholder } from './CompassSectionPlaceholder';

interface CompassSectionProps extends Pick<DashboardController, 'limits' | 'compass'> {
  isCommercial: boolean;
}

/** The member's debts and limits. A person without any is invited to the compass; a company sees nothing. */
export function CompassSection({ limits, compass, isCommercial }: CompassSectionProps) {
  const { FINANCIAL_COMPASS_SLIDER, isFinancialCompassPresent } = useFinancialCompassSlider({
    compass,
    commercialLimitProp: limits,
    screenVariant: ScreenNames.Dashboard,
    showCommercialLimit: !isCommercial && Boolean(limits.lastValue?.limit),
  });

  const { missing, title } = FINANCIAL_COMPASS_SLIDER;
  // A company waits only while no earlier limits are held, so a reload keeps its cards. A person
  // waits on the read that the hook reports as missing.
  const isAwaited = isCommercial
    ? limits.kind === 'loading' && !limits.lastValue
    : !isFinancialCompassPresent && missing?.kind === 'loading';

  if (isAwaited) return <CompassSectionPlaceholder isCommercial={isCommercial} />;
  // Must follow the waiting check, or a first load would pass for a company without limits. A
  // denied read hides the section even if older limits are held.
  if (isCommercial && (limits.kind === 'denied' || !limits.lastValue?.cash.limit)) return null;
  if (!isCommercial && !isFinancialCompassPresent) {
    // A failed read must not be taken for having no debts, so the invitation is left for the other
    // cases.
    if (missing?.kind === 'failed') return <UnreadSection title={title} read={missing} />;
    return <FinancialCompassCard {...FINANCIAL_COMPASS_CARD} />;
  }
  return (
    <FinancialCompassSlider
      {...FINANCIAL_COMPASS_SLIDER}
      screenVariant={ScreenNames.Dashboard}
      isCommercialDashboard={isCommercial}
      hideInfoIcon
    />
  );
}
