import { screen } from '@testing-library/react-native';

import { navigate } from '@/navigation/navigationService';
import { Endpoints } from '@/services/endpoints';
import { setLoginResponse } from '@/store/authSection';
import { setMinorUpdateModal, setSecurityQuestionModal } from '@/store/modalQueueSection';
import { refused } from '@backend/envelope';
import type { Backend } from '@backend/startBackend';
import { connectBackend } from '@test/connectBackend';
import { press, pressText, reach, typeInto } from '@test/memberSteps';
import { move, renderNavigator } from '@test/renderNavigator';

jest.mock('@/features/dashboard/Dashboard/Dashboard', () => ({ Dashboard: () => null }));

const { Auth } = Endpoints;
const SELECT = 'security_question_screen_select_guvenlikSorusu';
const SAVE = 'security_question_btn_button';

async function open(backend: Backend, link?: string) {
  const actions = [
    setLoginResponse({ securityQuestionId: 0 }),
    setSecurityQuestionModal(true),
    setMinorUpdateModal(true),
  ];
  const { store } = await renderNavigator({ link, loggedIn: { backend }, actions });
  await move(() => navigate('SecurityQuestionScreen'));
  return store;
}

async function choose(question: RegExp) {
  await press(SELECT);
  await pressText(question);
}

it.each([
  { link: undefined, next: 'Dashboard' },
  { link: 'settings', next: 'Settings' },
  { link: 'security-questions', next: 'Dashboard' },
])('saves the question and goes on to $next with the stored link $link', async ({ link, next }) => {
  const backend = await connectBackend();
  const store = await open(backend, link);
  await choose(/En yakın arkadaşınızın/);
  await typeInto('Cevabınız', 'Ayşe Gül!');
  await press(SAVE);
  await reach(next);

  expect(backend.world.members[0]?.securityQuestion).toEqual({ id: 2, answer: 'AyşeGül' });
  expect(store.getState().modalQueue.modals.find(it => it.visible)?.key).toBe('minorUpdate');
  expect(store.getState().deepLink.path).toBeFalsy();
});

it('keeps a refused answer, and empties it for another question', async () => {
  const backend = await connectBackend();
  backend.answer(Auth.UpdateSecurityQuestion, refused('E100', 'Kaydedilemedi'));
  await open(backend);
  await choose(/En yakın arkadaşınızın/);
  await typeInto('Cevabınız', 'Zeynep');
  await press(SAVE);
  await screen.findByText('Kaydedilemedi');
  expect(screen.getByLabelText('Cevabınız')).toHaveDisplayValue('Zeynep');

  await choose(/Çocukluk lakabınız/);
  expect(await screen.findByLabelText('Cevabınız')).toHaveDisplayValue('');
});

it('saves nothing without the list of questions', async () => {
  const backend = await connectBackend();
  backend.answer(Auth.GetSecurityQuestionList, refused('E100', 'Liste yok'));
  await open(backend);
  await screen.findByText('Liste yok');
  await typeInto('Cevabınız', 'Zeynep');
  await press(SAVE);

  expect(screen.queryByTestId(SELECT)).toBeNull();
  expect(backend.requests(Auth.UpdateSecurityQuestion)).toEqual([]);
});
