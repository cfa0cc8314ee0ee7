import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { TextInput, TextInputSelectionChangeEvent } from 'react-native';

import { withPlainMarks } from '@/services/format';

import { createTyping } from '../FieldFrame/typing';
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
  const [enter] = useState(createTyping);

  function apply(before: string, typed: string) {
    const edit = caret.readEdit(before, withPlainMarks(typed));
    const entry = enterEdit(edit, enter, options);
    onChange(entry.text);
    if (entry.text !== typed || entry.caret !== edit.caret) caret.moveTo(entry.caret);
  }

  const enterGiven = useEffectEvent((whole: string) => apply('', whole));
  useEffect(() => {
    if (given) enterGiven(given);
  }, [given]);

  return {
    ref,
    value: text,
    onChangeText: (typed: string) => apply(text, typed),
    onSelectionChange: (event: TextInputSelectionChangeEvent) => caret.follow(event, steer),
    onLeave: enter.leave,
  };
}
