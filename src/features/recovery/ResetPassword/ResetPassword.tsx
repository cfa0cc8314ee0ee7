import { useEffect, useState } from 'react';

import { Form } from '@/components/Form/Form';
import { useBackRule } from '@/components/screenHooks/useBackRule';
import { TRANSACTIONTYPES } from '@/features/auth/constants';
import { resetPasswordFields } from '@/features/auth/forms/fields';
import { ResetPasswordSchema } from '@/features/auth/forms/schemas';
import { PasswordChecklist } from '@/features/registration/password/PasswordChecklist';
import { useResetPassword } from '@/features/registration/password/useResetPassword';
import { goBackTo, replace } from '@/navigation/navigationService';
import type { ScreenProps } from '@/navigation/routeParams';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppStore } from '@/store/hooks';

import { RecoveryStep } from '../parts/RecoveryStep';
import { ResetPasswordIDs } from '../RecoveryIDs';
import { useNewPasswordForm } from '../useNewPasswordForm';

export function ResetPassword({ route }: ScreenProps<'ResetPassword'>) {
  const { transactionType = TRANSACTIONTYPES.PAROLAMI_UNUTTUM } = route.params ?? {};
  const store = useAppStore();
  // Asked once: the proof is withdrawn while the member leaves, and that must open nothing.
  const [isProven] = useState(() => store.getState().auth.isRecoveryOtpAccepted);
  const form = useNewPasswordForm(ResetPasswordSchema);
  const { handleNewPassword } = useResetPassword({ resetForm: () => form.reset(), transactionType });

  // The question and the code in between are spent.
  useBackRule({ onBack: () => goBackTo(ScreenNames.UserIdentityStep) });

  useEffect(() => {
    if (!isProven) replace(ScreenNames.UserIdentityStep);
  }, [isProven]);
  if (!isProven) return null;

  return (
    <RecoveryStep
      explanationKey="common.forgotpassword.explanation.1"
      buttonKey="common.confirm.button"
      ids={ResetPasswordIDs}
      onSubmit={() => form.handleSubmit(handleNewPassword)()}
    >
      <Form methods={form} fields={resetPasswordFields}>
        <PasswordChecklist />
      </Form>
    </RecoveryStep>
  );
}
