import type { BuiltInItem } from '../cmsContent';

// prettier-ignore
export const personalInformation: BuiltInItem[] = [
  // The server's content spells this key with a blank in front, which makes it a key of its own.
  [' personalinformation.demographicinfosuccess.explanation.1', 'Demografik Bilgileriniz Başarıyla Kaydedildi', 'Your demographic information has been saved'],
  ['personalinformation.title', 'Kişisel Bilgiler', 'Personal Information'],
  ['personalinformation.userinformation.title', 'Kullanıcı Bilgileri', 'User Information'],
  ['personalinformation.demographicinfo.title', 'Demografik Bilgiler', 'Demographic Information'],
  ['personalinformation.contactinformation.title', 'İletişim Bilgileri', 'Contact Information'],
  ['personalinformation.verifyemail.title', 'E-posta Doğrula', 'Verify E-mail'],
  ['personalinformation.userinformation.tab', 'Kullanıcı Bilgileri', 'User Information', { imageTr: 'storage/icons/user-round.svg', imageEng: 'storage/icons/user-round.svg' }],
  ['personalinformation.contactinformation.tab', 'İletişim Bilgileri', 'Contact Information', { imageTr: 'storage/icons/mail.svg', imageEng: 'storage/icons/mail.svg' }],
  ['personalinformation.demographicinfo.tab', 'Demografik Bilgiler', 'Demographic Information', { imageTr: 'storage/icons/info.svg', imageEng: 'storage/icons/info.svg' }],
  ['personalinformation.demographicinfo.education', 'Eğitim Durumu', 'Education'],
  ['personalinformation.demographicinfo.businesscase', 'Çalışma Durumu', 'Working Status'],
  ['personalinformation.demographicinfo.job', 'Meslek', 'Occupation'],
  ['personalinformation.demographicinfo.monthlyincome', 'Aylık Gelir', 'Monthly Income'],
  ['personalinformation.demographicinfosuccess.explanation.1', 'Demografik Bilgileriniz Başarıyla Kaydedildi', 'Your demographic information has been saved'],
  ['personalinformation.verifyemail.email', 'E-posta Adresi', 'E-mail Address'],
];
