/*
 * Runs the filter check on a blank form with a few fields overridden and compares the Turkish
 * message, with undefined meaning that the values pass.
 */
import { dayjs } from '@/services/calendar';
import { useAppTranslation } from '@/services/translations/useAppTranslation';
import { renderController } from '@test/renderScreen';

import { faultOf } from './transactionFilterRules';

const BLANK = { searchContext: ' ', minDate: '', maxDate: '', transactionType: '' };
const NO_DATE = 'Tarih alanı kurallara uygun bir şekilde girilmelidir.';

// Exactly one year back, 31/05/2025, still passes and the day before fails. 31/02/2026 is no real
// day, and 01/06/2026 is tomorrow.
it.each([
  [{}, 'Filtre girilmesi gerekmektedir.'],
  [{ transactionType: '0' }, undefined],
  [{ minDate: '31/02/2026' }, NO_DATE],
  [{ minDate: '31/05/2025', maxDate: '31/05/2025' }, undefined],
  [{ minDate: '30/05/2025' }, '1 yıldan daha eski bir tarih girilemez.'],
  [{ minDate: '02/03/2026', maxDate: '01/03/2026' }, 'Bitiş tarihi başlangıç tarihinden önce olamaz.'],
  [{ maxDate: '01/06/2026' }, NO_DATE],
])('answers %j with %s', (typed, fault) => {
  const translation = renderController(useAppTranslation).result.current;
  expect(faultOf({ ...BLANK, ...typed }, dayjs('2026-05-31T10:15'), translation)).toBe(fault);
});
