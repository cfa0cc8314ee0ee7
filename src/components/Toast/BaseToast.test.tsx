/*
 * Runs the toast host on fake timers: a second message takes the place of the first, stays for its
 * own full time, and leaves nothing behind.
 */
import { act, render, screen } from '@testing-library/react-native';

import { BaseToast } from './BaseToast';
import { showToast } from './showToast';

const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

it('shows the newest toast for its whole time, and then none', async () => {
  jest.useFakeTimers();
  render(<BaseToast />);

  act(() => showToast({ text1: 'Ayarlarınız kaydedildi', text2: 'Yalnızca bilgi için' }));
  expect(screen.getByTestId('toast')).toHaveTextContent('Ayarlarınız kaydedildi');

  await wait(3000);
  act(() => showToast({ type: 'info', text1: 'Rapor', text2: 'Hazırlanıyor' }));
  // Now 6000 ms after the first toast and 3000 after the second: the first one's 4000 ms timer
  // must not have fired.
  await wait(3000);
  expect(screen.getByTestId('toast')).toHaveTextContent('RaporHazırlanıyor');

  await wait(2000);
  expect(screen.queryByTestId('toast')).toBeNull();
});
