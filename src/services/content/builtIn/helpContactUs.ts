import type { BuiltInItem } from '../cmsContent';

// prettier-ignore
export const helpContactUs: BuiltInItem[] = [
  ['helpcontactus.customerservicecenter', 'Müşteri İletişim Merkezi', 'Customer Contact Centre'],
  ['helpcontactus.customerservicecenter.popup.explanation', 'Aramanız, mobil operatörünüzün tarifesi üzerinden ücretlendirilir.', "The call is charged at your mobile operator's tariff."],
  ['helpcontactus.customerservicecenter.popup.title', '0850 000 00 00', '0850 000 00 00'],
  ['helpcontactus.title', 'Yardım / Bize Ulaşın', 'Help / Contact Us'],
  ['helpcontactus.faq.title', 'Sıkça Sorulan Sorular', 'Frequently Asked Questions'],
  ['helpcontactus.writetous', 'Bize Yazın', 'Write to Us'],
  ['helpcontactus.customerservicecenter.tab', 'Müşteri İletişim Merkezi', 'Customer Contact Centre', { imageTr: 'storage/icons/headset.svg', imageEng: 'storage/icons/headset.svg' }],
  ['helpcontactus.callcenterinfo.title', '0850 000 00 00', '0850 000 00 00', { descTr: 'Hafta içi 09.00 - 18.00', descEng: 'Weekdays 09:00 - 18:00' }],
  ['helpcontactus.faq.tab', 'Sıkça Sorulan Sorular', 'Frequently Asked Questions', { imageTr: 'storage/icons/circle-question-mark.svg', imageEng: 'storage/icons/circle-question-mark.svg' }],
];
