import { groupThousands, groupWholeNumber, splitAmount } from './digits';

type Amount = number | string | null | undefined;

export const LIRA_SUFFIX = ' TL';

const isZeroOrAbsent = (amount: Amount) => !amount || Number(amount) === 0;

/** Very small and very large numbers print with an exponent, whose digits would be read as part of the amount. */
function inPlainDecimals(amount: Amount): string {
  const text = String(amount).trim();
  if (!/^-?\d(\.\d+)?e[+-]\d+$/.test(text)) return text;
  return Number(text).toLocaleString('en-US', { useGrouping: false, maximumFractionDigits: 20 });
}

function writeUnsigned(text: string): string {
  const [whole = '', fraction] = text.replace(/[^\d.,]/g, '').split(/[.,]/);
  const decimals = fraction?.slice(0, 2);
  if (!/[1-9]/.test(whole + (decimals ?? ''))) return '';
  if (decimals === undefined) return groupWholeNumber(whole);
  return `${groupWholeNumber(whole)},${decimals.replace(/0+$/, '') || '0'}`;
}

/**
 * 1234.567 is "1.234,56": cut, never rounded, and without its sign. Both "." and "," are read as the decimal mark.
 * Zero and absent amounts come back as they are, for the caller to word.
 */
export function formatCurrency<Given extends Amount>(amount: Given): Given | string {
  return isZeroOrAbsent(amount) ? amount : writeUnsigned(inPlainDecimals(amount));
}

/** `formatCurrency` that keeps a leading minus. */
export function formatCurrencyForTotal<Given extends Amount>(amount: Given): Given | string {
  if (isZeroOrAbsent(amount)) return amount;
  const text = inPlainDecimals(amount);
  return (text.startsWith('-') ? '-' : '') + writeUnsigned(text);
}

/** 69.9 is "69,9 TL". */
export const formatPrice = (amount: number) => formatCurrency(String(amount)) + LIRA_SUFFIX;

/** 69.9 is "69,90 TL". */
export const formatExactLiras = (amount: number) =>
  amount.toLocaleString('tr-TR', { minimumFractionDigits: 2, maximumFractionDigits: 2 }) + LIRA_SUFFIX;

export function formatTurkishLiras(text: string): string;
export function formatTurkishLiras(text?: string): string | undefined;
export function formatTurkishLiras(text?: string) {
  const whole = text && splitAmount(text)[0];
  return whole && groupThousands(whole) + LIRA_SUFFIX;
}

/** An amount while it is being typed. */
export function formatCurrencyInput(text: string, withDecimals = false): string {
  const [whole, decimals] = splitAmount(text);
  if (!withDecimals) return groupWholeNumber(whole);
  // Also where the digits before the field's own ",00" were deleted.
  if (whole === '' && decimals === '00') return '';
  if (decimals !== undefined) return `${groupWholeNumber(whole)},${decimals.slice(0, 2)}`;
  return whole === '' || whole === '0' ? '' : `${groupWholeNumber(whole)},00`;
}

/** A percentage. Typed as digits alone it gets its comma here: "125" is "1,25". */
export function formatPersentage(text: string): string {
  const [whole, decimals] = splitAmount(text);
  if (decimals !== undefined) {
    const percent = whole.replace(/^0+(?=\d)/, '').slice(0, 3);
    return `${percent || '0'},${decimals.slice(0, percent === '0' ? 4 : 2)}`;
  }
  const digits = whole.slice(0, 5);
  if (digits.length > 1 && digits.startsWith('0')) return `0,${digits.slice(1)}`;
  return digits.length > 2 ? `${digits.slice(0, -2)},${digits.slice(-2)}` : digits;
}

/** 1234 is "1.234" and 1234.5 is "1.234,50". */
export function formatNumberWithThousandSeparator(value: number): string {
  const [whole = '', decimals = '00'] = Math.abs(value).toFixed(2).split('.');
  const written = groupThousands(whole) + (decimals === '00' ? '' : `,${decimals}`);
  return value < 0 && written !== '0' ? `-${written}` : written;
}

/** No line of the sentence ends between an amount and its currency. */
export const withWholeAmounts = (sentence = '') => sentence.replace(/(\d) TL/g, '$1\u00A0TL');
