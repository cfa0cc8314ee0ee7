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

/** Whoever may not ask for a report, or not read it, is kept from paying for it, whatever key came along. */
function reportKeyOf({ name, params }: KeyedRoute): PageKey | undefined {
  if (name === ScreenNames.PurchaseForSomeoneElse && params?.screenVariant === 'riskReport')
    return `${name}-riskReport`;
  const isScanForReport = name === ScreenNames.QRCodeScanner && params?.transactionType === 'QR_REPORT_PURCHASE';
  return isScanForReport ? ScreenNames.QRCodeCheckReportDetail : undefined;
}

export const isPageDenied = (route: KeyedRoute, deniedPages: PageKey[]) =>
  deniedPages.some(key => key === pageKeyOf(route) || key === reportKeyOf(route));
