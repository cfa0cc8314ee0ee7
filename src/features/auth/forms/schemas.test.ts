/*
 * Pins down which message a field shows for a given input, and which inputs pass. Each row of the
 * large table validates one field of one schema through `messageOf`, so the other fields may be
 * missing. Two results look alike but differ: undefined means the field is valid, while an empty
 * string means that a rule failed whose reason is shown elsewhere.
 */
import { ValidationError, type AnyObjectSchema } from 'yup';

import * as schemas from './schemas';
import { validateTCKN } from './validateTCKN';

/**
 * Valid: the odd places add up to 2, and 7 * 2 = 14 gives the tenth digit 4; the first ten digits
 * add up to 6, the last digit.
 */
const TCKN = '10000000146';

/** What the field shows, or nothing when it is valid. */
function messageOf(schema: AnyObjectSchema, field: string, values: object) {
  // Collects every failure of the field and takes the first, so the order in which a schema lists
  // its rules is under test too.
  try {
    schema.validateSyncAt(field, values, { abortEarly: false });
    return undefined;
  } catch (error) {
    // Any other error, such as one for a field the schema does not have, must fail the test and
    // not pass for a message.
    if (!(error instanceof ValidationError)) throw error;
    return error.errors[0];
  }
}

// In 19090909018 the even places add up to 36 and the odd ones to 1: 7 - 36 would be negative, but
// 7 + 9 * 36 = 331 gives the tenth digit 1. Eleven zeros satisfy both sums and fail only for the
// leading zero.
it.each([
  [TCKN, true],
  ['19090909018', true],
  ['10000000156', false],
  ['10000000147', false],
  ['00000000000', false],
  ['1000000014', false],
  ['1000000014a', false],
  ['', false],
  [undefined, false],
])('judges the identity number %p as %p', (text, isValid) => {
  expect(validateTCKN(text)).toBe(isValid);
});

/**
 * The current number is given as bare digits, yet has to match an entry typed in the formatted
 * form.
 */
const samePhone = schemas.UpdatePhoneNumberFormStepSchema('905001112233');
const helpCenter = (memberType: 'INDIVIDUAL' | 'COMMERCIAL', requireIdentity: boolean) =>
  schemas.UpdatePhoneNumberHelpCenterSchema({ memberType, requireIdentity });

// 148905 fails for the run 890 and 147775 for 777, while 901098 passes because neither 901 nor 098
// counts as a run. The same short `passwordAgain` gives two messages, as each schema passes its
// own text for the length rule.
it.each<[string, object, string | undefined, AnyObjectSchema]>([
  ['tckn', { tckn: '' }, 'common.emptyfield.error', schemas.IndividualLoginSchema],
  ['tckn', { tckn: '10000000147' }, 'common.invalidtckn.error', schemas.IndividualLoginSchema],
  ['tckn', { tckn: '10000000147' }, 'common.incorrectvalue.error', schemas.registerSchema],
  ['vkn', { vkn: '' }, 'common.invalidvkn.error', schemas.CommercialLoginSchema],
  ['vkn', {}, undefined, schemas.activeUserLoginSchema],
  ['dogumTarihi', { dogumTarihi: '14031988' }, 'common.invalidvalue.error', schemas.InduserIdentityStepSchema],
  ['dogumTarihi', { dogumTarihi: '14.03.1988' }, undefined, schemas.InduserIdentityStepSchema],
  ['password', { password: '148905' }, '', schemas.ResetPasswordSchema],
  ['password', { password: '147775' }, '', schemas.ResetPasswordSchema],
  ['password', { password: '901098' }, undefined, schemas.ResetPasswordSchema],
  ['passwordAgain', { passwordAgain: '13579' }, 'common.invalidpassword.error', schemas.ResetPasswordSchema],
  ['passwordAgain', { passwordAgain: '13579' }, 'common.passwordnotmatch.error', schemas.ResetPasswordWithPeriodSchema],
  [
    'passwordAgain',
    { password: '135790', passwordAgain: '135791' },
    'common.passwordnotmatch.error',
    schemas.ResetPasswordSchema,
  ],
  ['firstEightDigits', { firstEightDigits: '4111 1111' }, undefined, schemas.cardValSchema],
  ['firstEightDigits', { firstEightDigits: '4111 111' }, 'common.incorrectvalue.error', schemas.cardValSchema],
  ['phoneNumber', { phoneNumber: '+90 (500) 111 2233' }, 'common.incorrectvalue.error', schemas.registerSchema],
  ['phoneNumber', { phoneNumber: '+90 (500) 111 22 33' }, 'common.updatephone.samephone.error', samePhone],
  ['phoneNumber', { phoneNumber: '+90 (500) 111 22 34' }, undefined, samePhone],
  ['vkn', { vkn: '' }, 'common.emptyfield.error', helpCenter('COMMERCIAL', true)],
  ['vkn', { vkn: '' }, undefined, helpCenter('INDIVIDUAL', true)],
  ['tckn', { tckn: '' }, undefined, helpCenter('COMMERCIAL', false)],
])('shows under %s, for %j: %p', (field, values, message, schema) => {
  expect(messageOf(schema, field, values)).toBe(message);
});

it('lets a person sign up without the contact consent, but not without the other two', () => {
  const form = {
    tckn: TCKN,
    birthDate: '14.03.1988',
    phoneNumber: '+90 (500) 111 22 33',
    email: 'deniz@example.com',
    membershipAgreement: true,
    clarificationText: true,
    contactAgreement: false,
  };
  // Each change is laid over a valid form, so a refusal can only come from the one consent it
  // withdraws.
  const changes = [{}, { membershipAgreement: false }, { clarificationText: false }];
  expect(changes.map(change => schemas.registerSchema.isValidSync({ ...form, ...change }))).toEqual([
    true,
    false,
    false,
  ]);
});
