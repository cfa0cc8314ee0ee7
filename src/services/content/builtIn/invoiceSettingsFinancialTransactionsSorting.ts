import type { BuiltInItem } from '../cmsContent';

// prettier-ignore
export const invoiceSettingsFinancialTransactionsSorting: BuiltInItem[] = [
  ['financialtransactions.order.newestbytransactiondate', 'İşlem Tarihine Göre En Yeni', 'Newest By Transaction Date', { descTr: 'ISLEM_TARIHINE_GORE_YENI', descEng: 'ISLEM_TARIHINE_GORE_YENI' }],
  ['financialtransactions.order.oldestbytransactiondate', 'İşlem Tarihine Göre En Eski', 'Oldest By Transaction Date', { descTr: 'ISLEM_TARIHINE_GORE_ESKI', descEng: 'ISLEM_TARIHINE_GORE_ESKI' }],
  ['financialtransactions.order.amountascending', 'Tutara Göre Artan', 'Amount Ascending', { descTr: 'TUTARA_GORE_ARTAN', descEng: 'TUTARA_GORE_ARTAN' }],
  ['financialtransactions.order.amountdescending', 'Tutara Göre Azalan', 'Amount Descending', { descTr: 'TUTARA_GORE_AZALAN', descEng: 'TUTARA_GORE_AZALAN' }],
];
