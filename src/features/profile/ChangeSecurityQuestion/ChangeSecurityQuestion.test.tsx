/*
 * Walks through choosing a security question in the real navigator, from the errors of an empty
 * form to the saved answer. It checks the request as well as the store.
 */
import { screen } from '@testing-library/react-native';

import { navigate } from '@/navigation/navigationService';
import { Endpoints } from '@/services/endpoints';
import { setLoginResponse } from '@/store/authSection';
import { connectBackend } from '@test/connectBackend';
import { press, pressText, typeInto } from '@test/memberSteps';
import { move, renderNavigator } from '@test/renderNavigator';

// An empty dashboard keeps that screen's own content out of the test.
jest.mock('@/features/dashboard/Dashboard/Dashboard', () => ({ Dashboard: () => null }));

const CONTINUE = 'change_security_question_btn_continueButton';

it('needs a question and an answer, and then lets stored links go on', async () => {
  const backend = await connectBackend();
  // The id 0 stands for a member who has no question yet.
  const { store } = await renderNavigator({
    loggedIn: { backend },
    actions: [setLoginResponse({ securityQuestionId: 0 })],
  });
  await move(() => navigate('ChangeSecurityQuestion'));
  await press(CONTINUE);
  await screen.findByText('Bu alan boş bırakılamaz.');
  await screen.findByText('Minimum 5 karakter girilmelidir.');

  await press('change_security_question_select_guvenlikSorusu');
  await pressText(/En yakın arkadaşınızın/);
  await typeInto('Cevabınız', 'Zeynep');
  await press(CONTINUE);
  await screen.findByText('Güvenlik sorusu başarıyla kaydedildi.');
  // The array must match in length too, so the first press, on the empty form, may not have sent
  // anything.
  expect(backend.requests(Endpoints.Auth.UpdateSecurityQuestion)).toMatchObject([
    { body: { islemKodu: 'HESABIM', soruId: 2, girilenCevap: 'Zeynep' } },
  ]);
  expect(store.getState().auth.loginResponse?.securityQuestionId).toBe(2);
});
