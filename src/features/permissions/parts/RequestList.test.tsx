/*
 * Runs the request list on fake timers to show that the remaining time follows the clock and not
 * the number of ticks.
 */
import { act, screen } from '@testing-library/react-native';

import { aReadyRead } from '@test/aReadyRead';
import { renderScreen } from '@test/renderScreen';

import { PendingApprovalIDs } from '../PendingApproval/PendingApprovalIDs';
import type { SharingRequest } from '../requestReplies';
import { RequestList } from './RequestList';

afterEach(() => jest.useRealTimers());

it('counts down by the clock, also across a sleep, and drops what has run out', () => {
  jest.useFakeTimers();
  // The cast leaves out the party and its kind, which the countdown does not need.
  const rows = ['1 dakika', '1 saat 1 dakika'].map(timeLeft => ({ id: timeLeft, timeLeft }) as SharingRequest);
  const shown = () => screen.queryAllByText(/^\d+ saat/).map(text => text.props.children);
  renderScreen(
    <RequestList
      requests={aReadyRead(rows)}
      headingKey=""
      emptyText="Yok"
      onOpen={() => {}}
      ids={PendingApprovalIDs}
    />,
  );
  expect(shown()).toEqual(['0 saat 1 dakika', '1 saat 1 dakika']);

  act(() => jest.advanceTimersByTime(60_000));
  expect(shown()).toEqual(['1 saat 0 dakika']);

  // Moves the clock without firing a timer, as a sleep does. With the minute before and the one
  // after, 1 + 59 + 1 = 61 have passed, and the last row is gone.
  jest.setSystemTime(Date.now() + 59 * 60_000);
  act(() => jest.advanceTimersByTime(60_000));
  expect(screen.getByText('Yok')).toBeOnTheScreen();
});
