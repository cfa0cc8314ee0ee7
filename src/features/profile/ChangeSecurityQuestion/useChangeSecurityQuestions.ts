/*
 * Reads the security questions, checks the member's choice and sends it to the server. After a
 * success the new question id is written into the stored login response, whether or not the screen
 * is still open.
 */
import { object, string } from 'yup';

import { useFormHandler } from '@/components/Form/useFormHandler';
import { useRead } from '@/components/screenHooks/useRead';
import { useWrite } from '@/components/screenHooks/useWrite';
import { authService, readSecurityQuestions } from '@/features/auth/authService';
import { TRANSACTIONTYPES } from '@/features/auth/constants';
import type { SecurityQuestionValues } from '@/features/recovery/parts/SecurityQuestionForm';
import { setLoginResponse } from '@/store/authSection';
import { useAppStore } from '@/store/hooks';

import { backToProfile, showChangeSaved } from '../showChangeSaved';

const islemKodu = TRANSACTIONTYPES.MY_ACCOUNT;

/**
 * The messages are content keys. An answer has 5 to 12 characters, so "Zeynep" with 6 passes.
 */
const changeSecurityQuestionSchema = object({
  guvenlikSorusu: string().required('common.emptyfield.error'),
  girilenCevap: string()
    .min(5, 'common.mincharacter.error')
    .max(12, 'common.maxcharacter.error')
    .required('common.emptyfield.error'),
});

export function useChangeSecurityQuestions() {
  const { dispatch, getState } = useAppStore();
  const questions = useRead(authService.endpoints.getSecurityQuestionList, { islemKodu }, readSecurityQuestions);
  const update = useWrite(authService.endpoints.updateSecurityQuestion);
  // The question has no default, so `required` fails until one is chosen.
  const form = useFormHandler<SecurityQuestionValues>({
    validationSchema: changeSecurityQuestionSchema,
    defaultValues: { girilenCevap: '' },
  });

  function handleChangeSecurityQuestion({ guvenlikSorusu, girilenCevap }: SecurityQuestionValues) {
    // The form holds the id as text, and "2" becomes 2. The login response is read from the store
    // only when the question is noted, so changes made to it during the request are kept.
    const soruId = Number(guvenlikSorusu);
    // A stored link waits until the member has a question.
    const noteQuestion = () =>
      dispatch(setLoginResponse({ ...getState().auth.loginResponse, securityQuestionId: soruId }));

    function onSuccess() {
      showChangeSaved('common.securityquestionsuccess.explanation.1', {
        primaryButton: { name: 'homepage.profile.tab', onPress: backToProfile },
      });
      form.reset();
      noteQuestion();
    }
    // Once the member has left, only the question is noted: the notice and the form reset belong
    // to the open screen.
    return update.send({ islemKodu, soruId, girilenCevap }, { onSuccess, onSuccessAfterLeaving: noteQuestion });
  }

  // Wrapped so that a press event is not passed on to the form's handler.
  return { questions, form, submit: () => form.handleSubmit(handleChangeSecurityQuestion)() };
}
