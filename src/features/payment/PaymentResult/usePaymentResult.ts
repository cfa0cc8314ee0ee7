/*
 * Reports a finished report purchase to analytics and picks the description for its page. Both
 * hang on the status: a success sends the event and gets a description made from the result, while
 * anything else sends nothing and keeps the description from the params.
 */
import { useEffect, useEffectEvent } from 'react';

import { productLabelOf } from '@/features/reports/products';
import { EventHelpers, selectCustomerType } from '@/services/analytics/EventHelpers';
import { useAppTranslation } from '@/services/translations/useAppTranslation';
import { useAppSelector } from '@/store/hooks';

import type { PaymentResultParams } from '../paymentRoutes';
import { formatUsageDescription } from './formatUsageDescription';

export function usePaymentResult(result: PaymentResultParams) {
  const { status, screenVariant, isThirdPartyPurchase, productRevenue, packageFinishDate, campaignType } = result;
  const texts = useAppTranslation();
  const customerType = useAppSelector(selectCustomerType);
  // Made by the same function as the label in the checkout event, so both events name the product
  // alike.
  const product = productLabelOf(screenVariant, isThirdPartyPurchase);
  const isSuccess = status === 'success';

  // Once: a logout changes the customer type while the page is still drawn.
  const reportPurchase = useEffectEvent(() =>
    EventHelpers.purchase(
      customerType,
      product,
      productRevenue || '0',
      packageFinishDate || null,
      campaignType || null,
    ),
  );
  // The effect event sees the values of the latest render, so leaving them out of the list does
  // not make them stale.
  useEffect(() => {
    if (isSuccess) reportPurchase();
  }, [isSuccess]);

  return { description: isSuccess ? formatUsageDescription(result, texts) : result.description };
}
