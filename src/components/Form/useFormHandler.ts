import { yupResolver } from '@hookform/resolvers/yup';
import { useForm, type DefaultValues, type FieldValues, type UseFormReturn } from 'react-hook-form';
import type { AnyObjectSchema, Schema } from 'yup';

interface FormOptions<Values extends FieldValues> {
  /** The values take their type from the schema; name the type where one form has several schemas. */
  validationSchema: AnyObjectSchema & (Schema<Values> | object);
  /** Read once, when the form is created. */
  defaultValues?: NoInfer<DefaultValues<Values>>;
  /** Handed to the schema's rules. */
  context?: object;
  /** When a field is first validated, if that is before the first submit. */
  mode?: 'onTouched' | 'onBlur' | 'onSubmit';
  /** When it is validated again after that submit. */
  reValidateMode?: 'onChange' | 'onSubmit';
}

/** The state of one form. A field that leaves the screen keeps its value, and a refused submit focuses the first bad field. */
export function useFormHandler<Values extends FieldValues = FieldValues>({
  validationSchema,
  defaultValues,
  context,
  mode = 'onTouched',
  reValidateMode = 'onChange',
}: FormOptions<Values>): UseFormReturn<Values> {
  return useForm<Values>({
    resolver: yupResolver(validationSchema),
    defaultValues,
    context,
    mode,
    reValidateMode,
    shouldUnregister: false,
  });
}
