/*
 * Builds masks that show a fixed number of digits, with underscores in the open places. Each edit
 * is written anew from the digits before and behind the caret, so spaces and underscores do not
 * count as input.
 */
import { digitsOf } from '@/services/format';

import type { Mask } from '../MaskedInput/Mask';

const GROUP = 4;

function cardMask(length: number): Mask {
  // With a length of eight, `12345` becomes `1234 5___`. The lookahead wants a character after the
  // fourth, so a mask of four gets no space at its end.
  const write = (digits: string) => digits.padEnd(length, '_').replace(/.{4}(?=.)/, '$& ');
  const hasSpace = length > GROUP;

  return {
    empty: { text: write(''), caret: 0 },
    storesEmpty: false,
    edit({ text, caret, inserted }) {
      const behind = digitsOf(text.slice(caret));
      // The digits behind the caret keep their places: with three behind it in a mask of eight, at
      // most five stay in front.
      const typed = digitsOf(text.slice(0, caret)).slice(0, length - behind.length);
      // Typing the fourth digit passes the space; deleting back to it does not.
      const isPastSpace = hasSpace && typed.length >= GROUP && (inserted !== '' || caret > GROUP);
      return { text: write(typed + behind), caret: typed.length + (isPastSpace ? 1 : 0) };
    },
    move({ text, caret }, previous) {
      // Moving right, the caret jumps the space: from 3 to 4 it lands on 5, from 4 to 5 on 6.
      // Moving left from 5, it may rest on 4.
      const skips = (caret === GROUP && previous < GROUP) || (caret === GROUP + 1 && previous === GROUP);
      return { text, caret: hasSpace && skips ? caret + 1 : caret };
    },
    // A field left without a digit holds an empty text, not the underscores.
    leave: text => (text === write('') ? '' : text),
  };
}

export const firstEightMask = cardMask(8);
export const lastFourMask = cardMask(4);

export const noMask: Mask = {
  empty: { text: '', caret: 0 },
  storesEmpty: false,
  edit: change => change,
  move: entry => entry,
  leave: text => text,
};
