/*
 * Checks how a report's name is shortened in Turkish and worded in English.
 */
import { i18n } from '@/services/translations/i18n';

import { reportKind } from './reportKind';

// The language is shared: a case ends in English, and the next expects Turkish first.
afterEach(() => i18n.changeLanguage('tr'));

it.each([
  ['Risk Raporu', 'Risk', 'risk'],
  ['Karekodlu Çek Raporu', 'Karekodlu Çek', 'QR-coded cheque'],
  ['Veltora Kredi Notu', 'Veltora Kredi Notu', 'credit score'],
])('puts "%s" into a consent as "%s", and in English as "%s"', (name, turkish, english) => {
  expect(reportKind(name)).toBe(turkish);
  i18n.changeLanguage('en');
  expect(reportKind(name)).toBe(english);
});
