/*
 * Drives the digit boxes through a full render: text changes, a code from an SMS, presses, and
 * errors put in the store. The outcome is read from the values of the boxes, the focus calls and
 * the keyboard dismissals. Timers are faked where a frame or a delay stands between a cause and
 * its focus call.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Keyboard, TextInput } from 'react-native';

import { clearError, setError } from '@/store/errorSection';
import { receiveSmsCode } from '@test/platform/smsCode/smsCode';
import { renderScreen } from '@test/renderScreen';

import { OTPInputGroup } from './OTPInputGroup';

/**
 * Plays the caller that holds the code: each change has to come back as `otpVal`, or the boxes
 * would go on showing `initial`.
 */
function Code({ initial = '', isSubmitted = false }) {
  const [code, setCode] = useState(initial);
  return <OTPInputGroup flow="Otp" otpLength={6} otpVal={code} onOtpChange={setCode} showErrorOnSubmit={isSubmitted} />;
}

const box = (index: number) => screen.getByTestId(`otp_input_otp_number_${index}`);
/**
 * An empty box reads as `_`, so `129___` is three digits and three empty boxes.
 */
const shownCode = () => [0, 1, 2, 3, 4, 5].map(index => box(index).props.value || '_').join('');

// In the second case box 1 holds 2 and reports `29`; the 2 is taken off and the 9 replaces it. In
// the last, six digits count as a whole code, so the leading 1 is not taken for the held digit.
it.each([
  ['a digit beyond the end is appended', '12', 4, '9', '129___'],
  ['a digit typed over another replaces it', '123', 1, '29', '193___'],
  ['a cleared box closes up', '123456', 2, '', '12456_'],
  ['a letter changes nothing', '12', 1, '2a', '12____'],
  ['a whole code over a box with its first digit is kept whole', '1', 0, '123456', '123456'],
])('%s', (_case, initial, index, text, shown) => {
  renderScreen(<Code initial={initial} />);
  fireEvent.changeText(box(index), text);
  expect(shownCode()).toBe(shown);
});

// The spaces go first, then the cut at six: `48151623` becomes `481516`.
it('takes the first six digits of a code read from an SMS', () => {
  renderScreen(<Code />);
  act(() => receiveSmsCode('481 516 23'));
  expect(shownCode()).toBe('481516');
});

// Two digits of six are no refused code, so the error dismisses the keyboard. Box 2 is the first
// empty one.
it.each([
  [true, ['otp_input_otp_number_2']],
  [false, []],
])('puts the keyboard away for an error; after a submit (%s) the focus comes back', (isSubmitted, focused) => {
  jest.useFakeTimers();
  const dismiss = jest.spyOn(Keyboard, 'dismiss').mockClear();
  const focus = jest.spyOn(TextInput.prototype, 'focus').mockClear();
  const { store } = renderScreen(<Code initial="12" isSubmitted={isSubmitted} />);

  // The 150 ms have to cover both the frame and the refocus delay that starts inside it.
  for (const action of [setError('Kod hatalı'), clearError()]) {
    act(() => void store.dispatch(action));
    act(() => jest.advanceTimersByTime(150));
  }

  expect(dismiss).toHaveBeenCalledTimes(1);
  expect(focus.mock.contexts.map((field: TextInput) => field.props.testID)).toEqual(focused);
});

it('stands ready for a new code after a refusal, and goes away for what a sheet tells', () => {
  jest.useFakeTimers();
  const dismiss = jest.spyOn(Keyboard, 'dismiss').mockClear();
  const focus = jest.spyOn(TextInput.prototype, 'focus').mockClear();
  const { store } = renderScreen(<Code initial="952746" />);
  const fail = (code: string) => {
    act(() => void store.dispatch(setError({ message: 'Kod hatalı', code })));
    act(() => jest.advanceTimersByTime(50));
  };

  fail('E601');
  expect([focus.mock.calls.length, dismiss.mock.calls.length]).toEqual([0, 1]);

  // Both errors carry the same message, and the focus effect runs only when the message changes,
  // so it has to be cleared in between.
  act(() => void store.dispatch(clearError()));
  fail('E120');
  expect(focus.mock.contexts.map((field: TextInput) => field.props.testID)).toEqual(['otp_input_otp_number_0']);
  fireEvent.changeText(box(0), '9');
  expect(shownCode()).toBe('9_____');
  expect(dismiss).toHaveBeenCalledTimes(1);
});

it('does not take the focus back to a digit typed right after a press', () => {
  jest.useFakeTimers();
  const focus = jest.spyOn(TextInput.prototype, 'focus').mockClear();
  renderScreen(<Code />);

  fireEvent(screen.getByTestId('otp_container_otp_inputContainer_0'), 'responderRelease');
  fireEvent.changeText(box(0), '1');
  act(() => jest.advanceTimersByTime(50));

  // The digit moves the focus to box 1, then the frame left by the press focuses the first empty
  // box, by now box 1 again.
  expect(focus.mock.contexts.map((field: TextInput) => field.props.testID)).toEqual(
    Array(2).fill('otp_input_otp_number_1'),
  );
});
