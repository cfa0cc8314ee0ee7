import { bankVerdict } from './bankVerdict';
import { THREE_D_SECURE_ERROR_URL as ERROR, THREE_D_SECURE_SUCCESS_URL as SUCCESS } from './returnAddresses';

const inputs = [
  { name: 'PaRes', value: 'a+b=' },
  { name: 'MD', value: '' },
];
const page = (...actions: string[]) => JSON.stringify(actions.map(action => ({ action, inputs })));

it('takes the success form before the error form, with every field in its order', () => {
  expect(bankVerdict(page('https://bank.example/pay', ERROR, SUCCESS))).toEqual({
    kind: 'approved',
    kodDegerList: [
      { kod: 'PaRes', deger: 'a+b=' },
      { kod: 'MD', deger: '' },
    ],
  });
});

it.each([page(ERROR), JSON.stringify([{ action: SUCCESS, inputs: [] }])])('reads a refusal in %s', message => {
  expect(bankVerdict(message)).toEqual({ kind: 'refused' });
});

it.each([
  page(),
  page(`${SUCCESS}/`, `${SUCCESS}?ok=1`, SUCCESS.toLowerCase()),
  JSON.stringify([null, { action: SUCCESS }]),
  JSON.stringify({ action: SUCCESS, inputs }),
  'ready',
])('keeps waiting after %s', message => {
  expect(bankVerdict(message)).toBeUndefined();
});
