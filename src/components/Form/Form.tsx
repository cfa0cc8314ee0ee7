import type { ComponentType, ReactNode } from 'react';
import { FormProvider, useWatch, type Control, type FieldValues, type UseFormReturn } from 'react-hook-form';

import { useScreenPart } from '../elementIds/useScreenPart';
import { FormField, type CalculateInputProps } from './FormField';
import type { FormFieldDescriptor } from './FormFieldDescriptor';

interface FormProps<Values extends FieldValues> {
  methods: UseFormReturn<Values>;
  fields?: readonly FormFieldDescriptor[];
  /** The screen part of the element identifiers; the route in focus when absent. */
  screen?: string;
  /** Draws the fields of the type "calculateTools". It belongs to the calculators, which hand it in. */
  CalculateInput?: ComponentType<CalculateInputProps>;
  /** More fields stand below the table, so its last one is not the form's. */
  goesOn?: boolean;
  children?: ReactNode;
}

/** Draws a table of fields. Each field listens to its own value and error, so a key press redraws that field alone. */
export function Form<Values extends FieldValues>({
  methods,
  fields,
  screen,
  CalculateInput,
  goesOn,
  children,
}: FormProps<Values>) {
  // A table names its fields by plain text.
  const form = methods as unknown as UseFormReturn;
  const screenPart = useScreenPart(screen);
  const lastField = goesOn ? undefined : fields?.findLast(isFilledIn);

  return (
    <FormProvider {...form}>
      {fields?.map(descriptor => {
        const { name, visibleOn } = descriptor;
        const shared = { descriptor, CalculateInput, methods: form, screen: screenPart };
        const field = <FormField key={name} {...shared} isLast={descriptor === lastField} />;
        return visibleOn ? (
          <VisibleOn key={name} control={form.control} {...visibleOn}>
            {field}
          </VisibleOn>
        ) : (
          field
        );
      })}
      {children}
    </FormProvider>
  );
}

/** Not one that is only there to be read. */
const isFilledIn = (field: FormFieldDescriptor) =>
  field.type !== 'readOnly' &&
  !('disabled' in field && field.disabled) &&
  !('editable' in field && field.editable === false);

function VisibleOn(props: { control: Control; field: string; value: unknown; children: ReactNode }) {
  const current: unknown = useWatch({ control: props.control, name: props.field });
  return current === props.value ? props.children : null;
}
