import { useState } from 'react';

import { useStepperAction } from '@/components/screenHooks/useStepperAction';
import type { ReportPurchaseStepData } from '@/features/payment/paymentRoutes';

import type { StepTable } from './purchaseSteps';

/** Walks a table of steps, and gathers what each hands on. The last step makes the purchase, and leaves by itself. */
export function usePurchaseStepper<Step>(table: StepTable<Step>, leave: () => void) {
  const [data, setData] = useState<ReportPurchaseStepData>({});
  const { active, index, next } = useStepperAction({
    steps: table.map(({ key }) => key),
    initial: table[0].key,
    onExistAtFirst: leave,
  });

  function onNext(payload?: ReportPurchaseStepData) {
    setData(known => ({ ...known, ...payload }));
    next();
  }

  return {
    active,
    data,
    onNext,
    frame: { steps: table.length, currentStep: index, explanation: table[index]?.subTitle },
  };
}
