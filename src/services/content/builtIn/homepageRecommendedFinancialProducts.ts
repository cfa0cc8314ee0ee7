import type { BuiltInItem } from '../cmsContent';

// prettier-ignore
export const homepageRecommendedFinancialProducts: BuiltInItem[] = [
  ['homepage.recommendedfinancialproducts.financialfit', 'Not Asistanı', 'Score Assistant', { descTr: 'Size özel önerilerle finansal sağlığınızı güçlendirin.', descEng: 'Strengthen your financial health with advice made for you.' }],
  ['homepage.recommendedfinancialproducts.getriskreport', 'Notlu Risk Raporu Al', 'Get a Risk Report', { descTr: 'Tüm bankalardaki borç ve limit bilgilerinizi inceleyin.', descEng: 'See your debts and limits at all banks.' }],
];
