import { useLayoutEffect, useRef, useState, type RefObject } from 'react';
import type { TextInput, TextInputSelectionChangeEvent } from 'react-native';

import { textEntry } from '@/platform/textEntry/textEntry';

import { readReport, type Entry, type Selection } from './textEdit';

/** Where the caret belongs when the member has moved it to `start`. */
export type Steer = (start: number, previousStart: number) => number;

/**
 * Follows and moves the caret of a text field. The selection is never a controlled prop: one that lags behind
 * quick typing puts characters in the wrong place. The caret is moved once, together with the text that needs it.
 */
export function useCaret(field: RefObject<TextInput | null>) {
  const selection = useRef<Selection>({ start: 0, end: 0 });
  const lastReport = useRef<Entry>(undefined);
  const movedAt = useRef(0);
  const [request, setRequest] = useState<{ position: number }>();

  useLayoutEffect(() => {
    if (request) textEntry.placeCaret(field.current, request.position);
  }, [field, request]);

  function moveTo(position: number) {
    selection.current = { start: position, end: position };
    movedAt.current = Date.now();
    setRequest({ position });
  }

  /** A selected range is left alone, so that all of a text can be selected and replaced. */
  function follow({ nativeEvent }: TextInputSelectionChangeEvent, steer?: Steer) {
    if (Date.now() - movedAt.current < textEntry.caretSettlingTime) return;
    const { start, end } = nativeEvent.selection;
    const previous = selection.current;
    selection.current = { start, end };
    lastReport.current = undefined;
    if (!steer || start !== end || (start === previous.start && end === previous.end)) return;
    const position = steer(start, previous.start);
    if (position !== start) moveTo(position);
  }

  function readEdit(before: string, text: string) {
    const caretNow = textEntry.caretOf(field.current);
    const { edit, reported } = readReport(before, text, selection.current, lastReport.current, caretNow);
    lastReport.current = reported;
    // The next key may come before the field has reported where this one left the caret.
    selection.current = { start: edit.caret, end: edit.caret };
    return edit;
  }

  return { moveTo, follow, readEdit };
}
