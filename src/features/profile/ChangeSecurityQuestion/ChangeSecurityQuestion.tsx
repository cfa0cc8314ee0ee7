/*
 * Lets a member choose a security question and answer it, with the step and form that recovery
 * also uses. Reading, checking and sending are left to `useChangeSecurityQuestions`.
 */
import { ElementIDs } from '@/components/elementIds/elementIds';
import { RecoveryStep } from '@/features/recovery/parts/RecoveryStep';
import { SecurityQuestionForm } from '@/features/recovery/parts/SecurityQuestionForm';
import { ScreenNames } from '@/navigation/screenNames';

import { UnreadPage } from '../parts/UnreadPage';
import { useChangeSecurityQuestions } from './useChangeSecurityQuestions';

const ChangeSecurityQuestionIDs = {
  title: ElementIDs.text(ScreenNames.ChangeSecurityQuestion, 'infoText'),
  button: ElementIDs.button(ScreenNames.ChangeSecurityQuestion, 'continueButton'),
};

export function ChangeSecurityQuestion() {
  const { questions, form, submit } = useChangeSecurityQuestions();
  // Comes after the hook, so the order of hooks stays the same. The form below needs the list of
  // questions, which exists only once the read is ready.
  if (questions.kind !== 'ready') return <UnreadPage read={questions} />;

  return (
    <RecoveryStep
      explanationKey="common.securityquestion.explanation.4"
      ids={ChangeSecurityQuestionIDs}
      onSubmit={submit}
    >
      <SecurityQuestionForm form={form} questions={questions.value} />
    </RecoveryStep>
  );
}
