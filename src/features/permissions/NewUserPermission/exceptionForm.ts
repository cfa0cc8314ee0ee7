/*
 * Defines the form for a new exception: its start values, its fields and the schema that checks
 * them. Two separate questions shape it. Whether the grantee is a person or a company decides the
 * identity fields, and whether the member is a company's user decides the consents. Fields and
 * schema are built apart but meet in the names of the start values, so a renamed field must change
 * in all three.
 */
import { boolean, object, string } from 'yup';

import type { FormFieldDescriptor } from '@/components/Form/FormFieldDescriptor';
import type { SelectOption } from '@/components/Form/SelectOption';
import { validateTCKN } from '@/features/auth/forms/validateTCKN';
import type { Translate } from '@/services/translations/i18n';

import { CONSENT_LABELS } from '../consents/consentTexts';
import { reportKind } from '../consents/reportKind';
import { PERMISSION_TYPES, PERMISSION_USER_TYPE, type GranteeKind, type PermissionType } from '../permissionCodes';

export const START_VALUES = {
  tckn: '',
  vkn: '',
  birthDate: '',
  permissionDuration: '',
  reportType: '' as PermissionType,
  lightingTextClicked: false,
  explicitConsentDataAccess: false,
  explicitConsentDataProcess: false,
  reportApproval: false,
};

export type ExceptionValues = typeof START_VALUES;

/**
 * Limits what can be typed and is also the exact length the schema demands.
 */
const TAX_NUMBER_LENGTH = 10;
/**
 * Day 01 to 31, month 01 to 12 and a year from 1900 to 2099, each written in full: 05.03.1990
 * passes, 05.03.19__ does not.
 */
const BIRTH_DATE = /^(0[1-9]|[12]\d|3[01])\.(0[1-9]|1[0-2])\.(19|20)\d\d$/;

const REPORT_TYPES = [
  { key: PERMISSION_TYPES.RISK, value: 'Risk Raporu' },
  { key: PERMISSION_TYPES.CHECK, value: 'Çek Raporu' },
];

const DIGITS = { keyboardType: 'number-pad', format: 'formatTcknAndPassword', placeholder: '' } as const;

const GRANTEE_FIELDS: Record<GranteeKind, FormFieldDescriptor[]> = {
  individual: [
    { name: 'tckn', label: 'common.userid', maxLength: 11, ...DIGITS },
    { name: 'birthDate', label: 'common.birthday', type: 'date', isBirthDate: true, placeholder: '' },
  ],
  corporate: [{ name: 'vkn', label: 'common.taxuserid', maxLength: TAX_NUMBER_LENGTH, ...DIGITS }],
};

const COMPANY_SENTENCES = {
  individual: 'settings.reportsharingapprovals.mydefinedexceptions.person',
  corporate: 'settings.reportsharingapprovals.mydefinedexceptions.firm',
};

/**
 * The name must be a key of the start values, so a box without a start value does not compile.
 */
const box = (name: keyof ExceptionValues, label: string): FormFieldDescriptor => ({
  name,
  label,
  type: 'checkbox',
  containerStyle: { marginBottom: 8 },
});

const PERSONAL_CONSENTS = [
  box('lightingTextClicked', CONSENT_LABELS.clarification),
  box('explicitConsentDataAccess', CONSENT_LABELS.access),
  box('explicitConsentDataProcess', CONSENT_LABELS.process),
];

/** What a company's user approves in the place of a person's three consents. */
export function companySentence(kind: GranteeKind, company: string, reportType: string, t: Translate) {
  // The sentence is built from the label of the report type, not its key. A type that is not in
  // the list gives an empty label.
  const report = REPORT_TYPES.find(({ key }) => key === reportType)?.value ?? '';
  return t(COMPANY_SENTENCES[kind], { value1: company, value2: reportKind(report) });
}

/** The durations are absent until they have come, and the sentence for a member who is a person. */
export const exceptionFields = (
  kind: GranteeKind,
  durations?: SelectOption[],
  sentence?: string,
): FormFieldDescriptor[] => [
  ...GRANTEE_FIELDS[kind],
  {
    name: 'permissionDuration',
    type: 'selectList',
    label: 'settings.reportsharingapprovals.leaveduration',
    options: durations,
    defaultSelection: 'once',
    isFiltered: false,
    disabled: !durations,
  },
  {
    name: 'reportType',
    type: 'selectList',
    label: 'common.reporttype',
    options: REPORT_TYPES,
    defaultSelection: PERMISSION_TYPES.RISK,
    modalInitialPercentage: '45%',
    modalMaxiumumPercentage: '65%',
  },
  ...(sentence === undefined ? PERSONAL_CONSENTS : [box('reportApproval', sentence)]),
];

/**
 * Two checks with a message each. The second lets an empty text pass, so that a blank field is
 * reported as missing and not as invalid as well. For a tax number, '' is missing and the nine
 * digits of 123456789 are invalid.
 */
const filled = (missing: string, isValid: (text: string) => boolean, invalid: string) =>
  string()
    .required(missing)
    .test('valid', invalid, text => !text || isValid(text));

/**
 * The kind speaks of the grantee, isCommercial of the member who gives the exception, so all four
 * combinations are possible.
 */
export function exceptionSchema(kind: GranteeKind, isCommercial: boolean, t: Translate) {
  const grantee =
    kind === PERMISSION_USER_TYPE.INDIVIDUAL
      ? object({
          tckn: filled(
            'TCKN alanı zorunludur',
            validateTCKN,
            t('settings.reportsharingapprovals.definenewexception.invalidtckn'),
          ),
          birthDate: filled(
            'Doğum tarihi zorunludur',
            text => BIRTH_DATE.test(text),
            'Geçerli bir doğum tarihi girin (GG.AA.YYYY)',
          ),
        })
      : object({
          vkn: filled(
            'Vergi Kimlik Numarası zorunludur',
            text => text.length === TAX_NUMBER_LENGTH,
            'Lütfen geçerli bir VKN girin.',
          ),
        });
  // Compares with true because an unticked box holds false, which is a valid boolean and would
  // pass a check for presence.
  const consent = boolean().test('given', 'Veri erişim izni zorunludur', isGiven => isGiven === true);

  // Just one box is compulsory: the company sentence for a commercial member, the consent to data
  // access for a person. The other two personal boxes have no rule here, so a person can submit
  // without them.
  return object({
    ...grantee.fields,
    permissionDuration: string().required('İzin süresi seçimi zorunludur'),
    reportType: string().required('Rapor türü seçimi zorunludur'),
    [isCommercial ? 'reportApproval' : 'explicitConsentDataAccess']: consent,
  });
}
