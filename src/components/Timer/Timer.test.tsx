/*
 * Checks the countdown for a one-time password against fake time. It covers the start from
 * `startSeconds`, the restart after a resend, and the stored expiry, which takes over once the
 * application has been in the background. Times are read as the text the user sees.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { STORAGE_KEYS, storageService } from '@/services/storageService';
import { updateAppState } from '@/store/appConfigsSection';
import { renderScreen } from '@test/renderScreen';

import { Timer } from './Timer';

const wait = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));
/**
 * The expiry is stored as a moment in milliseconds, not as a duration, so it keeps its meaning
 * while time moves on.
 */
const expireIn = (seconds: number) =>
  storageService.setItem(STORAGE_KEYS.OTP_DIES_AT, String(Date.now() + seconds * 1000));
const AWAY_AND_BACK = [updateAppState('background'), updateAppState('active')];

beforeEach(() => jest.useFakeTimers());

// After 60 of the 61 seconds one is left and the button is still disabled. Four seconds past the
// end the clock stays at 00:00 instead of going below zero.
it('offers a new code once the time is over, and then counts three minutes', async () => {
  const onResendOtp = jest.fn();
  renderScreen(<Timer flow="Otp" startSeconds={61} onResendOtp={onResendOtp} />);
  const resend = () => screen.getByTestId('otp_btn_otp_resend');
  screen.getByText('01:01');

  await wait(60);
  expect(resend()).toBeDisabled();
  await wait(5);
  screen.getByText('00:00');

  await act(async () => fireEvent.press(resend()));
  expect(onResendOtp).toHaveBeenCalledTimes(1);
  screen.getByText('03:00');

  screen.rerender(<Timer flow="Otp" startSeconds={120} />);
  screen.getByText('02:00');
});

// The first press settles without storing a new expiry, so the one that passed a second ago still
// counts and the clock stays at zero. The second press stores 90 seconds, shown as 01:30.
it("starts from a new code's own validity, and not at all when none could be sent", async () => {
  const onResendOtp = jest.fn(async () => expireIn(90));
  expireIn(-1);
  renderScreen(<Timer flow="Otp" startSeconds={0} onResendOtp={onResendOtp} />);
  const press = () => act(async () => fireEvent.press(screen.getByTestId('otp_btn_otp_resend')));

  onResendOtp.mockResolvedValueOnce(undefined);
  await press();
  screen.getByText('00:00');
  await wait(1);
  await press();
  screen.getByText('01:30');
});

// A part of a second counts as a whole one: 129.6 becomes 130, which is 02:10. A past expiry and a
// missing one both show zero.
it.each([
  [129.6, '02:10'],
  [-5, '00:00'],
  [undefined, '00:00'],
])('returns from the background to a stored expiry in %p seconds', (seconds, time) => {
  if (seconds) expireIn(seconds);
  const { store } = renderScreen(<Timer flow="Otp" />);
  screen.getByText('03:00');

  act(() => AWAY_AND_BACK.forEach(action => store.dispatch(action)));
  screen.getByText(time);
});

it('follows the stored expiry from the start once the application has been away', async () => {
  expireIn(40);
  renderScreen(<Timer flow="Otp" startSeconds={120} />, { actions: AWAY_AND_BACK });
  screen.getByText('00:40');

  // A new expiry is picked up while the clock runs: 91 seconds less the one waited leaves 90.
  expireIn(91);
  await wait(1);
  screen.getByText('01:30');
});
