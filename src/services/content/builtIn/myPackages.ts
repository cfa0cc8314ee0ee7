import type { BuiltInItem } from '../cmsContent';

// prettier-ignore
export const myPackages: BuiltInItem[] = [
  ['mypackages.title', 'Paketlerim', 'My Packages'],
  ['mypackages.regularreportsettings.title', 'Düzenli Rapor Ayarları', 'Regular Report Settings'],
  ['mypackages.createrefundrequest.title', 'İade Talebi Oluştur', 'Create Refund Request'],
];
