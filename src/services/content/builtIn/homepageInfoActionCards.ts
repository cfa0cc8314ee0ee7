import type { BuiltInItem } from '../cmsContent';

// prettier-ignore
export const homepageInfoActionCards: BuiltInItem[] = [
  ['homepage.infoactioncards.riskreport', 'Notlu Risk Raporu', 'Risk Report with Score', { descTr: 'Tüm bankalardaki borç ve limit bilgilerinizi inceleyin.', descEng: 'Review your debts and limits at all banks.' }],
  ['homepage.infoactioncards.checkregistrationsystem', 'Çek Kayıt Sistemi', 'Cheque Registration System', { descTr: 'Karşılıksız çek riskini en aza indirin, güvenli ticaretin parçası olun.', descEng: 'Keep the risk of bad cheques low, and be part of safe trade.' }],
];
