import { sameDayWarning } from '@/features/reports/newReport/SameDayReportModal';
import type { ScreenVariant } from '@/features/reports/products';

interface OtherPartyTexts {
  /** The screen part of the element identifiers. */
  screen: string;
  /** For a person who enters their own number: a content key, or the text itself. */
  ownNumber: string;
  sameDay: string;
  /** The tab of the past reports. */
  urunTipi: 1 | 2 | 3 | 4;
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
    urunTipi: 1,
  },
  veltoraCreditScore: {
    screen: 'PurchaseForSomeoneElse',
    ownNumber: 'financialreports.samepersonforothervksreport',
    sameDay: withoutComma('Veltora Kredi Notu'),
    urunTipi: 3,
  },
  checkReport: { ...CHEQUE, sameDay: sameDayWarning('Veltora Çek Raporu'), urunTipi: 2 },
  qrReport: { ...CHEQUE, sameDay: sameDayWarning('Veltora Karekodlu Çek Raporu'), urunTipi: 4 },
};
