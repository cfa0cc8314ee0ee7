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

/** The form stores the key, and the field shows its option. Only one that the member chose shows its subtitle too. */
export function useSelection<Values extends FieldValues>(props: SelectionOptions<Values>) {
  const { control, name, options, defaultSelection, methods } = props;
  const {
    field: { ref, ...field },
  } = useController({ control, name });
  const selectedKey: SelectOption['key'] | null | undefined = field.value;
  const [lastChoice, setLastChoice] = useState<SelectOption>();

  const chosen = lastChoice?.key === selectedKey ? lastChoice : undefined;
  const held = chosen ?? options?.find(({ key }) => key === selectedKey);
  const preset = held ? undefined : options?.find(({ key }) => key === defaultSelection);
  const presetKey = preset?.key;

  const store = useEffectEvent((key: SelectOption['key']) =>
    methods?.setValue(name, key as PathValue<Values, Path<Values>>),
  );
  useEffect(() => {
    if (presetKey !== undefined) store(presetKey);
  }, [presetKey]);

  function choose(option: SelectOption) {
    field.onChange(option.key);
    setLastChoice(option);
  }

  return { ref, selectedKey, text: chosen ? chosenText(chosen) : ((held ?? preset)?.value ?? ''), choose };
}
