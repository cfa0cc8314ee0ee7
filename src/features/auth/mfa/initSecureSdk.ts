/*
 * Brings up the native layer with the signed configurations for both platforms and the rules for a
 * password. A layer that already reports itself available is left as it is. A failure inside the
 * start does not reject: an unsuccessful start gives false, and an exception is recorded instead
 * of giving true.
 */
import { config } from '@/config';
import { PasswordPolicy, SealMFAModule } from '@/platform/sealMfa/SealMFAModule';
import { messageOf } from '@/services/messageOf';
import { recordAction, timeAction } from '@/services/monitoringActions';

async function ensureStarted() {
  if (await timeAction('SEAL_SDK_CHECK_AVAILABLE', SealMFAModule.isAvailable)) {
    recordAction('SEAL_SDK_ALREADY_AVAILABLE');
    return true;
  }
  const { success, errorMessage } = await timeAction('SEAL_SDK_CONFIGURE_AND_INIT', () =>
    SealMFAModule.initialize(
      { android: config.ANDROID_SIGNED_CONFIG, ios: config.IOS_SIGNED_CONFIG },
      { debugMode: true, passwordPolicies: [PasswordPolicy.exactLength(6), PasswordPolicy.noConsecutive(3)] },
    ),
  );
  // Recorded whenever it is present; success alone decides what the caller is told.
  if (errorMessage) recordAction(`SEAL_SDK_INIT_ERR -> ${errorMessage}`);
  recordAction(`SEAL_SDK_INIT_RESULT -> ${success}`);
  return success;
}

/** True when the layer is ready. It is started once, however often this is called. */
export const initSecureSdk = (): Promise<boolean | void> =>
  timeAction('SEAL_SDK_INIT', () =>
    ensureStarted().catch(failure => recordAction(`SEAL_SDK_INIT_EXCEPTION -> ${messageOf(failure)}`)),
  );
