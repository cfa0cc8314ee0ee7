import type { BuiltInItem } from '../cmsContent';

// prettier-ignore
export const homepagePackages: BuiltInItem[] = [
  ['homepage.packages.riskreportpackages', 'Notlu Risk Raporu Paketleri', 'Risk Report with Score Packages'],
  ['homepage.packages.qrcodecheckreportpackages', 'Karekodlu Çek Raporu Paketleri', 'QR Code Cheque Report Packages'],
  ['homepage.packages.checkreportpackages', 'Çek Raporu Paketleri', 'Cheque Report Packages'],
];
