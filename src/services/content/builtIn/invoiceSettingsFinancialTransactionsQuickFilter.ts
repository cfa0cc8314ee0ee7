import type { BuiltInItem } from '../cmsContent';

// prettier-ignore
export const invoiceSettingsFinancialTransactionsQuickFilter: BuiltInItem[] = [
  ['financialtransactions.quickfilterselection.all', 'Tümü', 'All'],
  ['financialtransactions.quickfilterselection.olderthan1year', '1 Yıldan Eski', 'Older Than 1 Year'],
];
