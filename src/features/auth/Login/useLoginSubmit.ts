import type { UseFormReturn } from 'react-hook-form';

import { useFieldChange } from '@/components/Form/useFieldChange';

import { PASSWORD_LENGTH } from '../forms/passwordRules';
import type { LoginValues } from './loginValues';
import type { useLogin } from './useLogin';

/**
 * Gives the form's submit, and presses it at the password's last digit. Only a change of the password does that:
 * sent again by itself, a refused password would count twice.
 */
export function useLoginSubmit(form: UseFormReturn<LoginValues>, login: ReturnType<typeof useLogin>) {
  const submit = () => form.handleSubmit(login.handleLogin)();

  useFieldChange(form, 'password', password => {
    if (password.length !== PASSWORD_LENGTH) return;
    form.clearErrors('password');
    if (!login.captchaData) void submit();
  });

  return submit;
}
