/*
 * Asks for the new password twice and, when the account still has to be confirmed, turns into a
 * confirmation page. In that second state the fields stay visible but locked, a hint takes the
 * place of the checklist, and the same button repeats the confirmation. usePasswordStep decides
 * between the two.
 */
import { Button } from '@/components/Button/Button';
import { Form } from '@/components/Form/Form';
import { StepLayout } from '@/components/StepLayout/StepLayout';
import { Text } from '@/components/Text/Text';
import type { TransactionType } from '@/features/auth/constants';
import { resetPasswordFields } from '@/features/auth/forms/fields';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { PasswordChecklist } from '../password/PasswordChecklist';
import { PasswordStepIDs } from './PasswordStepIDs';
import { usePasswordStep } from './usePasswordStep';

/** Once the password is set, another one typed here would never reach the server. */
const lockedFields = resetPasswordFields.map(field => ({ ...field, editable: false }));

export function PasswordStep({ transactionType }: { transactionType: TransactionType }) {
  const { t } = useAppTranslation();
  // isConfirmationDue comes from the store, so the page switches by itself after a failed
  // confirmation, and submit changes its meaning in the same render.
  const { form, isConfirmationDue, submit } = usePasswordStep(transactionType);

  return (
    <StepLayout
      explanation={t('register.explanation.3')}
      explanationIds={PasswordStepIDs.title}
      footer={
        <Button title={t('common.confirm.button')} onPress={submit} {...PasswordStepIDs.submit(transactionType)} />
      }
    >
      <Form methods={form} fields={isConfirmationDue ? lockedFields : resetPasswordFields}>
        {isConfirmationDue ? <Text color="body500">{t('register.confirmagain')}</Text> : <PasswordChecklist />}
      </Form>
    </StepLayout>
  );
}
