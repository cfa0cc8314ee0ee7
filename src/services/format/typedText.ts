import { digitsOf } from './digits';

type Cleaner = { (text: string): string; (text?: string): string | undefined };

/** Lets an absent text pass. */
const optional = (clean: (text: string) => string) => ((text?: string) => text && clean(text)) as Cleaner;

export const cleanCharsOtherThanNumbers = optional(digitsOf);

export const formatTcknAndPassword = digitsOf;

export const withoutBlanks = (text = '') => text.replace(/\s/g, '');

/** Phones and word processors put these in by themselves, in place of the plain marks that were typed. */
const PLAIN_MARKS: [RegExp, string][] = [
  [/[‘’]/g, "'"],
  [/[–—]/g, '-'],
  [/…/g, '...'],
  [/\u00A0/g, ' '],
];

export const withPlainMarks = (text: string) =>
  PLAIN_MARKS.reduce((plain, [typographic, mark]) => plain.replace(typographic, mark), text);

export const formatSpecialCharacters = (text: string) => text.replace(/[^a-zA-Z0-9çÇğĞıİöÖşŞüÜ]/g, '');

/** Letters and single spaces. One space may end the text, so that the next word can be typed. */
export const formatClenTextInput = optional(text =>
  text
    .replace(/[^a-zA-Z çÇğĞıİöÖşŞüÜ]/g, '')
    .replace(/ {2,}/g, ' ')
    .trimStart(),
);

export const formatAddressInput = optional(text =>
  text
    .replace(/[^a-zA-Z0-9çÇğĞıİöÖşŞüÜ\s./:\\-]/g, '')
    .replace(/\s+/g, ' ')
    .replace(/^[\s./:\\-]+/, ''),
);

export const formatCardNumber = (text: string) =>
  digitsOf(text)
    .slice(0, 16)
    .replace(/\d{4}(?=\d)/g, '$& ');

/** "1227" and "12/2027" are "12/27". Neither part takes digits from the other. */
export function formatExpiredDate(text: string) {
  const [month = '', year = month.slice(2)] = text.trim().split(/\D+/);
  return [month.slice(0, 2), year.replace(/^20(?=\d\d$)/, '').slice(0, 2)].join('/').replace(/\/$/, '');
}

/** Whether a masked text holds at least that many digits. */
export const testRawLength = (text: string | null | undefined, count: number) =>
  text != null && digitsOf(text).length >= count;

/** By Turkish rules on any phone: elsewhere "I" would become "i", and "Isparta" find nothing. */
export const lowerCase = (text: string) => text.toLocaleLowerCase('tr');
