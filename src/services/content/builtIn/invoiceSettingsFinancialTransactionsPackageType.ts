import type { BuiltInItem } from '../cmsContent';

// prettier-ignore
export const invoiceSettingsFinancialTransactionsPackageType: BuiltInItem[] = [
  ['financialtransactions.packagetype.all', 'Tümü', 'All', { descTr: 'TUMU', descEng: 'TUMU' }],
  ['financialtransactions.packagetype.premium', 'Premium', 'Premium', { descTr: 'PREMIUM', descEng: 'PREMIUM' }],
  ['financialtransactions.packagetype.classic', 'Klasik', 'Classic', { descTr: 'KLASIK', descEng: 'KLASIK' }],
  ['financialtransactions.packagetype.zuzuvidadizidez', 'Ulvenar', 'Zu Zuvida Dizidez', { descTr: 'ULVENAR', descEng: 'ULVENAR' }],
  ['financialtransactions.packagetype.riskreportpackage', 'Risk Raporu Paketi', 'Risk Report Package', { descTr: 'RISK_RAPORU_PAKETI', descEng: 'RISK_RAPORU_PAKETI' }],
  ['financialtransactions.packagetype.checkreportwithqrcode', 'Karekodlu Çek Raporu', 'Check Report With QR Code', { descTr: 'KAREKODLU_CEK_RAPORU', descEng: 'KAREKODLU_CEK_RAPORU' }],
  ['financialtransactions.packagetype.checkreport', 'Çek Raporu', 'Check Report', { descTr: 'CEK_RAPORU', descEng: 'CEK_RAPORU' }],
];
