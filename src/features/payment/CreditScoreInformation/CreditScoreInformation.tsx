import { useEffect } from 'react';

import { Button } from '@/components/Button/Button';
import { Form } from '@/components/Form/Form';
import { replace } from '@/navigation/navigationService';
import type { ScreenProps } from '@/navigation/routeParams';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { AgreementSheet } from '../parts/AgreementSheet';
import { PaymentErrorSheet } from '../parts/PaymentErrorSheet';
import { PurchaseStep } from '../parts/PurchaseStep';
import type { ReportPurchaseParams } from '../paymentRoutes';
import { readPurchaseParams } from '../purchaseParams';
import { CreditScoreInformationIDs as IDs } from './CreditScoreInformationIDs';
import { useCreditScoreInformation } from './useCreditScoreInformation';

/** The last step of buying a credit score or a risk report: the summary, the agreements and the purchase. */
export function CreditScoreInformation({ route }: ScreenProps<'CreditScoreInformation'>) {
  const params = readPurchaseParams(route.params);
  const { screenVariant, purchaseForOther, selectedPaymentMethod } = params;

  // Opened by a link or a reload, the step has nothing to confirm.
  useEffect(() => {
    if (!selectedPaymentMethod) replace(ScreenNames.CreditScorePaymentMethod, { screenVariant, purchaseForOther });
  }, [selectedPaymentMethod, screenVariant, purchaseForOther]);

  return selectedPaymentMethod ? <Confirmation params={params} /> : null;
}

function Confirmation({ params }: { params: ReportPurchaseParams }) {
  const { screenVariant, purchaseForOther } = params;
  const { t } = useAppTranslation();
  const { methods, fields, summaryList, agreementSheet, refusalSheet, confirm } = useCreditScoreInformation(params);

  return (
    <PurchaseStep
      screenName={ScreenNames.CreditScoreInformation}
      title={screenVariant === 'riskReport' ? 'Yeni Rapor Al' : t('common.creditscoreinquiry.title')}
      step="confirmation"
      isThirdPartyPurchase={purchaseForOther?.isThirdPartyPurchase}
      explanation={t('common.selectpaymentmethod.explanation.2')}
      explanationIds={IDs.descriptionTitle(screenVariant)}
      scrollRef={summaryList}
      footer={
        <Button title={t('common.confirm.button')} onPress={confirm} {...IDs.creditScoreReportButton(screenVariant)} />
      }
    >
      <Form methods={methods} fields={fields} />
      <AgreementSheet {...agreementSheet} />
      <PaymentErrorSheet sheet={refusalSheet} />
    </PurchaseStep>
  );
}
