import type { BuiltInItem } from '../cmsContent';

// prettier-ignore
export const profile: BuiltInItem[] = [
  ['profile.documentscontracts.tab', 'Belgeler & Sözleşmeler', 'Documents & Agreements', { imageTr: 'storage/icons/file-text.svg', imageEng: 'storage/icons/file-text.svg' }],
  ['profile.title', 'Profil', 'Profile'],
  ['profile.personel.information.tab', 'Kişisel Bilgiler', 'Personal Information', { imageTr: 'storage/icons/user-round.svg', imageEng: 'storage/icons/user-round.svg' }],
  ['profile.corporateinformations.tab', 'Kurum Bilgileri', 'Company Information'],
  ['profile.security.tab', 'Güvenlik', 'Security', { imageTr: 'storage/icons/shield-check.svg', imageEng: 'storage/icons/shield-check.svg' }],
  ['profile.settings.tab', 'Ayarlar', 'Settings', { imageTr: 'storage/icons/settings.svg', imageEng: 'storage/icons/settings.svg' }],
  ['profile.packages.tab', 'Paketler', 'Packages', { imageTr: 'storage/icons/package.svg', imageEng: 'storage/icons/package.svg' }],
  ['profile.mypackages.tab', 'Paketlerim', 'My Packages', { imageTr: 'storage/icons/package.svg', imageEng: 'storage/icons/package.svg' }],
  ['profile.helpcontactus.tab', 'Yardım / Bize Ulaşın', 'Help / Contact Us', { imageTr: 'storage/icons/headset.svg', imageEng: 'storage/icons/headset.svg' }],
  ['profile.aboutapp.tab', 'Uygulama Hakkında', 'About the Application', { imageTr: 'storage/icons/info.svg', imageEng: 'storage/icons/info.svg' }],
  ['profile.securelogout.tab', 'Güvenli Çıkış', 'Secure Logout', { imageTr: 'storage/icons/log-out.svg', imageEng: 'storage/icons/log-out.svg' }],
  ['profile.explanation.1', 'Oturumunuzu kapatmak istediğinize emin misiniz?', 'Are you sure that you want to log out?'],
  ['profile.explanation.2', 'Çıkış Yapıyorsunuz', 'You Are Logging Out'],
  ['profile.safeexit.button', 'Güvenli Çıkış Yap', 'Log Out Securely'],
  ['profile.photocrashfix.button', 'true', 'true'],
];
