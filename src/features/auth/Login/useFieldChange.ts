import { useEffect, useEffectEvent } from 'react';
import type { UseFormReturn } from 'react-hook-form';

import type { LoginValues } from './loginAttempt';

/** Tells of each new text of a field, once, without drawing the form again. */
export function useFieldChange(
  { subscribe, getValues }: UseFormReturn<LoginValues>,
  name: keyof LoginValues,
  onChange: (text: string) => void,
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
        report(known ?? '');
      },
    });
  }, [subscribe, getValues, name]);
}
