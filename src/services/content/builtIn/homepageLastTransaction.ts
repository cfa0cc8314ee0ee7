import type { BuiltInItem } from '../cmsContent';

// prettier-ignore
export const homepageLastTransaction: BuiltInItem[] = [
  ['homepage.lasttransaction.title', 'Son Hareketler', 'Last Transactions'],
];
