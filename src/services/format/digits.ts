export const digitsOf = (text: string) => text.replace(/\D/g, '');

/** Works on the text itself: a number would lose the digits past the fifteenth. */
export const groupThousands = (digits: string) => digits.replace(/\B(?=(\d{3})+$)/g, '.');

/** "0012345" is "12.345", and no digits at all are "0". */
export const groupWholeNumber = (digits: string) => groupThousands(digits.replace(/^0+/, '') || '0');

export const twoDigits = (value: number) => String(value).padStart(2, '0');
