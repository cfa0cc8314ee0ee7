/*
 * Runs the auth endpoints against a test backend and a real test store, checking their side
 * effects rather than their replies. Covered are the token cleared before a login, the stored OTP
 * deadline, and the alert that a failed SMS request raises, unless a logout has ended the session.
 */
import { waitFor } from '@testing-library/react-native';

import { answerAlert, getShownAlert } from '@/platform/alert/alert';
import { Endpoints } from '@/services/endpoints';
import { STORAGE_KEYS, storageService } from '@/services/storageService';
import { logout, setToken } from '@/store/authSection';
import { connectBackend } from '@test/connectBackend';
import { createTestStore } from '@test/createTestStore';
import { settled } from '@test/settled';

import { authService } from './authService';

const { login, sendOtp } = authService.endpoints;

it('sends a login without the token of an earlier session', async () => {
  const backend = await connectBackend();
  const store = createTestStore({ actions: [setToken('earlier')] });
  await store.dispatch(login.initiate({ tckn: '', password: '' }));
  expect(backend.requests(Endpoints.Auth.Login)[0]?.headers.authorization).toBeUndefined();
  expect(store.getState().auth.token).toBe('');
});

// Only the first row stores a deadline. The second succeeds without a validity, and the third
// names one but is refused.
it.each([
  [{ hataKodu: 'E000', otpGecerlilikSuresi: 120 }, 120],
  [{ hataKodu: 'E000' }, undefined],
  [{ hataKodu: 'E746', otpGecerlilikSuresi: 120 }, undefined],
])('after the SMS reply %j, the stored deadline is %p seconds away', async (reply, seconds) => {
  const backend = await connectBackend();
  backend.answer(Endpoints.Auth.SendOtp, reply);
  await createTestStore().dispatch(sendOtp.initiate({}));
  const stored = storageService.getStringItem(STORAGE_KEYS.OTP_DIES_AT);
  // Rounds to ten seconds to absorb the running time of the test: 119.8 seconds left gives 11.98,
  // then 12, then 120. With nothing stored, the expression stays undefined.
  expect(stored && Math.round((Number(stored) - Date.now()) / 10_000) * 10).toBe(seconds);
  // A refusal is a reply and not a failure, so even the third row raises no alert.
  expect(getShownAlert()).toBeFalsy();
});

it('alerts when the SMS request fails', async () => {
  const backend = await connectBackend();
  backend.fail(Endpoints.Auth.SendOtp);
  await createTestStore().dispatch(sendOtp.initiate({}));
  const alert = getShownAlert();
  expect(alert).toMatchObject({ title: 'Hata', message: 'Beklenmedik bir hata oluştu.' });
  answerAlert();
});

it('shows the next person no alert for a request that the end of a session has cut off', async () => {
  const backend = await connectBackend();
  backend.hang(Endpoints.Auth.SendOtp);
  const store = createTestStore();
  void store.dispatch(sendOtp.initiate({}));
  // Waits until the request is under way, since a logout before that would cut nothing off.
  await waitFor(() => expect(store.getState().auth.isLoading).toBe(true));

  store.dispatch(logout());
  await settled(store);
  expect(getShownAlert()).toBeUndefined();
});
