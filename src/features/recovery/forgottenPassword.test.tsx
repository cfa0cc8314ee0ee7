import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { navigate } from '@/navigation/navigationService';
import { Endpoints } from '@/services/endpoints';
import { accepted, refused } from '@backend/envelope';
import type { Backend } from '@backend/startBackend';
import { aCompanyMember, aMember, type Member } from '@backend/world/members';
import { digestOf, hasPassword } from '@backend/world/passwords';
import { connectBackend } from '@test/connectBackend';
import { press, reach, typeCode, typeInto, typeIntoField } from '@test/memberSteps';
import { pressBackButton } from '@test/platform/backButton/backButton';
import { move, openRoutes, renderNavigator } from '@test/renderNavigator';
import { settled } from '@test/settled';
import { swipeBack } from '@test/swipeBack';

const { Auth } = Endpoints;

async function typeIdentity(member: Member) {
  const backend = await connectBackend({ members: [member] });
  const { store } = await renderNavigator({ link: `user-identity${member.company ? '?loginType=commercial' : ''}` });
  if (member.company) await typeInto('Vergi Kimlik Numarası', member.company.vkn);
  await typeInto('T.C. Kimlik Numarası', member.tckn);
  await typeIntoField('dogumTarihi', '14.03.1988');
  return { backend, store };
}

async function identify(member: Member, spoil?: (backend: Backend) => void) {
  const { backend } = await typeIdentity(member);
  spoil?.(backend);
  await press('user_identity_step_btn_button');
  return backend;
}

async function answer(text: string) {
  await typeInto('Cevabınız', text);
  await press('security_question_known_step_btn_button');
}

async function choosePassword(password: string) {
  await typeInto('Yeni Şifre', password);
  await typeInto('Yeni Şifre Tekrar', password);
  await press('reset_password_btn_submit');
}

it.each([
  { who: 'a person', member: aMember(), vkn: '' },
  { who: 'a company', member: aCompanyMember(), vkn: '1234567890' },
])('leads $who past a wrong answer and an old password to a new one', async ({ member, vkn }) => {
  const backend = await identify(member);
  expect(await screen.findByDisplayValue('İlk evcil hayvanınızın adı nedir?')).toBeOnTheScreen();
  await answer('Tekir');
  expect(await screen.findByText(/cevap hatalı/)).toBeOnTheScreen();
  await answer('Pamuk');
  await typeCode(backend);

  await choosePassword(member.password);
  expect(await screen.findByText(/aynı olamaz/)).toBeOnTheScreen();
  await waitFor(() => expect(screen.getByLabelText('Yeni Şifre')).toHaveDisplayValue(''));
  await choosePassword('248613');
  await reach('GenericSuccess');
  expect(screen.queryByDisplayValue('248613', { includeHiddenElements: true })).toBeNull();

  const identity = { tckn: member.tckn, vkn, dogumTarihi: '14031988', islemKodu: 'PAROLAMI_UNUTTUM' };
  expect(backend.requests(Auth.ForgotPassword)).toMatchObject([{ body: identity }]);
  expect(backend.requests(Auth.GetSecurityQuestion)).toMatchObject([{ body: identity }]);
  expect(hasPassword(member, digestOf('248613'))).toBe(true);
});

it('asks a member without a question for the credit history, and shows no error', async () => {
  await identify(aMember({ securityQuestion: undefined }));
  await reach('ForgotPasswordKrsStep');

  expect(screen.queryByText(/bulunamadı/)).toBeNull();
});

it('takes the credit history for a forgotten answer, and goes back from the new password to the start', async () => {
  const backend = await identify(aMember({ finances: {} }));
  await reach('SecurityQuestionKnownStep');
  await press('security_question_known_step_text_forgotsecurityquestionsTitle');
  await press('forgot_password_krs_step_container_radioButtonGroup_optionRow_didNotUse');
  await press('krs_step_btn_submit');
  await typeCode(backend);
  await reach('ResetPassword');
  await move(pressBackButton);

  expect(openRoutes()).toEqual(['UserIdentityStep']);
  expect(screen.getByLabelText('T.C. Kimlik Numarası')).toHaveDisplayValue('10000000146');
  expect(screen.getByTestId('user_identity_step_input_dogumTarihi')).toHaveDisplayValue('');
});

it.each([
  { path: Auth.ForgotPassword, reply: refused('E001', 'Tanınmadı'), shown: 'Tanınmadı' },
  { path: Auth.ForgotPassword, reply: { ...accepted, gsmGuncellemeGerekli: true }, shown: /öncelikle telefon/ },
  { path: Auth.GetSecurityQuestion, reply: refused('E100', 'Soru alınamadı'), shown: 'Soru alınamadı' },
  { path: Auth.GetSecurityQuestion, reply: accepted, shown: /Beklenmeyen bir hata/ },
])('stays on the identity step with $shown', async ({ path, reply, shown }) => {
  await identify(aMember(), backend => backend.answer(path, reply));

  expect(await screen.findByText(shown)).toBeOnTheScreen();
  expect(openRoutes()).toEqual(['UserIdentityStep']);
});

it.each([
  { reply: refused('E747', 'İletilemedi'), shown: /numaranız güncel değilse/ },
  { reply: { errorCode: 'E100', errorMessage: 'Gönderilemedi' }, shown: 'Gönderilemedi' },
  { reply: {}, shown: /Beklenmeyen bir hata/ },
])('waits for no code that was not sent: $shown', async ({ reply, shown }) => {
  await identify(aMember(), backend => backend.answer(Auth.SendOtp, reply));
  await answer('Pamuk');

  expect(await screen.findByText(shown)).toBeOnTheScreen();
  expect(openRoutes()).not.toContain('Otp');
});

it.each([
  { path: Auth.ForgotPassword, left: 'BottomNavigation' },
  { path: Auth.GetSecurityQuestion, left: 'BottomNavigation' },
  { path: Auth.VerifySecurityQuestion, left: 'UserIdentityStep' },
  { path: Auth.SendOtp, left: 'UserIdentityStep' },
])('opens nothing when $path answers after the member has gone back', async ({ path, left }) => {
  const { backend, store } = await typeIdentity(aMember());
  const release = backend.hang(path);
  // Not `press`, which waits for the reply.
  await move(() => fireEvent.press(screen.getByTestId('user_identity_step_btn_button')));
  if (left === 'UserIdentityStep') {
    await typeInto('Cevabınız', 'Pamuk');
    await move(() => fireEvent.press(screen.getByTestId('security_question_known_step_btn_button')));
  }
  await waitFor(() => expect(backend.requests(path)).toHaveLength(1));
  await move(pressBackButton);
  await move(release);
  await settled(store);
  await move(() => {});

  expect(openRoutes()).toEqual([left]);
  expect(backend.requests(Auth.SendOtp)).toHaveLength(path === Auth.SendOtp ? 1 : 0);
});

it('leads a swipe back from the new password past the spent code', async () => {
  const backend = await identify(aCompanyMember());
  await answer('Pamuk');
  await typeCode(backend);
  await reach('ResetPassword');
  await move(swipeBack);

  expect(openRoutes()).toEqual(['UserIdentityStep']);
  expect(screen.getByLabelText('Vergi Kimlik Numarası')).toHaveDisplayValue('1234567890');
});

it('goes back from the new password to the identity step on a road that a link began', async () => {
  const backend = await connectBackend();
  for (const path of [Auth.VerifySecurityQuestion, Auth.SendOtp, Auth.VerifyOtp]) backend.answer(path, accepted);
  await renderNavigator({ link: 'security-question' });
  await answer('Pamuk');
  await typeCode('135790');
  await reach('ResetPassword');
  await move(pressBackButton);

  expect(openRoutes()).toEqual(['SecurityQuestionKnownStep', 'UserIdentityStep']);
});

it('opens the identity step in place of a new password that no code has led to', async () => {
  await renderNavigator();
  await move(() => navigate('ResetPassword', { transactionType: 'PAROLAMI_UNUTTUM' }));
  await reach('UserIdentityStep');

  expect(openRoutes()).not.toContain('ResetPassword');
});
