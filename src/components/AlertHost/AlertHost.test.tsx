/*
 * Queues two alerts and checks that they are answered in turn, with fake timers in control of the
 * pause between them.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { showAlert } from '@/platform/alert/alert';

import { AlertHost } from './AlertHost';

it('shows alerts one after another, each until its own button is pressed', async () => {
  jest.useFakeTimers();
  const onPress = jest.fn();
  const confirm = () => act(async () => fireEvent.press(screen.getByText('Tamam')));
  render(<AlertHost />);
  act(() => ['Birinci', 'İkinci'].forEach(title => showAlert({ title, buttons: [{ text: 'Tamam', onPress }] })));
  screen.getByText('Birinci');

  // A double tap does not answer the second alert unread.
  await confirm();
  await confirm();
  expect(onPress).toHaveBeenCalledTimes(1);
  screen.getByText('İkinci');

  // Once this time has passed the second alert accepts a press, and with the queue empty the
  // dialog is gone.
  await act(() => jest.advanceTimersByTimeAsync(500));
  await confirm();
  expect(screen.queryByTestId('alert')).toBeNull();
});
