import { useEffect, useState } from 'react';

import { useBackRule } from '@/components/screenHooks/useBackRule';
import { useAppDispatch } from '@/store/hooks';

import type { PackageOrder } from '../paymentRoutes';
import { resetPayment } from '../paymentSection';
import type { PaymentOption } from '../paymentTypes';

/** With an `order` the summary is shown. Going back keeps nothing of it but the way to pay. */
export function usePackageSteps() {
  const dispatch = useAppDispatch();
  const [{ order, chosenBefore }, setStep] = useState<{ order?: PackageOrder; chosenBefore?: PaymentOption }>({});

  useEffect(() => void dispatch(resetPayment()), [dispatch]);
  useBackRule({ onBack: order && (() => setStep({ chosenBefore: order.selectedPaymentMethod })) });

  return { order, chosenBefore, showSummary: (next: PackageOrder) => setStep({ order: next }) };
}
