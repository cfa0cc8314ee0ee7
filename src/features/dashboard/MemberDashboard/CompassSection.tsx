import { UnreadSection } from '@/components/ReadState/UnreadSection';
import { CompassPlaceholder } from '@/features/financialCompass/parts/CompassPlaceholder';
import { FinancialCompassSlider } from '@/features/financialCompass/parts/FinancialCompassSlider/FinancialCompassSlider';
import { useFinancialCompassSlider } from '@/features/financialCompass/parts/FinancialCompassSlider/useFinancialCompassSlider';
import { ScreenNames } from '@/navigation/screenNames';

import { FINANCIAL_COMPASS_CARD } from '../constants/financialCompassCard';
import { FinancialCompassCard } from '../parts/FinancialCompassCard/FinancialCompassCard';
import type { DashboardController } from '../useDashboard';

interface CompassSectionProps {
  limits: DashboardController['limits'];
  isCommercial: boolean;
}

/** The member's debts and limits. A person without any is invited to the compass; a company sees nothing. */
export function CompassSection({ limits, isCommercial }: CompassSectionProps) {
  const { FINANCIAL_COMPASS_SLIDER, isFinancialCompassPresent } = useFinancialCompassSlider({
    commercialLimitProp: limits,
    screenVariant: ScreenNames.Dashboard,
    showCommercialLimit: !isCommercial && Boolean(limits.lastValue?.limit),
  });

  if (isCommercial && (limits.kind === 'denied' || !limits.lastValue?.cash.limit)) return null;
  if (!isCommercial && !isFinancialCompassPresent) {
    const { missing, title } = FINANCIAL_COMPASS_SLIDER;
    if (missing?.kind === 'loading') return <CompassPlaceholder cards={1} />;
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
