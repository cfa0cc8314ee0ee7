import type { PageKey } from '@/store/rolePageMappingSection';

import { ScreenNames } from '../screenNames';

interface KeyParams {
  routeAuthKey?: unknown;
  transactionType?: unknown;
  screenVariant?: unknown;
  purchaseForOther?: unknown;
}

/** The name under which the roles' deny lists know a page: the route, and the variant in which it was opened. */
export function pageKeyOf({ name, params }: { name: string; params?: KeyParams }): PageKey {
  const { routeAuthKey, transactionType, screenVariant, purchaseForOther } = params ?? {};
  const isForOther = typeof purchaseForOther === 'object' && purchaseForOther !== null;
  // Not every way to the payment step says that the member buys for themselves.
  const ownPurchase =
    name === ScreenNames.CreditScorePaymentMethod &&
    !isForOther &&
    (screenVariant === 'riskReport' ? 'self-risk' : 'kendim');

  const variant = [routeAuthKey, ownPurchase, transactionType, screenVariant].find(it => it && typeof it === 'string');
  return typeof variant === 'string' ? `${name}-${variant}` : name;
}
