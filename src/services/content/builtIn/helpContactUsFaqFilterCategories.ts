import type { BuiltInItem } from '../cmsContent';

// prettier-ignore
export const helpContactUsFaqFilterCategories: BuiltInItem[] = [
  ['helpcontactus.faq.categories.all', 'Tümü', 'All'],
  ['helpcontactus.faq.categories.veltora', 'Veltora', 'Veltora'],
  ['helpcontactus.faq.categories.creditscore', 'Kredi Notu', 'Credit Score'],
  ['helpcontactus.faq.categories.riskreport', 'Risk Raporu', 'Risk Report'],
  ['helpcontactus.faq.categories.qrcodecheckreport', 'Karekodlu Çek Raporu', 'Check Report With QR Code'],
  ['helpcontactus.faq.categories.alert', 'Uyarı', 'Alert'],
  ['helpcontactus.faq.categories.checkindex', 'Çek Endeksi', 'Check Index'],
  ['helpcontactus.faq.categories.letterofguaranteestatusinquiry', 'Teminat Mektubu Durum Sorgulama', 'Letter of Guarantee Status Inquiry'],
  ['helpcontactus.faq.categories.riskcheckreport', 'Risk/Çek Raporu', 'Risk/Check Report'],
];
