import type { BuiltInItem } from '../cmsContent';

// prettier-ignore
export const common: BuiltInItem[] = [
  ['common.loading', 'Yükleniyor', 'Loading'],
  ['common.requestotpcode', 'Yeni SMS Kodu İste', 'Request New SMS Code'],
];
