import { useEffect } from 'react';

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
  const product = productLabelOf(screenVariant, isThirdPartyPurchase);
  const isSuccess = status === 'success';

  useEffect(() => {
    if (!isSuccess) return;
    EventHelpers.purchase(
      customerType,
      product,
      productRevenue || '0',
      packageFinishDate || null,
      campaignType || null,
    );
  }, [isSuccess, customerType, product, productRevenue, packageFinishDate, campaignType]);

  return { description: isSuccess ? formatUsageDescription(result, texts) : result.description };
}
