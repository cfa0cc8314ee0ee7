import { act } from '@testing-library/react-native';

import { apiService } from '@/services/api/apiService';
import type { ApiResponseEnvelope } from '@/services/api/envelope';
import { post } from '@/services/api/operations';
import { Endpoints } from '@/services/endpoints';
import type { Backend } from '@backend/startBackend';
import { connectBackend } from '@test/connectBackend';
import { renderController } from '@test/renderScreen';

import { useLookup } from './useLookup';

const PATH = Endpoints.Auth.ApproveUserAgreement;

const { endpoints } = apiService.injectEndpoints({
  endpoints: build => ({ askAnything: build.mutation<ApiResponseEnvelope, object>({ query: post(PATH) }) }),
});

it.each<[string, (backend: Backend) => void]>([
  ['a lost reply', backend => backend.drop(PATH)],
  ['a denial', backend => backend.fail(PATH, 420)],
  ['an empty body', backend => backend.answer(PATH, undefined)],
])('leaves no press without a word after %s, though its page takes no step of its own', async (_, goWrong) => {
  const backend = await connectBackend();
  const { result, store } = renderController(() => useLookup(endpoints.askAnything), { loggedIn: { backend } });
  goWrong(backend);
  const onSuccess = jest.fn();

  await act(() => result.current.send({}, { onSuccess }));

  expect(onSuccess).not.toHaveBeenCalled();
  expect(store.getState().error.message).toMatch(/hata/);
});
