import type { BuiltInItem } from '../cmsContent';

// prettier-ignore
export const demographicInfoMonthlyIncome: BuiltInItem[] = [
  ['personalinformation.demographicinfo.monthlyincome.1', '0 - 10.000 TL', '0 - 10.000', { descTr: '0-10', descEng: '0-10' }],
  ['personalinformation.demographicinfo.monthlyincome.2', '10.000 TL - 20.000 TL', '10.000 - 20.000', { descTr: '10-20', descEng: '10-20' }],
  ['personalinformation.demographicinfo.monthlyincome.3', '20.000 TL - 30.000 TL', '20.000 - 30.000', { descTr: '20-30', descEng: '20-30' }],
  ['personalinformation.demographicinfo.monthlyincome.4', '30.000 TL - 50.000 TL', '30.000 - 50.000', { descTr: '30-50', descEng: '30-50' }],
  ['personalinformation.demographicinfo.monthlyincome.5', '50.000 TL - 100.000 TL', '50.000 - 100.000', { descTr: '50-100', descEng: '50-100' }],
  ['personalinformation.demographicinfo.monthlyincome.6', '100.000 TL - 150.000 TL', '100.000 - 150.000', { descTr: '100-150', descEng: '100-150' }],
  ['personalinfo7mation.demographicinfo.monthlyincome.7', '150.000 TL ve üzeri', '150.000 and Above', { descTr: '150-a', descEng: '150-a' }],
  ['personalinfo7mation.demographicinfo.monthlyincome.8', 'Aylık Gelirim Yok', "I Don't Have a Monthly Income", { descTr: 'd-h-m-i', descEng: 'd-h-m-i' }],
];
