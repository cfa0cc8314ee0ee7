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
  ['helpcontactus.callcenterinfo.title', '0850 000 00 00', '0850 000 00 00', { descTr: 'Çalışma Saati Hafta İçi: 09:00 - 19:00', descEng: 'Open on weekdays: 09:00 - 19:00' }],
  ['helpcontactus.faq.tab', 'Sıkça Sorulan Sorular', 'Frequently Asked Questions', { imageTr: 'storage/icons/circle-question-mark.svg', imageEng: 'storage/icons/circle-question-mark.svg' }],
  ['helpcontactus.contactussuccess', 'Teşekkürler!', 'Thank You!', { descTr: 'Mesajınız başarıyla iletildi. Katkınız için teşekkür ederiz.', descEng: 'Your message has been sent. Thank you for writing to us.' }],
  ['helpcontactus.description', 'Açıklama', 'Message'],
  ['helpcontactus.descriptionmaxcount', 'Maksimum 300 karakter girebilirsiniz.', 'You can enter at most 300 characters.'],
  ['helpcontactus.explanation.1', 'Öneri, şikâyet ve sorularınızı bize iletin. Yanıtımızı e-posta adresinize gönderelim.', 'Send us your suggestions, complaints and questions. We answer by e-mail.'],
  ['helpcontactus.helpandcontactus.button', 'Yardım / Bize Ulaşın', 'Help / Contact Us'],
  ['helpcontactus.writetous.maxlimit.error', 'Mesaj Sınırı', 'Message Limit', { descTr: 'Mesaj gönderme sınırına ulaştınız. Lütfen daha sonra tekrar deneyin.', descEng: 'You have sent as many messages as we accept for now. Please try again later.' }],
];
