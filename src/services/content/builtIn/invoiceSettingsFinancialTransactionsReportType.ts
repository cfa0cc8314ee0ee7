import type { BuiltInItem } from '../cmsContent';

// prettier-ignore
export const invoiceSettingsFinancialTransactionsReportType: BuiltInItem[] = [
  ['financialtransactions.reporttype.all', 'Tümü', 'All', { descTr: 'TUMU', descEng: 'TUMU' }],
  ['financialtransactions.reporttype.veltoracreditscore', 'Veltora Kredi Notu', 'Veltora Credit Score', { descTr: 'VELTORA_KREDI_NOTU', descEng: 'VELTORA_KREDI_NOTU' }],
  ['financialtransactions.reporttype.riskreportwithscore', 'Notlu Risk Raporu', 'Risk Report With Score', { descTr: 'NOTLU_RISK_RAPORU', descEng: 'NOTLU_RISK_RAPORU' }],
  ['financialtransactions.reporttype.checkreport', 'Çek Raporu', 'Check Report', { descTr: 'CEK_RAPORU', descEng: 'CEK_RAPORU' }],
  ['financialtransactions.reporttype.checkreportwithqrcode', 'Karekodlu Çek Raporu', 'Check Report With QR Code', { descTr: 'KAREKODLU_CEK_RAPORU', descEng: 'KAREKODLU_CEK_RAPORU' }],
];
