/*
 * Checks the age limit on a fixed day, the patterns against good and bad samples, and the e-mail
 * rule added to yup.
 */
import { dateRegex, emailRegex, IsOldEnough, onlyNumberRegex, phoneRegex, yup } from './validators';

// The limit year is 2026 - 18 = 2008, so the 17th passes and the 18th does not. The 31st of
// November shows that the calendar is not consulted.
it.each([
  ['17.12.2008', true],
  ['18.12.2008', false],
  ['31.11.2008', true],
  ['01.01.2009', false],
  ['17.12.200', null],
  [undefined, null],
])('on 17.12.2026 somebody born on %s is of age: %s', (birthDate, expected) => {
  // Months count from 0 in Date, so 11 is December.
  expect(IsOldEnough(birthDate, new Date(2026, 11, 17))).toBe(expected);
});

it.each([
  ['e-mail addresses', emailRegex, ['a.b_c@d-e.com.tr'], ['.a@b.co', 'a+b@c.co', 'a@b', 'a@-b.co']],
  ['phone numbers', phoneRegex, ['+90 (500) 111 22 33', '05001112233'], ['500111223', '15001112233']],
  ['dates', dateRegex, ['31.02.2000'], ['01.13.2000', '01.01.2100', '__.__.____']],
  ['numbers', onlyNumberRegex, ['', '012'], ['1 2', '-1']],
])('tells good %s from bad ones', (_kind, pattern, good, bad) => {
  expect([...good, ...bad].filter(text => pattern.test(text))).toEqual(good);
});

it('reports an address that only our own pattern refuses, and leaves an empty one to the required rule', () => {
  const address = yup.string().emailControl();
  // yup's own email rule lets the plus sign through; emailRegex does not.
  expect(() => address.validateSync('a+b@c.co')).toThrow('Geçerli bir e-posta adresi girin');
  expect(address.isValidSync('')).toBe(true);
});
