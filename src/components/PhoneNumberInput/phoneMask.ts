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

/** A whole mobile number, with or without "90" or "0" before it. */
const readNational = (text: string) => /^(?:90|0)?(5\d{9})$/.exec(digitsOf(text))?.[1];

function edit(change: TextEdit, asTyped = change.text): Entry {
  const hasPrefix = change.text.startsWith(PREFIX);
  const isAtEnd = change.caret === change.text.length;
  // Who types the whole number behind the given "5" has more digits in the end than the mask has room for.
  const whole = hasPrefix ? isAtEnd && asTyped.slice(HOME) : change.text;
  const national = readNational(change.inserted) ?? (whole ? readNational(whole) : undefined);
  if (national) return { text: formatPhoneNumber(national), caret: change.inserted ? EMPTY.text.length : HOME };

  const digits = digitsOf(change.text);
  if (digits.length <= PREFIX_DIGITS) return BARE;
  if (!hasPrefix) return { text: change.before, caret: HOME };
  if (digits.length > ALL_DIGITS) return refuse(change);

  const typed = digitsOf(change.text.slice(HOME, change.caret)).length;
  const caret = change.inserted ? (SLOTS[typed] ?? HOME) : Math.max(HOME, change.caret);
  return { text: formatPhoneNumber(digits.slice(2)), caret };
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
  edit: (change, asTyped) => (change.before.includes(PREFIX) ? edit(change, asTyped) : refuse(change)),
};
