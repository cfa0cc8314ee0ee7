import { formatCurrencyInput, parseTL, splitAmount } from '@/services/format';

/** With its decimals and its " TL", the longest amount has 13 characters. */
const WHOLE_DIGITS = 6;

/** "1.234,5": as much of an amount as has been typed. */
export function typedAmount(text: string) {
  const [digits, decimals] = splitAmount(text);
  if (decimals === undefined && digits === '') return '';
  const whole = formatCurrencyInput(String(Number(digits)).slice(0, WHOLE_DIGITS)) || '0';
  return decimals === undefined ? whole : `${whole},${decimals.slice(0, 2)}`;
}

/** An empty field is no bound, and not a bound of 0. */
export const amountOf = (text: string) => (text === '' ? null : parseTL(text));

export const amountText = (amount: number | null) => (amount === null ? '' : typedAmount(amount.toFixed(2)));
