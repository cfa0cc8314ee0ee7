import { dayjs } from '@/services/calendar';

import { findEdit } from '../FieldFrame/textEdit';
import { boundedDateMask } from './boundedDateMask';

const today = dayjs('2030-06-15');
const mask = boundedDateMask(today.subtract(100, 'year'), today.add(100, 'year'), today);

/** "|" marks the caret, and "<" is the key that deletes. */
function type(shown: string, keys: string) {
  let entry = { text: shown.replace('|', ''), caret: shown.indexOf('|') };
  for (const key of keys) {
    const { text, caret } = entry;
    const typed = key === '<' ? text.slice(0, caret - 1) : text.slice(0, caret) + key;
    entry = mask.edit(findEdit(text, typed + text.slice(caret), { start: caret, end: caret }));
  }
  return mask.leave(entry.text);
}

it.each([
  ['|15.06.2030', '02072030', '02.07.2030'],
  ['15|.06.2030', '1', '15.01.____'],
  ['15.06|.2030', '2', '15.06.2'],
  ['15.06.2030|', '1', '15.06.2030'],
  ['15.06.2030|', '<<<<<', '15.01.____'],
  ['15.06.2030|', '<<<<<<<<<', '__.__.____'],
  ['|__.__.____', '31022031', '28.02.2031'],
  ['|__.__.____', '01019999', '01.01.2130'],
  ['|__.__.____', '31129999', '15.06.2030'],
])('turns %s and the keys %s into %s', (shown, keys, expected) => {
  expect(type(shown, keys)).toBe(expected);
});
