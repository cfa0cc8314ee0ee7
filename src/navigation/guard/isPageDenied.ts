import type { PageKey } from '@/store/rolePageMappingSection';

import { ScreenNames } from '../screenNames';

interface KeyParams {
  routeAuthKey?: unknown;
  transactionType?: unknown;
  screenVariant?: unknown;
  purchaseForOther?: unknown;
}

interface KeyedRoute {
  name: string;
  params?: KeyParams;
}

/** The name under which the roles' deny lists know a page: the route, and the variant in which it was opened. */
function pageKeyOf({ name, params }: KeyedRoute): PageKey {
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

/** A role that may not ask for other people's risk reports is known by the report, whatever key came along. */
export function isPageDenied(route: KeyedRoute, deniedPages: PageKey[]) {
  const isRiskReportForOther =
    route.name === ScreenNames.PurchaseForSomeoneElse && route.params?.screenVariant === 'riskReport';
  return (
    deniedPages.includes(pageKeyOf(route)) || (isRiskReportForOther && deniedPages.includes(`${route.name}-riskReport`))
  );
}
