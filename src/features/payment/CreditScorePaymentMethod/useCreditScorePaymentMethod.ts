/*
 * Runs the payment step of a credit score or risk report and leads on to the information screen.
 * The continue button looks at the chosen option: one without a card navigates at once with the
 * option and its package. A card takes a detour, as the button only asks the form to submit, and
 * the returned submit handler then navigates with the card record.
 */
import { useRef } from 'react';
import { Keyboard } from 'react-native';

import { useBlur } from '@/components/screenHooks/useBlur';
import { productIdOf, productLabelOf } from '@/features/reports/products';
import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { EventHelpers, selectCustomerType } from '@/services/analytics/EventHelpers';
import { useAppSelector } from '@/store/hooks';

import type { CardPaymentFormHandle } from '../CardPaymentForm/useCardPaymentForm';
import { PaymentOptionCode } from '../paymentCodes';
import type { ReportPurchaseParams } from '../paymentRoutes';
import type { CardRecord } from '../paymentTypes';
import { buildReportPurchaseParams } from '../purchaseParams';
import { usePaymentChoice } from '../usePaymentChoice';

export function useCreditScorePaymentMethod({ screenVariant, purchaseForOther }: ReportPurchaseParams) {
  const isThirdPartyPurchase = purchaseForOther?.isThirdPartyPurchase;
  const customerType = useAppSelector(selectCustomerType);
  const choice = usePaymentChoice(productIdOf(screenVariant, isThirdPartyPurchase));
  const paymentFormRef = useRef<CardPaymentFormHandle>(null);

  // The step stays drawn under the later ones. Whoever comes back finds the choice as it was, and no card.
  useBlur(() => paymentFormRef.current?.resetValues());

  // Both ways out pass through here, so the product and the person it is for travel along however
  // it is paid.
  const confirm = (payment: Parameters<typeof buildReportPurchaseParams>[0]) =>
    navigate(
      ScreenNames.CreditScoreInformation,
      buildReportPurchaseParams({ screenVariant, purchaseForOther, ...payment }),
    );

  async function handleContinueButton() {
    const { selectedOption, selectedPackage } = choice;
    const product = productLabelOf(screenVariant, isThirdPartyPurchase);
    // Sent before the option is looked at, so a press with nothing chosen is counted too and then
    // ends without navigating.
    EventHelpers.checkoutContinue(customerType, product, null);

    if (selectedOption?.paymentOption === PaymentOptionCode.CREDIT_CARD) {
      Keyboard.dismiss();
      // No confirm follows here, because the card's data arrive only through
      // handleCreditCardFormSubmit.
      await paymentFormRef.current?.submit();
    } else if (selectedOption) {
      confirm({ selectedPaymentMethod: selectedOption, selectedPackageForPayment: selectedPackage });
    }
  }

  return {
    choice,
    paymentFormRef,
    handleContinueButton,
    handleCreditCardFormSubmit: (data: CardRecord) => confirm({ data }),
  };
}
