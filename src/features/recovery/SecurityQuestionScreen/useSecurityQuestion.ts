import { useRead } from '@/components/screenHooks/useRead';
import { useWrite } from '@/components/screenHooks/useWrite';
import { authService, readSecurityQuestions } from '@/features/auth/authService';
import { TRANSACTIONTYPES } from '@/features/auth/constants';
import { goBack } from '@/navigation/navigationService';
import { setLoginResponse } from '@/store/authSection';
import { useAppStore } from '@/store/hooks';
import { showNextModal } from '@/store/modalQueueSection';

import type { SecurityQuestionValues } from '../parts/SecurityQuestionForm';

const islemKodu = TRANSACTIONTYPES.PAROLAMI_UNUTTUM;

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

  return { questions, handleSecurityQuestion };
}
