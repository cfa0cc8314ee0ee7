import type { PasswordCriterion } from '@/components/PasswordCriteriaItem/PasswordCriteriaItem';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

/** The rules listed under a new answer; `status` names the check. */
const SECURITY_QUESTION_CRITERIA = [{ id: 1, status: 'isLengthBetween5and12' }] as const;

export function useSecurityQuestionValidation(answer = ''): { criteriaList: PasswordCriterion[] } {
  const { t } = useAppTranslation();
  const results = { isLengthBetween5and12: answer.length >= 5 && answer.length <= 12 };

  return {
    criteriaList: SECURITY_QUESTION_CRITERIA.map(({ id, status }) => ({
      id,
      status: results[status],
      text: t(`common.securityquestion.validation.${id}`),
    })),
  };
}
