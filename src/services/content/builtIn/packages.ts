import type { BuiltInItem } from '../cmsContent';

// prettier-ignore
export const packages: BuiltInItem[] = [
  ['package.packageselection', 'Paket Seçimi', 'Package Selection'],
];
