import type { ButtonProps } from '@/components/Button/Button';
import type { ScreenVariant } from '@/features/reports/products';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import type { ReportPurchaseStepData } from '../paymentRoutes';
import { Summary } from '../summary/Summary';
import type { ShownOrder } from './summaryStepFields';
import { useSummaryStep } from './useSummaryStep';

interface SummaryStepProps {
  screenVariant: ScreenVariant;
  data: ReportPurchaseStepData;
  button?: ButtonProps;
}

/** The last step of buying any report. It never hands back to its host: it ends on the bank's page or the result. */
export function SummaryStep({ screenVariant, data, button }: SummaryStepProps) {
  const { selectedPaymentMethod } = data;
  if (!selectedPaymentMethod) return null;
  return <ReportSummary order={{ ...data, screenVariant, selectedPaymentMethod }} button={button} />;
}

function ReportSummary({ order, button }: { order: ShownOrder; button?: ButtonProps }) {
  const { t } = useAppTranslation();
  const content = useSummaryStep(order);
  return <Summary {...content} button={{ title: t('common.continue.button'), ...button }} />;
}
