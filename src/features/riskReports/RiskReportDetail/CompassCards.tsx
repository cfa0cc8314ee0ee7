import { View } from 'react-native';

import { useResponsive } from '@/components/theme/useResponsive';
import { CompassPlaceholder } from '@/features/financialCompass/parts/CompassPlaceholder';
import { FinancialCompassSlider } from '@/features/financialCompass/parts/FinancialCompassSlider/FinancialCompassSlider';
import { useFinancialCompassSlider } from '@/features/financialCompass/parts/FinancialCompassSlider/useFinancialCompassSlider';
import type { FinancialCompass } from '@/features/financialCompass/useFinancialCompass';
import type { ReportDetail } from '@/features/reports/reportTypes';
import { ScreenNames } from '@/navigation/screenNames';

interface CompassCardsProps {
  compass: FinancialCompass;
  referenceNo: string | undefined;
  /** Without it the page's notice speaks for the compass too. */
  report: ReportDetail | undefined;
}

/** The report's limits and debts. An answer that has not come is told, lest it read as no debt. */
export function CompassCards({ compass, referenceNo, report }: CompassCardsProps) {
  const { spacing } = useResponsive();
  // The products are a stranger's until the report says otherwise.
  const isThirdPerson = Boolean(referenceNo) && (!report || Boolean(report.masked));
  const source = { referenceNo, isThirdPerson, screenVariant: ScreenNames.RiskReportDetail };
  const { FINANCIAL_COMPASS_SLIDER: model, isFinancialCompassPresent } = useFinancialCompassSlider({
    ...source,
    compass,
    showCommercialLimit: true,
  });

  if (!isFinancialCompassPresent) {
    if (!report || !model.missing || model.missing.kind === 'denied') return null;
    if (model.missing.kind === 'loading') return <CompassPlaceholder cards={3} />;
  }
  return (
    <View style={{ marginTop: spacing(8) }}>
      <FinancialCompassSlider {...model} {...source} isHorizontal={false} />
    </View>
  );
}
