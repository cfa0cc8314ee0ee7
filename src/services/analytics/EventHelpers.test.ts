/*
 * Checks what an event helper hands to the engagement service and what it leaves in the debug log.
 * The table spies on `sendEvent` and compares its calls exactly; the last test searches the log
 * for attribute values.
 */
import { engagement } from '@/platform/engagement/engagement';
import { log } from '@/platform/log/log';

import { EventHelpers } from './EventHelpers';

// Spying again on a spied method gives the same spy with its earlier calls, which the next row
// would then count.
afterEach(() => jest.restoreAllMocks());

it.each<[string, () => void, object[]]>([
  [
    'a refused login',
    () => EventHelpers.loginContinuedUnsuccessfully('true', 'false', 'Ticari'),
    [{ code: 'bzdvt', ea: 'Ticari', eb: 'true', ee: 'false' }],
  ],
  [
    'an attribute that is null',
    () => EventHelpers.checkoutContinue('', 'Paket', null),
    [{ code: 'qhsmt', ea: '', eb: 'Paket', ee: null }],
  ],
  ['an answer without a bank', () => EventHelpers.registerKRSAnswered('', ''), [{ code: 'lgpne', ea: '' }]],
  ["a guest's product page", () => EventHelpers.productDetail('', 'Çek Raporu', 'Product Detail'), []],
  ['a purchase without customer type', () => EventHelpers.purchaseButton('  ', 'VKS', 'Product Detail'), []],
])('reports %s', (_name, send, events) => {
  const sendEvent = jest.spyOn(engagement, 'sendEvent');
  send();
  // Strict equality tells a missing key from one that is undefined.
  expect(sendEvent.mock.calls.flat()).toStrictEqual(events);
});

it('keeps the answer to an identity check out of the log', () => {
  const debug = jest.spyOn(log, 'debug');
  EventHelpers.forgotPasswordKRSAnswered('Konut Kredisi', '0064');
  expect(debug).toHaveBeenCalled();
  expect(JSON.stringify(debug.mock.calls)).not.toMatch(/Konut|0064/);
});
