/*
 * Joins the PIN exchanges, the device's binding and the transactions in one object, and adds only
 * the start-up. Initialising comes first, since it hands over the policies that each new PIN is
 * tested against. Result callbacks are registered before every login or activation, because an
 * exchange takes them along as it begins and leaves none for the next. A PIN that was asked for
 * comes back through `onPinAcquired`, which gives its answer before the exchange moves on.
 */
import { config } from '@/config';
import { whileVisible } from '@/platform/sealMfa/whileVisible';

import { expectActivation, prepare } from './askServer';
import * as binding from './binding';
import * as pinExchanges from './pinExchanges';
import type { PinPolicy } from './sealTypes';
import * as transactions from './transactions';

export { PasswordPolicy } from './pinPolicy';

let isStarted = false;

/** This layer needs no signed configuration, and writes no log whatever `debugMode` says. */
async function initialize(
  _signedConfig: { android: string; ios: string },
  options: { debugMode: boolean; passwordPolicies: PinPolicy[] },
): Promise<{ success: boolean; errorMessage?: string }> {
  // Leaves before anything has changed, so `isAvailable` stays false after a first call that fails
  // here.
  if (!config.MFA_URL) return { success: false, errorMessage: 'MFA_URL is not set.' };
  pinExchanges.setPinPolicies(options.passwordPolicies);
  // A repeated call replaces the policies but must not hand over the transaction look-up a second
  // time.
  if (!isStarted) whileVisible(transactions.lookForTransaction);
  isStarted = true;
  return { success: true };
}

/** Everything the application asks of the multi-factor layer. A vendor's library would take this file's place. */
export const SealMFAModule = {
  isAvailable: async () => isStarted,
  initialize,
  prepare,

  login: pinExchanges.login,
  expectActivation,
  activate: pinExchanges.activate,
  onPinAcquired: pinExchanges.onPinAcquired,
  endExchange: pinExchanges.endExchange,
  registerPinExpireCallback: pinExchanges.registerPinExpireCallback,
  registerLoginResultCallback: pinExchanges.registerLoginResultCallback,
  registerActivateResultCallback: pinExchanges.registerActivateResultCallback,

  getDefaultDeviceOwner: binding.getDefaultDeviceOwner,
  deviceOwnerGetString: binding.deviceOwnerGetString,
  deviceOwnerPutString: binding.deviceOwnerPutString,
  sanityCheck: binding.sanityCheck,
  updatePushToken: binding.updatePushToken,

  canHandlePushData: transactions.canHandlePushData,
  handlePushData: transactions.handlePushData,
  getPendingTransactions: transactions.getPendingTransactions,
  authorizeTransaction: transactions.authorizeTransaction,
  onConfirmationAcquired: transactions.onConfirmationAcquired,
  registerAuthorizeTransactionConfirmationCallback: transactions.registerAuthorizeTransactionConfirmationCallback,
  registerAuthorizeTransactionResultCallback: transactions.registerAuthorizeTransactionResultCallback,
};
