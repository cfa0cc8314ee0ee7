import { dayjs } from '@/services/calendar';
import { typeKeys } from '@test/typeKeys';

import { enterUnderMask } from '../MaskedInput/Mask';
import { boundedDateMask } from './boundedDateMask';

const today = dayjs('2030-06-15');
const mask = boundedDateMask(today.subtract(100, 'year'), today.add(100, 'year'), today);

const type = (shown: string, keys: string) =>
  mask.leave(typeKeys(shown, keys, (edit, enter) => enterUnderMask(edit, enter, mask)).replace('|', ''));

it.each([
  ['|15.06.2030', '02072030', '02.07.2030'],
  ['15|.06.2030', '1', '15.01.____'],
  ['15.06|.2030', '2', '15.06.2'],
  ['15.06.2030|', '1', '15.06.2030'],
  ['15.06.2030|', '⌫⌫⌫⌫⌫', '15.01.____'],
  ['15.06.2030|', '⌫⌫⌫⌫⌫⌫⌫⌫⌫', '__.__.____'],
  ['|__.__.____', '31022031', '28.02.2031'],
  ['|__.__.____', '01019999', '01.01.2130'],
  ['|__.__.____', '31129999', '15.06.2030'],
  ['|__.__.____', '03061899⌫⌫⌫⌫1999', '03.06.1999'],
])('turns %s and the keys %s into %s', (shown, keys, expected) => {
  expect(type(shown, keys)).toBe(expected);
});
