/*
 * Checks that touches are reported for a logged-in member only, at a limited rate, and that the
 * capture handler always declines the touch.
 */
import { act } from '@testing-library/react-native';

import { setAuthenticated } from '@/store/authSection';
import { renderController } from '@test/renderScreen';

import { sessionTimeoutService } from './sessionTimeoutService';
import { useActivityTracker } from './useActivityTracker';

it("counts a member's touches, one in 250 ms, and takes none away from the screen", () => {
  jest.useFakeTimers();
  const markActivity = jest.spyOn(sessionTimeoutService, 'markActivity');
  const { result, store } = renderController(useActivityTracker);
  const countAfterTouchIn = (milliseconds: number) => {
    jest.advanceTimersByTime(milliseconds);
    expect(result.current.getPanHandlers().onStartShouldSetResponderCapture()).toBe(false);
    return markActivity.mock.calls.length;
  };

  expect(countAfterTouchIn(0)).toBe(0);
  act(() => void store.dispatch(setAuthenticated(true)));
  // The waits add up: touches at 0, 100, 249 and 250 ms. Only the first and the last are reported,
  // as the last completes the 250 ms.
  expect([0, 100, 149, 1].map(countAfterTouchIn)).toEqual([1, 1, 1, 2]);
});
