import {
  formatAddressInput,
  formatCardNumber,
  formatClenTextInput,
  formatCurrencyInput,
  formatExpiredDate,
  formatPersentage,
  formatSpecialCharacters,
  formatTcknAndPassword,
  formatTurkishLiras,
  cleanCharsOtherThanNumbers,
  withoutBlanks,
} from '@/services/format';

const asTyped = (text: string) => text;

const FORMATS = {
  text: asTyped,
  phone: asTyped,
  removeSpecialCharacters: formatSpecialCharacters,
  currency: formatCurrencyInput,
  currencyWithDecimal: text => formatCurrencyInput(text, true),
  persentage: formatPersentage,
  formatTcknAndPassword,
  onlyNumber: cleanCharsOtherThanNumbers,
  creditCard: formatCardNumber,
  expiredDate: formatExpiredDate,
  cleanText: formatClenTextInput,
  formatAddress: formatAddressInput,
  lira: formatTurkishLiras,
  email: withoutBlanks,
} satisfies Record<string, (text: string) => string>;

export type InputFormat = keyof typeof FORMATS;

const SEPARATED: InputFormat[] = ['currency', 'currencyWithDecimal', 'persentage', 'lira', 'creditCard', 'expiredDate'];

/** Whether the field groups its digits with characters of its own. */
export const drawsSeparators = (format: InputFormat = 'text') => SEPARATED.includes(format);

export function applyFormat(text: string, format: InputFormat = 'text'): string {
  const apply: (text: string) => string = FORMATS[format];
  return text && apply(text);
}
