import type { BuiltInItem } from '../cmsContent';

// prettier-ignore
export const krsSorulari: BuiltInItem[] = [
  ['KONUT', 'Konut Kredisi', 'Mortgage Loan'],
  ['TASIT', 'Taşıt Kredisi (Otomobil/Motorsiklet/Deniz Taşıtı)', 'Vehicle Loan'],
  ['IHTIYAC', 'İhtiyaç Kredisi (Tüketici/AlışVeriş)', 'Consumer Loan'],
  ['KART', 'Kredi Kartı', 'Credit Card'],
  ['KMH', 'Kredili Mevduat Hesabı (KMH)', 'Account'],
  ['EKKART', 'Ek Kredi Kartı', 'Additional Card'],
];
