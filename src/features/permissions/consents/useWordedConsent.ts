import { useEffect, useEffectEvent } from 'react';
import type { FieldValues, UseFormReturn } from 'react-hook-form';

/** A company's tick counts for the sentence that was read, and goes when the form makes that say something else. */
export function useWordedConsent<Values extends FieldValues>(
  methods: UseFormReturn<Values>,
  name: keyof Values & string,
  /** Absent for a person, whose boxes have texts of their own. */
  sentence?: string,
) {
  const form = methods as unknown as UseFormReturn;
  const field: string = name;
  const untick = useEffectEvent(() => form.setValue(field, false));

  useEffect(() => {
    if (sentence !== undefined) untick();
  }, [sentence]);
}
