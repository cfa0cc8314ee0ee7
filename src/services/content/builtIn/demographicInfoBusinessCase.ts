import type { BuiltInItem } from '../cmsContent';

// prettier-ignore
export const demographicInfoBusinessCase: BuiltInItem[] = [
  ['personalinformation.demographicinfo.businesscase.1', 'Çalışmıyor', 'Not Working', { descTr: 'n-w', descEng: 'n-w' }],
  ['personalinformation.demographicinfo.businesscase.2', 'Emekli', 'Retired', { descTr: 'r', descEng: 'r' }],
  ['personalinformation.demographicinfo.businesscase.3', 'Ev Hanımı', 'Housewife', { descTr: 'h-w', descEng: 'h-w' }],
  ['personalinformation.demographicinfo.businesscase.4', 'Kamu Sektöründe Ücretli', 'Paid In The Public Sector', { descTr: 'p-pu-s', descEng: 'p-pu-s' }],
  ['personalinformation.demographicinfo.businesscase.5', 'Özel Sektörde Ücretli', 'Paid In The Private Sector', { descTr: 'p-pr-s', descEng: 'p-pr-s' }],
  ['personalinformation.demographicinfo.businesscase.6', 'Serbest Meslek', 'Freelance', { descTr: 'f', descEng: 'f' }],
  ['personalinformation.demographicinfo.businesscase.7', 'Tarım', 'Agriculture', { descTr: 'ag', descEng: 'ag' }],
  ['personalinformation.demographicinfo.businesscase.8', 'Yan Gelir Sahibi', 'Side Earner', { descTr: 'se', descEng: 'se' }],
];
