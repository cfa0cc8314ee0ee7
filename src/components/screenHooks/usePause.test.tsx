/*
 * Shows on fake timers that a step runs after its pause while the session lasts, and is dropped
 * when the session has ended before the pause began.
 */
import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { logout } from '@/store/authSection';
import { createTestStore } from '@test/createTestStore';

import { usePause } from './usePause';

beforeEach(() => jest.useFakeTimers());

it('opens no payment step for a member whose session ended during the check before it', async () => {
  const store = createTestStore();
  const { result } = renderHook(usePause, { wrapper: ({ children }) => <Provider store={store}>{children}</Provider> });
  const openPayment = jest.fn();
  // Kept from the first drawing, as a caller in the middle of a request would keep it. Reading
  // `result.current` again after the logout could bring the new session's number, and the step
  // would run.
  const after = result.current;

  after(400, openPayment);
  await act(() => jest.advanceTimersByTimeAsync(400));
  expect(openPayment).toHaveBeenCalledTimes(1);

  await act(async () => store.dispatch(logout()));
  after(400, openPayment);
  await act(() => jest.advanceTimersByTimeAsync(400));
  expect(openPayment).toHaveBeenCalledTimes(1);
});
