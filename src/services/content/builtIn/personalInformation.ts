import type { BuiltInItem } from '../cmsContent';

// prettier-ignore
export const personalInformation: BuiltInItem[] = [
  ['personalinformation.title', 'Kişisel Bilgiler', 'Personal Information'],
  ['personalinformation.userinformation.title', 'Kullanıcı Bilgileri', 'User Information'],
  ['personalinformation.demographicinfo.title', 'Demografik Bilgiler', 'Demographic Information'],
  ['personalinformation.contactinformation.title', 'İletişim Bilgileri', 'Contact Information'],
  ['personalinformation.verifyemail.title', 'E-posta Doğrula', 'Verify E-mail'],
];
