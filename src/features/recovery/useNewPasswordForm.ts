import type { AnyObjectSchema } from 'yup';

import { useFieldChange } from '@/components/Form/useFieldChange';
import { useFormHandler } from '@/components/Form/useFormHandler';
import { PASSWORD_LENGTH } from '@/features/auth/forms/passwordRules';

export interface NewPasswordValues {
  password: string;
  passwordAgain: string;
  /** In months. */
  passwordPeriod?: number;
}

/** Validates on submit, but tells of a mismatch as soon as the repetition is complete. */
export function useNewPasswordForm(validationSchema: AnyObjectSchema, defaults?: { passwordPeriod: number }) {
  const form = useFormHandler<NewPasswordValues>({
    validationSchema,
    defaultValues: { password: '', passwordAgain: '', ...defaults },
    mode: 'onSubmit',
    reValidateMode: 'onSubmit',
  });

  function compare() {
    if (form.getValues('passwordAgain').length === PASSWORD_LENGTH) void form.trigger('passwordAgain');
    else form.clearErrors('passwordAgain');
  }

  useFieldChange(form, 'passwordAgain', compare);
  useFieldChange(form, 'password', () => {
    if (form.getFieldState('password').invalid) void form.trigger('password');
    compare();
  });

  return form;
}
