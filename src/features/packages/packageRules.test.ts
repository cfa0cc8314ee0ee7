/*
 * Checks the date rules and the label helpers as plain functions, each row pairing an input or a
 * finished text with what is expected.
 */
import { dayjs } from '@/services/calendar';

import { formatDateNoDots, validateDateInput } from './packageDates';
import { getPeriyodText, getPriceText, getUrunTipiText, normalizeTitle } from './packageTexts';

// 2027 has no 29 February, and strict parsing refuses a missing zero or a trailing blank. The last
// day allowed is 12 March, 30 days on from 10 February.
it.each([
  ['   ', 'Bu alan boş bırakılamaz'],
  ['29.02.2027', 'Geçerli bir tarih giriniz'],
  ['5.03.2027', 'Geçerli bir tarih giriniz'],
  ['15.02.2027 ', 'Geçerli bir tarih giriniz'],
  ['09.02.2027', 'Geçmiş bir tarih girilemez'],
  ['10.02.2027', ''],
  ['12.03.2027', ''],
  ['13.03.2027', '30 günden ileri bir tarih girilemez'],
])('judges "%s" as the date of a first report on 10 February', (text, message) => {
  // Month 1 is February, as `Date` counts months from 0. The hour is 18:00, yet the same day
  // passes, because whole days are compared.
  expect(validateDateInput(text, dayjs(new Date(2027, 1, 10, 18)))).toBe(message);
});

it.each([
  [getUrunTipiText('ADET'), 'Adet'],
  [getUrunTipiText('SURE', 'GUNLUK'), 'Gün'],
  [getUrunTipiText('SURE', 'YILLIK'), ''],
  [getUrunTipiText('OTHER', 'AYLIK'), ''],
  [getPeriyodText('HAFTALIK'), 'HAFTALIK'],
  [getPriceText(1250.5), '1.250,5 TL'],
  [getPriceText(0), '0 TL'],
  [getPriceText(null), ''],
  [normalizeTitle('Şirket  İyi Güç Çek'), 'SirketIyiGucCek'],
  [formatDateNoDots('10.02.2027'), '10022027'],
])('writes "%s" as "%s"', (written, expected) => {
  expect(written).toBe(expected);
});
