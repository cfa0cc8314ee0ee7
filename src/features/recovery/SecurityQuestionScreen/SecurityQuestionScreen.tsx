import { useFormHandler } from '@/components/Form/useFormHandler';
import { ReadState } from '@/components/ReadState/ReadState';
import { securityQuestionSchema } from '@/features/auth/forms/schemas';

import { RecoveryStep } from '../parts/RecoveryStep';
import { SecurityQuestionForm, type SecurityQuestionValues } from '../parts/SecurityQuestionForm';
import { SecurityQuestionIDs } from '../RecoveryIDs';
import { useSecurityQuestion } from './useSecurityQuestion';

/** A member chooses the question that a forgotten password will ask. */
export function SecurityQuestionScreen() {
  const form = useFormHandler<SecurityQuestionValues>({
    validationSchema: securityQuestionSchema,
    defaultValues: { guvenlikSorusu: '', girilenCevap: '' },
  });
  const { questions, handleSecurityQuestion } = useSecurityQuestion();
  const isUnread = questions.kind !== 'ready' && questions.kind !== 'loading';

  return (
    <RecoveryStep
      explanationKey="common.securityquestion.explanation.2"
      buttonKey="common.save.button"
      ids={SecurityQuestionIDs}
      onSubmit={() => form.handleSubmit(handleSecurityQuestion)()}
      notice={isUnread ? <ReadState read={questions} compact /> : undefined}
    >
      <SecurityQuestionForm form={form} questions={questions.value} />
    </RecoveryStep>
  );
}
