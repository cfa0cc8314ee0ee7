import type { BuiltInItem } from '../cmsContent';

// prettier-ignore
export const homepageLastTransaction: BuiltInItem[] = [
  ['homepage.lasttransaction.title', 'Son Hareketler', 'Last Transactions'],
  ['homepage.lasttransaction.morethan1year.error', '1 yıldan daha eski bir tarih girilemez.', 'A date more than 1 year ago cannot be entered.'],
];
