/*
 * Checks the result model without drawing a page: which rows a reply gives, how the card's free
 * share is read, and the exact text that is shared. The view goes straight from describeResult
 * into the expectations or into prepareSharingText, so a changed label key, row order or line
 * break shows up here.
 */
import { useAppTranslation } from '@/services/translations/useAppTranslation';
import { renderController } from '@test/renderScreen';

import type { CalculationResponse } from '../calculationTypes';
import { CALCULATOR_TYPES } from '../calculatorTypes';
import { describeResult, prepareSharingText } from './resultModel';

const { RENT_INCREASE, CREDIT_CALCULATE, KMH, CREDIT_CARD_MIN_PAYMENT } = CALCULATOR_TYPES;

// prettier-ignore
it.each<[string, CalculationResponse, Record<string, string>]>([
  [RENT_INCREASE, { yeniKiraTutari: 1234.5, kiraArtisOrani: '%25' }, { yeniKiraTutari: '1234.5', kiraArtisOranı: '%25', kiraArtisTutari: '' }],
  [CREDIT_CALCULATE, { vadeSayisi: 0, krediTahsisUcreti: 0 }, { krediTutari: '', vadeSayisi: '0', aylikTaksit: '', toplamOdeme: '' }],
  [KMH, { odeme: '9 TL', toplamOdeme: '1 TL', odenecekGecikmeFaizi: '0,00 TL' }, { odenecekFaiz: '', odenecekVergi: '', toplamOdeme: '9 TL', odenecekGecikmeFaizi: '0,00 TL' }],
  ['PAYMENT_SCHEDULE', { odeme: '9 TL' }, {}],
])('shows the figures of %s as they came', (kind, reply, shown) => {
  // The member's figures are empty, as they matter to the card calculator alone.
  const { rows } = describeResult(kind, reply, {});
  // Comparing lists of pairs checks the order of the rows too. A loan fee of 0 drops its optional
  // row, while the text '0,00 TL' keeps its own.
  expect(rows.map(({ elementKey, value }) => [elementKey, value])).toEqual(Object.entries(shown));
});

it.each([
  ['45.5', 45.5],
  [0, 0],
  ['%45', undefined],
  ['', undefined],
  [undefined, undefined],
])("reads a card's free share %p as %p", (kullanilabilirLimit, percent) => {
  // The minimum payment has to be there: without a filled row no card is described, whatever the
  // limit says.
  const { card } = describeResult(CREDIT_CARD_MIN_PAYMENT, { asgariOdemeTutari: '1 TL', kullanilabilirLimit }, {});
  expect(card).toMatchObject({ availablePercent: percent });
});

it("shares a card's result with the member's own figures", () => {
  // The hook is rendered just to get hold of its t.
  const { t } = renderController(useAppTranslation).result.current;
  const view = describeResult(
    CREDIT_CARD_MIN_PAYMENT,
    { asgariOdemeTutari: '246,91 TL' },
    { toplamLimit: 1500, donemBorcu: 1234.56 },
  );
  // The numbers 1500 and 1234.56 come out as '1.500 TL' and '1.234,56 TL', while the server's
  // '246,91 TL' is passed on untouched.
  expect(prepareSharingText(view, t, 'https://store.example')).toEqual({
    title: 'Veltora Kredi Kartı Asgari Ödemesi',
    message: [
      'Kredi Kartı Asgari Ödemesi\n',
      'Asgari Ödeme Tutarı: 246,91 TL\n',
      'Toplam Limit: 1.500 TL',
      'Dönem Borcu: 1.234,56 TL\n',
      'Kredi Kartı Asgari Ödemesi',
      'Hesaplamak için bu uygulamayı kullan! https://store.example',
    ].join('\n'),
  });
});
