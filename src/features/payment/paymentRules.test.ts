/*
 * Pins down the payment rules that work without a screen: masking, cleaning a bank's page,
 * instalment prices, error texts, card validation, the choice of options and the reading of route
 * parameters. Most are tables of input and expected result, run through one function each. Only
 * the card fields depend on the clock, which is fixed for them.
 */
import { sanitizeFormContent } from './bank/sanitizeFormContent';
import { cardPaymentSchema } from './CardPaymentForm/cardPaymentSchema';
import { formatInstallmentOptions } from './CardPaymentForm/installments';
import * as masks from './masks';
import { canPay, offeredOptions } from './offeredOptions';
import { readPurchaseParams } from './purchaseParams';
import { mapApiError } from './result/mapApiError';

describe('masks', () => {
  const { formatBirthDate, formatMaskedPhone, formatMaskedPhoneNumber, formatPhoneNumberForBackend } = masks;
  const { maskCardNumber, maskPhoneNumber, maskPhoneNumberWithPrefix, maskTaxNumber, maskTCKN } = masks;

  // Input that does not fit is treated differently by each mask. A card number of 15 digits gives
  // an error text, a tax number of 5 digits comes back as it was, and a single identity digit is
  // hidden completely. Spaces in a tax number do not count: ten digits leave two in sight and
  // eight stars.
  it.each([
    [maskCardNumber, '1111 2222 3333 4444', '1111 **** **** 4444'],
    [maskCardNumber, '111122223333444', 'Geçersiz kart numarası'],
    [maskTCKN, '10000000146', '10*********'],
    [maskTCKN, '1', '*'],
    [maskTaxNumber, '1234567890', '12********'],
    [maskTaxNumber, '123 456 78 90', '12********'],
    [maskTaxNumber, '12345', '12345'],
    [maskPhoneNumber, '905001112233', '+90 (905) *** ** 33'],
    [maskPhoneNumberWithPrefix, '+90 (500) 111 22 33', '+90 (500) *** ** 33'],
    [maskPhoneNumberWithPrefix, '05001112233', '05001112233'],
    [formatMaskedPhoneNumber, '0500*****33', '+90 (500) *** ** 33'],
    [formatMaskedPhone, '500*****33', '+90 (500) *** ** 33'],
    [formatMaskedPhone, '5033', '5033'],
    [formatBirthDate, '01.02.1990', '01021990'],
    [formatPhoneNumberForBackend, '0 500 111 22 33', '5001112233'],
  ])('%p writes %p as %p', (mask, text, expected) => {
    expect(mask(text)).toBe(expected);
  });
});

// Escaped quotes are restored and escaped line breaks dropped once the outer pair of quotes is
// gone. In the second row the quotes at the ends differ, so the page stays as it is, real line
// break included. A lone quote and a missing page both give an empty text.
it.each([
  [' "<a href=\\"x\\">\\r\\n\\tit\\\'s</a>" ', '<a href="x">it\'s</a>'],
  ['"<p>\n</p>\'', '"<p>\n</p>\''],
  ['"', ''],
  [undefined, ''],
])('turns the bank page %p into %p', (sent, page) => {
  expect(sanitizeFormContent(sent)).toBe(page);
});

// The count may be text or a number. 1300 / 9 is 144.444…, shown as 144,44, while a single payment
// shows the full price without "1 x". The entry without a count is dropped, so three entries give
// two labels.
it('prices each instalment, and offers none without a count', () => {
  const priced = formatInstallmentOptions([{ taksitSayisi: '1' }, {}, { taksitSayisi: 9 }], 1300);
  expect(priced.map(it => it.formattedLabel)).toEqual(['1.300,00 TL', '9 x 144,44 TL']);
});

// The code is found both at the top of the failure and under `data`. For `K100` the server's words
// are kept and the kind of purchase changes the title, whereas `V005` gets the general text in
// place of its own message. `R031` without a message leaves the description empty.
it.each([
  ['report', { data: { errorCode: 'P001' } }, 'Ödeme Gerçekleştirilemedi', expect.stringMatching(/^Lütfen/)],
  ['report', { errorCode: 'K100', errorMessage: 'Sunucudan' }, 'İşleminiz Başarısız', 'Sunucudan'],
  ['package', { errorCode: 'K100', errorMessage: 'Sunucudan' }, 'İşlem Başarısız', 'Sunucudan'],
  ['report', { errorCode: 'R031' }, 'İşlem Başarısız', ''],
  ['package', { errorCode: 'V005', errorMessage: 'x' }, 'İşlem Başarısız', 'Ödeme işlemi gerçekleştirilemedi.'],
  ['report', undefined, 'İşlem Başarısız', 'Ödeme işlemi gerçekleştirilemedi.'],
] as const)('words the failure of a %s %j', (kind, failure, title, description) => {
  expect(mapApiError(failure, kind)).toEqual({ title, description });
});

describe('the card fields, in June 2030', () => {
  // Months count from 0 in `Date`, so 5 is June. The 30th is the last day of that month, which
  // shows that a card marked `06/30` is still accepted then.
  beforeEach(() => jest.useFakeTimers({ now: new Date(2030, 5, 30) }));

  it.each([
    ['cardNumber', '', ['Bu alan boş bırakılamaz']],
    ['cardNumber', '1111 2222 3333 444', ['Kart numarası 16 haneli olmalıdır']],
    ['expiredDate', '', ['Bu alan boş bırakılamaz']],
    ['expiredDate', '13/29', ['Geçerli bir SKT girin (MM/YY)']],
    ['expiredDate', '05/30', ['Tarih geçmiş olamaz']],
    ['expiredDate', '06/30', []],
    ['expiredDate', '01/31', []],
    ['cvv', '12', ['CVV 3 haneli olmalıdır']],
  ])('answer %s %p with %j', async (field, text, messages) => {
    // With `abortEarly` off all broken rules are collected, so an empty field must break exactly
    // one and not complain about its length too. Success becomes an empty list, which lets good
    // and bad values share one comparison.
    const said = await cardPaymentSchema.validateAt(field, { [field]: text }, { abortEarly: false }).then(
      () => [],
      (failure: { errors: string[] }) => failure.errors,
    );
    expect(said).toEqual(messages);
  });
});

// The balance is measured against the recommended option's amount, 69.9, and not against the 500
// that the balance option itself carries. In the third row `Z` is not in the list, so there is no
// amount to compare with and even 1000 does not bring `H`. `B` is listed in each row but offered
// in none.
it.each([
  ['a balance that equals the recommended amount', 'K', 69.9, [], 'KH'],
  ['a balance one kuruş short', 'K', 69.89, [], 'K'],
  ['no recommended option', 'Z', 1000, [], 'K'],
  ['a package', 'K', 0, [{ remainingUsageCount: 1 }], 'KP'],
])('offers the options for %s', (_, recommendedPaymentOption, balance, packages, codes) => {
  const paymentOptionsList = ['K', 'B', 'H', 'P'].map(code => ({
    paymentOption: code,
    amount: code === 'K' ? 69.9 : 500,
  }));
  const offered = offeredOptions({ paymentOptionsList, recommendedPaymentOption }, balance, packages);
  expect(offered.map(option => option.paymentOption).join('')).toBe(codes);
});

// A price of 0 counts as unknown, just like a missing one.
it('lets a card pay only a price that is known', () => {
  expect([69.9, 0, undefined].map(amount => canPay({ paymentOption: 'K', amount }, []))).toEqual([true, false, false]);
});

// Parameters of the wrong shape are dropped one by one and the product falls back to its default.
// `constructor` is a name that plain objects inherit, so a careless lookup would accept it as a
// product. The last row has a purchase for someone else that is only partly filled in, and it is
// dropped whole.
it.each<object>([
  { screenVariant: 'constructor', selectedPaymentMethod: 'H', selectedPackageForPayment: 'x', purchaseForOther: 'x' },
  { selectedPaymentMethod: { paymentOption: 'K' }, selectedCardForPayment: '1111' },
  { purchaseForOther: { isThirdPartyPurchase: true, type: 'personal' } },
])('takes nothing from the parameters %j', params => {
  expect(readPurchaseParams(params)).toEqual({ screenVariant: 'veltoraCreditScore' });
});
