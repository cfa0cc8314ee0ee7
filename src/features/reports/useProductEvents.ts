import { useEffect, useEffectEvent } from 'react';

import { EventHelpers, selectCustomerType } from '@/services/analytics/EventHelpers';
import { useAppSelector } from '@/store/hooks';

const SOURCE = 'Product Detail';

/** Tells analytics that a product's page has opened, and gives the step that tells of a press on its main button. */
export function useProductEvents(productLabel: string) {
  const customerType = useAppSelector(selectCustomerType);
  const reportVisit = useEffectEvent((type: typeof customerType) =>
    EventHelpers.productDetail(type, productLabel, SOURCE),
  );

  useEffect(() => {
    reportVisit(customerType);
  }, [customerType]);

  const reportPurchasePress = (boughtLabel = productLabel) =>
    EventHelpers.purchaseButton(customerType, boughtLabel, SOURCE);

  return { reportPurchasePress };
}
