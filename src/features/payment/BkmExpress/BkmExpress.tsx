/*
 * Opens the same bank page for a package; here the purchase comes from the package hook instead.
 */
import type { ScreenProps } from '@/navigation/routeParams';

import { BankVisitPage } from '../bank/BankVisitPage';
import { usePackagePurchase } from '../package/usePackagePurchase';

export function BkmExpress({ route }: ScreenProps<'BkmExpress'>) {
  const purchase = usePackagePurchase(route.params?.order);
  return <BankVisitPage way="bkm" kind="package" visit={route.params} purchase={purchase} />;
}
