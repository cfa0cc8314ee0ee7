/*
 * Describes the entries of the authentication forms as plain data. Shared descriptors are spread
 * into one list per form, where a later key overrides an earlier one. Fixed forms are constants,
 * while forms that depend on options, locks or the member's data are built by functions on each
 * call. A field's `name` is also its key in the validation schemas, so the two have to be renamed
 * together.
 */
import type { FormFieldDescriptor } from '@/components/Form/FormFieldDescriptor';
import type { SelectOption } from '@/components/Form/SelectOption';
import { formatTurkishPhoneNumber } from '@/services/format';
import { t } from '@/services/translations/i18n';

import { USER_TYPE } from '../constants';
import { PASSWORD_LENGTH } from './passwordRules';

type Field = FormFieldDescriptor;

const DIGITS_ONLY = { format: 'formatTcknAndPassword' } as const;
const NO_COPYING = { contextMenuHidden: true, selectTextOnFocus: false } as const;
const NO_HINTS = { textContentType: 'none', autoComplete: 'off' } as const;

/**
 * `satisfies` checks the shape but keeps the exact inferred type for the lists that spread this.
 * The 11 characters are the length the identity number check demands.
 */
const TCKN = {
  name: 'tckn',
  label: 'common.userid',
  keyboardType: 'numeric',
  maxLength: 11,
  ...DIGITS_ONLY,
} satisfies Field;
const VKN = {
  name: 'vkn',
  label: 'common.taxuserid',
  keyboardType: 'numeric',
  maxLength: 10,
  ...DIGITS_ONLY,
} satisfies Field;

/**
 * Has no label of its own: each list that uses it adds one. The length comes from the password
 * rules, so the entry and the schemas cannot drift apart.
 */
const PASSWORD = {
  name: 'password',
  keyboardType: 'numeric',
  maxLength: PASSWORD_LENGTH,
  isSecureField: true,
  ...DIGITS_ONLY,
} satisfies Field;

/**
 * Login entries also block the context menu and turn off autofill hints, which the new password
 * entries leave as they are.
 */
const LOGIN_PASSWORD: Field = { ...PASSWORD, label: 'common.password', ...NO_COPYING, ...NO_HINTS };
const LOGIN_TCKN = { ...TCKN, ...NO_COPYING } satisfies Field;

/**
 * Named differently from the `birthDate` of the sign-up form, and the schemas follow the same
 * split: this name belongs to the identity step.
 */
const BIRTH_DATE: Field = {
  name: 'dogumTarihi',
  type: 'date',
  isBirthDate: true,
  label: 'common.birthday',
  keyboardType: 'numeric',
  autoComplete: 'off',
};

/**
 * Shares the name `phoneNumber` with the sign-up entry, so the two cannot stand in one form.
 */
export const NEW_PHONE: Field = {
  name: 'phoneNumber',
  type: 'phoneNumber',
  label: 'common.newphone',
  keyboardType: 'phone-pad',
  secureTextEntry: false,
};

/**
 * The 12 characters equal the schema's maximum. The minimum of 5 is checked by the schema alone,
 * since an entry cannot enforce it while the member types.
 */
export const SECURITY_ANSWER: Field = {
  name: 'girilenCevap',
  label: 'common.securityquestionanswer',
  format: 'removeSpecialCharacters',
  maxLength: 12,
  secureTextEntry: false,
  autoComplete: 'off',
};

/** A longer question does not fit on one line. */
const LONGEST_ONE_LINE_QUESTION = 35;

export const individualLoginFields: readonly Field[] = [{ ...LOGIN_TCKN, importantForAutofill: 'no' }, LOGIN_PASSWORD];

export const commercialLoginFields: readonly Field[] = [VKN, LOGIN_TCKN, LOGIN_PASSWORD];

/**
 * The entry is hidden but takes the focus at once, so typing can start without a tap. With an
 * empty label, `aria-label` is what names it to a screen reader.
 */
export const activeUserLoginFields: readonly Field[] = [
  {
    ...PASSWORD,
    label: '',
    'aria-label': 'Şifre',
    hidden: true,
    autoFocus: true,
    caretHidden: true,
    contextMenuHidden: true,
    ...NO_HINTS,
  },
];

/**
 * All three checkboxes are shown alike, but the schema demands only the first two; the contact
 * consent may stay unticked.
 */
export const registerFields: readonly Field[] = [
  TCKN,
  { name: 'phoneNumber', type: 'phoneNumber', label: 'common.cellphone', keyboardType: 'phone-pad' },
  { name: 'birthDate', type: 'date', isBirthDate: true, label: 'common.birthday', keyboardType: 'numeric' },
  { name: 'email', label: 'common.email', autoCapitalize: 'none' },
  { name: 'clarificationText', type: 'checkbox', label: 'common.agreement.text' },
  { name: 'membershipAgreement', type: 'checkbox', label: 'register.membership' },
  { name: 'contactAgreement', type: 'checkbox', label: 'register.consent' },
];

export const cardValidationFields: readonly Field[] = [
  { name: 'firstEightDigits', type: 'cardDigits', label: 'common.cardfirstdigits' },
  { name: 'lastFourDigits', type: 'cardDigits', label: 'common.cardlastdigits' },
];

/**
 * A new array around the same descriptor objects: adding an entry here leaves the other list
 * alone, changing a descriptor would not.
 */
export const updatePhoneNumberCardFields: readonly Field[] = [...cardValidationFields];

export const IndUserIdentityStepFields: readonly Field[] = [{ ...TCKN, autoComplete: 'off' }, BIRTH_DATE];

export const ComUserIdentityStepFields: readonly Field[] = [VKN, { ...TCKN, autoComplete: 'off' }, BIRTH_DATE];

/**
 * `name` must come after the spread, or both entries would write to `password` and the schema
 * would have nothing to compare.
 */
export const resetPasswordFields: readonly Field[] = [
  { ...PASSWORD, label: 'common.newpassword' },
  { ...PASSWORD, name: 'passwordAgain', label: 'common.newpasswordagain' },
];

/**
 * Each lock works on its own, and a lock left out leaves its list enabled. The search placeholder
 * is translated during the call, whereas labels are passed on as keys.
 */
export const krsFields = (
  options: { usedFinancialCorpOptions: SelectOption[]; creditVariantOptions: SelectOption[] },
  locks: { usedFinancialCorpDisabled?: boolean; creditVariantDisabled?: boolean } = {},
): Field[] => [
  {
    name: 'usedFinancialCorp',
    type: 'selectList',
    label: 'common.financialinstution.list',
    options: options.usedFinancialCorpOptions,
    disabled: locks.usedFinancialCorpDisabled,
    isSearchable: true,
    searchPlaceholder: t('common.searchinstution.explanation'),
  },
  {
    name: 'creditVariant',
    type: 'selectList',
    label: 'common.creditproducttype.list',
    options: options.creditVariantOptions,
    disabled: locks.creditVariantDisabled,
    modalInitialPercentage: '65%',
    modalMaxiumumPercentage: '75%',
  },
];

/**
 * A question of 35 characters stays on one line, one of 36 becomes multiline. Only the answer
 * below it can be edited.
 */
export const SecurityQuestionKnownStepFields = ({ guvenlikSorusu }: { guvenlikSorusu: string }): Field[] => [
  {
    name: 'guvenlikSorusu',
    label: 'common.securityquestion.title',
    value: guvenlikSorusu,
    editable: false,
    // There to be read, so not greyed like a locked entry.
    readOnly: true,
    multiline: guvenlikSorusu.length > LONGEST_ONE_LINE_QUESTION,
    secureTextEntry: false,
    textAlignVertical: 'top',
  },
  SECURITY_ANSWER,
];

/**
 * May be called without a period; the list then has neither options nor a default selection, and
 * the two password entries are unaffected.
 */
export const resetPasswordWithPeriodFields = (
  period: { defaultSelection?: SelectOption['key']; pwPeriodList?: SelectOption[] } = {},
): Field[] => [
  {
    name: 'passwordPeriod',
    type: 'selectList',
    label: 'common.updatepasswordfrequency',
    options: period.pwPeriodList,
    defaultSelection: period.defaultSelection,
    isFiltered: false,
    modalInitialPercentage: '40%',
    modalMaxiumumPercentage: '45%',
  },
  ...resetPasswordFields,
];

export const updatePhoneNumberAfterLoginFields = ({ cellPhone }: { cellPhone: string }): Field[] => [
  {
    name: 'cellPhone',
    label: 'common.cellphone',
    // Not a lonely "+90" until the number has come.
    value: cellPhone && formatTurkishPhoneNumber(cellPhone),
    editable: false,
  },
  NEW_PHONE,
];

/**
 * Has to agree with the help centre schema: an identity field that is required there but not shown
 * here would block the form with no entry to correct.
 */
export function getUpdatePhoneNumberHelpCenterFields(form: {
  memberType: keyof typeof USER_TYPE;
  showIdentityFields: boolean;
}): Field[] {
  // The member type plays no part in this case.
  if (!form.showIdentityFields) return [NEW_PHONE];
  return form.memberType === USER_TYPE.COMMERCIAL ? [VKN, LOGIN_TCKN, NEW_PHONE] : [LOGIN_TCKN, NEW_PHONE];
}
