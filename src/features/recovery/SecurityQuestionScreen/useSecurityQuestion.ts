import type { FormFieldDescriptor } from '@/components/Form/FormFieldDescriptor';
import type { SelectOption } from '@/components/Form/SelectOption';
import { selectOptionsOf } from '@/components/Form/selectOptionsOf';
import { useRead } from '@/components/screenHooks/useRead';
import { useWrite } from '@/components/screenHooks/useWrite';
import { authService, readSecurityQuestions } from '@/features/auth/authService';
import { TRANSACTIONTYPES } from '@/features/auth/constants';
import { SECURITY_ANSWER } from '@/features/auth/forms/fields';
import { goBack } from '@/navigation/navigationService';
import { setLoginResponse } from '@/store/authSection';
import { useAppStore } from '@/store/hooks';
import { showNextModal } from '@/store/modalQueueSection';

export interface SecurityQuestionValues {
  /** The id of the chosen question. */
  guvenlikSorusu: string;
  girilenCevap: string;
}

const islemKodu = TRANSACTIONTYPES.PAROLAMI_UNUTTUM;

function fieldsOf(questions: SelectOption[] | undefined): FormFieldDescriptor[] {
  if (!questions) return [SECURITY_ANSWER];
  const options = selectOptionsOf(questions, question => question);
  return [
    { name: 'guvenlikSorusu', type: 'selectList', label: 'common.securityquestion.text', options },
    SECURITY_ANSWER,
  ];
}

export function useSecurityQuestion() {
  const { dispatch, getState } = useAppStore();
  const questions = useRead(authService.endpoints.getSecurityQuestionList, { islemKodu }, readSecurityQuestions);
  const update = useWrite(authService.endpoints.updateSecurityQuestion);

  function handleSecurityQuestion({ guvenlikSorusu, girilenCevap }: SecurityQuestionValues) {
    const soruId = Number(guvenlikSorusu);
    function finish(leave?: () => void) {
      dispatch(showNextModal('securityQuestion'));
      leave?.();
      // A stored link waits for this, and opens over the page that the member has gone back to.
      dispatch(setLoginResponse({ ...getState().auth.loginResponse, securityQuestionId: soruId }));
    }
    return update.send(
      { islemKodu, soruId, girilenCevap },
      { onSuccess: () => finish(goBack), onSuccessAfterLeaving: () => finish() },
    );
  }

  return { questions, formFields: fieldsOf(questions.value), handleSecurityQuestion };
}
