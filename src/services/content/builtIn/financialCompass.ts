import type { BuiltInItem } from '../cmsContent';

// prettier-ignore
export const financialCompass: BuiltInItem[] = [
  ['financialcompass.cannotcreatepdfreport', 'PDF Rapor Oluşturulmadı', 'PDF Report Not Created', { descTr: 'PDF raporunuz üretilmediği için görüntülenemiyor.', descEng: 'Your PDF report cannot be shown, because it has not been produced.' }],
  ['financialcompass.viewpdf.button', 'PDF Görüntüle', 'View PDF'],
  ['financialcompass.mycommerciallimits.tab', 'Ticari Limitlerim', 'My Commercial Limits'],
  ['financialcompass.overduepaymentcommercial.explanation', 'Vadesi geçmiş ödemeniz bulunuyor', 'You have an overdue payment'],
  ['financialcompass.nooutstandingdebtcommercial.explanation', 'Ödenmemiş ticari limit borcu bulunmuyor 👏', 'No unpaid commercial debt 👏'],
];
