import { sameDayWarning } from '@/features/reports/newReport/SameDayReportModal';
import type { ScreenVariant } from '@/features/reports/products';

interface OtherPartyTexts {
  /** The screen part of the element identifiers. */
  screen: string;
  /** For a person who enters their own number: a content key, or the text itself. */
  ownNumber: string;
  sameDay: string;
}

const withoutComma = (productName: string) => sameDayWarning(productName).replace('almıştınız,', 'almıştınız');

const CHEQUE = {
  screen: 'PurchaseForOtherForm',
  ownNumber: 'Kendiniz için Çek Raporu (Diğer Kişi) talebinde bulunamazsınız.',
};

export const OTHER_PARTY_TEXTS: Record<ScreenVariant, OtherPartyTexts> = {
  riskReport: {
    screen: 'PurchaseForSomeoneElse',
    ownNumber: 'financialreports.samepersonforotherriskreport',
    sameDay: withoutComma('Veltora Risk Raporu'),
  },
  veltoraCreditScore: {
    screen: 'PurchaseForSomeoneElse',
    ownNumber: 'financialreports.samepersonforothervksreport',
    sameDay: withoutComma('Veltora Kredi Notu'),
  },
  checkReport: { ...CHEQUE, sameDay: sameDayWarning('Veltora Çek Raporu') },
  qrReport: { ...CHEQUE, sameDay: sameDayWarning('Veltora Karekodlu Çek Raporu') },
};
