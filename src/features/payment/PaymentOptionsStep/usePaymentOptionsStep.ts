/*
 * Links the choice of payment for a report to the step that follows. The product id is worked out
 * from the variant and the data of the earlier step and handed to usePaymentChoice; the selection
 * taken on continuing goes to onNext with the same variant and party.
 */
import { productLabelOf, type ScreenVariant } from '@/features/reports/products';
import { EventHelpers, selectCustomerType } from '@/services/analytics/EventHelpers';
import { useAppSelector } from '@/store/hooks';

import type { ReportPurchaseParams, ReportPurchaseStepData } from '../paymentRoutes';
import { orderedProductId } from '../report/orderParts';
import { usePaymentChoice } from '../usePaymentChoice';

export interface PaymentOptionsStepOptions {
  screenVariant: ScreenVariant;
  data?: ReportPurchaseStepData;
  onNext: (params: ReportPurchaseParams) => void;
}

/**
 * Without data there is no other party, and the label and the product id are worked out from the
 * variant alone.
 */
export function usePaymentOptionsStep({ screenVariant, data = {}, onNext }: PaymentOptionsStepOptions) {
  const { purchaseForOther, kkckCheckInfo } = data;
  const isThirdPartyPurchase = purchaseForOther?.isThirdPartyPurchase;
  const customerType = useAppSelector(selectCustomerType);
  const productId = String(orderedProductId({ screenVariant, purchaseForOther, kkckCheckInfo }));
  const { choice, cardForm, takeSelection } = usePaymentChoice({ kind: 'report', productId });

  // The event goes out at each press, even if no selection follows, and its problem is null
  // because nothing is checked here. Without a selection the member stays on this step.
  async function handleContinue() {
    EventHelpers.checkoutContinue(customerType, productLabelOf(screenVariant, isThirdPartyPurchase), null);
    const selection = await takeSelection();
    if (selection) onNext({ screenVariant, purchaseForOther, ...selection });
  }

  return { choice, cardForm, handleContinue };
}
