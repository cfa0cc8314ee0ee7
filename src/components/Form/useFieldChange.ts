import { useEffect, useEffectEvent } from 'react';
import type { FieldValues, Path, PathValue, UseFormReturn } from 'react-hook-form';

/** Tells of each new value of a field, once, without drawing the form again. */
export function useFieldChange<Values extends FieldValues, Name extends Path<Values>>(
  { subscribe, getValues }: UseFormReturn<Values>,
  name: Name,
  onChange: (value: PathValue<Values, Name>) => void,
) {
  const report = useEffectEvent(onChange);
  useEffect(() => {
    let known = getValues(name);
    return subscribe({
      name,
      formState: { values: true },
      callback({ values }) {
        if (values[name] === known) return;
        known = values[name];
        report(known);
      },
    });
  }, [subscribe, getValues, name]);
}
