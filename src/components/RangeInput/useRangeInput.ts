/*
 * Binds an amount and a comparison to one form value of the shape `{ val, range }`. Each edit
 * writes the whole pair and takes the other half from the current render, so that neither erases
 * the other.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useController, type FieldValues } from 'react-hook-form';

import type { BoundField } from '../Form/BoundField';
import type { RangeFieldProp, RangeValue } from '../Form/FormFieldDescriptor';
import { chosenText, type SelectOption } from '../Form/SelectOption';
import { formatEdit, steerBeforeLira } from '../Input/formatEdit';
import type { InputFormat } from '../Input/inputFormats';
import { useFormattedText } from '../Input/useFormattedText';

export interface RangeOptions<Values extends FieldValues> extends BoundField<Values> {
  fieldProp?: RangeFieldProp;
  format?: InputFormat;
  maxLength?: number;
  value?: string;
}

export function useRangeInput<Values extends FieldValues>(props: RangeOptions<Values>) {
  const { control, name, fieldProp, format, maxLength, value } = props;
  const { defaultRange, rangeOptions = [] } = fieldProp ?? {};
  const { field, fieldState } = useController({ control, name });
  const { val = '', range = '' }: Partial<RangeValue> = field.value ?? defaultRange ?? {};
  // The form keeps only the key, so the picked option is held here for the text to show.
  const [chosen, setChosen] = useState<SelectOption>();

  // An effect event reads the latest default without being a dependency. The default is therefore
  // written on mount and when `name` changes, and a new `defaultRange` object on a later render
  // does not overwrite what was typed.
  const storeDefault = useEffectEvent(() => defaultRange && field.onChange(defaultRange));
  useEffect(() => {
    storeDefault();
  }, [name]);

  const amountProps = useFormattedText({
    text: val,
    given: value,
    format: edit => formatEdit(edit, format),
    maxLength,
    steer: steerBeforeLira(val, format),
    onChange: text => field.onChange({ val: text, range }),
  });

  // With `val` at '500', picking an option whose key is 'less' stores `{ val: '500', range: 'less'
  // }`.
  function choose(option: SelectOption) {
    field.onChange({ val, range: option.key });
    setChosen(option);
  }

  const { error } = fieldState;
  // The error follows the shape of the value, so the amount's message lies under `val`.
  const amountError = error && 'val' in error ? (error.val as { message?: string }) : undefined;

  return {
    amountProps,
    range,
    optionText: chosen ? chosenText(chosen) : rangeOptions.find(({ key }) => key === defaultRange?.range)?.value,
    errorMessage: amountError?.message,
    choose,
    markTouched: field.onBlur,
  };
}
