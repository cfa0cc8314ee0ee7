import type { BuiltInItem } from '../cmsContent';

// prettier-ignore
export const homepageQuickActions: BuiltInItem[] = [
  ['homepage.quickactions.1', 'Notlu Risk Raporu', 'Risk Report', { descTr: 'Limit ve borç bilgilerinizi inceleyin.', descEng: 'Review your limits and debts.', linkTr: 'https://RiskReportTutorial', linkEng: 'https://RiskReportTutorial' }],
  ['homepage.quickactions.2', 'Karekodlu Çek Raporu', 'QR Code Check Report', { descTr: 'Keşidecinin çek geçmişini inceleyin.', descEng: "Review the drawer's cheque history.", linkTr: 'https://QRCodeCheckReportTutorial', linkEng: 'https://QRCodeCheckReportTutorial' }],
];
