/*
 * Checks the press lock on fake timers, through a drawn button and through the hook alone: how
 * long it holds, that it holds before the next drawing, and that it ends after a failure or
 * removal.
 */
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';

import { Button } from './Button';
import { usePressLock } from './usePressLock';

const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const taking = (ms: number) => () => new Promise(resolve => setTimeout(resolve, ms));

beforeEach(() => jest.useFakeTimers());

it.each([
  ['returns at once', () => {}, 500],
  ['takes 200 ms', taking(200), 500],
  ['takes 2 s', taking(2000), 2000],
])('ignores presses for the longer of 500 ms and a handler that %s', async (_, handler, lockedFor) => {
  const onPress = jest.fn<unknown, []>(handler);
  render(<Button title="Öde" onPress={onPress} />);

  fireEvent.press(screen.getByRole('button'));
  // A handler of 200 ms has long settled here, but the lock still has 1 ms of its 500 to run.
  await wait(lockedFor - 1);
  fireEvent.press(screen.getByRole('button'));
  expect(onPress).toHaveBeenCalledTimes(1);

  await wait(1);
  expect(screen.getByRole('button')).toBeEnabled();
});

it('ignores a second press that arrives before it is drawn again', async () => {
  const onPress = jest.fn();
  const { press } = renderHook(() => usePressLock(onPress, 0)).result.current;
  // Both calls come from the same drawing, where `isLocked` is still false for each, so the lock
  // has to be kept outside the state.
  await act(() => Promise.all([press(), press()]));
  expect(onPress).toHaveBeenCalledTimes(1);
});

it('passes a failure on and is released all the same', async () => {
  const { result } = renderHook(() => usePressLock(() => Promise.reject(new Error('refused')), 500));
  await act(() => expect(result.current.press()).rejects.toThrow('refused'));
  expect(result.current.isLocked).toBe(true);
  await wait(500);
  expect(result.current.isLocked).toBe(false);
});

it('leaves no timer behind when it is removed while locked', async () => {
  const { result, unmount } = renderHook(() => usePressLock(() => {}, 500));
  await act(async () => result.current.press());
  unmount();
  // One millisecond is far short of 500, so a count of zero means that the timer was cleared, not
  // that it ran out.
  await wait(1);
  expect(jest.getTimerCount()).toBe(0);
});
