import { useEffect } from 'react';

import type { FormFieldDescriptor } from '@/components/Form/FormFieldDescriptor';
import { selectOptionsOf } from '@/components/Form/selectOptionsOf';
import { useWrite } from '@/components/screenHooks/useWrite';
import { authService, useGetSecurityQuestionListMutation } from '@/features/auth/authService';
import type { SecurityQuestionListResponse } from '@/features/auth/authTypes';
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

function fieldsOf(questions: SecurityQuestionListResponse['soruList']): FormFieldDescriptor[] {
  if (!questions) return [SECURITY_ANSWER];
  const options = selectOptionsOf(questions, ({ soruId, soruIcerik }) => ({ key: soruId, value: soruIcerik }));
  return [
    { name: 'guvenlikSorusu', type: 'selectList', label: 'common.securityquestion.text', options },
    SECURITY_ANSWER,
  ];
}

export function useSecurityQuestion() {
  const { dispatch, getState } = useAppStore();
  const [getSecurityQuestionList, { data: list }] = useGetSecurityQuestionListMutation();
  const update = useWrite(authService.endpoints.updateSecurityQuestion);

  useEffect(() => void getSecurityQuestionList({ islemKodu }), [getSecurityQuestionList]);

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

  return { formFields: fieldsOf(list?.soruList), handleSecurityQuestion };
}
