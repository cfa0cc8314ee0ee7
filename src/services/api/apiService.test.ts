/*
 * Sends requests through `apiService` to a test backend, and checks what arrives there, what the
 * caller gets, and what changes in the store, the storage and the alerts. Two endpoints are
 * injected for this: a mutation that takes any request description, and a query for the cache.
 * Tests start with a fresh backend and a logged-in store that already holds an error. Where that
 * earlier error is still there afterwards, the request has reported nothing of its own.
 */
import { waitFor } from '@testing-library/react-native';

import { answerAlert, getShownAlert } from '@/platform/alert/alert';
import { monitoring } from '@/platform/monitoring/monitoring';
import { clearError, setError } from '@/store/errorSection';
import type { AppStore } from '@/store/store';
import type { Backend } from '@backend/startBackend';
import { TEST_ADDRESS } from '@test/buildConfig';
import { connectBackend } from '@test/connectBackend';
import { createTestStore } from '@test/createTestStore';
import { setConnected } from '@test/platform/connectivity/connectivity';

import { Endpoints } from '../endpoints';
import { storageService } from '../storageService';
import { i18n } from '../translations/i18n';
import { GENERIC_ERROR_TEXT } from './apiError';
import { apiService } from './apiService';
import type { RequestDescription } from './baseQueryWithErrorHandling';
import { isAccepted } from './envelope';
import { explainFailure } from './explainFailure';
import { post, purchase } from './operations';

const PATH = Endpoints.Auth.Logout;
const DEVICE = { udUUID: 'test-device', udModel: 'Test Phone', udOS: 'iOS', udOSVersion: '18.0' };
const EARLIER_ERROR = { message: 'Önceki hata', code: 'E001' };

/**
 * The mutation hands its argument on unchanged, so a test can choose method, address, body and
 * time limit itself.
 */
const { endpoints } = apiService.injectEndpoints({
  endpoints: build => ({
    sendAnything: build.mutation<unknown, RequestDescription>({ query: request => request }),
    readAnything: build.query<unknown, void>({ query: post(PATH) }),
  }),
});

let backend: Backend;
let store: AppStore;

/**
 * Given fields win over the defaults. `body: undefined` really takes the body away, whereas the
 * default `{}` still gets the device data.
 */
const send = (request: Partial<RequestDescription> = {}) =>
  store.dispatch(endpoints.sendAnything.initiate({ url: PATH, method: 'POST', body: {}, ...request }));

// The store needs the backend for its login. The storage is cleared last, so that nothing written
// during the login passes for the effect of a reply.
beforeEach(async () => {
  backend = await connectBackend();
  store = createTestStore({ loggedIn: { backend }, actions: [setError(EARLIER_ERROR)] });
  storageService.clearAll();
});

// The language outlives a test, and most expected texts are Turkish.
afterEach(() => i18n.changeLanguage('tr'));

describe('a request', () => {
  // In the first row `udOS: 'other'` arrives as 'iOS', because the device data is spread over the
  // request's own fields. The second row needs the method to be compared in capitals.
  it.each<[string, Partial<RequestDescription>, object]>([
    ['over fields of the same name', { body: { tckn: '1', udOS: 'other' } }, { tckn: '1', ...DEVICE }],
    ['with a method in small letters', { method: 'post' }, DEVICE],
    ['to an absolute address', { url: TEST_ADDRESS + PATH }, DEVICE],
    ['to a path without its slash', { url: PATH.slice(1) }, DEVICE],
  ])('carries the device data and the raw token %s', async (_case, request, body) => {
    await send(request);

    // The token travels just as the store holds it, with no scheme word before it.
    const [received] = backend.requests(PATH);
    expect(received?.body).toEqual(body);
    expect(received?.headers).toMatchObject({
      authorization: store.getState().auth.token,
      'content-type': 'application/json',
    });
  });

  // Device data is merged into a body that exists, and does not create one, not even for a POST.
  it.each(['GET', 'POST'])('gets no body when a %s has none', async method => {
    const fetchSpy = jest.spyOn(globalThis, 'fetch');
    await send({ method, body: undefined });

    const request = fetchSpy.mock.calls[0]?.[0] as Request;
    // Restored before the check, so that a failing one does not leave the spy behind.
    fetchSpy.mockRestore();
    expect([request.body, request.headers.get('Content-Type')]).toEqual([null, 'application/json']);
  });

  // With a plain on-off flag, the end of the second request would lift the state while the first
  // still hangs.
  it('holds the loading state until the last of several has ended', async () => {
    const release = backend.hang(PATH);
    const slow = send();
    await send({ url: '/nowhere' });
    expect(store.getState().auth.isLoading).toBe(true);

    release();
    await slow;
    expect(store.getState().auth.isLoading).toBe(false);
  });

  it('is recorded and timed', async () => {
    backend.fail(PATH, 503);
    await send({ body: { ad: 'Çağ' } });

    // The 14 bytes are `{"ad":"Çağ"}` in UTF-8: 12 characters, of which Ç and ğ take two bytes
    // each. The device data, added further down, is not counted.
    expect(monitoring.takeBeacon().records).toMatchObject([
      { name: `POST ${PATH}`, duration: expect.any(Number) },
      { name: TEST_ADDRESS + PATH, outcome: { code: -1, text: '503', requestBytes: 14 } },
    ]);
  });
});

describe('a reply', () => {
  it('loses what is null at any depth, and keeps what is empty', async () => {
    backend.answer(PATH, { name: null, reports: [null, { months: [0, null, ''], note: null }] });

    // A null row is removed, not left as a hole. At the top level `name` stays as a key with
    // undefined, which `toEqual` treats like a missing key.
    expect(await send().unwrap()).toEqual({ reports: [{ months: [0, ''] }] });
  });

  // Neither reply holds a value; the names alone make the difference. That is why the top level
  // keeps the keys of null fields.
  it.each([
    [{ hataKodu: null, hataMesaji: null }, true],
    [{}, false],
  ])('%j says yes: %s', async (body, isYes) => {
    backend.answer(PATH, body);

    expect(isAccepted(await send().unwrap())).toBe(isYes);
  });

  it.each([[{ status: '200', hataKodu: 'E000' }], [{ hataKodu: '', status: '' }], [[1]], [undefined]])(
    '%j is a success, and activity',
    async body => {
      backend.answer(PATH, body);

      // A reply without a body reaches the caller as an empty object.
      expect(await send().unwrap()).toEqual(body ?? {});
      expect(store.getState().error).toEqual(EARLIER_ERROR);
      expect(storageService.getStringItem('lastActivityAt')).toBeDefined();
    },
  );

  // A refusal resolves instead of throwing, so a caller has to look at the reply; the text goes to
  // the store. An empty text counts as missing: English falls back from `hataMesajiEng` to
  // `hataMesaji`, and Turkish from `hataMesaji` to `errorMessage`.
  it.each([
    ['tr', { status: 200 }, 'Bilinmeyen hata', null],
    ['tr', { status: '500', errorMessage: 'Genel' }, 'Genel', null],
    ['tr', { status: '200', hataKodu: 'E001', hataMesaji: '', errorMessage: 'Genel' }, 'Genel', 'E001'],
    ['tr', { errorCode: 'E000', hataKodu: 'E002', hataMesaji: 'Hayır', hataMesajiEng: 'No' }, 'Hayır', 'E002'],
    ['en', { errorCode: 'E003', hataMesaji: 'Hayır', hataMesajiEng: 'No' }, 'No', 'E003'],
    ['en', { errorCode: 'E003', hataMesaji: 'Hayır', hataMesajiEng: '' }, 'Hayır', 'E003'],
    ['en', { errorCode: 'E003' }, 'Unknown error', 'E003'],
  ] as const)('in %s, %j is a refusal that still reaches its caller', async (language, body, message, code) => {
    i18n.changeLanguage(language);
    backend.answer(PATH, body);

    expect(await send().unwrap()).toEqual(body);
    expect(store.getState().error).toEqual({ message, code });
    expect(storageService.getStringItem('lastActivityAt')).toBeUndefined();
  });

  // The token is taken before the reply is judged, so a 500 can renew it too. The second reply
  // brings none, and must leave 'rotated' in place.
  it.each([200, 500])('with status %i replaces the token only when it brings one', async status => {
    backend.answer(PATH, {}, { status, headers: { Authorization: 'rotated' } });
    await send();
    backend.answer(PATH, {}, { status });
    await send();

    expect(store.getState().auth.token).toBe('rotated');
    expect(storageService.getBooleanItem('session_active')).toBe(true);
  });

  it('is cached for a query, unless it is a refusal', async () => {
    const read = () => store.dispatch(endpoints.readAnything.initiate()).unwrap();
    backend.answer(PATH, { hataKodu: 'E001' });
    expect(await read()).toEqual({ hataKodu: 'E001' });

    backend.answer(PATH, { score: 1500 });
    expect([await read(), await read()]).toEqual([{ score: 1500 }, { score: 1500 }]);
    // Three reads make two requests: the refusal was not kept, so the second read asks again, and
    // the third gets its reply from the cache.
    expect(backend.requests(PATH)).toHaveLength(2);
  });
});

describe('a failure', () => {
  // Nobody is logged in here, so a 401 has no session to end and falls through to the general
  // text. The last two rows keep the earlier error: 420 counts as denied, and M990 opens the
  // update prompt instead.
  it.each([
    [500, {}, GENERIC_ERROR_TEXT],
    [500, { message: '' }, GENERIC_ERROR_TEXT],
    [400, { hataKodu: 'E001', message: 'Geçersiz istek' }, 'Geçersiz istek'],
    [401, {}, GENERIC_ERROR_TEXT],
    [420, { message: 'Yetkisiz' }, EARLIER_ERROR.message],
    [400, { hataKodu: 'M990', message: 'Eski sürüm' }, EARLIER_ERROR.message],
  ])('%i with %j leaves a guest with the text "%s"', async (status, body, message) => {
    store = createTestStore({ actions: [setError(EARLIER_ERROR)] });
    backend.fail(PATH, status, body);

    await expect(send().unwrap()).rejects.toEqual({ status, data: body });
    expect(store.getState().error.message).toBe(message);
    expect(store.getState().session.forcedBy).toBeNull();
  });

  // The `status` of such a failure is 'PARSING_ERROR', so the number is found in `originalStatus`,
  // and the raw text in `data`.
  it('to read the body tells the HTTP status', async () => {
    backend.fail(PATH, 429, '<html>');

    await expect(send().unwrap()).rejects.toMatchObject({ data: '<html>', originalStatus: 429 });
    expect(store.getState().error.message).toBe(GENERIC_ERROR_TEXT);
  });

  it('of an outdated application asks for the update, and ends the session', async () => {
    // The empty title gives way to the default one. The missing link becomes an empty string.
    backend.fail(PATH, 400, { hataKodu: 'M990', hataBaslik: '' });
    await send();

    await waitFor(() => expect(store.getState().auth.isAuthenticated).toBe(false));
    expect(store.getState().forceUpdate).toEqual({
      visible: true,
      title: 'Güncelleme',
      message: 'Uygulamanın güncellenmesi gerekiyor',
      link: '',
      code: 'M990',
    });
  });

  it('to get any reply is silent while the device is online', async () => {
    backend.drop(PATH);
    await expect(send().unwrap()).rejects.toMatchObject({ status: 'FETCH_ERROR' });
    backend.hang(PATH);
    // The request's own 20 ms replace the usual minute.
    await expect(send({ timeout: 20 }).unwrap()).rejects.toMatchObject({ status: 'TIMEOUT_ERROR' });

    expect(getShownAlert()).toBeUndefined();
    expect(store.getState().error).toEqual(EARLIER_ERROR);
  });

  it.each([
    ['a request', 60_000, post(PATH)({})],
    ['a purchase', 120_000, purchase(PATH)({})],
  ])('ends %s that is unanswered after %i ms, and lifts the overlay', async (_, limit, request) => {
    // Must come before the request, whose time limit would otherwise run on the real clock. One
    // millisecond short of the limit the overlay still stands; the next one ends the call.
    jest.useFakeTimers();
    backend.hang(PATH);
    const call = send(request);
    await jest.advanceTimersByTimeAsync(limit - 1);
    expect(store.getState().auth.isLoading).toBe(true);

    await jest.advanceTimersByTimeAsync(1);
    jest.useRealTimers();
    expect((await call).error).toMatchObject({ status: 'TIMEOUT_ERROR' });
    expect(store.getState().auth.isLoading).toBe(false);
  });

  it('while offline shows one alert at a time, and says nothing else', async () => {
    setConnected(false);
    backend.drop(PATH);
    // Both requests fail together, yet one alert has to do for them.
    await Promise.all([send(), send()]);
    expect(getShownAlert()?.title).toBe('Bağlantı Problemi');
    // With the error cleared, a text that `explainFailure` added while offline would show.
    store.dispatch(clearError());
    explainFailure(store);
    expect(store.getState().error.message).toBeNull();

    // Once the alert is answered, the next failed request may raise a new one.
    answerAlert(getShownAlert()?.buttons[0]);
    expect(getShownAlert()).toBeUndefined();
    await send();
    await waitFor(() => expect(getShownAlert()).toBeDefined());
  });
});
