/*
 * Reads the purchase from the route and shows its summary inside the frame shared by the purchase
 * steps. Everything rests on a chosen payment method: without one the page renders nothing and
 * replaces itself with the step where the method is chosen, passing on the variant and the person
 * concerned.
 */
import { useEffect } from 'react';

import { replace } from '@/navigation/navigationService';
import type { ScreenProps } from '@/navigation/routeParams';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { PurchaseStep } from '../parts/PurchaseStep';
import { readPurchaseParams } from '../purchaseParams';
import { SummaryStep } from '../SummaryStep/SummaryStep';
import { CreditScoreInformationIDs as IDs } from './CreditScoreInformationIDs';

/** The last step of buying a credit score or a risk report: the summary, the agreements and the purchase. */
export function CreditScoreInformation({ route }: ScreenProps<'CreditScoreInformation'>) {
  const { t } = useAppTranslation();
  const params = readPurchaseParams(route.params);
  const { screenVariant, purchaseForOther, selectedPaymentMethod } = params;
  // A purchase for someone else takes one step more, so `currentStep` below becomes 2 of 3 there
  // and 1 of 2 otherwise.
  const steps = purchaseForOther ? 3 : 2;

  // Opened by a link, the step has nothing to confirm.
  useEffect(() => {
    if (!selectedPaymentMethod) replace(ScreenNames.CreditScorePaymentMethod, { screenVariant, purchaseForOther });
  }, [selectedPaymentMethod, screenVariant, purchaseForOther]);

  // Stands after the hooks, which must run on every render, and keeps an empty summary from
  // showing until the route is replaced.
  if (!selectedPaymentMethod) return null;
  return (
    <PurchaseStep
      screenName={ScreenNames.CreditScoreInformation}
      title={screenVariant === 'riskReport' ? 'Yeni Rapor Al' : t('common.creditscoreinquiry.title')}
      steps={steps}
      currentStep={steps - 1}
      explanation={t('common.selectpaymentmethod.explanation.2')}
      explanationIds={IDs.descriptionTitle(screenVariant)}
    >
      <SummaryStep
        screenVariant={screenVariant}
        data={params}
        button={{ title: t('common.confirm.button'), ...IDs.creditScoreReportButton(screenVariant) }}
      />
    </PurchaseStep>
  );
}
