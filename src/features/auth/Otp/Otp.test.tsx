/*
 * Drives the one-time password page in a rendered navigator against a test backend, and judges it
 * by the open routes, the store and the number of requests sent. Most cases start from
 * `reachSmsStep`, which logs in as far as the code. The last two open the page directly, after
 * putting a previous screen or a session token in place.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { ElementIDs } from '@/components/elementIds/elementIds';
import { navigate } from '@/navigation/navigationService';
import { Endpoints } from '@/services/endpoints';
import { setOtpMaskedCellPhone, setToken } from '@/store/authSection';
import { setDeepLink } from '@/store/deepLinkSection';
import { setPreviousScreen } from '@/store/previousScreenSection';
import { accepted, refused } from '@backend/envelope';
import { aCompanyMember, aMember, type Member } from '@backend/world/members';
import { lastOtp } from '@backend/world/otps';
import { openSession } from '@backend/world/world';
import { connectBackend } from '@test/connectBackend';
import { press, reach, typeCode, typeCredentials } from '@test/memberSteps';
import { pressBackButton } from '@test/platform/backButton/backButton';
import { move, openLink, openRoutes, renderNavigator } from '@test/renderNavigator';
import { settled } from '@test/settled';

import { setSdkData } from '../secureSdkSection';

// Jest lifts this call above the imports, so the factory has to require its helper itself.
jest.mock('@/navigation/routes', () => require('@test/plainRoutes').plainWhere((name: string) => name === 'Dashboard'));

const { Account, Auth, SecureSdkAuth } = Endpoints;
const CONTINUE = ElementIDs.button('LOGIN', 'otp_submit').testID;

/**
 * The code is read from the backend's world, and only once the page is reached, because the login
 * is what causes it to be sent.
 */
async function reachSmsStep(member: Member = aMember()) {
  const backend = await connectBackend({ members: [member] });
  const { store } = await renderNavigator({ link: 'login' });
  await typeCredentials(member);
  await reach('Otp');
  return { backend, store, code: lastOtp(backend.world) };
}

it('verifies the first code by itself, and a later one only on request', async () => {
  const { backend, store, code } = await reachSmsStep(aCompanyMember());
  await typeCode('000000');
  await screen.findByText(/SMS kodu hatalı/);
  await typeCode(code);
  // The one request is that of the wrong code. The right code, typed second, has not been sent yet
  // and waits for the button.
  expect(backend.requests(Auth.VerifyOtp)).toHaveLength(1);

  await press(CONTINUE);
  await reach('Dashboard');
  // The login and code pages must be gone from the stack, so that Back cannot return to them.
  expect(openRoutes()).toEqual(['BottomNavigation']);
  expect(store.getState().error.message).toBeNull();
  expect(store.getState().auth).toMatchObject({
    isAuthenticated: true,
    memberType: 'commercial',
    accountInfo: { orgName: aCompanyMember().company?.name },
  });
});

// Only a reply that shows success may pass: an error code, a status of '500' and an empty body
// each keep the member on the page.
it.each([
  [{ errorCode: 'E120' }, false],
  [{ status: '500' }, false],
  ['', false],
  [{ status: '200' }, true],
])('takes the reply %j as a pass: %p', async (reply, isPass) => {
  const { backend, store, code } = await reachSmsStep();
  backend.answer(Auth.VerifyOtp, reply);
  backend.answer(Account.User, accepted);
  await typeCode(code);
  // A pass is followed by the profile request, so that is awaited; otherwise the verification
  // itself is the last request to wait for.
  await waitFor(() => expect(backend.requests(isPass ? Account.User : Auth.VerifyOtp)).toHaveLength(1));
  // Everything has to finish before the route is checked. 'Otp' is open from the start, so an
  // earlier check would miss a wrong move that comes later.
  await settled(store);
  await reach(isPass ? 'Dashboard' : 'Otp');
  expect(store.getState().auth.isAuthenticated).toBe(isPass);
});

// `finishLogin` takes the kind from the company number that the login stored, before it asks for
// the profile, so the failed request cannot change it.
it("knows a company's member even when the profile does not come", async () => {
  const { backend, store, code } = await reachSmsStep(aCompanyMember());
  backend.fail(Account.User);
  await typeCode(code);
  await reach('Dashboard');
  expect(store.getState().auth.memberType).toBe('commercial');
});

it.each([
  ['an expired password', { passwordExpired: true }, 'ResetPasswordWithPeriod'],
  ['no security question', { securityQuestion: undefined }, 'BottomNavigation'],
  ['nothing to settle', {}, 'CreditScoreDetail'],
])('leads a member with a stored link and %s', async (_, fields, route) => {
  const { backend, store, code } = await reachSmsStep(aMember(fields));
  // Stored while the code is awaited, so `finishLogin` finds a path and leaves the move to the
  // link, unless an expired password comes first.
  await move(() => store.dispatch(setDeepLink({ path: '/credit-score', params: {} })));
  await typeCode(code);
  await waitFor(() => expect(openRoutes()).toEqual([route]));
  await settled(store);
  // Checked again after all has settled, to catch a second navigation that replaces the right
  // page.
  expect(openRoutes()).toEqual([route]);
  expect(backend.requests(Auth.SendOtp)).toHaveLength(1);
});

// Going back is a fresh visit of the login screen, which resets the expiry mark and empties the
// password.
it('leaves no expired password behind when the login is given up', async () => {
  const { store } = await reachSmsStep(aMember({ passwordExpired: true }));
  await move(pressBackButton);
  expect(store.getState().auth.accountInfo.passwordExpired).toBe(false);
  expect(screen.queryByDisplayValue(aMember().password)).toBeNull();
});

it('goes on with an accepted code once the member is back from a link that covered the page', async () => {
  const { backend, store, code } = await reachSmsStep();
  // Holds the reply back until `release` is called, so that it arrives while the other page covers
  // this one.
  const release = backend.hang(Auth.VerifyOtp);
  await typeCode(code);
  await waitFor(() => expect(backend.requests(Auth.VerifyOtp)).toHaveLength(1));
  await openLink('about');
  await move(release);
  await settled(store);
  // The accepted code must not pull the member off the page they opened.
  await reach('AboutApp');

  await move(pressBackButton);
  await press(CONTINUE);
  await reach('Dashboard');
  // Still one: the button goes on from the accepted code instead of verifying it again.
  expect(backend.requests(Auth.VerifyOtp)).toHaveLength(1);
});

it('repeats a failed binding without sending the spent code again', async () => {
  const { backend, store, code } = await reachSmsStep();
  // Switched on after the login, so that the binding of the device follows the verification.
  await move(() => store.dispatch(setSdkData({ sdkEnabled: true })));
  backend.answer(SecureSdkAuth.DeleteAllDevices, refused('E100', 'Cihaz silinemedi.'));
  await typeCode(code);
  await screen.findByText('Cihaz silinemedi.');
  backend.restore(SecureSdkAuth.DeleteAllDevices);
  backend.fail(SecureSdkAuth.CreateActivationToken);
  await press(CONTINUE);
  await screen.findByText(/Beklenme/);
  await settled(store);
  await press(CONTINUE);
  await waitFor(() => expect(backend.requests(SecureSdkAuth.CreateActivationToken)).toHaveLength(2));
  await settled(store);
  expect(backend.requests(Auth.VerifyOtp)).toHaveLength(1);
  // Three rounds give two deletions: the first is refused, the second succeeds, and the third
  // round goes straight to the activation token, which is thus asked for twice.
  expect(backend.requests(SecureSdkAuth.DeleteAllDevices)).toHaveLength(2);
});

it('ends the flow when the server restricts the member', async () => {
  const { backend, code } = await reachSmsStep();
  backend.answer(Auth.VerifyOtp, refused('E601', 'Kısıt var.'));
  await typeCode(code);
  fireEvent.press(await screen.findByText('Tamam'));
  await reach('Login');
  // Shows that the code page was removed, not just covered by the login.
  expect(openRoutes()).toEqual(['BottomNavigation', 'Login']);
});

it.each([
  ['SecurityQuestionKnownStep', undefined, 'ResetPassword', undefined],
  ['ForgotPasswordKrsStep', undefined, 'ResetPassword', undefined],
  ['UpdatePhoneNumberCardStep', 'forgotPassword', 'GenericSuccess', 'Şifre Değiştirmeye Devam Et'],
  ['UpdatePhoneNumberHelpCenterFormStep', 'login', 'GenericSuccess', 'Giriş Yap'],
] as const)('leads on from %s (%s) to %s', async (previousScreenName, flowType, route, button) => {
  const backend = await connectBackend();
  // Error fields that are present but null must count as a pass, unlike the empty body above.
  backend.answer(Auth.VerifyOtp, { hataKodu: null, hataMesaji: null });
  const { store } = await renderNavigator({ actions: [setPreviousScreen({ previousScreenName })] });
  await move(() => navigate('Otp', { transactionType: 'PAROLAMI_UNUTTUM', flowType }));
  await typeCode('135790');
  await reach(route);
  // The two cases without a button are password recoveries, whose code opens the new password page
  // and sets the mark. A phone update must leave it false.
  expect(store.getState().auth).toMatchObject({ isAuthenticated: false, isRecoveryOtpAccepted: !button });
  // The step before has sent the code, so the page must not ask for another.
  expect(backend.requests(Auth.SendOtp)).toEqual([]);
  if (button) expect(await screen.findByText(button)).toBeTruthy();
});

it('asks for a code itself when the caller left no phone, and tidies up when it is left', async () => {
  const backend = await connectBackend();
  // Opens the session in the backend directly. No login has run, so the store holds no masked
  // phone and the page has to request the code.
  const { token } = openSession(backend.world, aMember(), 'awaitingOtp');
  const { store } = await renderNavigator({ actions: [setToken(token)] });
  await move(() => navigate('Otp', { transactionType: 'LOGIN' }));
  await screen.findByText('(500) *** ** 33');

  // Puts a phone in the store first; otherwise the null expected below could hold without any
  // tidying.
  await move(() => store.dispatch(setOtpMaskedCellPhone('(500) *** ** 33')));
  await move(pressBackButton);
  expect(store.getState().auth.otpMaskedCellPhone).toBeNull();
  expect(store.getState().previousScreen.previousScreenName).toBe('Otp');
});
