import { useEffect, useEffectEvent, useState } from 'react';
import { useController, type FieldValues, type Path, type PathValue, type UseFormReturn } from 'react-hook-form';

import type { BoundField } from '../Form/BoundField';
import { chosenText, type SelectOption } from '../Form/SelectOption';

export interface SelectionOptions<Values extends FieldValues> extends BoundField<Values> {
  options?: readonly SelectOption[];
  /** Shown as soon as the options hold this key, and again after the field is emptied. */
  defaultSelection?: SelectOption['key'];
  /** Without it a default selection is shown but not stored. */
  methods?: Pick<UseFormReturn<Values>, 'setValue'>;
}

/** The form stores the key. The text is the field's own: a key that the screen writes by itself is not shown. */
export function useSelection<Values extends FieldValues>(props: SelectionOptions<Values>) {
  const { control, name, options, defaultSelection, methods } = props;
  const { field } = useController({ control, name });
  const selectedKey: SelectOption['key'] | null | undefined = field.value;
  const isEmpty = selectedKey == null || selectedKey === '';
  const preset = options?.find(({ key }) => key === defaultSelection);

  const [shown, setShown] = useState<{ text: string; presetKey?: SelectOption['key'] }>();
  const [wasEmpty, setWasEmpty] = useState(isEmpty);
  if (wasEmpty !== isEmpty) {
    setWasEmpty(isEmpty);
    if (isEmpty) setShown(undefined);
  } else if (!shown && preset) {
    setShown({ text: preset.value, presetKey: preset.key });
  }

  const store = useEffectEvent((key: SelectOption['key']) =>
    methods?.setValue(name, key as PathValue<Values, Path<Values>>),
  );
  useEffect(() => {
    if (shown?.presetKey !== undefined) store(shown.presetKey);
  }, [shown]);

  function choose(option: SelectOption) {
    field.onChange(option.key);
    setShown({ text: chosenText(option) });
  }

  return { selectedKey, text: shown?.text ?? '', choose };
}
