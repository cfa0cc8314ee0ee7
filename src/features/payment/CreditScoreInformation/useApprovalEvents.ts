import { useRef } from 'react';

import { EventHelpers, selectCustomerType } from '@/services/analytics/EventHelpers';
import { useAppSelector } from '@/store/hooks';

import type { AgreementKey } from '../paymentCodes';

/** Each agreement counts once for a visit of the step, and so does having approved both. */
export function useApprovalEvents(productName: string) {
  const customerType = useAppSelector(selectCustomerType);
  const counted = useRef(new Set<AgreementKey | 'both'>());

  return (agreement: AgreementKey, areAllApproved: boolean) => {
    const isFirst = (what: AgreementKey | 'both') => !counted.current.has(what) && counted.current.add(what);
    if (isFirst(agreement)) EventHelpers.checkoutApproval(customerType, productName, null);
    if (areAllApproved && isFirst('both')) EventHelpers.contractApproval(customerType, productName);
  };
}
