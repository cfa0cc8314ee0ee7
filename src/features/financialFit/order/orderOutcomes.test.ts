/*
 * Reads each reply twice, once as the answer to a check and once as the answer to an order,
 * because the same reply can mean different things.
 */
import { accepted, refused } from '@backend/envelope';

import type { FinancialFitCheckResponse } from '../financialFitService';
import { outcomeOfCheck, outcomeOfOrder } from './orderOutcomes';

const REFUSAL = refused('E999', 'Olmaz.');
/**
 * The verdict is `unknown` and the result is cast, so that a case can break the declared type, as
 * the number 1 does.
 */
const says = (islemSonuc: unknown, ...codes: string[]) =>
  ({ ...accepted, islemSonuc, messageList: codes.map(hataKodu => ({ hataKodu })) }) as FinancialFitCheckResponse;

// An unclear verdict in an accepted envelope leaves a check undecided but counts as an accepted
// order. Only the first code is read: `X` before `YZE039` gives a plain failure.
it.each([
  ['a yes', says('1'), 'allowed', 'accepted'],
  ['a yes as a number', says(1), 'undecided', 'accepted'],
  ['a no as a number', says(0, 'YZE039'), 'undecided', 'accepted'],
  ['no verdict', accepted, 'undecided', 'accepted'],
  ["today's report", says('0', 'YZE039'), 'HAS_EXISTING_REPORT', 'failed'],
  ['a report under way', says('0', 'YZE040'), 'REPORT_STILL_GENERATING', 'failed'],
  ['no score', says('0', 'YZE019'), 'failed', 'noScore'],
  ['a known reason in second place', says('0', 'X', 'YZE039', 'YZE019'), 'failed', 'failed'],
  ['a no without a reason', { ...accepted, islemSonuc: '0' }, 'failed', 'failed'],
  ['a reason in a refused envelope', { ...says('0', 'YZE039'), ...REFUSAL }, 'HAS_EXISTING_REPORT', 'failed'],
  ['a yes in a refused envelope', { ...says('1'), ...REFUSAL }, 'failed', 'failed'],
  ['an empty body', {}, 'failed', 'failed'],
  ['no reply', undefined, 'failed', 'failed'],
])('reads %s', (_, reply, check, order) => {
  expect([outcomeOfCheck(reply), outcomeOfOrder(reply)]).toEqual([check, order]);
});
