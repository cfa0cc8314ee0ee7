import { digitsOf } from '@/services/format';

import { refuse } from '../FieldFrame/textEdit';
import type { Mask } from '../MaskedInput/Mask';

const GROUP = 4;

function cardMask(length: number): Mask {
  const write = (digits: string) => digits.padEnd(length, '_').replace(/.{4}(?=.)/, '$& ');
  const hasSpace = length > GROUP;

  return {
    empty: { text: write(''), caret: 0 },
    storesEmpty: false,
    edit(change) {
      const digits = digitsOf(change.text);
      if (digits.length > length && digitsOf(change.before).length === length) return refuse(change);
      const typed = Math.min(length, digitsOf(change.text.slice(0, change.caret)).length);
      // Typing the fourth digit passes the space; deleting back to it does not.
      const isPastSpace = hasSpace && typed >= GROUP && (change.inserted !== '' || change.caret > GROUP);
      return { text: write(digits.slice(0, length)), caret: isPastSpace ? typed + 1 : typed };
    },
    move({ text, caret }, previous) {
      const skips = (caret === GROUP && previous < GROUP) || (caret === GROUP + 1 && previous === GROUP);
      return { text, caret: hasSpace && skips ? caret + 1 : caret };
    },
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
