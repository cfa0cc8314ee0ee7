/*
 * Turns whatever is typed into a loan rate of one whole digit and at most two decimals, capped at
 * "9,99".
 */
import { reformatted, type Entry, type TextEdit } from '@/components/FieldFrame/textEdit';
import { readAmount } from '@/components/Input/formatEdit';
import { splitAmount } from '@/services/format/digits';

const HIGHEST_RATE = '9,99';

/** Without a typed comma the field's own follows the first digit: "15" is "1,5" and "189" is "1,89". */
export function formatLoanRate(text: string): string {
  const [whole, decimals] = splitAmount(text);
  if (decimals === undefined) {
    if (whole.length < 2) return whole;
    // Four digits or more, as in "1234", give the cap, unless a zero leads: "0123" is "0,12".
    return whole.length > 3 && !whole.startsWith('0') ? HIGHEST_RATE : `${whole[0]},${whole.slice(1, 3)}`;
  }
  // With a typed comma, "12,5" is capped and "03,456" becomes "3,45".
  return Number(whole) > 9 ? HIGHEST_RATE : `${Number(whole)},${decimals.slice(0, 2)}`;
}

export function formatRateEdit(edit: TextEdit): Entry {
  const rate = readAmount(edit, 'decimal');
  return reformatted(rate, formatLoanRate(rate.text));
}
