import type { BuiltInItem } from '../cmsContent';

// prettier-ignore
export const homepageFinancialFit: BuiltInItem[] = [
  ['homepage.financialfit.title', 'Revurazo Rud Önerileri', 'Revurazo Rud Advice'],
  ['homepage.financialfit.explanation.1', 'Raporunuza göre hazırlanan önerilerle finansal sağlığınızı güçlendirin.', 'Strengthen your financial health with advice drawn from your report.'],
];
