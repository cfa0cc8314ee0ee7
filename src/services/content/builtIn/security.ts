import type { BuiltInItem } from '../cmsContent';

// prettier-ignore
export const security: BuiltInItem[] = [
  ['security.title', 'Güvenlik', 'Security'],
  ['security.activedevices.tab.title', 'Aktif Cihazlar', 'Active Devices', { imageTr: 'storage/icons/smartphone.svg', imageEng: 'storage/icons/smartphone.svg' }],
  ['security.changepassword.tab.title', 'Şifre Yenile', 'Renew Password', { imageTr: 'storage/icons/key-round.svg', imageEng: 'storage/icons/key-round.svg' }],
  ['security.changesecurityquestion.tab.title', 'Güvenlik Sorusunu Değiştir', 'Change Security Question', { imageTr: 'storage/icons/circle-question-mark.svg', imageEng: 'storage/icons/circle-question-mark.svg' }],
];
