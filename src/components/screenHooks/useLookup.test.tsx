/*
 * Sends a mutation made for these tests through `useLookup` and lets the backend lose, deny, empty
 * or hold back its reply. What counts is which of the caller's steps run and what the error
 * section says afterwards. The backend has to be told how to behave before `send`, or before the
 * held reply is let go.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Fragment } from 'react';
import { Text } from 'react-native';

import { getShownAlert } from '@/platform/alert/alert';
import { apiService } from '@/services/api/apiService';
import type { ApiResponseEnvelope } from '@/services/api/envelope';
import { post } from '@/services/api/operations';
import { Endpoints } from '@/services/endpoints';
import type { Backend } from '@backend/startBackend';
import { connectBackend } from '@test/connectBackend';
import { setConnected } from '@test/platform/connectivity/connectivity';
import { renderController, renderScreen } from '@test/renderScreen';
import { settle } from '@test/settled';

import { useLookup } from './useLookup';

const PATH = Endpoints.Auth.ApproveUserAgreement;

const { endpoints } = apiService.injectEndpoints({
  endpoints: build => ({ askAnything: build.mutation<ApiResponseEnvelope, object>({ query: post(PATH) }) }),
});

// None of the three gives a reply that `verdictOf` accepts, and the connection is up, so `ask`
// goes past both early returns to `explain`.
it.each<[string, (backend: Backend) => void]>([
  ['a lost reply', backend => backend.drop(PATH)],
  ['a denial', backend => backend.fail(PATH, 420)],
  ['an empty body', backend => backend.answer(PATH, undefined)],
])('leaves no press without a word after %s, though its page takes no step of its own', async (_, goWrong) => {
  const backend = await connectBackend();
  const { result, store } = renderController(() => useLookup(endpoints.askAnything), { loggedIn: { backend } });
  goWrong(backend);
  const onSuccess = jest.fn();

  // No `onFailure` is given on purpose: `explain` has to run before that optional call, or its
  // message would be lost together with the step.
  await act(() => result.current.send({}, { onSuccess }));

  expect(onSuccess).not.toHaveBeenCalled();
  expect(store.getState().error.message).toMatch(/hata/);
});

it('says only once that the connection is missing', async () => {
  const backend = await connectBackend();
  const { result, store } = renderController(() => useLookup(endpoints.askAnything), { loggedIn: { backend } });
  backend.drop(PATH);
  // Both are needed: the dropped path makes the request fail, and the missing connection sends
  // `ask` to `onNotSent` before it reaches `explain`. The error section therefore stays null, as
  // `clearError` left it, and the alert is the one message.
  setConnected(false);
  const steps = { onSuccess: jest.fn(), onFailure: jest.fn(), onNotSent: jest.fn() };

  await act(() => result.current.send({}, steps));

  expect(getShownAlert()?.title).toBe('Bağlantı Problemi');
  expect(store.getState().error.message).toBeNull();
  expect(steps.onFailure).not.toHaveBeenCalled();
  expect(steps.onNotSent).toHaveBeenCalledTimes(1);
});

it('takes no reply for a step that has given way to another of the same page', async () => {
  const backend = await connectBackend();
  const answer = backend.hang(PATH);
  const onSuccess = jest.fn();
  function Step() {
    const { send } = useLookup(endpoints.askAnything);
    return <Text onPress={() => send({}, { onSuccess })}>Sor</Text>;
  }
  const { rerender, store } = renderScreen(<Step />, { loggedIn: { backend } });
  fireEvent.press(screen.getByText('Sor'));
  // The request must be under way before the step goes, or there would be no late reply to ignore.
  await waitFor(() => expect(backend.requests(PATH)).toHaveLength(1));

  // Takes away the step alone. Its cleanup runs `cancel`, which empties `running.current`, so
  // `ask` finds another call than its own and returns.
  rerender(<Fragment />);
  answer();
  // Without this wait the check below could pass merely because the reply had not been handled
  // yet.
  await settle(store);
  expect(onSuccess).not.toHaveBeenCalled();
});
