import { useEffect, useEffectEvent, useRef } from 'react';
import type { TextInput, TextInputSelectionChangeEvent } from 'react-native';

import type { FormattedEdit, TextEdit } from '../FieldFrame/textEdit';
import { useCaret, type Steer } from '../FieldFrame/useCaret';

interface FormattedTextOptions {
  /** What the field shows now. */
  text: string;
  /** A text from the caller, entered as if typed whenever it changes and is not empty. */
  given?: string;
  format: (edit: TextEdit) => FormattedEdit;
  steer?: Steer;
  onChange: (text: string) => void;
}

/** The props of a text field whose every edit is reformatted, without the caret losing its place. */
export function useFormattedText({ text, given, format, steer, onChange }: FormattedTextOptions) {
  const ref = useRef<TextInput>(null);
  const caret = useCaret(ref);

  function apply(edit: TextEdit) {
    const result = format(edit);
    onChange(result.text);
    if (result.caret !== undefined) caret.moveTo(result.caret);
  }

  const enter = useEffectEvent((whole: string) => apply(caret.readEdit('', whole)));
  useEffect(() => {
    if (given) enter(given);
  }, [given]);

  return {
    ref,
    value: text,
    onChangeText: (typed: string) => apply(caret.readEdit(text, typed)),
    onSelectionChange: (event: TextInputSelectionChangeEvent) => caret.follow(event, steer),
  };
}
