/*
 * Runs a named operation of the layer, its fallback, or neither. A call first needs a connection,
 * then the server's switch; only after both is the layer's code loaded, started if needed and
 * searched for the operation. The ending is recorded as the monitoring action closes, and a failed
 * operation still rejects for the caller.
 */
import { log } from '@/platform/log/log';
import { getFlatMap, lookUpEntry } from '@/services/content/flatMap';
import { messageOf } from '@/services/messageOf';
import { recordAction, startAction } from '@/services/monitoringActions';
import { networkService } from '@/services/networkService';
import { contentLanguage } from '@/services/translations/i18n';
import type { AppStore } from '@/store/store';

import { loadSdk } from './loadSdk';
import type { SDK_METHODS } from './sdkMethods';

export type SdkMethodName = keyof typeof SDK_METHODS;
type ParamsOf<Name extends SdkMethodName> =
  Method<Name> extends (store: AppStore, params: infer Params) => unknown ? Params : never;
type ResultOf<Name extends SdkMethodName> = Awaited<ReturnType<Method<Name>>>;
type Method<Name extends SdkMethodName> = (typeof SDK_METHODS)[Name];
/**
 * Ties name, parameters and result together, so that an operation picked by a generic name can be
 * called with that name's own parameters.
 */
type Operations = { [Name in SdkMethodName]: (store: AppStore, params: ParamsOf<Name>) => Promise<ResultOf<Name>> };

export type SdkMethodParams<Name extends SdkMethodName> = ParamsOf<Name> & {
  /** The plain alternative, run instead of the operation while the server has the layer switched off. */
  rollbackMethod?: () => unknown;
};

async function findOperation<Name extends SdkMethodName>(name: Name) {
  const sdk = await loadSdk();
  // Awaited before the lookup, so no operation runs ahead of the start.
  await sdk.startIfNeeded();
  const operations: Operations = sdk.SDK_METHODS;
  // Own properties only, since a name such as 'toString' would otherwise find an inherited
  // function.
  return Object.hasOwn(operations, name) ? operations[name] : undefined;
}

function showOfflineAlert() {
  const { value, desc } = lookUpEntry(getFlatMap(), contentLanguage(), 'common.network.error');
  networkService.showNetworkErrorAlert(true, { title: value, desc });
}

/**
 * The one door to the multi-factor layer. When it returns, an exchange may only have begun: the outcome comes
 * through the operation's `doAfterSdkMethod` or the store.
 */
export async function callSdkMethod<Name extends SdkMethodName>(
  store: AppStore,
  name: Name,
  params: SdkMethodParams<Name>,
): Promise<ResultOf<Name> | undefined> {
  const action = startAction(`SDK_METHOD_${name}`);
  const startedAt = Date.now();
  // Read before the first await, so a switch that changes during the connectivity check does not
  // affect this call.
  const { sdkEnabled } = store.getState().secureSdk;
  const finish = (ending: string) => {
    recordAction(`SDK_METHOD_${name}_${ending}`);
    action.leave();
  };

  if (!(await networkService.checkConnectivity())) {
    finish('NO_NETWORK');
    showOfflineAlert();
    return undefined;
  }
  if (!sdkEnabled) {
    finish('FALLBACK');
    // Awaited, but its result is dropped. It runs outside the try below, so its failure reaches
    // the caller without an ERR record.
    await params.rollbackMethod?.();
    return undefined;
  }

  try {
    const operation = await findOperation(name);
    if (!operation) {
      finish('UNDEFINED');
      log.error(`Tanımsız method: ${name}`);
      return undefined;
    }
    const result = await operation(store, params);
    finish(`COMPLETE -> ${Date.now() - startedAt}ms`);
    return result;
  } catch (failure) {
    finish(`ERR -> ${messageOf(failure)}`);
    throw failure;
  }
}
