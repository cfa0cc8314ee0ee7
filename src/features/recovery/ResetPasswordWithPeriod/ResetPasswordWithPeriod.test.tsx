import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { reset } from '@/navigation/navigationService';
import { Endpoints } from '@/services/endpoints';
import { setAccountInfo } from '@/store/authSection';
import { accepted } from '@backend/envelope';
import type { Backend } from '@backend/startBackend';
import { connectBackend } from '@test/connectBackend';
import { press, reach, typeInto } from '@test/memberSteps';
import { move, renderNavigator } from '@test/renderNavigator';

const { Auth, Onboarding } = Endpoints;
const SELECT = 'reset_password_with_period_select_passwordPeriod';
const MISMATCH = 'Şifreler uyuşmuyor.';

async function open(backend: Backend, passwordExpired = false) {
  await renderNavigator({ link: 'about', loggedIn: { backend }, actions: [setAccountInfo({ passwordExpired })] });
  await move(() => reset('ResetPasswordWithPeriod'));
}

async function choosePeriod(label: string) {
  await press(SELECT);
  const option = await screen.findByText(label);
  await move(() => fireEvent.press(option));
}

async function submit(password: string, passwordAgain = password) {
  await typeInto('Yeni Şifre', password);
  await typeInto('Yeni Şifre Tekrar', passwordAgain);
  await press('reset_password_with_period_btn_submit');
}

it.each([
  { isExpired: true, path: Auth.NewPassword, method: 'POST', islemKodu: 'LOGIN', button: 'Giriş Yap' },
  { isExpired: false, path: Auth.ChangePassword, method: 'PUT', islemKodu: 'HESABIM', button: 'Profil' },
])('sets the password with $islemKodu, and starts anew after a refusal', async ({ isExpired, path, ...expected }) => {
  const backend = await connectBackend();
  backend.answer(Onboarding.Onboarding, {
    ...accepted,
    pwPeriodList: ['6', '9'].map(value => ({ label: `${value} Ay`, value })),
  });
  await open(backend, isExpired);
  expect(screen.queryByTestId('reset_password_with_period_btn_back') === null).toBe(isExpired);

  await choosePeriod('9 Ay');
  await submit(backend.world.members[0]!.password);
  await screen.findByText(/aynı olamaz/);
  await waitFor(() => expect(screen.getByTestId(SELECT)).toHaveTextContent('6 Ay'));
  expect(screen.getByLabelText('Yeni Şifre')).toHaveDisplayValue('');

  await submit('248613');
  await reach('GenericSuccess');
  expect(await screen.findByText(expected.button)).toBeOnTheScreen();
  const { method, islemKodu } = expected;
  expect(backend.requests(path)).toMatchObject(
    [9, 6].map(parolaPeriyod => ({ method, body: { islemKodu, parolaPeriyod } })),
  );
});

it('offers its own periods when the server has none', async () => {
  const backend = await connectBackend();
  backend.fail(Onboarding.Onboarding);
  await open(backend);
  await choosePeriod('12 Ay');

  expect(await screen.findByTestId(SELECT)).toHaveTextContent('12 Ay');
});

it('tells of a mismatch at the sixth digit, and of an unfinished repetition only on submit', async () => {
  await open(await connectBackend());
  await submit('248613', '2486');
  expect(screen.getByText(MISMATCH)).toBeOnTheScreen();

  for (const [typed, isTold] of [
    ['24861', false],
    ['248610', true],
    ['248613', false],
  ] as const) {
    await typeInto('Yeni Şifre Tekrar', typed);
    expect(screen.queryByText(MISMATCH) !== null).toBe(isTold);
  }
});
