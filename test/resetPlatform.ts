import { answerAlert, getShownAlert } from '@/platform/alert/alert';
import { monitoring } from '@/platform/monitoring/monitoring';
import { networkService } from '@/services/networkService';

import { resetAppState } from './platform/appState/appState';
import { setCameraAccess } from './platform/camera/camera';
import { setConnected } from './platform/connectivity/connectivity';
import { vault } from './platform/sealMfa/vault';
import { resumeClock } from './platform/steadyClock/steadyClock';
import { emptyStores } from './platform/storage/storage';

/** A phone on which the application has never run: online, in the foreground, nothing stored, its member in no hurry. */
export function resetPlatform() {
  emptyStores();
  void vault.clear();
  setConnected(true);
  resetAppState();
  setCameraAccess('granted');
  resumeClock();
  monitoring.takeBeacon();
  while (getShownAlert()) answerAlert();
  networkService.resetAlertState();
}
