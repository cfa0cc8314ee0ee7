import { SealMFAModule } from '@/platform/sealMfa/SealMFAModule';
import { onSessionEnd } from '@/services/session/sessionCleanUps';

import { activate } from './activate';
import { deleteAllDevices, forgetMe, getDefaultDeviceOwner, updateProfilePhoto } from './deviceOwner';
import { initSecureSdk } from './initSecureSdk';
import { login } from './login';
import { passwordController } from './passwordController';
import { checkPendingSealConfirmations, pushReceivedFromSeal, updateDeviceTokenForSeal } from './pushTransactions';

export { confirmationAcquire } from './authorizeTransaction';
export { initSecureSdk };

export const startIfNeeded = async () => (await SealMFAModule.isAvailable()) || initSecureSdk();

export const prepareSdk = () => SealMFAModule.prepare();

// A renewal that was left unfinished still holds the old password.
onSessionEnd(SealMFAModule.endExchange);

/** The operations that `callSdkMethod` knows. Each takes the store and its own parameters. */
export const SDK_METHODS = {
  activate,
  getDefaultDeviceOwner,
  deleteAllDevices,
  login,
  passwordController,
  updateProfilePhoto,
  forgetMe,
  updateDeviceTokenForSeal,
  pushReceivedFromSeal,
  checkPendingSealConfirmations,
};
