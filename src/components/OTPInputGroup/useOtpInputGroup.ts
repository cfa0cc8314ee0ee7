import { useEffect, useEffectEvent, useState } from 'react';
import type { TextInputKeyPressEvent } from 'react-native';

import { onSmsCode } from '@/platform/smsCode/smsCode';
import { ERROR_CODES } from '@/services/api/errorCodes';
import { digitsOf } from '@/services/format';
import { useAppSelector } from '@/store/hooks';

import { useOtpFocus } from './useOtpFocus';

export interface OtpInputGroupOptions {
  otpVal: string;
  otpLength: number;
  onOtpChange: (code: string) => void;
  /** The caller's submit has found the code incomplete. */
  showErrorOnSubmit?: boolean;
}

/** A box reports the digit that it held together with what was added on either side of it. */
function withoutHeldDigit(text: string, held: string) {
  if (!held || text.length < 2) return text;
  if (text.startsWith(held)) return text.slice(1);
  return text.endsWith(held) ? text.slice(0, -1) : text;
}

/**
 * Digits are taken from text changes alone, since a typed digit arrives as a key press too. The
 * boxes have no length limit: it would swallow a digit typed over another, and cut a pasted code before it is seen.
 */
export function useOtpInputGroup({ otpVal, otpLength, onOtpChange, showErrorOnSubmit }: OtpInputGroupOptions) {
  const error = useAppSelector(state => state.error);
  const [last, setLast] = useState({ error, code: '' });
  if (last.error !== error) setLast({ error, code: error.message ? otpVal : last.code });
  // A refused code stays in sight and can be sent again, but the next digit begins a new one.
  const isRefused = otpVal.length === otpLength && otpVal === last.code;
  const held = isRefused ? '' : otpVal;

  const focus = useOtpFocus({
    code: held,
    length: otpLength,
    errorMessage: error.message,
    // An alert or a sheet tells of any other error.
    canCorrect: isRefused && Boolean(error.code) && error.code !== ERROR_CODES.OTP_TRANSACTION_RESTRICTED,
    showErrorOnSubmit,
  });
  const cells = Array.from({ length: otpLength }, (_, index) => digitsOf(held.charAt(index)));

  // The code stays compact: later digits close up behind a cleared box.
  const setCell = (index: number, digit: string) =>
    onOtpChange(held.slice(0, index) + digit + held.slice(index + 1, otpLength));

  function paste(text: string) {
    const code = digitsOf(text).slice(0, otpLength);
    if (!code) return;
    onOtpChange(code);
    focus.focusBox(code.length);
  }

  function changeBox(index: number, text: string) {
    const entered = digitsOf(text).length === otpLength ? text : withoutHeldDigit(text, cells[index] ?? '');
    if (entered.length > 1) return paste(entered);
    if (entered !== digitsOf(entered)) return;
    setCell(index, entered);
    if (!entered) return;
    const place = Math.min(index, held.length);
    if (place === otpLength - 1) focus.blurBox(place);
    else focus.focusBox(place + 1);
  }

  function pressKey(index: number, event: TextInputKeyPressEvent) {
    if (event.nativeEvent.key !== 'Backspace') return;
    if (isRefused) return onOtpChange('');
    if (cells[index]) return focus.placeCaretAfterDigit(index);
    if (index === 0) return;
    // A browser would go on to delete in the box that gets the focus.
    event.preventDefault();
    focus.focusBox(index - 1);
    setCell(index - 1, '');
  }

  function collect(text: string) {
    const code = digitsOf(text).slice(0, otpLength);
    onOtpChange(code);
    if (!code) focus.allowRedirect();
    if (code.length === otpLength) focus.focusBox(otpLength - 1);
  }

  const takeSmsCode = useEffectEvent(paste);
  useEffect(() => onSmsCode(code => takeSmsCode(code)), []);

  const isFailed = (cell: string) => Boolean(showErrorOnSubmit && (error.message || !cell));
  return { held, refused: isRefused ? otpVal : '', cells, isFailed, changeBox, pressKey, collect, ...focus };
}
