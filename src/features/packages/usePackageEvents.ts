import { useEffect } from 'react';

import { EventHelpers, selectCustomerType } from '@/services/analytics/EventHelpers';
import { useAppSelector } from '@/store/hooks';

import type { SaleablePackage } from './packageTypes';

const SOURCE = 'Package';

/** Tells analytics of the package or group that a page shows, and gives the step that tells of a press to buy. */
export function usePackageEvents(shownName: string) {
  const customerType = useAppSelector(selectCustomerType);

  useEffect(() => {
    EventHelpers.productDetail(customerType, shownName, SOURCE);
  }, [customerType, shownName]);

  return {
    reportPurchasePress: ({ paketAdi }: SaleablePackage) => EventHelpers.purchaseButton(customerType, paketAdi, SOURCE),
  };
}
