import type { BuiltInItem } from '../cmsContent';

// prettier-ignore
export const register: BuiltInItem[] = [
  ['register.consent', 'Tarafıma ticari elektronik ileti gönderilmesine izin veriyorum.', 'I agree to receive commercial electronic messages.'],
  ['register.18agecontrol.error', 'Üzgünüz, yasal düzenlemeler gereği 18 yaşını doldurmamış kullanıcılar üye olamaz.', 'We are sorry: by law, people under 18 cannot become members.'],
  ['register.commercial.authorizedsignatory', 'İmza Yetkilisi', 'Authorised Signatory', { descTr: 'Veltora üyelik sözleşmesi ve imza yetkilisi formunu imzalamanız sonrası üyelik işlemleriniz en geç 2 iş günü içerisinde tamamlanacaktır.', descEng: 'Once you have signed the Veltora membership agreement and the signatory form, your membership is ready within 2 working days.' }],
  ['register.commercial.bankapplication', 'Banka Başvurusu', 'Application at Your Bank', { descTr: 'Başvuru talebinizi çalıştığınız banka şubesine giderek yapabilirsiniz.', descEng: 'You can apply at the branch of the bank you work with.' }],
  ['register.commercial.explanation.1', 'Merhaba! Veltora Ticari Üyelik başvuruları banka şubeleri üzerinden yapılmaktadır.', 'Hello! Applications for a Veltora Commercial Membership are made at bank branches.'],
  ['register.commercial.requireddocuments', 'Gerekli Evraklar', 'Required Documents', { descTr: 'Başvuru esnasında vergi levhanız ve imza sirküleriniz talep edilecektir.', descEng: 'You will be asked for your tax certificate and your signature circular.' }],
  ['register.explanation.1', 'Hoş geldiniz! Üyelik için bilgilerinizi girin.', 'Welcome! Please enter your details to become a member.'],
  ['register.explanation.2', 'Zaten üye misiniz?', 'Already a member?'],
  ['register.explanation.3', 'Son adım! 6 rakamdan oluşan bir şifre belirleyin.', 'Last step! Choose a password of 6 digits.'],
  ['register.membership', "Üyelik Sözleşmesi'ni okudum onaylıyorum.", 'I have read and accept the Membership Agreement.'],
  ['register.membership.title', 'Üyelik Sözleşmesi', 'Membership Agreement'],
  ['register.title', 'Üye Ol', 'Sign Up'],
];
