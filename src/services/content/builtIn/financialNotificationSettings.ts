import type { BuiltInItem } from '../cmsContent';

// prettier-ignore
export const financialNotificationSettings: BuiltInItem[] = [
  ['financialnotificationsettings.notsaved.error', 'Emin misiniz?', 'Are you sure?', { descTr: 'Yaptığınız değişiklikler kaydedilmeden çıkmak istediğinize emin misiniz?', descEng: 'Are you sure that you want to leave without saving your changes?' }],
];
