import { View } from 'react-native';

import { useResponsive } from '@/components/theme/useResponsive';
import { CompassPlaceholder } from '@/features/financialCompass/parts/CompassPlaceholder';
import { FinancialCompassSlider } from '@/features/financialCompass/parts/FinancialCompassSlider/FinancialCompassSlider';
import { useFinancialCompassSlider } from '@/features/financialCompass/parts/FinancialCompassSlider/useFinancialCompassSlider';
import { ScreenNames } from '@/navigation/screenNames';

interface CompassCardsProps {
  referenceNo: string | undefined;
  /** The report could not be loaded, and its notice speaks for the compass too. */
  isAlone: boolean;
}

/** The report's limits and debts. An answer that has not come is told, lest it read as no debt. */
export function CompassCards({ referenceNo, isAlone }: CompassCardsProps) {
  const { spacing } = useResponsive();
  const source = { referenceNo, screenVariant: ScreenNames.RiskReportDetail };
  const { FINANCIAL_COMPASS_SLIDER: model, isFinancialCompassPresent } = useFinancialCompassSlider({
    ...source,
    showCommercialLimit: true,
  });

  if (!isFinancialCompassPresent) {
    if (isAlone || !model.missing || model.missing.kind === 'denied') return null;
    if (model.missing.kind === 'loading') return <CompassPlaceholder cards={3} />;
  }
  return (
    <View style={{ marginTop: spacing(8) }}>
      <FinancialCompassSlider {...model} {...source} isHorizontal={false} />
    </View>
  );
}
