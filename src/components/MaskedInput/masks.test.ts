import { typeKeys } from '@test/typeKeys';

import { firstEightMask, lastFourMask } from '../CardValInput/cardMasks';
import { ANY_YEAR, birthYears } from '../DateInput/dateLimits';
import { dateMask } from '../DateInput/dateMask';
import { findEdit, readReport, type Entry } from '../FieldFrame/textEdit';
import { createTyping } from '../FieldFrame/typing';
import { closedPhoneMask, phoneMask } from '../PhoneNumberInput/phoneMask';
import { enterUnderMask, type Mask } from './Mask';

const textOf = ({ text, caret }: Entry) => `${text.slice(0, caret)}|${text.slice(caret)}`;

const enter = (mask: Mask, pieces: Iterable<string>, start = textOf(mask.empty)) =>
  typeKeys(start, pieces, (edit, typing) => enterUnderMask(edit, typing, mask));

const replace = (mask: Mask, before: string, text: string) =>
  mask.edit(findEdit(before, text, { start: 0, end: before.length })).text;

describe('a date', () => {
  const anyDate = dateMask(ANY_YEAR);

  it.each([
    ['1', '1|.__.____'],
    ['150', '15.0|.____'],
    ['15031', '15.03.1|'],
    ['0013', '01.12.|____'],
    ['3104', '30.04.|____'],
    ['29022023', '28.02.2023|'],
    ['29021900', '29.02.1900|'],
    ['010130001', '01.01.2099|'],
    ['15⌫', '1|.__.____'],
    ['1507⌫81990', '15.08.1990|'],
    ['15←07←1990', '15.07.1990|'],
    ['3104⌫5', '31.05.|____'],
    [['1990-03-15'], '15.03.1990|'],
  ])('typed as %s shows %s', (keys, shown) => {
    expect(enter(anyDate, keys)).toBe(shown);
  });

  it('is filled in whole over one that begins alike', () => {
    expect(anyDate.edit(findEdit('22.06.1994', '21.06.1994', { start: 10, end: 10 })).text).toBe('21.06.1994');
  });

  it.each([
    ['0', '210.__.____', '21.0|.____'],
    ['⌫', '2.__.____', '2|.__.____'],
  ])('takes %s at the caret that it shows, though a phone has typed it before', (_key, text, shown) => {
    const last = { text: '21.__.____', caret: 2 };
    const { edit } = readReport('21.__.____', text, { start: 3, end: 3 }, last);
    expect(textOf(enterUnderMask(edit, createTyping(), anyDate))).toBe(shown);
  });

  it.each([
    ['15.|03.1990', '⌫', '1|.03.1990'],
    ['15|.03.1990', '⌦', '15.|3.1990'],
    ['1|5.0|3.1990', '⌫', '1|.03.1990'],
  ])('%s loses by %s only digits: %s', (start, key, shown) => {
    expect(enter(anyDate, key, start)).toBe(shown);
  });

  it.each([
    ['25122010', '25.12.2008|'],
    ['01011915', '01.01.1920|'],
    ['03061899⌫⌫99', '03.06.1999|'],
  ])('of birth typed as %s on 17.12.2026 shows %s', (keys, shown) => {
    expect(enter(dateMask(birthYears(new Date(2026, 11, 17))), keys)).toBe(shown);
  });

  it.each([
    ['15.__.____', 3],
    ['15.__.1994', 10],
  ])('pressed at the end of %s goes on at %d', (text, caret) => {
    expect(anyDate.move({ text, caret: 10 }, 0)).toEqual({ text, caret });
  });

  it('pads a lone digit when the caret or the focus leaves it', () => {
    expect(anyDate.move({ text: '5.03.1990', caret: 2 }, 1).text).toBe('05.03.1990');
    expect(['__.__.____', '5.3.____', '1503.1990'].map(anyDate.leave)).toEqual(['', '05.03.____', '15.03.1990']);
  });
});

describe('a phone number', () => {
  it.each([
    ['0', '+90 (50|)   '],
    ['001', '+90 (500) 1|  '],
    ['0011122', '+90 (500) 111 22 |'],
    ['0011122334', '+90 (500) 111 22 33|'],
    ['0⌫', '+90 (5|)'],
    [['0 500 111 22 33'], '+90 (500) 111 22 33|'],
    ['5004445566', '+90 (500) 444 55 66|'],
    ['05004445566', '+90 (500) 444 55 66|'],
    ['+905004445566', '+90 (500) 444 55 66|'],
    ['5007⌫4445566', '+90 (500) 444 55 66|'],
    ['32115⌫42233', '+90 (532) 114 22 33|'],
    ['0532114224⌫33', '+90 (532) 114 22 33|'],
    [['+90 0555 444 33 22'], '+90 (555) 444 33 22|'],
    [['00905554443322'], '+90 (555) 444 33 22|'],
    ['0011122339', '+90 (500) 111 22 33|'],
    [['0011122334'], '+90 (5|__) ___ __ __'],
  ])('typed as %s shows %s', (keys, shown) => {
    expect(enter(phoneMask, keys)).toBe(shown);
  });

  it.each([
    ['|+90 (532) 111 22 33|', '05004445566', '+90 (500) 444 55 66|'],
    ['|+90 (532) 111 22 33|', '+905004445566', '+90 (500) 444 55 66|'],
    ['|+90 (532) 111 22 33|', '004445566', '+90 (500) 444 55 66|'],
    ['+90 (532) 11|1   ', '⌦7', '+90 (532) 117 | '],
  ])('%s with %s typed becomes %s', (start, keys, shown) => {
    expect(enter(phoneMask, keys, start)).toBe(shown);
  });

  it.each([
    ['905001112233', '+90 (500) 111 22 33'],
    ['5001112233', '+90 (500) 111 22 33'],
    ['02121112233', '+90 (555) 000 00 00'],
    ['', '+90 (5)'],
  ])('replaced by "%s" shows %s', (text, shown) => {
    expect(replace(phoneMask, '+90 (555) 000 00 00', text)).toBe(shown);
  });

  it('takes no input under another label', () => {
    expect(enter(closedPhoneMask, '500')).toBe('|');
  });
});

it.each([
  ['1234', '1234 |____', firstEightMask],
  ['123456789', '1234 5678|', firstEightMask],
  [['4111 2222 3333 4444'], '4111 2222|', firstEightMask],
  ['90', '90|__', lastFourMask],
  ['90123', '9012|', lastFourMask],
])('card digits typed as %s show %s', (keys, shown, mask) => {
  expect(enter(mask, keys)).toBe(shown);
});
