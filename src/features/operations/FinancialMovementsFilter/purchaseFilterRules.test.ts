/*
 * Checks which message a typed filter gets, and how an amount is written while it is being typed.
 */
import { t } from '@/services/translations/i18n';

import { NO_PURCHASE_FILTER } from '../financialMovementSection';
import { faultOf, valuesOf } from './purchaseFilterRules';
import { typedAmount } from './typedAmounts';

// The typed fields lie over an empty filter. In the second case both dates are faulty, and the
// start is named first.
it.each([
  [{}, undefined],
  [{ minDate: '01/02/20', maxDate: '01' }, 'Başlangıç Tarih Formatı GG/AA/YYYY Şeklinde Olmalıdır.'],
  [{ maxDate: '01' }, 'Bitiş Tarih Formatı GG/AA/YYYY Şeklinde Olmalıdır.'],
  [{ minDate: '02/02/2020', maxDate: '01/02/2020' }, 'Başlangıç Tarihi Bitiş Tarihinden Büyük Olamaz.'],
  [{ minAmount: '0,01', maxAmount: '0' }, 'Minimum Tutar Maksimum Tutardan Fazla Olamaz.'],
  [{ minAmount: '999', maxAmount: '1.000' }, undefined],
  [{ minAmount: '5' }, undefined],
])('answers %j with %s', (typed, fault) => {
  expect(faultOf({ ...valuesOf(NO_PURCHASE_FILTER), ...typed }, t)).toBe(fault);
});

// In "007,129" the leading zeros go and the third decimal is cut, not rounded.
it.each([
  ['12345678', '123.456'],
  ['007,129', '7,12'],
  [',5', '0,5'],
  ['0', '0'],
  ['-x', ''],
])('writes the amount %s', (text, shown) => {
  expect(typedAmount(text)).toBe(shown);
});
