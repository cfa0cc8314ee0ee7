import type { TextEdit } from '@/components/FieldFrame/textEdit';
import { digitsOf, formatCurrencyInput, parseTL } from '@/services/format';

/** With its decimals and its " TL", the longest amount has 13 characters. */
const WHOLE_DIGITS = 6;

/** "1.234,5": as much of an amount as has been typed. Some number pads have a point where ours has the comma. */
export function typedAmount({ text, caret, inserted }: Pick<TextEdit, 'text' | 'caret' | 'inserted'>) {
  const written = inserted === '.' ? `${text.slice(0, caret - 1)},${text.slice(caret)}` : text;
  const [digits = '', decimals] = written.split(',').map(digitsOf);
  if (decimals === undefined && digits === '') return '';
  const whole = formatCurrencyInput(String(Number(digits)).slice(0, WHOLE_DIGITS)) || '0';
  return decimals === undefined ? whole : `${whole},${decimals.slice(0, 2)}`;
}

/** An empty field is no bound, and not a bound of 0. */
export const amountOf = (text: string) => (text === '' ? null : parseTL(text));

export const amountText = (amount: number | null) =>
  amount === null ? '' : typedAmount({ text: amount.toFixed(2).replace('.', ','), caret: 0, inserted: '' });
