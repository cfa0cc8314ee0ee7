/*
 * Checks the calculators' rules without rendering a screen: limits and options read from a reply,
 * validation messages, the rent request and the formatting of rates. The limits helper builds
 * small replies in the server's shape. They are read directly by the range functions, and handed
 * to the form schemas as context.
 */
import type { AnyObjectSchema, ValidationError } from 'yup';

import { enterEdit } from '@/components/Input/enterEdit';
import { typeKeys } from '@test/typeKeys';

import type { CalculationItemsResponse, LimitItem } from './calculationTypes';
import { getCreditLimitRange, getKMHAmountRange, getLoanTermRange, mapSelectListByKey } from './conditionRanges';
import { creditCardMinPaymentSchema } from './CreditCardMinPayment/cardForm';
import { kmhInterestSchema } from './CreditDepositCalculation/overdraftForm';
import { creditTypeCalculatorSchema } from './CreditTypeCalculator/loanForm';
import { formatLoanRate, formatRateEdit } from './parts/CalculateInput/formatLoanRate';
import { termStepsOf } from './parts/Slider/termSteps';
import { monthKeyOf, rentIncreaseSchema, rentRequestOf } from './RentIncreaseCalculator/rentIncreaseForm';

/**
 * One group with one sub key is enough for a lookup. Called without items it gives an empty list,
 * for which the usual limits hold.
 */
const limits = (anahtar: string, hesaplamaAnahtar: string, ...items: LimitItem[]): CalculationItemsResponse => ({
  kosulListesi: [{ anahtar, degerListesi: [{ hesaplamaAnahtar, items }] }],
});

describe("the server's limits", () => {
  // Each bound falls back by itself: a minimum of 0 is kept, while a null maximum becomes
  // 1,000,000. The last row shows that the first item alone counts, as the second would raise the
  // minimum to 10.
  it.each<[LimitItem[], number, number]>([
    [[], 1, 1_000_000],
    [[{ minDeger: 0, maxDeger: null }], 0, 1_000_000],
    [[{ minDeger: 5, maxDeger: 9 }, { minDeger: 10 }], 5, 9],
  ])('of %j are %d to %d', (items, min, max) => {
    expect(getKMHAmountRange(limits('LIMIT', 'KMH_TUTAR', ...items))).toEqual({ min, max });
  });

  // The first item names no amounts, so its 180 months must not be taken for a band. Both others
  // hold 100, and the earlier one wins with 48. The amounts 0 and 201 lie in no band and get the
  // usual 36.
  const bands = limits(
    'VADE_SAYISI',
    'TASIT',
    { maxDeger: 180 },
    { baslangicKosulu: 1, bitisKosulu: 100, maxDeger: 48 },
    { baslangicKosulu: 100, bitisKosulu: 200, maxDeger: 24 },
  );

  it.each([
    [0, 36],
    [1, 48],
    [100, 48],
    [200, 24],
    [201, 36],
  ])('allow a loan of %d up to %d months', (amount, max) => {
    expect(getLoanTermRange(amount, bands, 'TASIT').max).toBe(max);
  });

  it('hold for their own loan type alone', () => {
    // The reply has limits for a home loan alone, so a vehicle loan finds no item and gets the
    // open range.
    const reply = limits('KREDI_LIMIT', 'KONUT', { minDeger: 10_000, maxDeger: 20_000 });
    expect(getCreditLimitRange(reply, 'TASIT')).toEqual({ min: 0, max: Infinity });
  });
});

it('shows the second text of any option but a month', () => {
  // The same option stands in both groups, so a missing subTitle can come only from the key "AY".
  // "YOK" names no group and gives an empty list.
  const degerListesi = [{ hesaplamaKodu: 'K', hesaplamaAdi: 'Ad', hesaplamaAdiDeger: '%5' }];
  const groups = ['AY', 'TUR'].map(anahtar => ({ anahtar, degerListesi }));
  expect(['AY', 'TUR', 'YOK'].map(key => mapSelectListByKey(groups, key))).toEqual([
    [{ key: 'K', value: 'Ad' }],
    [{ key: 'K', value: 'Ad', subTitle: '%5' }],
    [],
  ]);
});

describe('the first message of a field', () => {
  // A row without a context is checked against the usual limits. That is why a loan of 0 passes
  // there, while 9.999 fails with the minimum of 10,000 set here.
  const loanContext = { serviceData: limits('KREDI_LIMIT', 'KONUT', { minDeger: 10_000 }), creditType: 'KONUT' };
  const debtContext = { serviceData: limits('KREDI_KARTI', 'DONEM_BORC', { maxDeger: 18_000 }) };
  const [rent, loan, kmh, card] = [
    rentIncreaseSchema,
    creditTypeCalculatorSchema,
    kmhInterestSchema,
    creditCardMinPaymentSchema,
  ];

  // prettier-ignore
  it.each<[string | undefined, AnyObjectSchema, object, object?]>([
    ['Kira artış oranı hesaplamak için 0 TL’den farklı bir değer giriniz.', rent, { rentalAmount: '0 TL' }],
    ['Bu alan 0 olamaz', rent, { customRatio: '0,00', increaseRate: 'OZEL_ORAN' }],
    ['Bu alan boş bırakılamaz', rent, { customRatio: '', increaseRate: 'OZEL_ORAN' }],
    [undefined, rent, { customRatio: '0', increaseRate: 'TUFE' }],
    ['Tutar en az 10.000 TL olmalıdır', loan, { creditAmount: '9.999' }, loanContext],
    [undefined, loan, { creditAmount: '0' }],
    ['Tutar en fazla 1.000.000 TL olmalıdır', kmh, { kmhAmount: '1.000.001 TL' }],
    ['Geciken gün sayısı en az 1 olmalıdır', kmh, { totalNumberDaysUsed: '0' }],
    ['Geciken gün sayısı en fazla 360 olmalıdır', kmh, { totalNumberDaysUsed: '361' }],
    ['Kredi Kartı Limiti en az 500 TL olmalıdır', card, { creditCardLimit: '499 TL' }],
    ['Dönem Borcu, kredi kartı limitinden fazla olamaz', card, { periodDebt: '20.000 TL', creditCardLimit: '15.000 TL' }],
    ['Dönem Borcu en fazla 18.000 TL olmalıdır', card, { periodDebt: '20.000 TL', creditCardLimit: '15.000 TL' }, debtContext],
    [undefined, card, { periodDebt: '15.000 TL', creditCardLimit: '15.000 TL' }],
    [undefined, card, { periodDebt: '15.000 TL' }],
  ])('is %s (case %#)', async (message, schema, values, context = {}) => {
    // Fields that a row leaves out may fail too, so abortEarly is off and yup collects the errors
    // of all fields instead of stopping at the first.
    const errors = await schema.validate(values, { context, abortEarly: false }).then(() => [], (error: ValidationError) => error.inner);
    // The field under test is the first key of the row's values, so the order of keys matters. A
    // debt of 20.000 TL breaks both the card limit of 15.000 and the maximum of 18.000; the
    // message about 18.000 has to come first.
    expect(errors.find(({ path }) => path === Object.keys(values)[0])?.message).toBe(message);
  });
});

it.each([
  ['OZEL_ORAN', '25', 25],
  ['OZEL_ORAN', '25,50', 25.5],
  ['TUFE', '25,50', undefined],
])('sends a rent of the type %s typed with the rate %s with %s', (increaseRate, customRatio, rate) => {
  const { deger } = rentRequestOf({ date: 'EKIM_2026', increaseRate, customRatio, rentalAmount: '12.500 TL' });
  // toEqual treats a missing key like an undefined one, so the "TUFE" row passes although ozelOran
  // is left out of the request.
  expect(deger).toEqual({
    kiraArtisTipiHesaplamaKodu: increaseRate,
    ayHesaplamaKodu: 'EKIM_2026',
    mevcutKiraTutari: 12_500,
    ozelOran: rate,
  });
});

it('names a month as the server does', () => {
  // Months count from 0 in a Date, so 1 is February. Turkish capitals would give "EKİM" with a
  // dotted İ; the server's key has the plain I.
  expect([1, 9, 11].map(month => monthKeyOf(new Date(2026, month)))).toEqual([
    'ŞUBAT_2026',
    'EKIM_2026',
    'ARALIK_2026',
  ]);
});

// Without a comma, the digits after the first become decimals: "15" is 1,5. A leading zero counts
// as the whole part, so "0123" is cut to 0,12, while "1234" and "12,5" are held at 9,99.
it.each([
  ['1', '1'],
  ['15', '1,5'],
  ['1,89', '1,89'],
  ['05', '0,5'],
  ['0123', '0,12'],
  ['1234', '9,99'],
  ['9,5', '9,5'],
  ['12,5', '9,99'],
  ['x', ''],
])('shows the loan rate typed as %s as "%s"', (typed, shown) => {
  expect(formatLoanRate(typed)).toBe(shown);
});

// The bar shows the caret. After the 3 of "3,45" is replaced by 2 it has to stay before the comma,
// or the next key would land among the decimals.
it.each([
  ['3|,45', '⌫2', '2|,45'],
  ['|', '1899', '1,89|'],
  ['|1,89|', ['1234'], '9,99|'],
])('corrects the loan rate %s by %s to %s', (start, keys, shown) => {
  const rules = { format: formatRateEdit, maxLength: 4 };
  expect(typeKeys(start, keys, (edit, enter) => enterEdit(edit, enter, rules))).toBe(shown);
});

// The limit shapes the list as well as ending it: 18 and 30 months are offered up to 60 but not up
// to 36. A limit of 2 lies below the usual first step and becomes the only one.
it.each([
  [36, [3, 6, 9, 12, 24, 36]],
  [60, [3, 6, 9, 12, 18, 24, 30, 36]],
  [18, [3, 6, 9, 12, 18]],
  [6, [3, 6]],
  [2, [2]],
])('offers no term above %d months', (max, steps) => {
  expect(termStepsOf(max)).toEqual(steps);
});
