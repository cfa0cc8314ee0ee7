import { withoutBlanks } from '@/services/format';
import { digitsOf } from '@/services/format/digits';

export const CARD_NUMBER_LENGTH = 16;

export function maskCardNumber(cardNumber = ''): string {
  const digits = withoutBlanks(cardNumber);
  if (digits.length !== CARD_NUMBER_LENGTH) return 'Geçersiz kart numarası';
  return `${digits.slice(0, 4)} **** **** ${digits.slice(-4)}`;
}

export const maskTCKN = (tckn = '') => (tckn.length < 2 ? '' : tckn.slice(0, 2)).padEnd(tckn.length, '*');

export function maskTaxNumber(vkn = ''): string {
  const digits = digitsOf(vkn);
  return digits.length === 10 ? maskTCKN(digits) : vkn;
}

const maskedPhone = (kept: string) => `+90 (${kept.slice(0, 3)}) *** ** ${kept.slice(-2)}`;

const withoutPrefix = (kept: string) => kept.replace(/^(90|0)/, '');

/** For a national number; a country code is not recognised. */
export function maskPhoneNumber(phone = ''): string {
  const digits = digitsOf(phone);
  return digits.length >= 10 ? maskedPhone(digits) : phone;
}

/** For a number as the phone field writes it. */
export function maskPhoneNumberWithPrefix(phone = ''): string {
  const national = digitsOf(phone).replace(/^90/, '');
  return national.length === 10 ? maskedPhone(national) : phone;
}

/** For a number that the server has partly masked already. */
export const formatMaskedPhoneNumber = (phone?: string | null) =>
  phone ? maskedPhone(withoutPrefix(phone.replace(/[^\d*]/g, ''))) : '';

/** For a partly masked number of which only the digits count. */
export function formatMaskedPhone(phone: string): string {
  const digits = digitsOf(phone);
  return digits.length >= 5 ? maskedPhone(digits) : phone;
}

/** "01.02.1990" travels as "01021990". */
export const formatBirthDate = (date = '') => digitsOf(date);

export const formatPhoneNumberForBackend = (phone = '') => withoutPrefix(digitsOf(phone));
