import { useEffect, useEffectEvent, useRef } from 'react';
import { useController, useFormContext, type FieldValues } from 'react-hook-form';
import type { TextInputProps } from 'react-native';

import { log } from '@/platform/log/log';
import { padDateParts } from '@/services/format';

import { reformatted } from '../FieldFrame/textEdit';
import { useFieldFocus } from '../FieldFrame/useFieldFocus';
import { textOf, type BoundField } from '../Form/BoundField';
import { readDate } from '../Input/formatEdit';
import { useFormattedText } from '../Input/useFormattedText';
import { areBoundsCrossed, normalizeDate, type DateBounds } from './normalizeDate';

export interface DateRangeOptions<Values extends FieldValues> extends BoundField<Values>, DateBounds {
  /** The caller's copy of the text. Emptying it empties the field. */
  value?: string | null;
  /** Entered once, at the start. */
  defaultValue?: string | null;
  onChangeHandler?: (text: string) => void;
  onFocus?: TextInputProps['onFocus'];
}

const COMPLETE = 'DD/MM/YYYY'.length;

export function useDateRangeInput<Values extends FieldValues>(props: DateRangeOptions<Values>) {
  const { control, name, value, defaultValue, minDate, maxDate, onChangeHandler, onFocus } = props;
  const { trigger } = useFormContext<Values>();
  const { field } = useController({ control, name });
  const lastText = useRef<string>(undefined);
  const text = textOf(field.value);

  function store(next: string) {
    field.onChange(next);
    void trigger(name);
    lastText.current = next;
    onChangeHandler?.(next);
  }

  const followCaller = useEffectEvent((callersText?: string | null) => {
    const isFirstDisplay = lastText.current === undefined;
    if (isFirstDisplay) lastText.current = text;
    if (!callersText && (isFirstDisplay || lastText.current !== '')) store('');
    if (isFirstDisplay && defaultValue) store(normalizeDate(defaultValue, props));
  });
  useEffect(() => followCaller(value), [value]);

  useEffect(() => {
    if (areBoundsCrossed({ minDate, maxDate })) log.debug(`Invalid date range: ${minDate} is after ${maxDate}`);
  }, [minDate, maxDate]);

  const formatted = useFormattedText({
    text,
    format: edit => reformatted(edit, normalizeDate(readDate(edit), props)),
    onChange: store,
  });

  const { isFocused, focusProps } = useFieldFocus({
    onFocus,
    onBlur() {
      const date = normalizeDate(padDateParts(text), props);
      const kept = date.length < COMPLETE ? '' : date;
      if (kept !== text) store(kept);
    },
    markTouched: field.onBlur,
  });

  return { isFocused, isFloated: isFocused || text !== '', textProps: { ...formatted, ...focusProps } };
}
