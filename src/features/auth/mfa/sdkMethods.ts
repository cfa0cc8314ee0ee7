import { SealMFAModule } from '@/platform/sealMfa/SealMFAModule';
import { onSessionEnd } from '@/services/session/sessionCleanUps';

import { activate } from './activate';
import { deleteAllDevices, forgetMe, getDefaultDeviceOwner, updateProfilePhoto } from './deviceOwner';
import { login } from './login';
import { passwordController } from './passwordController';
import { checkPendingSealConfirmations, pushReceivedFromSeal, updateDeviceTokenForSeal } from './pushTransactions';

export { confirmationAcquire } from './authorizeTransaction';
export { initSecureSdk } from './initSecureSdk';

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
