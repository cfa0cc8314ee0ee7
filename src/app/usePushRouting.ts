/*
 * Decides where push traffic goes, with `useFirebaseNotifications` as its source. Received
 * messages are sorted in `onMessage`, whereas opened notifications go to the SDK without that
 * question. A token goes to both the store and the engagement service.
 */
import { useSecureSdkMethods } from '@/features/auth/mfa/useSecureSdkMethods';
import { engagement } from '@/platform/engagement/engagement';
import type { PushMessage } from '@/platform/push/pushTypes';
import { setPushToken } from '@/store/firebaseSection';
import { useAppDispatch } from '@/store/hooks';

import { useFirebaseNotifications } from './useFirebaseNotifications';

/** A received message is the engagement service's when it says so. All else goes to the multi-factor layer. */
export function usePushRouting() {
  const dispatch = useAppDispatch();
  const { callSdkMethod } = useSecureSdkMethods();

  // Hands on just the message's data, and does not wait for the SDK's answer.
  function toMultiFactor({ data }: PushMessage) {
    void callSdkMethod('pushReceivedFromSeal', { pushMessage: data });
  }

  function onMessage(message: PushMessage) {
    if (engagement.isOwnMessage(message.data)) engagement.onPushReceived(message.from ?? '', message.data);
    else toMultiFactor(message);
  }

  function onToken(token: string) {
    dispatch(setPushToken(token));
    engagement.onNewToken(token);
  }

  useFirebaseNotifications(onMessage, toMultiFactor, onToken);
}
