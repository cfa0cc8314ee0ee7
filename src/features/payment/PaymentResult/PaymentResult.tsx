/*
 * Shows how a report purchase ended, or the empty page when the route brings no main button.
 */
import type { ScreenProps } from '@/navigation/routeParams';

import { NothingToShow } from '../parts/NothingToShow';
import type { PaymentResultParams } from '../paymentRoutes';
import { PurchaseOutcome } from '../result/PurchaseOutcome';
import { usePaymentResult } from './usePaymentResult';

export function PaymentResult({ route }: ScreenProps<'PaymentResult'>) {
  return route.params?.mainButton ? <ReportOutcome result={route.params} /> : <NothingToShow />;
}

function ReportOutcome({ result }: { result: PaymentResultParams }) {
  const { description } = usePaymentResult(result);
  // The description comes after the spread, so the hook's text replaces the one in the params.
  return <PurchaseOutcome {...result} description={description} />;
}
