/*
 * Shows the party form inside the step frame and passes what it yields, as route params, to the
 * payment method screen. The variant taken from the route drives the title as well as the form,
 * and as the form's `key` it makes a change of product mount a fresh form.
 */
import { navigate } from '@/navigation/navigationService';
import type { ScreenProps } from '@/navigation/routeParams';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { PurchaseStep } from '../parts/PurchaseStep';
import { PurchaseFormOtherForm } from '../PurchaseFormOtherForm/PurchaseFormOtherForm';

/** The first of three steps to a credit score or a risk report about somebody else. */
export function PurchaseForSomeoneElse({ route }: ScreenProps<'PurchaseForSomeoneElse'>) {
  const { t } = useAppTranslation();
  // Any other value, a missing param included, falls back to the risk report, so no cheque variant
  // reaches the form from here.
  const isScore = route.params?.screenVariant === 'veltoraCreditScore';
  const screenVariant = isScore ? 'veltoraCreditScore' : 'riskReport';

  return (
    <PurchaseStep
      screenName={ScreenNames.PurchaseForSomeoneElse}
      title={isScore && route.params?.routeAuthKey === 'diger' ? 'Kredi Notu Sorgula' : t('common.buynewreport.button')}
      steps={3}
      currentStep={0}
    >
      <PurchaseFormOtherForm
        key={screenVariant}
        screenVariant={screenVariant}
        onNext={params => navigate(ScreenNames.CreditScorePaymentMethod, params)}
      />
    </PurchaseStep>
  );
}
