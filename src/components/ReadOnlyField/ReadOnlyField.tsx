/*
 * Joins a form under `name` but draws its text from the props.
 */
import { useController, type FieldValues } from 'react-hook-form';

import type { BoundField } from '../Form/BoundField';
import { ShownField, type ShownFieldProps } from './ShownField';

/** Shows `value`, whatever the form holds under `name`. */
export function ReadOnlyField<Values extends FieldValues>(props: BoundField<Values> & ShownFieldProps) {
  const { control, name, ...shown } = props;
  // Called for its effect alone: it registers the name with the form.
  useController({ control, name });
  return <ShownField {...shown} />;
}
