import type { BuiltInItem } from '../cmsContent';

// prettier-ignore
export const packages: BuiltInItem[] = [
  ['packages.balance', 'Bakiye:', 'Balance:'],
  ['packages.tryagain', 'Tekrar Dene', 'Try Again'],
  ['packages.remainingusage', 'Kalan Kullanım', 'Uses Left'],
  ['package.packageselection', 'Paket Seçimi', 'Package Selection'],
];
