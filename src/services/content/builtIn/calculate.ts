import type { BuiltInItem } from '../cmsContent';

// prettier-ignore
export const calculate: BuiltInItem[] = [
  ['calculation.rentincreaserate.title', 'Kira Artış Oranı', 'Rent Increase Rate'],
  ['calculation.calculateloan', 'Kredi Hesapla', 'Calculate Loan'],
  ['calculation.creditcartminpayment.title', 'Kredi Kartı Asgari Ödemesi', 'Credit Card Minimum Payment'],
];
