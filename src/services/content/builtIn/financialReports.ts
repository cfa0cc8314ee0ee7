import type { BuiltInItem } from '../cmsContent';

// prettier-ignore
export const financialReports: BuiltInItem[] = [
  ['financialreports.veltoracreditscore.title', 'Veltora Kredi Notu', 'Veltora Credit Score'],
  ['financialreports.riskreporttutorial.title', 'Örnek Notlu Risk Raporu', 'Sample Risk Report with Score'],
  ['financialreports.kkccheckreport', 'Karekodlu Çek Raporu', 'QR-Coded Cheque Report'],
];
