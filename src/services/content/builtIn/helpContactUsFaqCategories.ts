import type { BuiltInItem } from '../cmsContent';

// prettier-ignore
export const helpContactUsFaqCategories: BuiltInItem[] = [
  /* again */ ['helpcontactus.faq.q1', 'Veltora', 'Veltora'],
  /* again */ ['helpcontactus.faq.q2', 'Veltora', 'Veltora'],
  /* again */ ['helpcontactus.faq.q3', 'Veltora', 'Veltora'],
  /* again */ ['helpcontactus.faq.q4', 'Kredi Notu', 'Credit Score'],
  /* again */ ['helpcontactus.faq.q5', 'Kredi Notu', 'Credit Score'],
  /* again */ ['helpcontactus.faq.q6', 'Kredi Notu', 'Credit Score'],
  /* again */ ['helpcontactus.faq.q7', 'Risk Raporu', 'Risk Report'],
  /* again */ ['helpcontactus.faq.q8', 'Risk Raporu', 'Risk Report'],
  /* again */ ['helpcontactus.faq.q9', 'Karekodlu Çek Raporu', 'Check Report With QR Code'],
  /* again */ ['helpcontactus.faq.q10', 'Karekodlu Çek Raporu', 'Check Report With QR Code'],
  /* again */ ['helpcontactus.faq.q11', 'Uyarı', 'Alert'],
  /* again */ ['helpcontactus.faq.q12', 'Uyarı', 'Alert'],
  /* again */ ['helpcontactus.faq.q13', 'Çek Endeksi', 'Check Index'],
  /* again */ ['helpcontactus.faq.q14', 'Teminat Mektubu Durum Sorgulama', 'Letter of Guarantee Status Inquiry'],
  /* again */ ['helpcontactus.faq.q15', 'Risk/Çek Raporu', 'Risk/Check Report'],
  /* again */ ['helpcontactus.faq.q16', 'Risk/Çek Raporu', 'Risk/Check Report'],
  /* again */ ['helpcontactus.faq.q17', 'Diğer', 'Other'],
];
