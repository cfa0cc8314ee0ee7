import { useWatch, type Control, type UseFormReturn } from 'react-hook-form';

import { Form } from '@/components/Form/Form';
import type { FormFieldDescriptor } from '@/components/Form/FormFieldDescriptor';
import type { SelectOption } from '@/components/Form/SelectOption';
import { useFieldChange } from '@/components/Form/useFieldChange';
import { Gap } from '@/components/Gap/Gap';
import { PasswordCriteriaItem } from '@/components/PasswordCriteriaItem/PasswordCriteriaItem';
import { SECURITY_ANSWER } from '@/features/auth/forms/fields';

import { useSecurityQuestionValidation } from '../useSecurityQuestionValidation';

export interface SecurityQuestionValues {
  /** The id of the chosen question. */
  guvenlikSorusu: string;
  girilenCevap: string;
}

interface SecurityQuestionFormProps {
  form: UseFormReturn<SecurityQuestionValues>;
  questions?: SelectOption[];
}

const fieldsOf = (options?: SelectOption[]): FormFieldDescriptor[] =>
  options
    ? [{ name: 'guvenlikSorusu', type: 'selectList', label: 'common.securityquestion.text', options }, SECURITY_ANSWER]
    : [SECURITY_ANSWER];

/** A question, its answer and the answer's rules. Another question empties the answer. */
export function SecurityQuestionForm({ form, questions }: SecurityQuestionFormProps) {
  useFieldChange(form, 'guvenlikSorusu', () => form.setValue('girilenCevap', ''));

  return (
    <>
      <Form methods={form} fields={fieldsOf(questions)} />
      <Gap size={8} />
      <AnswerChecklist control={form.control} />
    </>
  );
}

function AnswerChecklist({ control }: { control: Control<SecurityQuestionValues> }) {
  const { criteriaList } = useSecurityQuestionValidation(useWatch({ control, name: 'girilenCevap' }));
  return <PasswordCriteriaItem criteriaList={criteriaList} />;
}
