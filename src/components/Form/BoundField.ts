import type { Control, FieldValues, Path } from 'react-hook-form';

/** Binds a component to one field of a form. */
export interface BoundField<Values extends FieldValues> {
  control: Control<Values>;
  name: Path<Values>;
}

/** What a text entry shows of a form value, which may be absent or a number. */
export const textOf = (value: unknown) => (typeof value === 'string' || typeof value === 'number' ? String(value) : '');
