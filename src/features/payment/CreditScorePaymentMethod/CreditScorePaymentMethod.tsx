import { productIdOf } from '@/features/reports/products';
import { navigate } from '@/navigation/navigationService';
import type { ScreenProps } from '@/navigation/routeParams';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { PurchaseStep } from '../parts/PurchaseStep';
import { PaymentOptionsStep } from '../PaymentOptionsStep/PaymentOptionsStep';
import { readPurchaseParams } from '../purchaseParams';
import { CreditScorePaymentMethodIDs as IDs } from './CreditScorePaymentMethodIDs';

/** How a credit score or a risk report is paid. For someone else, a step that asks who that is has come first. */
export function CreditScorePaymentMethod({ route }: ScreenProps<'CreditScorePaymentMethod'>) {
  const { t } = useAppTranslation();
  const { screenVariant, purchaseForOther } = readPurchaseParams(route.params);
  const steps = purchaseForOther ? 3 : 2;

  return (
    <PurchaseStep
      screenName={ScreenNames.CreditScorePaymentMethod}
      title={t(screenVariant === 'riskReport' ? 'common.buynewreport.title' : 'common.creditscoreinquiry.title')}
      steps={steps}
      currentStep={steps - 2}
      explanation={t('common.selectpaymentmethod.explanation.1')}
      explanationIds={IDs.descriptionTitle(screenVariant)}
    >
      <PaymentOptionsStep
        // A link can bring the open page another product.
        key={productIdOf(screenVariant, purchaseForOther?.isThirdPartyPurchase)}
        screenVariant={screenVariant}
        data={{ purchaseForOther }}
        onNext={params => navigate(ScreenNames.CreditScoreInformation, params)}
        buttonIds={IDs.button(screenVariant)}
      />
    </PurchaseStep>
  );
}
