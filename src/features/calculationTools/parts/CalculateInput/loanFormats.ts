import { digitsOf, groupWholeNumber } from '@/services/format/digits';

const HIGHEST_RATE = '9,99';

/** A whole amount in groups of three. One that is longer than the field loses its last digits. */
export function formatLoanAmount(text: string, maxLength?: number): string {
  const digits = digitsOf(text);
  return digits && groupWholeNumber(digitsOf(groupWholeNumber(digits).slice(0, maxLength)));
}

/** The comma follows the first digit: "15" is "1,5" and "189" is "1,89". */
export function formatLoanRate(text: string, maxLength?: number): string {
  const digits = digitsOf(text).slice(0, 4);
  if (digits.length < 2) return digits;
  if (digits.length === 4 && !digits.startsWith('0')) return HIGHEST_RATE;
  return `${digits[0]},${digits.slice(1)}`.slice(0, maxLength);
}
