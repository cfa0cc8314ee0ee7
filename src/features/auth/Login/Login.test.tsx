/*
 * Tests the login by driving the rendered navigator against a simulated backend. `openLogin`
 * connects a backend with one member and opens the login link, while tests that need a known owner
 * or a special link set that up themselves. They type, press or fire events, then check the
 * screen, the routes, the store and the recorded request bodies. Replies can be held, refused,
 * failed or dropped by path, which lets a test place a member's step between a request and its
 * answer.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { goBack, navigationRef } from '@/navigation/navigationService';
import { engagement } from '@/platform/engagement/engagement';
import { Endpoints } from '@/services/endpoints';
import { LoginType } from '@/store/authSection';
import { decryptField } from '@backend/decryptField';
import { refused } from '@backend/envelope';
import { removeBindings } from '@backend/world/bindings';
import { WRONG_PASSWORDS_FOR } from '@backend/world/credentials';
import { aCompanyMember, aMember, type Member } from '@backend/world/members';
import { bindDevice } from '@test/bindDevice';
import { connectBackend } from '@test/connectBackend';
import { press, reach, typeCredentials, typeInto } from '@test/memberSteps';
import { move, openLink, openRoutes, renderNavigator } from '@test/renderNavigator';
import { settled } from '@test/settled';

import { setOwnerData, setSdkData } from '../secureSdkSection';

const { Auth, Captcha } = Endpoints;
const WRONG_CREDENTIALS = 'Lütfen tüm bilgilerinizi kontrol ederek tekrar deneyin.';
const CAPTCHA_DEMANDED = /captcha bilgisini hatalı girdiniz/;

/**
 * `bodies` builds a new list at each call, so it has to be called again after a step; a result
 * kept from earlier does not grow.
 */
async function openLogin(member: Member) {
  const backend = await connectBackend({ members: [member] });
  const { store } = await renderNavigator({ link: 'login' });
  const bodies = (path: string) => backend.requests(path).map(request => request.body);
  return { backend, store, bodies };
}

it("sends a company's numbers encrypted at the last digit, and goes on to the SMS step not yet logged in", async () => {
  const member = aCompanyMember();
  const { store, bodies } = await openLogin(member);
  await typeCredentials(member);
  await reach('Otp');

  const [body] = bodies(Auth.Login);
  expect(decryptField(String(body?.vkn))).toBe(member.company?.vkn);
  // The whole body is searched as text, so the identity number or the password in clear would be
  // caught in whichever field it stood.
  expect(JSON.stringify(body)).not.toMatch(new RegExp(`${member.tckn}|${member.password}`));
  // With arrays `toMatchObject` compares the length too, so this also proves that a single SMS was
  // requested.
  expect(bodies(Auth.SendOtp)).toMatchObject([{ islemKodu: 'LOGIN' }]);
  expect(store.getState().auth.isAuthenticated).toBe(false);
  expect(engagement.recentEvents().at(-1)?.event).toEqual({ code: 'schev', ea: 'Ticari', eb: 'false', ee: 'false' });
});

// The cases leave during a login that would pass, during one with a wrong password, and during the
// SMS request that follows a passed login.
it.each([
  { path: Auth.Login, password: aMember().password },
  { path: Auth.Login, password: '246813' },
  { path: Auth.SendOtp, password: aMember().password },
])('shows nothing when $path answers $password after the member has gone back', async ({ path, password }) => {
  const { backend, store, bodies } = await openLogin(aMember());
  // The reply is held until `release` is called, which makes sure that the member leaves before it
  // arrives.
  const release = backend.hang(path);
  await typeCredentials(aMember({ password }));
  await waitFor(() => expect(bodies(path)).toHaveLength(1));
  await move(goBack);
  await move(release);
  await settled(store);
  await move(() => {});

  expect([openRoutes(), store.getState().error.message]).toEqual([['BottomNavigation'], null]);
  // One SMS request is right where that request itself was held. Where the login was held, its
  // late reply must not start one.
  expect(bodies(Auth.SendOtp)).toHaveLength(path === Auth.SendOtp ? 1 : 0);
});

it('points out a wrong identity number at its last digit and sends nothing', async () => {
  const { bodies } = await openLogin(aMember());
  // The number has its full eleven digits, and the message has to appear before another field is
  // touched.
  await typeInto('T.C. Kimlik Numarası', '10000000147');
  await screen.findByText("Lütfen geçerli TCKN'nizi girin.");
  await typeInto('Şifre', '135790');
  // A complete password can send the form without the button, as the test of the locked password
  // relies on. Here the wrong number has to hold it back.
  expect(bodies(Auth.Login)).toEqual([]);
});

it('asks for the text captcha, and does not send a refused password again by itself', async () => {
  // The count of wrong passwords starts at the text captcha's threshold, so the first refusal here
  // brings the captcha up.
  const member = aCompanyMember({ wrongPasswords: WRONG_PASSWORDS_FOR.text });
  const { backend, store, bodies } = await openLogin(member);
  await typeCredentials({ ...member, password: '246813' });
  await screen.findByText('Güvenlik Kontrolü');

  // Pressed with the captcha still empty: the form has to ask for the answer instead of sending
  // the password.
  await press('login_btn_loginButton');
  await screen.findByText('Lütfen Text Captcha Alanını Doldurunuz.');
  fireEvent.press(screen.getByLabelText('Yeni güvenlik kodu iste'));
  await waitFor(() => expect(bodies(Captcha.CreateCaptcha)).toHaveLength(2));
  await settled(store);

  // Looked up after the refresh has settled, so the answer belongs to the newer captcha and not to
  // the one it replaced.
  const captcha = backend.world.captchas.get(member.tckn);
  // The leading space and the lower case are deliberate: an answer typed this way has to be
  // accepted.
  await typeInto('Güvenlik Kodu', captcha?.kind === 'text' ? ` ${captcha.answer.toLowerCase()}` : '');
  await press('login_btn_loginButton');
  await screen.findByText(WRONG_CREDENTIALS);

  const withVkn = { islemKodu: 'YENI_TICARI_LOGIN', vkn: member.company?.vkn };
  expect(bodies(Captcha.CreateCaptcha)).toMatchObject([withVkn, { islemKodu: 'YENI_LOGIN' }]);
  // `toMatchObject` ignores extra fields, so the missing company number in the refresh needs a
  // check of its own.
  expect(bodies(Captcha.CreateCaptcha)[1]).not.toHaveProperty('vkn');
  expect(bodies(Captcha.VerifyCaptcha)).toMatchObject([withVkn]);
  expect(screen.queryByText('Güvenlik Kontrolü')).toBeNull();
  // Two in all: the refused first attempt and the one after the captcha was verified. The press
  // without an answer added none, and neither did the second refusal.
  expect(bodies(Auth.Login)).toHaveLength(2);
});

// The last value is the number of SMS requests. An outdated number stops the member before one is
// sent, while an unreachable one shows itself when sending is tried.
it.each([
  ['outdated', /öncelikle telefon numaranızı güncellemeniz/, 0],
  ['unreachable', /SMS kodu telefonunuza iletilemedi/, 1],
] as const)('offers the update of an %s phone number', async (phoneState, message, sends) => {
  const member = aMember({ phoneState });
  const { bodies } = await openLogin(member);
  await typeCredentials(member);
  await screen.findByText(message);
  fireEvent.press(screen.getByText('Güncelle'));
  await reach('UpdatePhoneNumberFormStep');
  expect(navigationRef.getCurrentRoute()?.params).toEqual({ flowType: 'login' });
  expect(bodies(Auth.SendOtp)).toHaveLength(sends);
});

it('stays when the SMS is refused by any field of the reply', async () => {
  const { backend } = await openLogin(aMember());
  // The error stands in `errorCode` here, not in `hataKodu`, and has to count as a refusal all the
  // same.
  backend.answer(Auth.SendOtp, { errorCode: 'E999', hataMesaji: 'SMS gönderilemedi.' });
  await typeCredentials(aMember());
  await screen.findByText('SMS gönderilemedi.');
  expect(openRoutes()).toEqual(['Login']);
});

// A failure, an empty reply and a dropped connection must all end in the same general message and
// leave the button usable.
it.each(['fails', 'says nothing', 'is cut off'])('can be tried again after a request that %s', async outcome => {
  const { backend } = await openLogin(aMember());
  if (outcome === 'fails') backend.fail(Auth.Login);
  else if (outcome === 'is cut off') backend.drop(Auth.Login);
  else backend.answer(Auth.Login, {});
  await typeCredentials(aMember());
  await screen.findByText(/Beklenme/);
  // Lifting the fault is enough: the credentials are still in the form, so the button alone sends
  // the second attempt.
  backend.restore(Auth.Login);
  await press('login_btn_loginButton');
  await reach('Otp');
});

// The last number counts puzzle requests as well as logins. When no puzzle is issued, the login is
// repeated once, asks for a puzzle again and then gives up, which makes two of each. `E100` gives
// up at once, which leaves one of each.
it.each([
  ['issues none', refused('E758', 'Gerek yok.'), CAPTCHA_DEMANDED, 2],
  ['cannot go on', refused('E100', 'Devam edilemiyor.'), 'Devam edilemiyor.', 1],
])('closes the puzzle and keeps the form when the server %s', async (_, reply, message, logins) => {
  const member = aMember({ wrongPasswords: WRONG_PASSWORDS_FOR.puzzle });
  const { backend, store, bodies } = await openLogin(member);
  backend.answer(Auth.Captcha, reply);
  await typeCredentials(member);
  await waitFor(() => expect(bodies(Auth.Captcha)).toHaveLength(logins));
  await reach('Login');

  expect(screen.getByText(message)).toBeTruthy();
  // The password is still in its field, so the member can try again without typing it anew.
  expect(screen.getByDisplayValue(member.password)).toBeTruthy();
  expect(bodies(Auth.Login)).toHaveLength(logins);
  expect(store.getState().auth.isLoading).toBe(false);
});

it('closes the puzzle and keeps the form when its confirmation fails', async () => {
  const member = aMember({ wrongPasswords: WRONG_PASSWORDS_FOR.puzzle });
  const { backend } = await openLogin(member);
  // A small reply is enough for a puzzle: the width of 300 gives the thumb room to move, and
  // measures left out count as 0.
  backend.answer(Auth.Captcha, { hataKodu: 'E000', captchaId: 1, resimGenislik: 300 });
  backend.fail(Auth.CaptchaConfirmation);
  await typeCredentials(member);
  const thumb = await screen.findByTestId('login_puzzle_captcha_slider_button');
  // The screen reader's actions stand in for a drag: `increment` moves the thumb by 4 and
  // `activate` lets it go. Without the first step there is no drag, and letting go would send
  // nothing.
  for (const actionName of ['increment', 'activate']) {
    fireEvent(thumb, 'accessibilityAction', { nativeEvent: { actionName } });
  }
  await reach('Login');

  expect(screen.getByText(/Beklenme/)).toBeTruthy();
  expect(screen.getByDisplayValue(member.password)).toBeTruthy();

  // The password kept after the failure must not outlast a visit to another page.
  await openLink('about');
  await reach('AboutApp');
  await move(goBack);
  await waitFor(() => expect(screen.queryByDisplayValue(member.password)).toBeNull());
});

it('goes on from a puzzle that a link has covered once the member is back', async () => {
  const member = aMember({ wrongPasswords: WRONG_PASSWORDS_FOR.puzzle });
  const { backend, store, bodies } = await openLogin(member);
  const release = backend.hang(Auth.Captcha);
  await typeCredentials(member);
  await reach('CaptchaComponent');
  await waitFor(() => expect(bodies(Auth.Captcha)).toHaveLength(1));
  await openLink('about');
  // Reset while the puzzle's reply is held, so the login can pass without a puzzle once it is
  // repeated.
  member.wrongPasswords = 0;
  await move(release);
  await settled(store);
  // The reply has arrived under another page. Nothing may navigate until the member leaves that
  // page, so it must still be in front here.
  await reach('AboutApp');

  await move(goBack);
  await reach('Otp');
});

// Only the recovery from the commercial tab passes a parameter; the other links open their page
// without any.
it.each([
  [0, 'login_btn_registerButton', 'Register', undefined],
  [1, 'login_btn_registerButton', 'RegisterBusiness', undefined],
  [0, 'login_btn_forgotPasswordIndividualButton', 'UserIdentityStep', undefined],
  [1, 'login_btn_forgotPasswordCommercialButton', 'UserIdentityStep', { loginType: 'commercial' }],
])('leads from tab %i by %s to %s', async (tab, link, route, params) => {
  await renderNavigator({ link: `login?initialTab=${tab}` });
  await press(link);
  await reach(route);
  expect(navigationRef.getCurrentRoute()?.params).toEqual(params);
});

it("greets the device's owner, and asks before the other tab would forget them", async () => {
  const owner = { ownerId: '7', displayName: 'Deniz Yılmaz', ownerType: LoginType.Commercial, orgName: 'Yılmaz A.Ş.' };
  await renderNavigator({ actions: [setOwnerData(owner)] });
  await screen.findByText('Yı*****');
  // The owner is commercial, so the individual tab is the one that would forget them. Declining
  // has to leave the commercial tab selected.
  await press('login_btn_tab_tabButton_individual');
  fireEvent.press(await screen.findByText('Vazgeç'));
  expect(await screen.findByTestId('login_btn_tab_tabButton_commercial')).toBeSelected();
});

it("tells the device's owner of a locked password, and of no fault before one is typed", async () => {
  const member = aMember({ wrongPasswords: WRONG_PASSWORDS_FOR.lock });
  const bound = await bindDevice(await connectBackend({ members: [member] }));
  // The state of a device bound earlier is put into a fresh store, so the app starts with its
  // owner known.
  await renderNavigator({ actions: [setSdkData(bound.getState().secureSdk)] });
  const drawn = () => JSON.stringify(screen.toJSON());
  const untouched = drawn();
  await move(() => fireEvent(screen.getByLabelText('Şifre'), 'blur'));
  // Leaving the empty field must not change anything drawn. Comparing to a boolean keeps a failure
  // from printing two whole trees.
  expect(drawn() === untouched).toBe(true);

  await typeInto('Şifre', member.password);
  await screen.findByText(/şifreniz kilitlendi/);
});

it('looks locked while an attempt runs from which the member has lifted the cover', async () => {
  const { backend } = await openLogin(aMember());
  // Holding the login keeps the attempt running for as long as the button's state is being
  // checked.
  const release = backend.hang(Auth.Login);
  await typeCredentials(aMember());
  await waitFor(() => expect(screen.getByTestId('login_btn_loginButton')).toBeDisabled());
  backend.restore(Auth.Login);
  release();
  await reach('Otp');
});

it("sends nobody else's password for an owner whom a late start of the layer finds", async () => {
  const backend = await connectBackend({ members: [aCompanyMember(), aMember()], sealActive: true });
  // The store of the bound device is not handed to the navigator, so the login opens without an
  // owner and learns of one later.
  await bindDevice(backend);
  const { store } = await renderNavigator({ link: 'login' });
  // These credentials belong to the other member, not to the owner whose greeting then appears, so
  // no login may come of them.
  await typeCredentials(aMember());
  await screen.findByText('Yı*****');
  await settled(store);
  await reach('Login');

  expect(store.getState().auth.loginResponse).toBeFalsy();
  expect(backend.requests('/mfa/key')).toHaveLength(1);
});

it('still tells of an outdated phone number when the binding turns out to be removed', async () => {
  const member = aMember({ phoneState: 'outdated' });
  const backend = await connectBackend({ members: [member] });
  const bound = await bindDevice(backend);
  await renderNavigator({ actions: [setSdkData(bound.getState().secureSdk)] });
  // Removed after the screen is drawn: the app still counts on the binding when the password goes
  // out, and the message about the phone number has to survive that discovery.
  removeBindings(backend.world, member);
  await typeInto('Şifre', member.password);

  await screen.findByText(/öncelikle telefon numaranızı güncellemeniz/);
});
