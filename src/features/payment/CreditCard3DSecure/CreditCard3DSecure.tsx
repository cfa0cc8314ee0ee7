/*
 * Reads the order from the route to build a package purchase, and hands both to the bank page as a
 * 3-D Secure visit.
 */
import type { ScreenProps } from '@/navigation/routeParams';

import { BankVisitPage } from '../bank/BankVisitPage';
import { usePackagePurchase } from '../package/usePackagePurchase';

export function CreditCard3DSecure({ route }: ScreenProps<'CreditCard3DSecure'>) {
  const purchase = usePackagePurchase(route.params?.order);
  return <BankVisitPage way="threeD" kind="package" visit={route.params} purchase={purchase} />;
}
