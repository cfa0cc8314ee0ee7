import type { BuiltInItem } from '../cmsContent';

// prettier-ignore
export const commercialSolutions: BuiltInItem[] = [
  ['commercialsolutions.veltoracreditnote.explanation.1', 'Veltora Kredi Notu', 'Veltora Credit Score', { descTr: 'Çalışacağınız kişinin kredi notunu öğrenin', descEng: 'Learn the credit score of a person you will work with', imageTr: 'storage/icons/arrow-up-right.svg', imageEng: 'storage/icons/arrow-up-right.svg' }],
  ['commercialsolutions.commercialriskreport.explanation.2', 'Risk Raporu', 'Risk Report', { descTr: 'Firmaların borç, limit ve ödeme durumunu görün', descEng: 'See the debts, limits and payments of companies', imageTr: 'storage/icons/arrow-up-right.svg', imageEng: 'storage/icons/arrow-up-right.svg' }],
  ['commercialsolutions.qrcodecheckreport.explanation.3', 'Karekodlu Çek Raporu', 'QR Code Cheque Report', { descTr: 'Çeki almadan önce karekodunu okutun', descEng: 'Scan the code of a cheque before you accept it', imageTr: 'storage/icons/arrow-up-right.svg', imageEng: 'storage/icons/arrow-up-right.svg' }],
  ['commercialsolutions.checkreport.explanation.4', 'Çek Raporu', 'Cheque Report', { descTr: 'Keşidecinin çek ödeme geçmişini inceleyin', descEng: 'Look into how a drawer has paid their cheques', imageTr: 'storage/icons/arrow-up-right.svg', imageEng: 'storage/icons/arrow-up-right.svg' }],
  ['commercialsolutions.checkregistrationsystem.explanation.5', 'Çek Kayıt Sistemi', 'Cheque Registration', { descTr: 'Karekodlu çeklerinizi kaydedin ve takip edin', descEng: 'Register and follow your QR code cheques', imageTr: 'storage/icons/arrow-up-right.svg', imageEng: 'storage/icons/arrow-up-right.svg' }],
];
