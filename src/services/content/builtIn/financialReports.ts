import type { BuiltInItem } from '../cmsContent';

// prettier-ignore
export const financialReports: BuiltInItem[] = [
  ['financialreports.personal.tab', 'Şahıs', 'Person'],
  ['financialreports.commercial.tab', 'Firma', 'Company'],
  ['financialreports.successwithoutconsent', 'Talebiniz İletildi', 'Your Request Has Been Sent', { descTr: 'Talebiniz {{gsmnumber}} numaralı rapor sahibine iletildi. Onay süreciniz ile ilgili bildirim göndererek sizi bilgilendireceğiz. ', descEng: 'Your request has been sent to the report owner at {{gsmnumber}}. We will notify you about the approval. ' }],
  ['financialreports.veltoracreditscore.title', 'Veltora Kredi Notu', 'Veltora Credit Score'],
  ['financialreports.riskreporttutorial.title', 'Örnek Notlu Risk Raporu', 'Sample Risk Report with Score'],
  ['financialreports.kkccheckreport', 'Karekodlu Çek Raporu', 'QR-Coded Cheque Report'],
  ['financialreports.reportowner', 'Rapor Sahibi', 'Report Owner'],
  ['financialreports.reportdate', 'Rapor Tarihi', 'Report Date'],
  ['financialreports.referencenumber', 'Referans No', 'Reference No'],
  ['financialreports.risklevelcreditscore', 'Türkiye Kredi Notu Ortalaması', "Turkey's average credit score", { descTr: 'Not yükseldikçe finansal güvenilirlik seviyesi artar. Dolayısıyla banka ve finans kurumlarının güveni artar.', descEng: 'The higher the score, the higher the financial reliability, and so the trust of banks and financial institutions.' }],
];
