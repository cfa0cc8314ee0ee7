/*
 * Describes the identity forms of a person and a company: their rules, empty values, fields and
 * the conversion into one common visitor record. Both forms share the rules and field descriptions
 * for identity number, birth date, phone and email, under different names. A field's name has to
 * be the same in the schema, the empty values and the descriptors, or it would be validated or
 * shown without its value.
 */
import { boolean, object, string } from 'yup';

import type { FormFieldDescriptor } from '@/components/Form/FormFieldDescriptor';
import { validateTCKN } from '@/features/auth/forms/validateTCKN';
import { digitsOf, phoneFormatterForRequests } from '@/services/format';
import { emailRegex, IsOldEnough } from '@/services/validators';

import type { NonRegisteredUserInfo } from '../chequeTypes';
import { CLARIFICATION_BOX } from '../parts/useClarificationText';

const EMPTY = 'common.emptyfield.error';
/**
 * `as const` keeps the literal types, which spreading into a typed field descriptor needs.
 */
const DIGITS = { format: 'formatTcknAndPassword', keyboardType: 'numeric' } as const;

const tckn = string()
  .length(11, 'common.tckncharactercontrol')
  .test('valid-tckn', 'common.invalidtckn.error', validateTCKN)
  .required(EMPTY);

/**
 * The pattern demands the full dotted form: 21.06.1994 passes, 21061994 does not. The age test
 * fails only on an explicit `false`; any other result of `IsOldEnough` lets the value through.
 */
const birthDate = string()
  .required(EMPTY)
  .matches(/^\d\d\.\d\d\.\d{4}$/, 'common.invalidvalue.error')
  .test('adult', 'financialreports.agecontrolmessage', text => IsOldEnough(text) !== false);

/**
 * Measured on the number as requests carry it, so the spaces or brackets of the display do not
 * count: 5004445566 has the required 10 digits.
 */
const phone = string()
  .required(EMPTY)
  .test('complete', 'common.gsmnocharacterkontrol', text => phoneFormatterForRequests(text).length === 10);

const email = string().required(EMPTY).matches(emailRegex, 'common.incorrectvalue.error');

/**
 * `isTrue` makes consent compulsory, so the form's starting value of `false` blocks the person
 * form until it is given.
 */
export const kkckValidationSchema = object({
  tcIdentityNumber: tckn,
  birthDate,
  phoneNumber: phone,
  email,
  clarificationText: boolean().required().isTrue(),
});

export const kkckCorporateValidationSchema = object({
  legalTaxNumber: string().length(10, 'Vergi Numarası 10 haneli olmalıdır.').required(EMPTY),
  legalTcIdentityNumber: tckn,
  legalBirthDate: birthDate,
  legalPhoneNumber: phone,
  legalEmail: email,
});

/**
 * The value types below are derived from this object, so a field added here changes them as well.
 */
export const DEFAULT_FORM_VALUES = {
  personal: { tcIdentityNumber: '', birthDate: '', phoneNumber: '', email: '', clarificationText: false },
  corporate: {
    legalTaxNumber: '',
    legalTcIdentityNumber: '',
    legalBirthDate: '',
    legalPhoneNumber: '',
    legalEmail: '',
  },
};

export type PersonValues = typeof DEFAULT_FORM_VALUES.personal;
export type CompanyValues = typeof DEFAULT_FORM_VALUES.corporate;

/**
 * The names are positional and all strings, so the compiler would not notice two of them swapped.
 */
const personFields = (number: string, born: string, cellPhone: string, mail: string): FormFieldDescriptor[] => [
  { name: number, label: 'common.userid', maxLength: 11, ...DIGITS },
  { name: born, type: 'date', isBirthDate: true, label: 'common.birthday' },
  { name: cellPhone, type: 'phoneNumber', label: 'common.cellphone', keyboardType: 'phone-pad' },
  { name: mail, label: 'common.email', autoCapitalize: 'none' },
];

export const PERSON_FIELDS = [
  ...personFields('tcIdentityNumber', 'birthDate', 'phoneNumber', 'email'),
  CLARIFICATION_BOX,
];

export const COMPANY_FIELDS = [
  { name: 'legalTaxNumber', label: 'common.taxnumber', maxLength: 10, ...DIGITS },
  ...personFields('legalTcIdentityNumber', 'legalBirthDate', 'legalPhoneNumber', 'legalEmail'),
];

export const CHECK_REGISTRATION_TABS = [
  { key: 'realPerson', testKey: 'realPerson', title: 'Gerçek Kişi' },
  { key: 'legalPerson', testKey: 'legalPerson', title: 'Tüzel Kişi' },
];

/**
 * An empty `vkn` tells a person from a company. The birth date loses its dots: 21.06.1994 becomes
 * 21061994.
 */
export const identityOfPerson = (values: PersonValues): NonRegisteredUserInfo => ({
  tckn: values.tcIdentityNumber,
  vkn: '',
  cellPhone: phoneFormatterForRequests(values.phoneNumber),
  birthday: digitsOf(values.birthDate),
  email: values.email,
  lightingTextClicked: values.clarificationText,
});

/**
 * Carries the tax number and the identity number of the person acting for the company.
 * `lightingTextClicked` is left out, because this form asks for no consent.
 */
export const identityOfCompany = (values: CompanyValues): NonRegisteredUserInfo => ({
  tckn: values.legalTcIdentityNumber,
  vkn: values.legalTaxNumber,
  cellPhone: phoneFormatterForRequests(values.legalPhoneNumber),
  birthday: digitsOf(values.legalBirthDate),
  email: values.legalEmail,
});
