import { activate } from './activate';
import { deleteAllDevices, forgetMe, getDefaultDeviceOwner, updateProfilePhoto } from './deviceOwner';
import { login } from './login';
import { passwordController } from './passwordController';
import { checkPendingSealConfirmations, pushReceivedFromSeal, updateDeviceTokenForSeal } from './pushTransactions';

export { confirmationAcquire } from './authorizeTransaction';
export { initSecureSdk } from './initSecureSdk';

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
