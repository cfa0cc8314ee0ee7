import { useSyncExternalStore } from 'react';

import { showAlert } from '@/platform/alert/alert';
import { OctopusModule, type IntegrityAlert } from '@/platform/deviceIntegrity/OctopusModule';
import { log } from '@/platform/log/log';
import { mayBeBound } from '@/platform/sealMfa/mayBeBound';
import { messageOf } from '@/services/messageOf';
import { recordAction, timeAction } from '@/services/monitoringActions';
import { networkService } from '@/services/networkService';
import { useAppStore } from '@/store/hooks';
import type { AppStore } from '@/store/store';

import { deleteOwnerData, setSdkData } from '../secureSdkSection';
import { callSdkMethod } from './callSdkMethod';
import { loadSdk } from './loadSdk';

// Held outside the hook: the login screen may start the layer, yet it is the application root that shows the alerts.
let lastAlert: IntegrityAlert | null = null;
let shownAlert: IntegrityAlert | null = null;
const watchers = new Set<() => void>();

const getLastAlert = () => lastAlert;

function watchAlerts(watcher: () => void) {
  watchers.add(watcher);
  return () => void watchers.delete(watcher);
}

function listenToIntegrityModule() {
  OctopusModule.setAlertListener(alert => {
    lastAlert = alert;
    for (const watcher of watchers) watcher();
  });
  OctopusModule.setErrorListener(error => log.error('The device could not be checked:', error));
}

/** With no owner to look for, the first screen does not wait for the layer: its first operation starts it. */
function startWithoutLayer(store: AppStore) {
  listenToIntegrityModule();
  store.dispatch(deleteOwnerData());
  recordAction('SDK_INIT_COMPLETE');
}

async function start(store: AppStore) {
  const isEnabled = () => store.getState().secureSdk.sdkEnabled;
  if (!isEnabled()) return recordAction('SDK_INIT_DISABLED');
  const isOnline = await timeAction('SDK_INIT_NETWORK_CHECK', () => networkService.checkConnectivity());
  if (!isOnline) return recordAction('SDK_INIT_NO_NETWORK');
  if (!isEnabled()) return;

  if (!(await mayBeBound())) return startWithoutLayer(store);

  const isReady = await (await loadSdk()).initSecureSdk();
  recordAction('SDK_INIT_CORE_INIT');
  if (!isReady) return recordAction('SDK_INIT_CORE_FAIL');

  await timeAction('SDK_INIT_LISTENERS_SETUP', listenToIntegrityModule);
  await timeAction('SDK_INIT_GET_DEVICE_OWNER', () => callSdkMethod(store, 'getDefaultDeviceOwner', {}));
  recordAction('SDK_INIT_COMPLETE');
}

/** Never fails: the application starts without the layer when it has to. */
export const initializeSecureSdk = (store: AppStore) =>
  timeAction('SDK_INIT_START', () =>
    start(store).catch(failure => recordAction(`SDK_INIT_ERR -> ${messageOf(failure)}`)),
  );

function showPendingAlert(store: AppStore, setIsCovered?: (isCovered: boolean) => void) {
  if (!store.getState().secureSdk.sdkEnabled || !lastAlert || lastAlert === shownAlert) return;
  shownAlert = lastAlert;
  const { title, message, buttonText, buttonAction } = lastAlert;
  const onPress = () => {
    store.dispatch(setSdkData({ buttonAction }));
    setIsCovered?.(buttonAction === 'force_stop');
  };
  showAlert({ title, message, buttons: [{ text: buttonText, onPress }] });
}

export function useSecureSdk({ setIsAppInBackground }: { setIsAppInBackground?: (isCovered: boolean) => void } = {}) {
  const store = useAppStore();
  return {
    secureDeviceAlertPayload: useSyncExternalStore(watchAlerts, getLastAlert),
    initializeSecureSdk: () => initializeSecureSdk(store),
    handleSecureAlert: () => showPendingAlert(store, setIsAppInBackground),
  };
}
