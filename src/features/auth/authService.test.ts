import { waitFor } from '@testing-library/react-native';

import { getShownAlert } from '@/platform/alert/alert';
import { Endpoints } from '@/services/endpoints';
import { STORAGE_KEYS, storageService } from '@/services/storageService';
import { logout, setToken } from '@/store/authSection';
import { connectBackend } from '@test/connectBackend';
import { createTestStore } from '@test/createTestStore';
import { settled } from '@test/settled';

import { authService } from './authService';
import type { RegisterRequest } from './authTypes';

const { login, register, sendOtp } = authService.endpoints;

it('sends a login without the token of an earlier session', async () => {
  const backend = await connectBackend();
  const store = createTestStore({ actions: [setToken('earlier')] });
  await store.dispatch(login.initiate({ tckn: '', password: '' }));
  expect(backend.requests(Endpoints.Auth.Login)[0]?.headers.authorization).toBeUndefined();
  expect(store.getState().auth.token).toBe('');
});

it.each([
  [{ hataKodu: 'E000', otpGecerlilikSuresi: 120 }, 120],
  [{ hataKodu: 'E000' }, undefined],
  [{ hataKodu: 'E746', otpGecerlilikSuresi: 120 }, undefined],
])('after the SMS reply %j, the stored deadline is %p seconds away', async (reply, seconds) => {
  const backend = await connectBackend();
  backend.answer(Endpoints.Auth.SendOtp, reply);
  await createTestStore().dispatch(sendOtp.initiate({}));
  const stored = storageService.getStringItem(STORAGE_KEYS.OTP_DIES_AT);
  expect(stored && Math.round((Number(stored) - Date.now()) / 10_000) * 10).toBe(seconds);
  expect(getShownAlert()).toBeFalsy();
});

it('shows the next person no alert for a request that the end of a session has cut off', async () => {
  const backend = await connectBackend();
  backend.hang(Endpoints.Auth.Register);
  const store = createTestStore();
  void store.dispatch(register.initiate({} as RegisterRequest));
  await waitFor(() => expect(store.getState().auth.isLoading).toBe(true));

  store.dispatch(logout());
  await settled(store);
  expect(getShownAlert()).toBeUndefined();
});
