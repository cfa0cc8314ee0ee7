import type { BuiltInItem } from '../cmsContent';

// prettier-ignore
export const discoverFinancialHealth: BuiltInItem[] = [
  ['discover.financialhealth.discover.title', 'Keşfet', 'Discover'],
  ['discover.financialhealth.financialhealth.title', 'Finansal Hizmetler', 'Financial Health'],
  ['discover.financialhealth.financialfit.title', 'Not Asistanı', 'Financial Fit', { descTr: "Size özel öneri ve ipuçlarıyla Kredi Notu'nuzu adım adım yükseltin.", descEng: 'Raise your Credit Score step by step, with advice and tips made for you.' }],
  ['discover.financialhealth.alertservice.title', 'Uyarı Hizmeti', 'Alert Service', { descTr: 'Limit ve harcamalarınız için uyarı oluşturun, kredili ürünlerinizi yakından takip edin.', descEng: 'Create alerts for your limits and expenses, and keep a close eye on your credit products.' }],
  ['discover.financialhealth.seedetail.button', 'Detaylı Bilgi', 'See Detail'],
];
