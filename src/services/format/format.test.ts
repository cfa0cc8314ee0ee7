/*
 * Fixes the results of this folder's formatters and parsers with tables of inputs and expected
 * outputs, most of them run through `expectResults`. Many cases turn on how "." and "," are read,
 * which differs between functions: `formatCurrency` takes either as the decimal mark, while the
 * functions for typed text tell them apart.
 */
import {
  clamp,
  cleanCharsOtherThanNumbers,
  convertMillisecondsToPracticalTimeRange,
  convertToLocale,
  extractNumberFromString,
  formatAddressInput,
  formatCardNumber,
  formatClenTextInput,
  formatCurrency,
  formatCurrencyForTotal,
  formatCurrencyInput,
  formatDate,
  formatExpiredDate,
  formatIsoToDateTime,
  formatNumberWithThousandSeparator,
  formatPersentage,
  formatSpecialCharacters,
  formatTurkishLiras,
  formatTurkishPhoneNumber,
  getChannelLabel,
  parseCurrencyToNumber,
  parseFormattedNumber,
  parseFormattedNumberValue,
  parseKalanSureTextToMinutes,
  parseNumber,
  parseTL,
  phoneFormatterForRequests,
  slugify,
  testRawLength,
} from '.';

/** Checks pairs of what is given and what comes out. */
function expectResults<Given>(format: (given: Given) => unknown, ...cases: [Given, unknown][]) {
  // The whole table is compared at once with each input beside its result, so one failure shows
  // all the pairs that differ and which input caused them.
  expect(cases.map(([given]) => [given, format(given)])).toEqual(cases);
}

describe('amounts', () => {
  it('are cut to two decimals, never rounded, and zero comes back as it is', () => {
    // '1.234,56' splits at its first mark into 1 and 234, which is cut to '1,23'. The
    // floating-point remainder of 0.1 + 0.2 - 0.3 is not zero but has no digit left after the cut,
    // so it gives an empty text rather than the number.
    expectResults<number | string | undefined>(
      formatCurrency,
      [1234.5, '1.234,5'],
      [99.999, '99,99'],
      [1000000, '1.000.000'],
      ['1234.00', '1.234,0'],
      ['1.234,56', '1,23'],
      [-5, '5'],
      [0.001, ''],
      [0.1 + 0.2 - 0.3, ''],
      [1e21, '1.000.000.000.000.000.000.000'],
      ['0,00', ''],
      ['yok', ''],
      [0, 0],
      ['0.00', '0.00'],
      [undefined, undefined],
    );
    // The minus is kept even when the cut leaves no digits, hence the lone '-'.
    expectResults<number | string>(formatCurrencyForTotal, [-1234.5, '-1.234,5'], [' -0.001', '-'], [0, 0]);
    expectResults(formatNumberWithThousandSeparator, [1234567, '1.234.567'], [-1234.5, '-1.234,50'], [-0.001, '0']);
  });

  it('are grouped while they are typed, however long', () => {
    // Twenty digits are more than a number holds exactly, so this case fails if the text is ever
    // converted on the way.
    expectResults(formatCurrencyInput, ['05', '5'], ['', '0'], ['12345678901234567891', '12.345.678.901.234.567.891']);
    // A lone '0' empties the field, but '00' is not that exact text and becomes '0,00'. In
    // '12,,00' the part after the first comma is empty, so only the comma remains.
    expectResults(
      (text: string) => formatCurrencyInput(text, true),
      ['0', ''],
      ['00', '0,00'],
      ['1234', '1.234,00'],
      ['1234,567', '1.234,56'],
      [',5', '0,5'],
      ['12,,00', '12,'],
    );
    // Leading zeros are grouped like other digits here and not dropped, unlike in
    // `formatCurrencyInput`.
    expectResults(formatTurkishLiras, ['0012', '0.012 TL'], [' TL', ''], [undefined, undefined]);
    // A leading zero takes the comma right after it. Otherwise, the first five digits count and
    // the last two of them are decimals: '123456' is cut to 12345 and gives '123,45'.
    expectResults(formatPersentage, ['0', '0'], ['0123', '0,123'], ['12', '12'], ['123456', '123,45']);
  });

  it('are read back from their texts', () => {
    expectResults(parseFormattedNumber, ['-1.234,56 TL', -1234.56], ['1,25', 1.25], ['-', 0], [undefined, 0]);
    expectResults(parseFormattedNumberValue, ['12,50', 12.5], ['50000.0', 50000], ['', 0]);
    expectResults(parseNumber, ['1.234.567 TL', 1234567], ['360', 360]);
    expectResults(parseTL, ['1.234,56 TL', 1234.56], ['500TL', 500], ['yok', NaN]);
    // A lone point before three digits groups thousands, so '1.234' is 1234, but before two digits
    // it is the decimal mark. A lone comma is the decimal mark even before three digits. A value
    // that is not text gives 0.
    expectResults<unknown>(
      parseCurrencyToNumber,
      ['-1.500,75 TL', -1500.75],
      ['1,234.56', 1234.56],
      ['1,234', 1.234],
      ['1.234', 1234],
      ['1.500.000', 1500000],
      ['12.50', 12.5],
      ['TL', 0],
      [12, 0],
    );
    expectResults(extractNumberFromString, ['1.500.000 TL', '1500000']);
    // Called without bounds, the range is 0 to 100. NaN needs its own case because `Math.min` and
    // `Math.max` would pass it on.
    expectResults(clamp, [-3, 0], [140, 100], [NaN, 0]);
  });
});

it('keeps of typed text only what belongs in the field', () => {
  expectResults(cleanCharsOtherThanNumbers, ['a1 2', '12'], [undefined, undefined]);
  expectResults(formatSpecialCharacters, ['Çağrı 34!', 'Çağrı34']);
  expectResults(formatClenTextInput, ['  Ali  Veli3 ', 'Ali Veli ']);
  expectResults(formatAddressInput, [' -/Gül Sk.\nNo:#3/A', 'Gül Sk. No:3/A']);
  expectResults(formatCardNumber, ['1234', '1234'], ['1234-5678901234567', '1234 5678 9012 3456']);
  // A four-digit year after the slash gives its last two digits, whereas digits typed without a
  // slash are cut after the fourth.
  expectResults(formatExpiredDate, ['12/', '12'], ['12275', '12/27'], ['12/2027', '12/27'], ['1/27', '1/27']);
  expect([testRawLength('1234 5___', 8), testRawLength('1234 5678', 8)]).toEqual([false, true]);
});

it('shows phone numbers with the country code and sends them without', () => {
  expectResults(formatTurkishPhoneNumber, ['905001112233', '+90 (500) 111 22 33'], ['05001112233', '+90 05001112233']);
  expectResults(phoneFormatterForRequests, ['+90 (500) 111 22 33', '5001112233'], [undefined, '']);
});

it("shows the server's dates, times and channels, and what it cannot read as it came", () => {
  expectResults(formatDate, ['2026-03-15 09:30:00', '15.03.2026'], ['', '-']);
  // The first input is built from local time and the bare date is read as local midnight, so both
  // results hold in any time zone. 30 February does not exist and comes back unchanged instead of
  // rolling over into March.
  expectResults(
    formatIsoToDateTime,
    [new Date(2026, 2, 5, 9, 7).toISOString(), '05/03/2026 09:07'],
    ['2026-03-05', '05/03/2026 00:00'],
    ['2026-02-30T10:00', '2026-02-30T10:00'],
    ['Rapor 1', 'Rapor 1'],
    ['', undefined],
  );
  expectResults<unknown>(parseKalanSureTextToMinutes, ['2 saat 15dakika', 135], ['3 Saat', 180], [null, 0]);
  // Hours do not wrap into days, so 25 stays 25, and the last 999 milliseconds are dropped, not
  // rounded up.
  expectResults(convertMillisecondsToPracticalTimeRange, [90_061_999, { hours: 25, mins: 1, secs: 1 }]);
  expectResults(getChannelLabel, ['mobil', 'Mobil Uygulama'], ['ATM', 'ATM']);
});

it.each([
  ['İlk Ödeme_Tarihi IBAN', {}, 'ilk-odeme-tarihi-iban'],
  ['  Öğle -- Arası!  ', {}, 'ogle-arasi!'],
  ['  Öğle -- Arası!  ', { removeCharPattern: true }, 'ogle-arasi'],
  ['Kredi . Kartı', { replacement: '.' }, 'kredi.karti'],
  ['İÇ', { toLowerCase: false }, 'Ic'],
  ['Çek Kaydı', { localeMap: null }, 'çek-kaydı'],
])('makes a slug of "%s" with %j', (text, options, slug) => {
  expect(slugify(text, options)).toBe(slug);
});

it('leaves a letter that the given table lacks', () => {
  expect(convertToLocale({ text: 'şü', localeMap: { ş: 'sh' } })).toBe('shü');
});
