import { useEffect } from 'react';

import { log } from '@/platform/log/log';
import { push } from '@/platform/push/push';
import { selectIsBackInFront } from '@/store/appConfigsSection';
import { useAppSelector, useAppStore } from '@/store/hooks';

import { callSdkMethod } from './callSdkMethod';

/** Only Android hands the application its messages in the background; elsewhere it looks for one when it returns. */
export function usePendingConfirmationCheck() {
  const store = useAppStore();
  const isBackInFront = useAppSelector(selectIsBackInFront);
  const ownerId = useAppSelector(state => state.secureSdk.deviceOwner.ownerId);

  useEffect(() => {
    if (!isBackInFront || !ownerId || push.hasChannels) return;
    callSdkMethod(store, 'checkPendingSealConfirmations', {}).catch(failure =>
      log.error('The waiting transactions could not be looked for:', failure),
    );
  }, [isBackInFront, ownerId, store]);
}
