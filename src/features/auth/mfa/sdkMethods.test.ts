/*
 * Runs login, activation, PIN renewal and the forgetting of a device through callSdkMethod,
 * against a test backend and a real store. The tests set up a member, bring the device into a
 * bound or unbound state, and then make a path fail, hang or answer differently. What counts is
 * what the callbacks were told, what the store and the backend hold afterwards, and where the
 * navigation went. The helpers wait until the loading overlay is gone, so a flow that leaves it up
 * does not get past them.
 */
import { waitFor } from '@testing-library/react-native';

import { config } from '@/config';
import { navigationRef } from '@/navigation/navigationService';
import { getShownAlert } from '@/platform/alert/alert';
import { SealMFAModule } from '@/platform/sealMfa/SealMFAModule';
import { vault } from '@/platform/sealMfa/vault';
import { Endpoints } from '@/services/endpoints';
import { LoginType, logout } from '@/store/authSection';
import type { AppStore } from '@/store/store';
import { removeBindings } from '@backend/world/bindings';
import { aCompanyMember, aMember, type Member } from '@backend/world/members';
import { bindDevice, startWithSdk } from '@test/bindDevice';
import { connectBackend } from '@test/connectBackend';
import { logIn } from '@test/createTestStore';
import { settled } from '@test/settled';

import type { LoginResponse } from '../authTypes';
import { callSdkMethod } from './callSdkMethod';

const { SecureSdkAuth: paths } = Endpoints;

const ownerOf = (store: AppStore) => store.getState().secureSdk.deviceOwner;

let moves: jest.SpyInstance;
/**
 * As text, a move can be searched for a screen name or title without knowing the shape of the
 * navigation action.
 */
const lastMove = () => JSON.stringify(moves.mock.lastCall);

beforeEach(() => {
  // Navigation counts as ready although no container is mounted; its moves are recorded and not
  // carried out.
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
  moves = jest.spyOn(navigationRef, 'dispatch').mockReset();
  moves.mockImplementation(() => {});
});

/**
 * Tests change the returned member in place, for example to let the password expire, and read from
 * it what the server has taken over.
 */
async function worldOf(member: Member) {
  return { member, backend: await connectBackend({ members: [member] }) };
}

/** Resolves, once the overlay has gone, to what the login controller was told. */
async function logInWithPin(store: AppStore, { tckn, company, password }: Member) {
  const told: LoginResponse[] = [];
  await callSdkMethod(store, 'login', {
    tckn,
    vkn: company?.vkn,
    password,
    loginType: company ? LoginType.Commercial : LoginType.Individual,
    // Collects the answers in order, so that a test can tell one from two. An empty array means
    // that the login controller was told nothing.
    doAfterSdkMethod: response => told.push(response),
  });
  await settled(store);
  return told;
}

/** Resolves to whether the form was reset, as it is after a refusal. */
async function chooseNewPin(store: AppStore, pin: string) {
  // passwordController calls this callback when it refuses a PIN and stays silent when it accepts
  // one, so one call is enough to know.
  const resetForm = jest.fn();
  const userPin = { currentPin: '000000'.split(''), newPin: pin.split(''), requestExtras: {} };
  await callSdkMethod(store, 'passwordController', { userPin, doAfterSdkMethod: resetForm });
  await settled(store);
  return resetForm.mock.calls.length > 0;
}

describe('login', () => {
  it('leaves an unknown device waiting for the one-time password, and sends nothing readable', async () => {
    const { backend, member } = await worldOf(aCompanyMember());
    const store = await startWithSdk();

    expect(await logInWithPin(store, member)).toMatchObject([{ errorCode: 'E000', sealMemberId: '200001', rolId: 5 }]);
    // The login succeeds for the caller, but the session on the server goes no further until the
    // one-time password is given.
    expect(backend.world.sessions.get(store.getState().auth.token!)?.stage).toBe('awaitingOtp');
    expect(backend.requests(paths.CheckLoginStatus)[0]?.body).toMatchObject({
      islemKodu: 'YENI_LOGIN',
      tokenGelsinMi: true,
      kullaniciAktifMi: false,
    });
    // The tckn may appear nowhere at all. The password is looked for right after a quote, where a
    // JSON string begins, so the same digits inside a longer value do not count.
    expect(JSON.stringify(backend.requests())).not.toMatch(new RegExp(`${member.tckn}|"${member.password}`));
  });

  it('lets the owner in at the next start, after a wrong PIN too, and tells of each attempt once', async () => {
    const { backend, member } = await worldOf(aCompanyMember());
    await bindDevice(backend);
    const store = await startWithSdk();
    expect(ownerOf(store)).toMatchObject({ ownerId: '200001', displayName: 'Deniz Yılmaz', ownerType: 'commercial' });

    const errorMessage = 'Lütfen tüm bilgilerinizi kontrol ederek tekrar deneyin.';
    // The exact array also proves that the refusal was told once. The right PIN on the next line
    // must then work in the same store, without a new start.
    expect(await logInWithPin(store, { ...member, password: '111222' })).toEqual([{ errorCode: 'E034', errorMessage }]);
    expect(await logInWithPin(store, member)).toMatchObject([{ errorCode: 'E000', hataliGirisGoster: true }]);
    expect(store.getState().auth).toMatchObject({
      memberType: 'commercial',
      accountInfo: { orgName: member.company!.name },
    });
  });

  it('drops a binding that was removed since the start, and asks for the one-time password again', async () => {
    const { backend, member } = await worldOf(aMember());
    const store = await bindDevice(backend);
    // The server forgets the binding while the store still shows the owner, so the login is the
    // first to find out.
    removeBindings(backend.world, member);

    expect(await logInWithPin(store, member)).toMatchObject([{ errorCode: 'E000' }]);
    expect(ownerOf(store).ownerId).toBeNull();
    expect(backend.world.sessions.get(store.getState().auth.token!)?.stage).toBe('awaitingOtp');
  });

  it('does not let one member in as the other when a second tab has bound the device anew', async () => {
    const [person, company] = [aMember(), aCompanyMember()];
    const backend = await connectBackend({ members: [person, company] });
    const firstTab = await bindDevice(backend, person);
    // Binding the company replaces the person's binding in the shared storage, though the first
    // tab still shows the person. Its login must fall back to that of an unknown device.
    await bindDevice(backend, company);

    expect(await logInWithPin(firstTab, person)).toMatchObject([{ sealMemberId: '100001' }]);
    expect(ownerOf(firstTab).ownerId).toBeNull();
    expect(backend.world.sessions.get(firstTab.getState().auth.token!)?.stage).toBe('awaitingOtp');
  });

  it('says that the layer cannot be reached when the build names no server for it', async () => {
    const { backend, member } = await worldOf(aMember());
    // The setting has to be missing during the start as well as the login, and finally puts it
    // back even if one of them fails.
    const unset = jest.replaceProperty(config, 'MFA_URL', undefined);
    const told = await logInWithPin(await startWithSdk(), member).finally(() => unset.restore());

    expect(told).toMatchObject([{ errorCode: 'MFA001' }]);
    // Not even the application's own login request may go out when the layer cannot be used.
    expect(backend.requests()).toEqual([]);
  });

  // A failure of the layer reaches the login controller as a code and raises no alert. A failure
  // of the status check does the opposite: the controller hears nothing and the member sees an
  // alert.
  it.each([
    { path: '/mfa/login', told: [{ errorCode: 'MFA001' }], alert: undefined },
    { path: paths.CheckLoginStatus, told: [], alert: 'Beklenmedik bir hata oluştu.' },
  ])('lifts the overlay and says so when $path fails', async ({ path, told, alert }) => {
    const { backend, member } = await worldOf(aMember());
    backend.fail(path);

    expect(await logInWithPin(await startWithSdk(), member)).toMatchObject(told);
    expect(getShownAlert()?.message).toBe(alert);
  });

  // The server may put its code in either field, and a refusal must be recognised in both.
  it.each([{ hataKodu: 'E999' }, { errorCode: 'E999' }])(
    "tells a refused login in the server's words: %o",
    async code => {
      const { backend, member } = await worldOf(aMember());
      backend.answer(paths.CheckLoginStatus, { ...code, hataMesaji: 'Giriş onaylanmadı.' });
      const store = await startWithSdk();

      expect(await logInWithPin(store, member)).toEqual([]);
      expect(store.getState().error.message).toBe('Giriş onaylanmadı.');
    },
  );

  it('explains a refused PIN whose code has no text, at a login and at a renewal', async () => {
    const { member } = await worldOf(aMember());
    const store = await startWithSdk();
    // The refusal comes through the answer callback while the call itself resolves. One stub
    // serves both flows, since validatePassword and passwordController hand over the PIN by the
    // same method.
    const refusal = jest
      .spyOn(SealMFAModule, 'onPinAcquired')
      .mockImplementation(async (_, answer) => answer({ pinStatus: 'INVALID', responseExtras: { errorCode: 'E999' } }));
    const told = await logInWithPin(store, member);
    await chooseNewPin(store, '901098').finally(() => refusal.mockRestore());

    // For a code without a text of its own both flows fall back to the same general sentence.
    const errorMessage = 'İşleminize devam edilememektedir. Lütfen daha sonra tekrar deneyiniz.';
    expect(told).toEqual([{ errorCode: 'E999', errorMessage }]);
    expect(store.getState().error.message).toBe(errorMessage);
  });

  it('lifts the overlay when the session ends in the middle', async () => {
    const { backend, member } = await worldOf(aMember());
    backend.hang(paths.CheckLoginStatus);
    const store = await startWithSdk();
    const login = logInWithPin(store, member);
    // Makes sure the login has reached the hanging request; a logout before that would test
    // something else.
    await waitFor(() => expect(backend.requests(paths.CheckLoginStatus)).toHaveLength(1));

    store.dispatch(logout());

    // Getting here at all shows that the overlay was lifted, because the helper waits for it.
    expect(await login).toEqual([]);
  });

  it('does not take the next login for the end of a renewal that was left', async () => {
    const { backend, member } = await worldOf(aMember());
    const store = await bindDevice(backend);
    member.passwordExpired = true;
    // Starts a renewal and leaves it without a new PIN. Whatever still waits from it must not
    // swallow the answer to the second login.
    await logInWithPin(store, member);
    member.passwordExpired = false;

    expect(await logInWithPin(store, member)).toMatchObject([{ errorCode: 'E000' }]);
  });

  it('forgets an unfinished renewal at the end of the session', async () => {
    const { backend, member } = await worldOf(aMember());
    const store = await bindDevice(backend);
    member.passwordExpired = true;
    await logInWithPin(store, member);

    store.dispatch(logout());

    // After the logout nothing waits for a new PIN, so it is refused and the server's password
    // stays expired.
    expect(await chooseNewPin(store, '901098')).toBe(true);
    expect(member.passwordExpired).toBe(true);
  });

  it('leads back to the login when the server has forgotten the renewal', async () => {
    const { backend, member } = await worldOf(aCompanyMember());
    const store = await bindDevice(backend);
    member.passwordExpired = true;
    await logInWithPin(store, member);
    // The store still believes in the renewal, but the server no longer knows its flow. The next
    // PIN then finds its exchange over, which makes abandonRenewal log out and alert.
    backend.world.loginFlows.clear();

    await chooseNewPin(store, '901098');

    // Tab 1, because the account is a company's.
    expect(store.getState().session.landing).toEqual({ screen: 'Login', initialTab: 1 });
    expect(getShownAlert()?.message).toMatch(/yeniden giriş yapınız/);
  });

  it('keeps the login of an expired PIN open until a new one is accepted', async () => {
    const { backend, member } = await worldOf(aCompanyMember());
    const store = await bindDevice(backend);
    member.passwordExpired = true;

    // No answer yet: the login stays pending while the renewal page is open.
    expect(await logInWithPin(store, member)).toEqual([]);
    expect(lastMove()).toContain('ResetPasswordWithPeriod');
    // Two refusals in a row, the second for the PIN already in use, must leave the exchange open.
    // Otherwise the third PIN would have no taker.
    expect(await chooseNewPin(store, '912384')).toBe(true);
    expect(await chooseNewPin(store, member.password)).toBe(true);
    expect(await chooseNewPin(store, '901098')).toBe(false);

    expect(member).toMatchObject({ password: '901098', passwordExpired: false });
    expect(store.getState().secureSdk.pinRequestType).toBeNull();
    // Presses the button of the success page, taken from the parameters of the last recorded move.
    // The logout must come from this press.
    moves.mock.lastCall[0].payload.params.primaryButton.onPress();
    expect(store.getState().session.landing).toEqual({ screen: 'Login', initialTab: 1 });
  });
});

describe('activation', () => {
  // Logs in directly, without the login flow, so that the tests concern the activation alone. The
  // returned activate can be run again on the same store for a second try.
  async function beginActivation(member: Member, pinRequestType: 'PIN_DEFINE' | 'PIN_EXPIRED' | null) {
    const { backend } = await worldOf(member);
    const store = await startWithSdk();
    logIn(store, backend);
    const doAfterSdkMethod = jest.fn();
    const activate = async () => {
      await callSdkMethod(store, 'activate', { pinRequestType, transactionType: 'LOGIN', doAfterSdkMethod });
      await settled(store);
    };
    return { backend, store, doAfterSdkMethod, activate };
  }

  it('renews an expired password on the way, and ends on the result page', async () => {
    const { store, doAfterSdkMethod, activate } = await beginActivation(
      aMember({ passwordExpired: true }),
      'PIN_EXPIRED',
    );
    await activate();
    expect(lastMove()).toContain('ResetPasswordWithPeriod');

    await chooseNewPin(store, '246813');

    expect(lastMove()).toContain('Şifreniz Güncellendi');
    expect(ownerOf(store).ownerId).toBe('100001');
    // The flow ends on the result page, so the callback that would lead the member on must stay
    // silent.
    expect(doAfterSdkMethod).not.toHaveBeenCalled();
  });

  it('binds a member who is signing up, and can forget them by the number given afterwards', async () => {
    // Somebody signing up has neither a number nor a password yet.
    const member = aMember({ memberNo: 0, password: '' });
    const { backend, store, doAfterSdkMethod, activate } = await beginActivation(member, 'PIN_DEFINE');
    await activate();
    await chooseNewPin(store, '246813');
    expect(doAfterSdkMethod.mock.calls).toEqual([['individual']]);

    // The number is given after the device was bound, so forgetMe has to send this one and not the
    // 0 known at the activation.
    member.memberNo = 100_777;
    await callSdkMethod(store, 'forgetMe', {});

    expect(backend.requests(paths.DeleteAllDevices)[0]?.body).toMatchObject({ uyeId: 100_777 });
    expect(ownerOf(store).ownerId).toBeNull();
  });

  it('counts as unbound, at the next start too, when the server refuses to confirm it', async () => {
    const { backend, doAfterSdkMethod, activate } = await beginActivation(aMember(), null);
    // The layer has activated the device by then, but the application's server does not confirm
    // it. Without a stored owner type, fetchDeviceOwnerData gives nothing, so the next start sees
    // no owner.
    backend.answer(paths.CheckActivationStatus, { hataKodu: 'E100' });
    await activate();

    expect(getShownAlert()?.message).toBe('Beklenmedik bir durum oluştu');
    expect(doAfterSdkMethod).not.toHaveBeenCalled();
    expect(ownerOf(await startWithSdk()).ownerId).toBeNull();
  });

  it("tells the member when the layer's server fails, and binds at the next try", async () => {
    const { backend, store, doAfterSdkMethod, activate } = await beginActivation(aMember(), null);
    backend.fail('/mfa/activate');
    await activate();
    expect(store.getState().error.message).toMatch(/ulaşılamıyor/);

    backend.restore('/mfa/activate');
    await activate();
    // Once over both tries: the failed one must not have called back.
    expect(doAfterSdkMethod).toHaveBeenCalledTimes(1);
  });

  it('fails, without an overlay left behind, when no activation code comes', async () => {
    const { backend, store, activate } = await beginActivation(aMember(), null);
    backend.drop(paths.CreateActivationToken);

    // The rejection skips the wait for the overlay inside activate, so the counter is checked here
    // directly.
    await expect(activate()).rejects.toBeDefined();
    expect(store.getState().auth.loadingCounter).toBe(0);
  });
});

describe('the bound owner', () => {
  it('is kept, with the photo, while the server cannot be asked, and dropped once it has removed the binding', async () => {
    const { backend, member } = await worldOf(aMember());
    await callSdkMethod(await bindDevice(backend), 'updateProfilePhoto', { profilePhoto: 'cGhvdG8=' });
    removeBindings(backend.world, member);

    // A dropped request says nothing about the binding, so the stored owner and photo stay. After
    // the restore the server can answer that the binding is gone, and that clears them.
    backend.drop('/mfa/owner');
    expect(ownerOf(await startWithSdk())).toMatchObject({ tckn: member.tckn, profilePicture: 'cGhvdG8=' });
    backend.restore('/mfa/owner');
    expect(ownerOf(await startWithSdk())).toMatchObject({ ownerId: null, tckn: null, profilePicture: '' });
  });

  it('counts as none when what is stored of them cannot be read', async () => {
    const { backend, member } = await worldOf(aMember());
    // JSON that breaks off in the middle cannot be parsed. It must neither stop the start nor the
    // login, and a later binding must be able to replace it.
    await vault.write('{"ownerId":');
    const store = await startWithSdk();
    expect(await logInWithPin(store, member)).toMatchObject([{ errorCode: 'E000' }]);

    await bindDevice(backend);
    expect(ownerOf(await startWithSdk()).tckn).toBe(member.tckn);
  });

  it('is forgotten without a session, but not when the server refuses', async () => {
    const { backend } = await worldOf(aMember());
    await bindDevice(backend);
    const store = await startWithSdk();
    const doAfterSdkMethod = jest.fn();
    const forgetMe = () => callSdkMethod(store, 'forgetMe', { islemKodu: 'LOGIN', doAfterSdkMethod });

    // The refusal must keep the callback silent; the later calls run after the path works again.
    backend.answer(paths.DeleteAllDevices, { hataKodu: 'E100' });
    await forgetMe();
    expect(doAfterSdkMethod).not.toHaveBeenCalled();
    backend.restore(paths.DeleteAllDevices);
    await forgetMe();
    // Nobody is bound any more at this second call. It still calls back, but sends no request.
    await forgetMe();

    expect(doAfterSdkMethod.mock.calls).toEqual([[false], [false]]);
    expect(ownerOf(store).ownerId).toBeNull();
    const removal = { islemKodu: 'PAROLAMI_UNUTTUM', uyeId: 100_001, clientIp: '0.0.0.0' };
    // Two requests for three calls: the refused one and the one that succeeded. Both name the
    // member although no session exists, so the number comes from the binding.
    expect(backend.requests(paths.DeleteAllDevices)).toMatchObject([{ body: removal }, { body: removal }]);
  });
});
