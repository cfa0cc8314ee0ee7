import { object, string } from 'yup';

import type { FormFieldDescriptor } from '@/components/Form/FormFieldDescriptor';
import { validateTCKN } from '@/features/auth/forms/validateTCKN';
import { digitsOf, formatCurrency, formatCurrencyInput, isCalendarDate, parseFormattedNumber } from '@/services/format';

import type { RegisteredCheck } from '../chequeTypes';
import { calculateDaysUntilDue } from '../dueDates';
import type { CurrencyOption } from './currencyOptions';

export interface CheckFormValues {
  /** "1.234,50" */
  amount: string;
  /** A key of the currency list. */
  currency: string;
  /** DD.MM.YYYY, like the birth date. */
  dueDate: string;
  editedByTckn: string;
  editedByBirthday: string;
}

/** Sixteen before the comma, and the two that the field adds. */
const MOST_DIGITS = 18;

/** "1.234,5" travels as "1234.50" and "1.234,00" as "1234". Cut, never rounded, and never through a number. */
export function formatAmountForAPI(typed: string) {
  const [whole = '', decimals = ''] = typed.replaceAll('.', '').split(',');
  const kurus = decimals.slice(0, 2).padEnd(2, '0');
  return kurus === '00' ? whole : `${whole}.${kurus}`;
}

function isRealDate(text: string) {
  const [day = 0, month = 0, year = 0] = text.split('.').map(Number);
  return year >= 1900 && isCalendarDate(day, month, year);
}

const daysUntil = (text = '') => calculateDaysUntilDue(text, new Date()) ?? 0;

const date = (field = string()) =>
  field
    .matches(/^\d\d\.\d\d\.\d{4}$/, { message: 'Geçerli bir tarih giriniz (GG.AA.YYYY)', excludeEmptyString: true })
    .test('real', 'Geçerli bir tarih giriniz', text => !text || isRealDate(text));

export const checkRegistrationFormValidationSchema = object({
  amount: string()
    .trim()
    .required('Çek tutarı zorunludur')
    .test('positive', 'Geçerli bir tutar giriniz', text => parseFormattedNumber(text) > 0)
    .test('digits', 'En fazla 16 hane olmalıdır', text => digitsOf(text).length <= MOST_DIGITS)
    .test('kurus', 'Kuruş kısmı 2 haneden fazla olamaz', text => (text.split(',')[1] ?? '').length <= 2),
  currency: string().trim().required('Döviz cinsi zorunludur'),
  dueDate: date(string().required('Vade tarihi zorunludur')).test(
    'ahead',
    'Geçmiş bir tarih girilemez',
    text => daysUntil(text) >= 0,
  ),
  editedByTckn: string().test('tckn', 'Geçersiz TC Kimlik No', text => !text || validateTCKN(digitsOf(text))),
  editedByBirthday: date().test('past', 'Doğum tarihi gelecek bir tarih olamaz', text => daysUntil(text) <= 0),
});

/** An update begins with what is registered; a new registration with nothing. */
export function startingValuesOf(registered: RegisteredCheck | null): CheckFormValues {
  return {
    amount: formatCurrencyInput(formatCurrency(String(registered?.checkAmount ?? '')), true),
    currency: String(registered?.checkCurrencyTypeCode ?? ''),
    dueDate: registered?.checkExpiryDate ?? '',
    editedByTckn: registered?.checkEditedTckn ?? '',
    editedByBirthday: '',
  };
}

/** By meaning: an amount that is only written another way has not changed. */
export const isChanged = (start: CheckFormValues, now: CheckFormValues) =>
  formatAmountForAPI(start.amount) !== formatAmountForAPI(now.amount) ||
  (['currency', 'dueDate', 'editedByTckn', 'editedByBirthday'] as const).some(name => start[name] !== now[name]);

interface FormCase {
  isCommercial: boolean;
  isUpdate: boolean;
  currencies: CurrencyOption[];
  isCurrencyLoading: boolean;
  defaultSelection: string;
}

const STAFF_FIELDS: FormFieldDescriptor[] = [
  {
    name: 'editedByTckn',
    label: 'Firma Personeli Kimlik No',
    format: 'formatTcknAndPassword',
    keyboardType: 'number-pad',
    maxLength: 11,
  },
  { name: 'editedByBirthday', type: 'date', isBirthDate: true, label: 'common.birthday', keyboardType: 'numeric' },
];

export const checkRegistrationFormFields = (form: FormCase): FormFieldDescriptor[] => [
  ...(form.isCommercial ? STAFF_FIELDS.slice(0, form.isUpdate ? 1 : 2) : []),
  { name: 'amount', label: 'Çek Tutarı', format: 'currencyWithDecimal', keyboardType: 'decimal-pad' },
  {
    name: 'currency',
    type: 'selectList',
    label: 'Döviz Cinsi',
    options: form.currencies,
    defaultSelection: form.defaultSelection,
    disabled: form.isCurrencyLoading,
    isSearchable: true,
    listLabel: 'Seç',
    searchPlaceholder: 'Ara...',
  },
  { name: 'dueDate', type: 'date', label: 'Vade Tarihi', keyboardType: 'numeric' },
];
