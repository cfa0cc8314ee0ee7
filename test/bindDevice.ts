import { waitFor } from '@testing-library/react-native';

import { callSdkMethod } from '@/features/auth/mfa/callSdkMethod';
import { initializeSecureSdk } from '@/features/auth/mfa/useSecureSdk';
import { setSdkData } from '@/features/auth/secureSdkSection';
import type { Backend } from '@backend/startBackend';

import { createTestStore, logIn } from './createTestStore';

/** A start of the application with the multi-factor layer on: a new store, and whatever the device has kept. */
export async function startWithSdk() {
  const store = createTestStore({ actions: [setSdkData({ sdkEnabled: true })] });
  await initializeSecureSdk(store);
  return store;
}

/** Binds the test's device to the member, as a login's one-time password does. */
export async function bindDevice(backend: Backend, member = backend.world.members[0]!) {
  const store = await startWithSdk();
  logIn(store, backend, member);
  const doAfterSdkMethod = jest.fn();
  await callSdkMethod(store, 'activate', { transactionType: 'LOGIN', doAfterSdkMethod });
  await waitFor(() => expect(doAfterSdkMethod).toHaveBeenCalled());
  return store;
}
