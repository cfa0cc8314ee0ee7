/*
 * Opens the shared bank page for a report, pairing the route's visit with a purchase built from
 * its order.
 */
import type { ScreenProps } from '@/navigation/routeParams';

import { BankVisitPage } from '../bank/BankVisitPage';
import { useReportPurchase } from '../report/useReportPurchase';

export function Bkm({ route }: ScreenProps<'Bkm'>) {
  const purchase = useReportPurchase(route.params?.order);
  return <BankVisitPage way="bkm" kind="report" visit={route.params} purchase={purchase} />;
}
