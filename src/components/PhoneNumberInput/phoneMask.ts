import { digitsOf, formatPhoneNumber } from '@/services/format';

import { refuse, type Entry, type TextEdit } from '../FieldFrame/textEdit';
import type { Mask } from '../MaskedInput/Mask';

const PREFIX = '+90 (5';
const PREFIX_DIGITS = 3;
const ALL_DIGITS = 12;
const HOME = PREFIX.length;
const EMPTY: Entry = { text: '+90 (5__) ___ __ __', caret: HOME };
const BARE: Entry = { text: '+90 (5)', caret: HOME };

/** Where the next digit goes when so many have been typed. */
const SLOTS = [6, 7, 10, 11, 12, 14, 15, 17, 18, 19];

const LENGTH = 10;

/** A mobile number as far as it is written, with or without "0", "90" or "0090" before it. */
const readNational = (text: string) => /^(?:(?:00)?90)?0?(5\d*)$/.exec(digitsOf(text))?.[1] ?? '';

function edit(change: TextEdit): Entry {
  const { before, text, caret, inserted } = change;
  const isInPrefix = !text.startsWith(PREFIX) || (!inserted && caret < HOME);
  const filledIn = [inserted, isInPrefix ? text : ''].map(readNational).find(({ length }) => length === LENGTH);
  if (filledIn) return { text: formatPhoneNumber(filledIn), caret: EMPTY.text.length };

  if (isInPrefix) {
    if (digitsOf(text.slice(caret))) return { text: before, caret: HOME };
    // Who types over the whole number types into an empty field.
    return inserted ? edit({ ...change, text: PREFIX + inserted, caret: HOME + inserted.length }) : BARE;
  }

  const digits = digitsOf(text);
  if (digits.length <= PREFIX_DIGITS) return BARE;
  if (digits.length > ALL_DIGITS) {
    // Who types the whole number behind the given "5" has more digits in the end than the mask has room for.
    const national = caret === text.length ? readNational(text.slice(HOME)) : '';
    const isWritten = national !== '' && national.length <= LENGTH;
    return isWritten
      ? { text: formatPhoneNumber(national), caret: SLOTS[national.length - 1] ?? HOME }
      : refuse(change);
  }

  const typed = digitsOf(text.slice(HOME, caret)).length;
  return { text: formatPhoneNumber(digits.slice(2)), caret: inserted ? (SLOTS[typed] ?? HOME) : caret };
}

/** The caret stays behind the prefix, and passes the separators on its way to the right. */
function steer(caret: number, previous: number) {
  if (caret < HOME) return HOME;
  if ((caret === 8 || caret === 9) && previous <= 8) return caret + 2;
  if (caret === 10 && previous === 9) return 11;
  if ((caret === 13 || caret === 14) && previous <= 13) return caret + 1;
  if ((caret === 16 || caret === 17) && previous < 16) return caret + 1;
  return caret;
}

export const phoneMask: Mask = {
  empty: EMPTY,
  storesEmpty: true,
  edit,
  move: ({ text, caret }, previous) => ({ text, caret: Math.min(text.length, steer(caret, previous)) }),
  leave: text => (text === EMPTY.text || text === BARE.text ? '' : text),
};

/** Offers no mask, so that nothing can be typed unless the form already holds a masked number. */
export const closedPhoneMask: Mask = {
  ...phoneMask,
  empty: { text: '', caret: 0 },
  edit: change => (change.before.includes(PREFIX) ? edit(change) : refuse(change)),
};
