/*
 * Drives `useWrite` from a rendered page against a test backend and checks what follows each way a
 * write can end: success, refusal, unknown, not sent, or cut off by a logout. The tests open a
 * page with `openPage`, settle how the backend treats one path, press, and then read the step
 * mocks, the store's error, the alert or the toasts. How the backend will reply is settled before
 * the press, because the request goes out during it.
 */
import { StackActions, useNavigation } from '@react-navigation/native';
import { act, waitFor } from '@testing-library/react-native';

import { answerAlert, getShownAlert } from '@/platform/alert/alert';
import { apiService } from '@/services/api/apiService';
import type { ApiResponseEnvelope, SuccessField } from '@/services/api/envelope';
import { post } from '@/services/api/operations';
import { Endpoints } from '@/services/endpoints';
import { logout } from '@/store/authSection';
import { setError } from '@/store/errorSection';
import { connectBackend } from '@test/connectBackend';
import { pressBackButton } from '@test/platform/backButton/backButton';
import { setConnected } from '@test/platform/connectivity/connectivity';
import { renderController } from '@test/renderScreen';

import type { ResultButton } from '../Outcome/ResultButton';
import { onToast } from '../Toast/showToast';
import { useWrite } from './useWrite';

const PATH = Endpoints.Auth.ApproveUserAgreement;

/**
 * Injected into the application's own `apiService`, so the mutation's state lands in the store
 * under that key, where the first test looks for leftovers.
 */
const { endpoints } = apiService.injectEndpoints({
  endpoints: build => ({ writeAnything: build.mutation<ApiResponseEnvelope, object>({ query: post(PATH) }) }),
});

/**
 * The store starts with an earlier error, so a test that finds no message afterwards proves that
 * the write cleared it. Without `field`, `useWrite` falls back to 'hataKodu'.
 */
async function openPage(field?: SuccessField, seenAt?: ResultButton) {
  const backend = await connectBackend();
  // Both hooks run in one component, so `navigation` moves away from the very page that sends.
  const { result, store } = renderController(
    () => ({ write: useWrite(endpoints.writeAnything, field, { seenAt }), navigation: useNavigation() }),
    { loggedIn: { backend }, actions: [setError('Önceki hata')] },
  );
  const steps = { onSuccess: jest.fn(), onFailure: jest.fn(), onSuccessAfterLeaving: jest.fn() };
  // Reads `result.current` at the time of the press, to use the `send` of the latest render. The
  // promise it returns lets `act(press)` wait until the step has run.
  const press = () => result.current.write.send({}, steps);
  return { backend, store, result, steps, press };
}

// A reply succeeds only when the field asked for holds its success code and no other field
// contradicts it: 'E000' in `hataKodu` fails beside 'E001' in `errorCode`. No reply at all is a
// failure too.
it.each<[SuccessField, object | undefined, boolean]>([
  ['hataKodu', { hataKodu: 'E000' }, true],
  ['errorCode', { errorCode: 'E000', hataKodu: '' }, true],
  ['status', { status: '200' }, true],
  ['hataKodu', { errorCode: 'E000' }, false],
  ['hataKodu', { hataKodu: 'E000', errorCode: 'E001' }, false],
  ['errorCode', { errorCode: 'E000', status: '500' }, false],
  ['status', { status: '200', hataKodu: 'E001' }, false],
  ['hataKodu', undefined, false],
])('asked for %s, takes %j for a success: %s', async (field, reply, isSuccess) => {
  const { backend, store, steps, press } = await openPage(field);
  backend.answer(PATH, reply);

  await act(press);

  // Compared as a pair, so running both steps, or neither, fails as well.
  expect([steps.onSuccess.mock.calls.length, steps.onFailure.mock.calls.length]).toEqual(isSuccess ? [1, 0] : [0, 1]);
  expect(Boolean(store.getState().error.message)).toBe(!isSuccess);
  // A settled write leaves no mutation entry behind in the store.
  expect(store.getState().apiService.mutations).toEqual({});
});

it('says of a refusal why, and invites to try again after a lost reply', async () => {
  const { backend, steps, press } = await openPage();
  backend.answer(PATH, { hataKodu: 'E042', hataMesaji: 'Olmaz' });
  await act(press);
  // The second press on the same page gets no reply. As `seenAt` is absent, this unknown ending
  // still reaches `onFailure`, with a message of its own.
  backend.drop(PATH);
  await act(press);

  expect(steps.onFailure.mock.calls).toMatchObject([
    [{ code: 'E042', message: 'Olmaz', isUnknown: false }],
    [{ message: 'İşleminizin sonucu alınamadı. Lütfen tekrar deneyin.', isUnknown: true }],
  ]);
});

it('leads to where the member sees what has become of it, when it must not be sent twice', async () => {
  const seenAt = { label: 'Kayıtlarım', onPress: jest.fn() };
  const { backend, store, steps, press } = await openPage('hataKodu', seenAt);
  // A status of 500 says neither yes nor no, so the outcome is unknown and `leadTo` takes the
  // place of `onFailure`.
  backend.fail(PATH, 500);
  await act(press);

  expect(getShownAlert()).toMatchObject({
    message: expect.stringContaining('Tekrar denemeden önce kontrol edin'),
    buttons: [{ text: 'Kayıtlarım' }],
  });
  expect(steps.onFailure).not.toHaveBeenCalled();
  // The alert carries the message, so `leadTo` clears it from the store.
  expect(store.getState().error.message).toBeNull();
  answerAlert(getShownAlert()?.buttons[0]);
  expect(seenAt.onPress).toHaveBeenCalledTimes(1);
});

it('leads nobody there who closes the alert after a logout', async () => {
  const seenAt = { label: 'Kayıtlarım', onPress: jest.fn() };
  const { backend, store, press } = await openPage('hataKodu', seenAt);
  backend.fail(PATH, 500);
  await act(press);
  // `leadTo` noted the session number when it built the button. The logout changes that number, so
  // the button closes the alert without calling `seenAt.onPress`.
  act(() => void store.dispatch(logout()));

  answerAlert(getShownAlert()?.buttons[0]);
  expect([seenAt.onPress.mock.calls, getShownAlert()]).toEqual([[], undefined]);
});

it('sends nothing without a connection', async () => {
  const { backend, steps, press } = await openPage();
  // Cut only after the page has opened; the connectivity check then returns before `sendMutation`,
  // and no failure step runs.
  setConnected(false);
  await act(press);

  expect(backend.requests(PATH)).toEqual([]);
  expect(getShownAlert()?.title).toBe('Bağlantı Problemi');
  expect(steps.onFailure).not.toHaveBeenCalled();
});

it('holds Back, but nobody for longer than ten seconds, and tells whoever has left then how it ended', async () => {
  const { backend, result, steps, press } = await openPage();
  const toasts: (string | undefined)[] = [];
  const stopListening = onToast(({ type = 'success', text1 }) => toasts.push(type, text1));
  // Fake timers start before the press, so that the ten seconds of the Back hold run on them.
  jest.useFakeTimers();
  const answer = backend.hang(PATH);
  let sending = Promise.resolve();
  // The promise is kept, not awaited: the request hangs until `answer` is called, and waiting here
  // would never end.
  await act(async () => void (sending = press()));
  expect(pressBackButton()).toBe(true);
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  expect(pressBackButton()).toBe(false);

  // Replaces the page while its request is still open, so the reply finds that the member has
  // left.
  act(() => result.current.navigation.dispatch(StackActions.replace('Test')));
  jest.useRealTimers();
  answer();
  await act(() => sending);
  // `finish` passes only `text1`, so 'success' here comes from the listener's default.
  expect(toasts).toEqual(['success', 'İşleminiz Tamamlandı']);
  expect(steps.onSuccess).not.toHaveBeenCalled();
  stopListening();
});

it('drops a press until the request and its step have settled', async () => {
  const { backend, steps, press } = await openPage();
  backend.answer(PATH, { hataKodu: 'E000' });
  // A third press comes from inside the success step, while the first write still runs. Were it
  // queued and not dropped, the step would wait for itself.
  steps.onSuccess.mockImplementationOnce(press);

  await act(() => Promise.all([press(), press()]));

  expect(backend.requests(PATH)).toHaveLength(1);
});

// Replacing removes the page and pushing only covers it; both count as having left. The last
// column is how often `onSuccessAfterLeaving` runs.
it.each([
  ['E000', 'replace', 1],
  ['E000', 'push', 1],
  ['E001', 'replace', 0],
  ['E001', 'push', 0],
] as const)('opens and says nothing for %s after another page came by %s', async (hataKodu, move, timesKept) => {
  const { backend, store, result, steps, press } = await openPage();
  backend.answer(PATH, { hataKodu });

  await act(async () => {
    const sending = press();
    // Dispatched before the reply is awaited, so the other page is there when it arrives.
    result.current.navigation.dispatch(StackActions[move]('Test'));
    await sending;
  });

  expect([steps.onSuccess.mock.calls, steps.onFailure.mock.calls]).toEqual([[], []]);
  expect(steps.onSuccessAfterLeaving).toHaveBeenCalledTimes(timesKept);
  expect(store.getState().error.message).toBeNull();
});

it('is free again when the end of the session has cut its request off', async () => {
  const { backend, store, result, press } = await openPage();
  backend.hang(PATH);
  act(() => void press());
  // Waits until the request is out, so that the logout cuts off a request and not the connectivity
  // check before it.
  await waitFor(() => expect(backend.requests(PATH)).toHaveLength(1));
  expect(result.current.write.isSending).toBe(true);

  await act(async () => void store.dispatch(logout()));

  expect(result.current.write.isSending).toBe(false);
});
