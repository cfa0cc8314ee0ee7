/*
 * Turns the password typed so far into the list of criteria to display, each with its translated
 * text and whether it is met.
 */
import type { PasswordCriterion } from '@/components/PasswordCriteriaItem/PasswordCriteriaItem';
import { PASSWORD_CRITERIA } from '@/features/auth/constants';
import { hasRun, hasTripledDigit, PASSWORD_LENGTH } from '@/features/auth/forms/passwordRules';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

export function usePasswordValidation(password = ''): { criteriaList: PasswordCriterion[] } {
  const { t } = useAppTranslation();
  // Both halves are needed: 13579a has the right length but fails the digit test. A missing
  // password counts as empty and so meets nothing.
  const isValidLength = password.length === PASSWORD_LENGTH && /^\d+$/.test(password);
  // True means that the rule is met, and none is met by an unfinished password.
  const results = {
    isValidLength,
    hasSequentialNumbers: isValidLength && !hasRun(password),
    hasRepeatedNumbers: isValidLength && !hasTripledDigit(password),
  };

  return {
    criteriaList: PASSWORD_CRITERIA.map(({ id, status }) => ({
      id,
      status: results[status],
      text: t(`common.forgotpassword.explanation.${id}`),
    })),
  };
}
