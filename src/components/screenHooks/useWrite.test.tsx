import { StackActions, useNavigation } from '@react-navigation/native';
import { act, waitFor } from '@testing-library/react-native';

import { GENERIC_ERROR_TEXT } from '@/services/api/apiError';
import { apiService } from '@/services/api/apiService';
import type { ApiResponseEnvelope, SuccessField } from '@/services/api/envelope';
import { post } from '@/services/api/operations';
import { Endpoints } from '@/services/endpoints';
import { logout } from '@/store/authSection';
import { setError } from '@/store/errorSection';
import { connectBackend } from '@test/connectBackend';
import { renderController } from '@test/renderScreen';

import { useWrite } from './useWrite';

const PATH = Endpoints.Auth.ApproveUserAgreement;

const { endpoints } = apiService.injectEndpoints({
  endpoints: build => ({ writeAnything: build.mutation<ApiResponseEnvelope, object>({ query: post(PATH) }) }),
});

async function openPage(field?: SuccessField) {
  const backend = await connectBackend();
  const { result, store } = renderController(
    () => ({ write: useWrite(endpoints.writeAnything, field), navigation: useNavigation() }),
    { loggedIn: { backend }, actions: [setError('Önceki hata')] },
  );
  const steps = { onSuccess: jest.fn(), onFailure: jest.fn(), onSuccessAfterLeaving: jest.fn() };
  const press = () => result.current.write.send({ password: 'secret' }, steps);
  return { backend, store, result, steps, press };
}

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

  expect([steps.onSuccess.mock.calls.length, steps.onFailure.mock.calls.length]).toEqual(isSuccess ? [1, 0] : [0, 1]);
  expect(Boolean(store.getState().error.message)).toBe(!isSuccess);
  expect(JSON.stringify(store.getState())).not.toContain('secret');
});

it('has a message for a refusal and for a lost connection, and can be pressed again', async () => {
  const { backend, steps, press } = await openPage();
  backend.answer(PATH, { hataKodu: 'E042', hataMesaji: 'Olmaz' });
  await act(press);
  backend.drop(PATH);
  await act(press);

  expect(steps.onFailure.mock.calls).toMatchObject([
    [{ code: 'E042', message: 'Olmaz' }],
    [{ message: GENERIC_ERROR_TEXT }],
  ]);
});

it('drops a press until the request and its step have settled', async () => {
  const { backend, steps, press } = await openPage();
  backend.answer(PATH, { hataKodu: 'E000' });
  steps.onSuccess.mockImplementationOnce(press);

  await act(() => Promise.all([press(), press()]));

  expect(backend.requests(PATH)).toHaveLength(1);
});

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
  await waitFor(() => expect(backend.requests(PATH)).toHaveLength(1));
  expect(result.current.write.isSending).toBe(true);

  await act(async () => void store.dispatch(logout()));

  expect(result.current.write.isSending).toBe(false);
});
