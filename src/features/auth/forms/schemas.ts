/*
 * Holds the validation rules of the authentication forms. Small builders such as `filled`, `tckn`
 * and `password` chain the rules of one kind of field, and the schemas combine them under the
 * names the form fields use. The order within a chain decides which message is shown, so the check
 * for emptiness comes first. Most messages are translation keys; a few are finished Turkish
 * sentences.
 */
import { boolean, number, object, string } from 'yup';

import { formatTurkishPhoneNumber, testRawLength } from '@/services/format';
import { dateRegex, emailRegex, onlyNumberRegex, phoneRegex } from '@/services/validators';

import { USER_TYPE } from '../constants';
import { hasRun, hasTripledDigit, PASSWORD_LENGTH } from './passwordRules';
import { validateTCKN } from './validateTCKN';

const EMPTY = 'common.emptyfield.error';
const INVALID_TCKN = 'common.invalidtckn.error';
const INVALID_VKN = 'common.invalidvkn.error';
const INVALID_PASSWORD = 'common.invalidpassword.error';
const INVALID_VALUE = 'common.invalidvalue.error';
const INCORRECT = 'common.incorrectvalue.error';
const MISMATCH = 'common.passwordnotmatch.error';
const ENTER_PASSWORD = 'Lütfen geçerli şifrenizi girin';
const ENTER_VKN = 'Lütfen geçerli bir VKN girin.';

/** The checklist under the field gives the reason. */
const NO_MESSAGE = '';

/**
 * Without the exclusion, an empty text would fail the pattern as well as the emptiness rule.
 */
const incorrectUnlessEmpty = { message: INCORRECT, excludeEmptyString: true };

// A field shows the first rule that fails, so an empty one says that it is empty.
const filled = () => string().required(EMPTY);

/**
 * Length and check digits share one message, so the member sees the same text whichever fails.
 */
const tckn = (message = INVALID_TCKN) => filled().length(11, message).test('valid-tckn', message, validateTCKN);

/**
 * Checks the length only. Login forms stop here; the rules on runs and repeats apply to a new
 * password.
 */
const password = (message: string) => filled().length(PASSWORD_LENGTH, message);

/**
 * 14.03.1988 passes; 14031988 has its eight digits but no separator, and fails.
 */
const birthDate = filled().test('complete-date', INVALID_VALUE, text => testRawLength(text, 8) && /[/.-]/.test(text));

/**
 * An empty message still makes the form invalid. For example, 148905 is refused for the run 890.
 */
const newPassword = password(INVALID_PASSWORD)
  .test('no-repeated-digits', NO_MESSAGE, text => !hasTripledDigit(text))
  .test('no-sequential', NO_MESSAGE, text => !hasRun(text));

/**
 * The comparison waits until six characters are there, so a half-typed repetition gets the length
 * message alone. `parent` is the object being validated, hence the sibling field must be called
 * `password`.
 */
const passwordAgain = (lengthMessage: string) =>
  password(lengthMessage).test(
    'password-match',
    MISMATCH,
    (text: string | undefined, { parent }) => text?.length !== PASSWORD_LENGTH || text === parent.password,
  );

/**
 * Counts without the spacing: "4111 1111" passes for 8, "4111 111" does not.
 */
const cardDigits = (count: number) =>
  filled()
    .typeError(INVALID_VALUE)
    .test('maxLength', INCORRECT, text => testRawLength(text, count));

const securityAnswer = filled().min(5, 'common.mincharacter.error').max(12, 'common.maxcharacter.error');

/**
 * `isTrue` refuses an unticked box, which a merely required boolean would accept as false.
 */
const consent = boolean().isTrue().required();

export const IndividualLoginSchema = object({ tckn: tckn(), password: password(INVALID_PASSWORD), captcha: string() });

/**
 * `vkn` is not required here: a missing value passes, but an empty string has length 0 and fails.
 */
export const CommercialLoginSchema = object({
  tckn: tckn(),
  password: password(ENTER_PASSWORD),
  vkn: string().length(10, INVALID_VKN),
  captcha: string(),
});

export const activeUserLoginSchema = object({
  password: password(ENTER_PASSWORD),
  vkn: string().length(10, ENTER_VKN),
});

export const InduserIdentityStepSchema = object({ tckn: tckn(), dogumTarihi: birthDate });

/**
 * Keeps the rules of the individual step and adds the company's number to them.
 */
export const CommuserIdentityStepSchema = InduserIdentityStepSchema.shape({ vkn: string().length(10, ENTER_VKN) });

export const securityQuestionSchema = object({ guvenlikSorusu: filled(), girilenCevap: securityAnswer });

export const SecurityQuestionKnownStepSchema = securityQuestionSchema.shape({ soruId: number() });

/** `currentPhone` is empty until the member's number is known. */
export const UpdatePhoneNumberFormStepSchema = (currentPhone: string) =>
  object({
    cellPhone: string(),
    phoneNumber: filled()
      .notOneOf([formatTurkishPhoneNumber(currentPhone)], 'common.updatephone.samephone.error')
      .matches(phoneRegex, incorrectUnlessEmpty),
  });

export const cardValSchema = object({ firstEightDigits: cardDigits(8), lastFourDigits: cardDigits(4) });

export const UpdatePhoneNumberCardsStepSchema = cardValSchema.clone();

export const ResetPasswordSchema = object({ password: newPassword, passwordAgain: passwordAgain(INVALID_PASSWORD) });

/**
 * An empty selection cannot be read as a number, so the type error carries the same message as a
 * missing value.
 */
export const ResetPasswordWithPeriodSchema = object({
  passwordPeriod: number().typeError(EMPTY).required(EMPTY),
  password: newPassword,
  passwordAgain: passwordAgain(MISMATCH),
});

/**
 * The lengths count formatting characters too: 10 for 14.03.1988 and 19 for +90 (500) 111 22 33.
 */
export const registerSchema = object({
  tckn: tckn(INCORRECT),
  membershipAgreement: consent,
  contactAgreement: boolean(),
  clarificationText: consent,
  birthDate: filled().length(10, INCORRECT).matches(dateRegex, incorrectUnlessEmpty),
  phoneNumber: filled().length(19, INCORRECT).matches(phoneRegex, incorrectUnlessEmpty),
  email: filled().email(INCORRECT).matches(emailRegex, incorrectUnlessEmpty),
});

export const krsSchema = object({
  creditVariant: string(),
  usedFinancialCorp: string(),
  didUseCreditProduct: string(),
});

interface HelpCenterCase {
  memberType: keyof typeof USER_TYPE;
  /** No device owner tells who is asking. */
  requireIdentity: boolean;
}

/**
 * Identity rules apply only where the form shows those entries. Otherwise plain strings let their
 * empty values pass, whatever the member type.
 */
export const UpdatePhoneNumberHelpCenterSchema = ({ memberType, requireIdentity }: HelpCenterCase) =>
  object({
    tckn: requireIdentity ? tckn() : string(),
    vkn:
      requireIdentity && memberType === USER_TYPE.COMMERCIAL
        ? filled().matches(onlyNumberRegex, INVALID_VKN).length(10, INVALID_VKN)
        : string(),
    phoneNumber: filled().matches(phoneRegex, incorrectUnlessEmpty),
  });
