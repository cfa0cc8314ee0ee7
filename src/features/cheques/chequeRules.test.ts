/*
 * Checks the rules of the cheque screens as plain functions and schemas, without drawing a screen.
 * Most cases are rows of a table: input first, expected result last. The tests share one moment,
 * `TODAY`, which is either handed to the function or read from the stopped clock, so a result that
 * depends on dates does not change with the day of the run.
 */
import type { ValidationError } from 'yup';

import { detailRowsOf } from './CheckDetail/detailRows';
import { areChecksMatching } from './checkIdentity';
import {
  checkRegistrationFormValidationSchema,
  formatAmountForAPI,
  isChanged,
  startingValuesOf,
} from './CheckRegistrationApproveSteps/checkForm';
import { readCurrencies, startingCurrencyOf } from './CheckRegistrationApproveSteps/currencyOptions';
import { readHistory } from './CheckRegistrationHistory/historyEntries';
import { kkckCorporateValidationSchema, kkckValidationSchema } from './CheckRegistrationNonLoginSteps/identityForms';
import { dueReminderOf } from './CheckRegistrationSystem/checkList';
import { calculateDaysUntilDue } from './dueDates';
import { shouldUseVkn } from './requester';

/**
 * Months count from 0, so this is 1 March 2027, local time. The late hour shows that only the
 * calendar day matters: a cheque due on 01.03.2027 is still 0 days away at 23:30.
 */
const TODAY = new Date(2027, 2, 1, 23, 30);

// The schemas are handed no date, so the clock itself must stand still. The three queueing
// functions stay real, so that awaited work is not held back until a test advances the timers.
beforeEach(() => jest.useFakeTimers({ now: TODAY, doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] }));

// Surplus decimals are cut, not rounded: "1.234,567" gives "1234.56". Decimals that are all zeros
// go away with their point. The last row has sixteen digits, more than a JavaScript number holds
// exactly, so converting it to a number on the way would change the amount.
test.each([
  ['0,5', '0.50'],
  ['12', '12'],
  ['1.234,00', '1234'],
  ['1.234,', '1234'],
  ['1.234,567', '1234.56'],
  ['9.999.999.999.999.999,05', '9999999999999999.05'],
])('the amount %s travels as %s', (typed, sent) => expect(formatAmountForAPI(typed)).toBe(sent));

// The 245 days to 1 November span a clock change in many time zones; counting in local time there
// would give a fraction. A text without a year, or without digits, gives `null` and not 0, which
// would mean due today.
test.each([
  ['01.03.2027', 0],
  ['28.02.2027', -1],
  ['01.11.2027', 245],
  ['01.03', null],
  ['gg.aa.yyyy', null],
  [undefined, null],
])('%s is %s days away', (dueDate, days) => expect(calculateDaysUntilDue(dueDate, TODAY)).toBe(days));

// From 1 March, 30 April is day 60 and still counts, while 1 May is day 61 and does not. In the
// last row the cheque due today silences the reminder, although the other one is due in four days.
test.each([
  ['the nearest, the first of equals', ['30.04.2027', '05.03.2027', '05.03.2027'], '1'],
  ['one in 60 days, past ones aside', ['01.02.2027', 'soon', '30.04.2027'], '2'],
  ['none in 61 days', ['01.05.2027'], undefined],
  ['none while one is due today', ['05.03.2027', '01.03.2027'], undefined],
])('the list reminds of %s', (_, dates, expected) => {
  // The identifier is the position in `dates`, so the expected "1" means the second date, the
  // first of the two equal ones.
  const checks = dates.map((checkExpiryDate, index) => ({ checkExpiryDate, requestId: String(index) }));
  expect(dueReminderOf(checks, TODAY)?.check.requestId).toBe(expected);
});

// Zeros in front are ignored in the order number but count in the serial number. The masked tax
// number fails even though it equals the selected cheque's `requestedVkn`: the comparison is with
// the unmasked one.
test.each([
  ['zeros before the order number', { checkOrderNo: '000123' }, true],
  ['zeros before the serial number', { checkSerialNo: '0012' }, false],
  ['no order number', { checkOrderNo: undefined }, false],
  ['another drawer', { checkEditedTckn: '2' }, false],
  ['the unmasked tax number', { requestedVkn: '1234567890' }, true],
  ['the masked tax number', { requestedVkn: '12******90' }, false],
])('a leaf with %s is the selected cheque', (_, difference, expected) => {
  // The leaf names neither a drawer nor a tax number. The first row still matches, so a leaf
  // without them is not refused for that.
  const leaf = { checkOrderNo: '123', checkSerialNo: '12', checkBranchNo: '1', checkAccountNo: '2', checkEftCode: '3' };
  const selected = { ...leaf, checkEditedTckn: '1', requestedVkn: '12******90', requestedVknUnmasked: '1234567890' };
  expect(areChecksMatching(selected, { ...leaf, ...difference })).toBe(expected);
});

// The kind decides only where both numbers are there. With a single number that one is used,
// whatever the kind; with both and no kind the tax number wins, and with no identity the answer is
// `false`.
test.each([
  ['individual', { tckn: '1', vkn: '2' }, false],
  ['individual', { vkn: '2' }, true],
  ['commercial', { tckn: '1', vkn: '2' }, true],
  ['commercial', { tckn: '1' }, false],
  [undefined, { tckn: '1', vkn: '2' }, true],
  [undefined, null, false],
] as const)('%s with %j goes by tax number: %s', (kind, identity, expected) =>
  expect(shouldUseVkn(kind, identity)).toBe(expected),
);

const cheque = checkRegistrationFormValidationSchema;

// An expected `undefined` means that the field is accepted. 2027 is no leap year, so 29.02.2027 is
// not a date at all, while 28.02.2027 is one that has passed. Someone born on 02.03.2009 turns 18
// the day after `TODAY` and is refused; born a day earlier, they pass.
test.each([
  [cheque, 'amount', ' ', 'Çek tutarı zorunludur'],
  [cheque, 'amount', '0,00', 'Geçerli bir tutar giriniz'],
  [cheque, 'amount', `${'9'.repeat(16)},00`, undefined],
  [cheque, 'amount', `${'9'.repeat(17)},00`, 'En fazla 16 hane olmalıdır'],
  [cheque, 'amount', '1.234,567', 'Kuruş kısmı 2 haneden fazla olamaz'],
  [cheque, 'dueDate', '', 'Vade tarihi zorunludur'],
  [cheque, 'dueDate', '01.03.20', 'Geçerli bir tarih giriniz (GG.AA.YYYY)'],
  [cheque, 'dueDate', '29.02.2027', 'Geçerli bir tarih giriniz'],
  [cheque, 'dueDate', '28.02.2027', 'Geçmiş bir tarih girilemez'],
  [cheque, 'dueDate', '01.03.2027', undefined],
  [cheque, 'editedByTckn', '', undefined],
  [cheque, 'editedByTckn', '10000000147', 'Geçersiz TC Kimlik No'],
  [cheque, 'editedByBirthday', '', undefined],
  [cheque, 'editedByBirthday', '02.03.2027', 'Doğum tarihi gelecek bir tarih olamaz'],
  [kkckValidationSchema, 'tcIdentityNumber', '', 'common.tckncharactercontrol'],
  [kkckValidationSchema, 'birthDate', '02.03.2009', 'financialreports.agecontrolmessage'],
  [kkckValidationSchema, 'birthDate', '01.03.2009', undefined],
  [kkckValidationSchema, 'phoneNumber', '+90 (500) 111 22 3', 'common.gsmnocharacterkontrol'],
  [kkckCorporateValidationSchema, 'legalTaxNumber', '', 'Vergi Numarası 10 haneli olmalıdır.'],
])('validates entry %#', async (schema, field, text, message) => {
  // Only one field is filled in, so other required fields may fail as well. Stopping at the first
  // failure could hide the one the row is about.
  const validation = schema.validate({ [field]: text }, { abortEarly: false });
  const failures = await validation.then(
    () => [],
    (error: ValidationError) => error.inner,
  );
  // The first failure of the field is compared, so the order of its messages matters too. No
  // failure gives `undefined`, which is what the accepted rows expect.
  expect(failures.find(({ path }) => path === field)?.message).toBe(message);
});

it('takes an amount that is only written another way for unchanged', () => {
  const start = startingValuesOf({ checkAmount: 1250.5 });
  // The amounts are compared by worth, not by their text: "1.250,50" equals 1250.5, but "1.250,05"
  // is 45 kuruş less.
  expect(['1.250,5', '1.250,50', '1.250,05'].map(amount => isChanged(start, { ...start, amount }))).toEqual([
    false,
    false,
    true,
  ]);
});

it('names a currency by its whole label when that has no code, and offers lira in place of an empty list', () => {
  expect(readCurrencies({ currencyTypeList: [{ value: '7', label: 'Altın' }] })).toEqual([
    { key: '7', value: 'Altın', subTitle: 'Altın' },
  ]);
  expect(readCurrencies({ currencyTypeList: [] })[0].key).toBe('50');
});

// A registered key wins over the short name, even when the list lacks it: "52" stays although
// "USD" would lead to "51". An unknown currency begins empty instead of falling back to lira,
// which would alter the registration unnoticed.
it.each([
  ['a new registration', null, '50'],
  ['a registration with its key', { checkCurrencyTypeCode: '52', checkCurrencyType: 'USD' }, '52'],
  ['one that has the short name alone', { checkCurrencyType: 'USD' }, '51'],
  ['one whose currency nobody knows', { checkCurrencyType: 'XAU' }, ''],
])('begins %s with the right currency, or with none', (_, registered, key) => {
  const currencyTypeList = [
    { value: '50', label: 'TRY - Türk Lirası' },
    { value: '51', label: 'USD - ABD Doları' },
  ];
  expect(startingCurrencyOf(registered, readCurrencies({ currencyTypeList }))).toBe(key);
});

test.each([
  ['myRegisteredChecks', {}, ['requestedTitle', 'checkEditedTckn']],
  ['registeredChecks', {}, ['checkEditedTitle', 'checkEditedTckn']],
  [
    'myRegisteredChecks',
    { requestedVknUnmasked: '1', checkEditedTitle: ' ' },
    ['firmTitle', 'firmVkn', 'employeeTckn'],
  ],
  ['registeredChecks', { requestedVkn: '1' }, ['firmTitle', 'firmVkn', 'employeeName', 'employeeTckn']],
] as const)('the detail on %s of %j', (tab, check, keys) => {
  const rows = detailRowsOf({ ...check, checkBranchNo: '12' }, tab);
  // The last six rows are left out of the comparison; those before them tell who the parties are
  // and vary with the tab and the tax number. The second of the six is the branch, whose missing
  // name shows as "-".
  expect(rows.slice(0, -6).map(({ key }) => key)).toEqual(keys);
  expect(rows.at(-5)?.value).toBe('12 / -');
});

// The areas may come as a text or a list. A comma at the end and an unknown area mark nothing.
test.each([
  ['VADE_TARIHI, CEK_TUTARI,', ['checkAmount', 'checkExpiryDate']],
  [['CEKI_DUZENLEYEN_TCKN', 'OTHER'], ['checkEditedTckn']],
  [null, []],
])('the history marks %j', (updatedAreas, keys) => {
  const [entry] = readHistory({
    historyList: [{ updatedAreas, checkAmount: 1500.5, checkCurrencyType: 'TRY', userVkn: '12' }],
  });
  // The marked keys come in the order of the rows, not of the server's text, which names the date
  // before the amount.
  expect(entry!.rows.filter(({ isChanged }) => isChanged).map(({ key }) => key)).toEqual(keys);
  // A missing value leaves an empty text, so the row stays. "TRY" is shown as "TL".
  expect(entry!.rows.map(({ value }) => value)).toEqual(['1.500,5 TL', '', '', '12', '', '']);
});
