import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { Keyboard, type TextInput } from 'react-native';

import { textEntry } from '@/platform/textEntry/textEntry';

const RESTORE_PAUSE_MS = 180;

interface OtpFocusOptions {
  code: string;
  length: number;
  errorMessage?: string | null;
  /** The error refuses the code, which the member can type anew. */
  canCorrect: boolean;
  showErrorOnSubmit?: boolean;
}

/** Which of the boxes has the focus, and when the keyboard makes way for an error and comes back. */
export function useOtpFocus({ code, length, errorMessage, canCorrect, showErrorOnSubmit }: OtpFocusOptions) {
  const boxes = useRef<(TextInput | null)[]>([]);
  const collector = useRef<TextInput>(null);
  const isRedirected = useRef(false);
  const restoredAt = useRef(0);
  const wasErrorShown = useRef(false);
  const firstEmptyBox = useRef(0);
  const [focusedIndex, setFocusedIndex] = useState<number>();

  const focusBox = (index: number) => boxes.current[Math.min(index, length - 1)]?.focus();

  /** Backspace deletes a digit only from behind it. */
  const placeCaretAfterDigit = (index: number) => textEntry.placeCaret(boxes.current[index] ?? null, 1);

  function restoreFocus() {
    if (Date.now() - restoredAt.current < RESTORE_PAUSE_MS) return;
    restoredAt.current = Date.now();
    // A digit may be typed before that frame; going back to its box would let the next one replace it.
    requestAnimationFrame(() => focusBox(firstEmptyBox.current));
  }

  function onBoxFocus(index: number) {
    setFocusedIndex(index);
    // The Tab key then selects the digit, and a browser does not tell of the same one typed over it. While a mouse button
    // is down, moving the caret would end the press, and `restoreFocus` would not follow.
    if (code[index]) textEntry.afterPress(() => setTimeout(() => placeCaretAfterDigit(index)));
    if (textEntry.needsCodeCollector && index === 0 && !isRedirected.current) {
      isRedirected.current = true;
      collector.current?.focus();
    }
  }

  function allowRedirect() {
    isRedirected.current = false;
  }

  useLayoutEffect(() => {
    firstEmptyBox.current = code.length;
  }, [code]);

  useEffect(() => {
    if (!textEntry.needsCodeCollector) return undefined;
    const events = ['keyboardWillShow', 'keyboardWillHide'] as const;
    const subscriptions = events.map(event => Keyboard.addListener(event, allowRedirect));
    return () => subscriptions.forEach(subscription => subscription.remove());
  }, []);

  const answerError = useEffectEvent(() => (canCorrect ? focusBox(0) : Keyboard.dismiss()));
  useEffect(() => {
    if (!errorMessage) return undefined;
    const frame = requestAnimationFrame(() => answerError());
    return () => cancelAnimationFrame(frame);
  }, [errorMessage]);

  const restoreAfterError = useEffectEvent(restoreFocus);
  useEffect(() => {
    if (!showErrorOnSubmit) return undefined;
    const hasErrorGone = wasErrorShown.current && !errorMessage;
    wasErrorShown.current = Boolean(errorMessage);
    if (!hasErrorGone) return undefined;

    let timer: ReturnType<typeof setTimeout> | undefined;
    const frame = requestAnimationFrame(() => {
      timer = setTimeout(() => restoreAfterError(), textEntry.refocusDelay);
    });
    return () => {
      cancelAnimationFrame(frame);
      clearTimeout(timer);
    };
  }, [errorMessage, showErrorOnSubmit]);

  return {
    focusedIndex,
    collector,
    focusBox,
    restoreFocus,
    onBoxFocus,
    allowRedirect,
    onBoxBlur: (index: number) => setFocusedIndex(focused => (focused === index ? undefined : focused)),
    blurBox: (index: number) => boxes.current[index]?.blur(),
    placeCaretAfterDigit,
    holdBox(index: number, box: TextInput | null) {
      boxes.current[index] = box;
    },
  };
}
