import { useRef } from 'react';

import { EventHelpers, selectCustomerType } from '@/services/analytics/EventHelpers';
import { useAppSelector } from '@/store/hooks';

import type { AgreementKey } from '../paymentCodes';

export interface ApprovalEvents {
  product: string;
  /** Names the product once both are approved, where that differs. */
  productOfContract?: string;
  /** An approval that was withdrawn and given again is not reported a second time. */
  isOncePerVisit?: boolean;
}

/** Reports each approved agreement, and that both are. */
export function useApprovalEvents({ product, productOfContract = product, isOncePerVisit }: ApprovalEvents) {
  const customerType = useAppSelector(selectCustomerType);
  const counted = useRef(new Set<AgreementKey | 'both'>());

  return (agreement: AgreementKey, areAllApproved: boolean) => {
    const counts = (what: AgreementKey | 'both') =>
      !isOncePerVisit || (!counted.current.has(what) && counted.current.add(what));
    if (counts(agreement)) EventHelpers.checkoutApproval(customerType, product, null);
    if (areAllApproved && counts('both')) EventHelpers.contractApproval(customerType, productOfContract);
  };
}
