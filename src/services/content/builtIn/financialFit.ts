import type { BuiltInItem } from '../cmsContent';

// prettier-ignore
export const financialFit: BuiltInItem[] = [
  ['financialfit.title', 'Finansal Sağlık Hizmetleri', 'Financial Health Services'],
];
