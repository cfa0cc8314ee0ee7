import type { BuiltInItem } from '../cmsContent';

// prettier-ignore
export const settingsAppearance: BuiltInItem[] = [
  ['settings.appearance.lightmode.title', 'Açık Mod', 'Light Mode', { imageTr: 'storage/icons/sun.svg', imageEng: 'storage/icons/sun.svg' }],
  ['settings.appearance.darkmode.title', 'Koyu Mod', 'Dark Mode', { imageTr: 'storage/icons/moon.svg', imageEng: 'storage/icons/moon.svg' }],
  ['settings.appearance.usephonesettings.title', 'Telefon Ayarlarını Kullan', 'Use Phone Settings', { imageTr: 'storage/icons/smartphone.svg', imageEng: 'storage/icons/smartphone.svg' }],
];
