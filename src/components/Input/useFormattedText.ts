import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { TextInput, TextInputSelectionChangeEvent } from 'react-native';

import type { TextEdit } from '../FieldFrame/textEdit';
import { createTypingRun } from '../FieldFrame/typingRun';
import { useCaret, type Steer } from '../FieldFrame/useCaret';
import { enterEdit, type EntryRules } from './enterEdit';

interface FormattedTextOptions extends EntryRules {
  /** What the field shows now. */
  text: string;
  /** A text from the caller, entered as if typed whenever it changes and is not empty. */
  given?: string;
  steer?: Steer;
  onChange: (text: string) => void;
}

/** The props of a text field whose every edit is reformatted, without the caret losing its place. */
export function useFormattedText(options: FormattedTextOptions) {
  const { text, given, steer, onChange } = options;
  const ref = useRef<TextInput>(null);
  const caret = useCaret(ref);
  const [typing] = useState(createTypingRun);

  function apply(edit: TextEdit) {
    const entry = enterEdit(edit, typing, options);
    onChange(entry.text);
    if (entry.text !== edit.text || entry.caret !== edit.caret) caret.moveTo(entry.caret);
  }

  const enterGiven = useEffectEvent((whole: string) => apply(caret.readEdit('', whole)));
  useEffect(() => {
    if (given) enterGiven(given);
  }, [given]);

  return {
    ref,
    value: text,
    onChangeText: (typed: string) => apply(caret.readEdit(text, typed)),
    onSelectionChange: (event: TextInputSelectionChangeEvent) => caret.follow(event, steer),
  };
}
