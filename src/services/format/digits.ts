export const digitsOf = (text: string) => text.replace(/\D/g, '');

/** Works on the text itself: a number would lose the digits past the fifteenth. */
export const groupThousands = (digits: string) => digits.replace(/\B(?=(\d{3})+$)/g, '.');

/** "0012345" is "12.345", and no digits at all are "0". */
export const groupWholeNumber = (digits: string) => groupThousands(digits.replace(/^0+/, '') || '0');

/** As English programs copy it: "1,234.56". */
const ENGLISH_AMOUNT = /^\D*\d{1,3}(,\d{3})+\.\d*\D*$/;
const LONE_POINT = /^[^.]*\.(?!\d{3}(?!\d))[^.]*$/;

/** Whether a typed or pasted amount has its decimals behind a point: a lone one that three digits do not follow. */
export const hasDecimalPoint = (text: string) => (text.includes(',') ? ENGLISH_AMOUNT : LONE_POINT).test(text);

/** The digits before and after the decimal mark of an amount as people type and paste it. */
export function splitAmount(text: string): [whole: string, decimals?: string] {
  const [whole = '', decimals] = text.split(hasDecimalPoint(text) ? '.' : ',').map(digitsOf);
  return [whole, decimals];
}

export const twoDigits = (value: number) => String(value).padStart(2, '0');
