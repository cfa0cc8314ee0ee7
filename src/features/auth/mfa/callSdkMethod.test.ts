/*
 * Checks the gate in front of the layer's operations and the hook that raises device-integrity
 * alerts. The first test sends one call through the connectivity check and the server's switch and
 * counts what ran; the second calls the alert listener by hand.
 */
import { act } from '@testing-library/react-native';

import { answerAlert, getShownAlert } from '@/platform/alert/alert';
import { OctopusModule } from '@/platform/deviceIntegrity/OctopusModule';
import { connectBackend } from '@test/connectBackend';
import { createTestStore } from '@test/createTestStore';
import { setConnected } from '@test/platform/connectivity/connectivity';
import { renderController } from '@test/renderScreen';

import { setSdkData } from '../secureSdkSection';
import { callSdkMethod } from './callSdkMethod';
import { useSecureSdk } from './useSecureSdk';

// Being offline outranks the switch: both offline rows expect no fallback and no request, only the
// alert.
it.each([
  { isOnline: false, sdkEnabled: true, fallbacks: 0, requests: 0 },
  { isOnline: false, sdkEnabled: false, fallbacks: 0, requests: 0 },
  { isOnline: true, sdkEnabled: false, fallbacks: 1, requests: 0 },
  { isOnline: true, sdkEnabled: true, fallbacks: 0, requests: 1 },
])('runs the operation, its fallback or neither: %j', async ({ isOnline, sdkEnabled, fallbacks, requests }) => {
  const backend = await connectBackend();
  const store = createTestStore({ actions: [setSdkData({ sdkEnabled })] });
  const rollbackMethod = jest.fn(async () => 'never passed on');
  setConnected(isOnline);

  const call = callSdkMethod(store, 'deleteAllDevices', { uyeId: 1, rollbackMethod });
  // Flipped while the call is still waiting. The call must go by the value it read at its start,
  // so the online row with false still runs its fallback.
  store.dispatch(setSdkData({ sdkEnabled: !sdkEnabled }));

  // Only the operation's reply may come back; the fallback's text must be dropped.
  expect((await call) !== undefined).toBe(requests > 0);
  expect(rollbackMethod).toHaveBeenCalledTimes(fallbacks);
  expect(backend.requests()).toHaveLength(requests);
  expect(getShownAlert() !== undefined).toBe(!isOnline);
});

it('shows a device-integrity alert once, and covers the application when it must stop', async () => {
  const listen = jest.spyOn(OctopusModule, 'setAlertListener');
  const setIsAppInBackground = jest.fn();
  const { result, store } = renderController(() => useSecureSdk({ setIsAppInBackground }), {
    actions: [setSdkData({ sdkEnabled: true })],
  });
  await act(() => result.current.initializeSecureSdk());

  const alert = { title: 'Uyarı', message: 'Cihaz güvenli değil.', buttonText: 'Kapat', buttonAction: 'force_stop' };
  act(() => listen.mock.lastCall![0](alert));
  expect(result.current.secureDeviceAlertPayload).toBe(alert);
  // Handled twice but answered once: the repeat must leave no second alert behind.
  result.current.handleSecureAlert();
  result.current.handleSecureAlert();
  answerAlert(getShownAlert()!.buttons[0]);

  expect(getShownAlert()).toBeUndefined();
  expect(store.getState().secureSdk.buttonAction).toBe('force_stop');
  expect(setIsAppInBackground).toHaveBeenCalledWith(true);
});
