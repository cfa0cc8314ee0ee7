/*
 * Pins today to one moment and checks the request that a period code or a typed filter turns into.
 * Typed days go in as 01/03/2026 and come out as 01032026.
 */
import { dayjs } from '@/services/calendar';

import { filterRequest, periodRequest } from './transactionRequests';

// A Sunday.
const TODAY = dayjs('2026-05-31T10:15');

// From Sunday the 31st, "t-w" goes six days back to Monday the 25th. "3-m" lands on 28 February
// because that month has no 31st. "T-m" and "1-m-1" do not match the pattern and fall back to
// today alone.
it.each([
  ['10-t', '31052025', 10],
  ['t-w', '25052026', null],
  ['t-m', '01052026', null],
  ['t-Y', '01012026', null],
  ['3-m', '28022026', null],
  ['2-w', '17052026', null],
  ['T-m', '31052026', null],
  ['1-m-1', '31052026', null],
])('asks for the period %s from %s', (code, startDate, movementCount) => {
  expect(periodRequest(code, TODAY)).toEqual({
    accountingType: null,
    movementCount,
    pageNumber: 1,
    searchContext: null,
    startDate,
    endDate: '31052026',
  });
});

// "3-x" and "t-t" do match the pattern, but their letters name no unit.
it.each(['', '3-x', 't-t'])('asks nothing for the period "%s"', code => {
  expect(periodRequest(code, TODAY)).toBeUndefined();
});

// The start 01/03/2024 pulls the open end to 01/03/2025, a year later. In the last row the start
// lies after the end and is moved onto it.
it.each([
  [null, null, '31052025', '31052026'],
  ['01/03/2026', null, '01032026', '31052026'],
  ['01/03/2024', null, '01032024', '01032025'],
  [null, '01/03/2026', '01032025', '01032026'],
  ['01/01/2020', '01/01/2030', '31052025', '31052026'],
  ['02/03/2026', '01/03/2026', '01032026', '01032026'],
])('turns the days %s and %s into at most a year up to today', (from, to, startDate, endDate) => {
  // The type '0' is a non-empty string, so it survives the `|| null` in filterRequest.
  const filter = { startDate: from, endDate: to, searchContext: null, transactionType: '0' };
  expect(filterRequest(filter, TODAY)).toMatchObject({ startDate, endDate, accountingType: '0', movementCount: null });
});
