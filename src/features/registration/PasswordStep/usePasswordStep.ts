/*
 * Keeps the two password fields consistent and chooses what the button does: set the password, or
 * repeat the confirmation alone once that is due. The requests themselves belong to
 * useResetPassword.
 */
import { useFieldChange } from '@/components/Form/useFieldChange';
import { useFormHandler } from '@/components/Form/useFormHandler';
import { TRANSACTIONTYPES, type TransactionType } from '@/features/auth/constants';
import { ResetPasswordSchema } from '@/features/auth/forms/schemas';
import { EventHelpers } from '@/services/analytics/EventHelpers';
import { LoginType } from '@/store/authSection';
import { useAppSelector } from '@/store/hooks';

import { useResetPassword } from '../password/useResetPassword';

export function usePasswordStep(transactionType: TransactionType) {
  const form = useFormHandler({
    validationSchema: ResetPasswordSchema,
    defaultValues: { password: '', passwordAgain: '' },
  });
  const { handleNewPassword, handleConfirmUser } = useResetPassword({ resetForm: () => form.reset(), transactionType });
  const isConfirmationDue = useAppSelector(state => state.register.isConfirmationDue);

  // Runs on a change of either field, since editing the first can also break the match. While one
  // is empty nothing is checked, so no mismatch shows up halfway through typing.
  function compare() {
    const { password, passwordAgain } = form.getValues();
    if (password && passwordAgain) void form.trigger('passwordAgain');
  }
  useFieldChange(form, 'password', compare);
  useFieldChange(form, 'passwordAgain', compare);

  // The event is logged after validation has passed, and for a registration only.
  const setPassword = form.handleSubmit(values => {
    if (transactionType === TRANSACTIONTYPES.REGISTER) EventHelpers.registerPasswordConfirmed();
    return handleNewPassword(values);
  });

  return {
    form,
    isConfirmationDue,
    // The confirmation bypasses form validation because it sends no typed value.
    submit: () => (isConfirmationDue ? handleConfirmUser(LoginType.Individual) : setPassword()),
  };
}
