import type { ScreenProps } from '@/navigation/routeParams';

import { BankVisitPage } from '../bank/BankVisitPage';
import { useReportPurchase } from '../report/useReportPurchase';

export function ThreeDSecure({ route }: ScreenProps<'ThreeDSecure'>) {
  const purchase = useReportPurchase(route.params?.order);
  return <BankVisitPage way="threeD" kind="report" visit={route.params} purchase={purchase} />;
}
