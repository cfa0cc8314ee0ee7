import type { BuiltInItem } from '../cmsContent';

// prettier-ignore
export const lastTransactionPeriodSelection: BuiltInItem[] = [
  ['lasttransaction.periodselection.last10', 'Son 10 Hareket', 'Last 10 Transaction', { descTr: '10-t', descEng: '10-t' }],
  ['lasttransaction.periodselection.thisweek', 'Bu Hafta', 'This Week', { descTr: 't-w', descEng: 't-w' }],
  ['lasttransaction.periodselection.thismonth', 'Bu Ay', 'This Month', { descTr: 't-m', descEng: 't-m' }],
  ['lasttransaction.periodselection.last3month', 'Son 3 Ay', 'Last 3 Month', { descTr: '3-m', descEng: '3-m' }],
  ['lasttransaction.periodselection.last6month', 'Son 6 Ay', 'Last 6 Month', { descTr: '6-m', descEng: '6-m' }],
  ['lasttransaction.periodselection.last1year', 'Son 1 Yıl', 'Last 1 Year', { descTr: '1-y', descEng: '1-y' }],
];
