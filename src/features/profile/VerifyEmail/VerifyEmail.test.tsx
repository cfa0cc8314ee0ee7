/*
 * Drives the e-mail page through the navigator against a test backend, from the contact details to
 * the result screen. open() prepares a member and presses through to the page; the tests then
 * differ in whether the address was verified and in how the backend answers. The last test comes
 * in by a link instead.
 */
import { screen } from '@testing-library/react-native';

import { navigate } from '@/navigation/navigationService';
import { Endpoints } from '@/services/endpoints';
import { aMember } from '@backend/world/members';
import { connectBackend } from '@test/connectBackend';
import { press, reach, typeInto } from '@test/memberSteps';
import { move, openLink, openRoutes, renderNavigator } from '@test/renderNavigator';

jest.mock('@/features/dashboard/Dashboard/Dashboard', () => ({ Dashboard: () => null }));

const { SaveEmail, ActivateUser } = Endpoints.Account;
const VERIFY = 'verify_email_btn_verify';
const LABEL = 'E-posta Adresi';

/**
 * Waiting for the hint and the phone number makes sure that the details are on the page before the
 * press.
 */
async function open(isEmailVerified: boolean, hint: string) {
  const backend = await connectBackend({ members: [aMember({ isEmailVerified })] });
  await renderNavigator({ link: 'contact-info', loggedIn: { backend } });
  await screen.findByText(hint);
  await screen.findByText('+90 (500) 111 22 33');
  await press('contact_info_btn_email');
  return backend;
}

it('wants a verified address changed, tells a refusal, and leaves no way back after a save', async () => {
  const backend = await open(true, 'Doğrulanmış E-Posta');
  await press(VERIFY);
  await screen.findByText('Lütfen güncellemek istediğiniz e-posta adresinizi giriniz');
  // The page itself stops an unchanged verified address, so the server must have seen nothing yet.
  expect(backend.requests(SaveEmail)).toEqual([]);

  await typeInto(LABEL, 'deniz');
  await press(VERIFY);
  await screen.findByText('Lütfen geçerli bir e-posta adresi giriniz.');

  await typeInto(LABEL, 'deniz@example.org');
  await press(VERIFY);
  await reach('ResultScreen');
  expect(openRoutes()).toEqual(['ResultScreen']);
  // The schema lets 'deniz' through to the save as well, so the good address is looked for in the
  // last request.
  expect(backend.requests(SaveEmail).at(-1)?.body).toMatchObject({
    email: 'deniz@example.org',
    reasonCode: 'MUSTERI_GUNCELLEME',
  });
});

it('sends the mail again for an unchanged address that is not verified', async () => {
  await open(false, 'Lütfen E-Posta adresinizi doğrulayın');
  await press(VERIFY);
  await reach('ResultScreen');
});

// The word doubles as the name of the backend method: a row calls fail or drop on SaveEmail.
it.each(['fail', 'drop'] as const)("tells in a member's words of a save that the server lets %s", async trouble => {
  const backend = await open(false, 'Lütfen E-Posta adresinizi doğrulayın');
  backend[trouble](SaveEmail);
  await press(VERIFY);
  expect(await screen.findByText(/sonucu alınamadı/)).toBeVisible();
});

it('takes no address from a link, and calls none unverified that it could not ask about', async () => {
  const backend = await connectBackend();
  await renderNavigator({ loggedIn: { backend } });
  await openLink('verify-email/stranger%40example.org');
  // The link carries an address but no isEmailVerified, so the field must start empty.
  expect(await screen.findByLabelText(LABEL)).toHaveDisplayValue('');

  backend.fail(ActivateUser);
  await move(() => navigate('ContactInfo'));
  await screen.findByText('Tekrar Dene');
  // The retry text has been waited for, so the hint is not missing merely because the page is
  // still loading.
  expect(screen.queryByText('Lütfen E-Posta adresinizi doğrulayın')).toBeNull();
});
