/*
 * Runs the end of a session against a real store and a test backend. Each test starts with a
 * logged-in member and a few settings that must survive, ends the session in one of several ways,
 * and compares what is left in store, storage and request cache. Two test endpoints, a query and a
 * mutation, share the path of the logout request, so one backend setting governs them and the
 * logout alike. The later tests cover refused, unanswered and late replies, and failing clean-ups.
 */
import { waitFor } from '@testing-library/react-native';

import { engagement } from '@/platform/engagement/engagement';
import { EventHelpers } from '@/services/analytics/EventHelpers';
import { apiService } from '@/services/api/apiService';
import { post, storeReply } from '@/services/api/operations';
import { Endpoints } from '@/services/endpoints';
import { onSessionEnd } from '@/services/session/sessionCleanUps';
import { logOut } from '@/services/session/sessionService';
import { sessionTimeoutService } from '@/services/session/sessionTimeoutService';
import { storageService } from '@/services/storageService';
import type { Backend } from '@backend/startBackend';
import { connectBackend } from '@test/connectBackend';
import { createTestStore, logIn } from '@test/createTestStore';
import { settled } from '@test/settled';

import { forceLogout, logout, setCardPhone } from './authSection';
import { setAgreementModal } from './modalQueueSection';
import { completeNotification } from './onboardingSection';
import { setRolePageMapping } from './rolePageMappingSection';
import type { AppStore } from './store';
import { setTheme } from './themeSection';

const PATH = Endpoints.Auth.Logout;
/**
 * Dispatched both to the member's store and to the guest store it is compared with, so these
 * settings have to outlive the logout.
 */
const KEPT_SETTINGS = [completeNotification(), setTheme({ mode: 'dark' }), setRolePageMapping({ 2: ['Packages'] })];

/**
 * Both endpoints write their reply to auth.cardPhone, which makes a reply that reached the store
 * easy to see.
 */
const storePhone = storeReply((reply: { phone: string }) => setCardPhone(reply.phone));
const { endpoints } = apiService.injectEndpoints({
  endpoints: build => ({
    readPhone: build.query<{ phone: string }, void>({ query: post(PATH), onQueryStarted: storePhone }),
    changePhone: build.mutation<{ phone: string }, void>({ query: post(PATH), onQueryStarted: storePhone }),
  }),
});

let backend: Backend;
let store: AppStore;

/**
 * Some ways of leaving first wait for the logout request, so the end has to be awaited.
 */
const loggedOut = () => waitFor(() => expect(store.getState().auth.isAuthenticated).toBe(false));

beforeEach(async () => {
  backend = await connectBackend();
  store = createTestStore({ loggedIn: { backend }, actions: KEPT_SETTINGS });
});

// The spies on the storage and on fetch would otherwise reach into later tests.
afterEach(() => jest.restoreAllMocks());

describe('the end of a session', () => {
  // The number is how many logout requests the server should get: none after a bare logout or a
  // 403.
  it.each<[string, () => unknown, number]>([
    ['by the member', () => store.dispatch(logOut()), 1],
    ['after a password renewal', () => store.dispatch(logout({ screen: 'Login', initialTab: 1 })), 0],
    ['after idle time', () => store.dispatch(forceLogout('idle-foreground')), 1],
    ['by the server', () => store.dispatch(forceLogout('403')), 0],
  ])('%s leaves nothing of the member, and all else', async (_way, leave, logoutRequests) => {
    backend.answer(PATH, { phone: '5001112233' });
    // Fills the request cache and, through storePhone, the store, so that there is something of
    // the member to remove.
    await store.dispatch(endpoints.readPhone.initiate());
    store.dispatch(setAgreementModal(true));
    expect(store.getState().auth.cardPhone).toBe('5001112233');
    storageService.setItem('otpDiesAt', '1');
    storageService.setItem('minorUpdateHatirlatmaGoster', true);
    const cleanUp = jest.fn();
    const stopCleaningUp = onSessionEnd(cleanUp);

    leave();
    await loggedOut();
    // Takes the clean-up off again, so that it does not run when later tests end their sessions.
    stopCleaningUp();

    const guest = createTestStore({ actions: KEPT_SETTINGS }).getState();
    const { session, apiService: cache } = store.getState();
    // Everything has to equal a fresh guest store except the session and the cache's config, which
    // are taken from the store itself; the next line checks the session on its own.
    expect(store.getState()).toEqual({ ...guest, session, apiService: { ...guest.apiService, config: cache.config } });
    expect(session).toMatchObject({ number: 1, forcedBy: null });
    expect(['otpDiesAt', 'lastActivityAt'].map(storageService.getStringItem)).toEqual([undefined, undefined]);
    expect(['session_active', 'minorUpdateHatirlatmaGoster'].map(storageService.getBooleanItem)).toEqual([
      undefined,
      true,
    ]);
    expect(cleanUp).toHaveBeenCalledTimes(1);
    // The 1 is the readPhone request from above, which went to the same path.
    expect(backend.requests(PATH)).toHaveLength(1 + logoutRequests);
  });

  it("keeps a guest's events from being counted as the member's", () => {
    engagement.setUserId('member-1');
    store.dispatch(logout());
    EventHelpers.loginToRegisterEvent();

    expect(engagement.recentEvents().at(-1)).toEqual({ userId: undefined, event: { code: 'nczjj' } });
  });

  it('comes once when several requests are turned away, after their callers have heard of it', async () => {
    backend.fail(PATH, 401);
    const { error } = await store.dispatch(endpoints.changePhone.initiate());
    // Plays a second refused request; the session number of 1 shows that the session ended just
    // once.
    store.dispatch(forceLogout('401'));
    await loggedOut();

    expect(error).toMatchObject({ status: 401 });
    expect(store.getState()).toMatchObject({ session: { number: 1 }, error: { message: null } });
  });

  it('gives up an unanswered logout request after three seconds, with its loading overlay', async () => {
    jest.useFakeTimers();
    backend.hang(PATH);
    store.dispatch(forceLogout('idle-background'));

    // One millisecond short of three seconds the overlay is still up and the session not yet over;
    // the next millisecond ends it.
    await jest.advanceTimersByTimeAsync(2999);
    expect(store.getState()).toMatchObject({ auth: { isLoading: true }, session: { forcedBy: 'idle-background' } });
    await jest.advanceTimersByTimeAsync(1);
    expect(store.getState().auth.isAuthenticated).toBe(false);
    await settled(store);
    // The abandoned request must not leave an error message for the login screen.
    expect(store.getState().error.message).toBeNull();
  });

  it('goes through, and stops the timer, when the storage and a clean-up fail', () => {
    jest.useFakeTimers();
    const expire = jest.fn();
    sessionTimeoutService.initialize(expire);
    // Used for both the storage and the clean-up, so two separate steps of the logout throw.
    const fail = () => {
      throw new Error('No access');
    };
    jest.spyOn(storageService, 'clearAllStorageExcept').mockImplementation(fail);
    const stopCleaningUp = onSessionEnd(fail);

    store.dispatch(logout());
    stopCleaningUp();
    // An hour passes without the expiry callback, so the timer was stopped despite the failures.
    jest.advanceTimersByTime(3_600_000);

    expect(store.getState()).toMatchObject({ auth: { token: null }, session: { number: 1 } });
    expect(expire).not.toHaveBeenCalled();
  });

  it.each([
    ['a query', 200, () => store.dispatch(endpoints.readPhone.initiate())],
    ['a mutation', 200, () => store.dispatch(endpoints.changePhone.initiate()).unwrap()],
    ['a mutation', 401, () => store.dispatch(endpoints.changePhone.initiate())],
  ])('keeps %s that is answered late with %i from the next member', async (_kind, status, start) => {
    // A reply that was already on its way in cannot be cancelled.
    let deliver: ((response: Response) => void) | undefined;
    // Only the first fetch is held back, with its resolve kept in deliver; later requests go to
    // the test backend as usual.
    jest.spyOn(globalThis, 'fetch').mockImplementationOnce(() => new Promise(resolve => (deliver = resolve)));
    const caller = jest.fn();
    // The same mock takes success and failure, so it notices the call settling either way.
    start().then(caller, caller);
    // The request has to be on its way before the logout, or there would be no late reply to test.
    await waitFor(() => expect(deliver).toBeDefined());

    store.dispatch(logout());
    logIn(store, backend);
    const before = store.getState();
    deliver?.(new Response('{"phone":"5001112233"}', { status, headers: { Authorization: 'old' } }));
    await settled(store);

    // Compared with the state after the new login, only the loading overlay may change, as the old
    // request is no longer counted. Token, phone and error stay as they were, even for the 401.
    expect(store.getState()).toEqual({ ...before, auth: { ...before.auth, isLoading: false, loadingCounter: 0 } });
    // The old member's caller hears nothing, neither a result nor an error.
    expect(caller).not.toHaveBeenCalled();

    backend.answer(PATH, { phone: '5009998877' });
    // The same call works for the new member, so only the old reply was dropped, not the endpoint.
    await start();
    expect(store.getState().auth.cardPhone).toBe('5009998877');
  });
});

// No actions are passed here, so the finished step has to come from what the store in beforeEach
// left in the storage.
it('remembers the finished steps of the first run over a restart', () => {
  expect(createTestStore().getState().onboarding).toEqual({
    notificationStepCompleted: true,
    completed: false,
    guestDashboardStepCompleted: false,
  });
});
