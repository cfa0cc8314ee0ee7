import { parseFormattedNumber } from '@/services/format';

/** A number, or nothing: "", "-" and an absent amount say neither that there is a debt nor that there is none. */
export const readAmount = (text: string | undefined) =>
  text && /\d/.test(text) ? parseFormattedNumber(text) : undefined;

export const isOverDueDebt = (text: string | undefined) => Boolean(readAmount(text));
