import type { BuiltInItem } from '../cmsContent';

// prettier-ignore
export const financialCompass: BuiltInItem[] = [
  ['financialcompass.cannotcreatepdfreport', 'PDF Rapor Oluşturulmadı', 'PDF Report Not Created', { descTr: 'PDF raporunuz üretilmediği için görüntülenemiyor.', descEng: 'Your PDF report cannot be shown, because it has not been produced.' }],
];
