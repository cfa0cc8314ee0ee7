import { useWatch, type Control } from 'react-hook-form';

import { Form } from '@/components/Form/Form';
import { useFieldChange } from '@/components/Form/useFieldChange';
import { useFormHandler } from '@/components/Form/useFormHandler';
import { Gap } from '@/components/Gap/Gap';
import { PasswordCriteriaItem } from '@/components/PasswordCriteriaItem/PasswordCriteriaItem';
import { ReadState } from '@/components/ReadState/ReadState';
import { securityQuestionSchema } from '@/features/auth/forms/schemas';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { RecoveryStep } from '../parts/RecoveryStep';
import { SecurityQuestionIDs } from '../RecoveryIDs';
import { useSecurityQuestionValidation } from '../useSecurityQuestionValidation';
import { useSecurityQuestion, type SecurityQuestionValues } from './useSecurityQuestion';

/** A member chooses the question that a forgotten password will ask. */
export function SecurityQuestionScreen() {
  const { t } = useAppTranslation();
  const form = useFormHandler<SecurityQuestionValues>({
    validationSchema: securityQuestionSchema,
    defaultValues: { guvenlikSorusu: '', girilenCevap: '' },
  });
  const { questions, formFields, handleSecurityQuestion } = useSecurityQuestion();

  useFieldChange(form, 'guvenlikSorusu', () => form.setValue('girilenCevap', ''));

  return (
    <RecoveryStep
      explanationKey="common.securityquestion.explanation.2"
      buttonKey="common.save.button"
      ids={SecurityQuestionIDs}
      onSubmit={() => form.handleSubmit(handleSecurityQuestion)()}
    >
      {/* The server's own words stand in the step's error line. */}
      <ReadState read={questions} texts={{ refused: t('read.failed') }} compact />
      <Form methods={form} fields={formFields} />
      <Gap size={8} />
      <AnswerChecklist control={form.control} />
    </RecoveryStep>
  );
}

function AnswerChecklist({ control }: { control: Control<SecurityQuestionValues> }) {
  const { criteriaList } = useSecurityQuestionValidation(useWatch({ control, name: 'girilenCevap' }));
  return <PasswordCriteriaItem criteriaList={criteriaList} />;
}
