import { digitsOf, hasDecimalPoint } from './digits';

export const extractNumberFromString = digitsOf;

/** "-1.234,56 TL" is -1234.56; a text without an amount is 0. */
export function parseFormattedNumber(text?: string | null): number {
  return parseFloat((text ?? '').replace(/[^\d,-]/g, '').replace(',', '.')) || 0;
}

/** A typed ratio ("12,50") or a limit as the server stores it ("50000", "50000.0"); an empty text is 0. */
export const parseFormattedNumberValue = (text?: string | null) => parseCurrencyToNumber(text);

/** A whole amount or a count as it was typed: "1.234.567 TL" is 1234567. */
export const parseNumber = (text?: string | null) => Math.trunc(parseFormattedNumber(text));

/** Reads an amount in which either "." or "," may be the decimal mark; what cannot be read is 0. */
export function parseCurrencyToNumber(value: unknown): number {
  if (typeof value !== 'string') return 0;
  const text = value.replace(/[^\d.,-]/g, '');
  const plain = hasDecimalPoint(text) ? text.replaceAll(',', '') : text.replaceAll('.', '').replaceAll(',', '.');
  return parseFloat(plain) || 0;
}

/** The strict reading of "1.234,56 TL": anything else in the text makes it NaN. */
export const parseTL = (text: string) => Number(text.replace(/\s?TL/, '').replaceAll('.', '').replace(',', '.'));

/** Keeps a progress value within 0 to 100. */
export const clamp = (value: number) => Math.min(100, Math.max(0, value || 0));
