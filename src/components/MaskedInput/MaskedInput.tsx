import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { useController, type FieldValues } from 'react-hook-form';
import type { TextInput } from 'react-native';

import { FieldFrame } from '../FieldFrame/FieldFrame';
import { FieldText, type FieldTextProps } from '../FieldFrame/FieldText';
import type { Entry } from '../FieldFrame/textEdit';
import { createTyping } from '../FieldFrame/typing';
import { useCaret } from '../FieldFrame/useCaret';
import { useFieldFocus } from '../FieldFrame/useFieldFocus';
import { textOf, type BoundField } from '../Form/BoundField';
import { enterUnderMask, type Mask } from './Mask';

export interface MaskedFieldProps<Values extends FieldValues> extends BoundField<Values>, Omit<FieldTextProps, 'ref'> {
  errorMessage?: string;
}

interface MaskedInputProps<Values extends FieldValues> extends MaskedFieldProps<Values> {
  mask: Mask;
  errorId?: string | null;
}

/**
 * A form's entry under a mask. Its element identifier stands on the native field. The mask refuses what is too long:
 * a native length limit would cut a pasted or autofilled text before the mask has seen it.
 */
export function MaskedInput<Values extends FieldValues>(props: MaskedInputProps<Values>) {
  const { control, name, mask, label, errorMessage, errorId, onFocus, onBlur, ...own } = props;
  const { field } = useController({ control, name });
  const ref = useRef<TextInput>(null);
  useImperativeHandle(field.ref, () => ({ focus: () => ref.current?.focus() }));
  const caret = useCaret(ref);
  const [enter] = useState(createTyping);
  const stored = textOf(field.value);
  const isEditable = own.editable !== false && !own.readOnly;

  function store(text: string) {
    if (text !== stored) field.onChange(text);
  }

  function show(entry: Entry) {
    store(entry.text);
    caret.moveTo(entry.caret);
  }

  const { isFocused, focusProps } = useFieldFocus({
    onFocus(event) {
      if (!stored && isEditable) show({ ...mask.empty, text: mask.storesEmpty ? mask.empty.text : '' });
      onFocus?.(event);
    },
    onBlur(event) {
      store(mask.leave(stored));
      onBlur?.(event);
    },
    markTouched: field.onBlur,
  });

  // A value that the screen writes, or that is filled in from outside, is tidied like one that was typed and left.
  const tidy = useEffectEvent((text: string) => isFocused || store(mask.leave(text)));
  useEffect(() => {
    if (stored) tidy(stored);
  }, [stored]);

  const text = stored || (isFocused && isEditable ? mask.empty.text : '');
  const isFloated = isFocused || text !== '';

  function steer(start: number, previousStart: number) {
    const moved = text === mask.empty.text ? mask.empty : mask.move({ text, caret: start }, previousStart);
    if (moved.text !== text) show(moved);
    return moved.caret;
  }

  return (
    <FieldFrame {...{ label, isFocused, isFloated, errorMessage, errorId }}>
      <FieldText
        ref={ref}
        label={label}
        isLabelResting={!isFloated}
        value={text}
        onChangeText={typed => show(enterUnderMask(caret.readEdit(text, typed), enter, mask))}
        onSelectionChange={event => caret.follow(event, steer)}
        autoComplete="off"
        {...focusProps}
        {...own}
      />
    </FieldFrame>
  );
}
