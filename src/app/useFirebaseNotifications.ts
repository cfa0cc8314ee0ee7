/*
 * Asks for the push token, then subscribes to token refreshes, messages and opened notifications,
 * and lastly looks for the notification that launched the application. The effect runs once per
 * mount, while the Effect Events let its long-lived subscriptions reach the caller's latest
 * callbacks.
 */
import { useEffect, useEffectEvent } from 'react';

import { log } from '@/platform/log/log';
import { push } from '@/platform/push/push';
import type { PushHandler, PushMessage } from '@/platform/push/pushTypes';
import { pushService } from '@/services/pushService';

/** Ties the push subscriptions to the life of one component. They begin once the token has been asked for. */
export function useFirebaseNotifications(
  onMessage: PushHandler,
  onNotificationOpened: PushHandler,
  onToken: (token: string) => void,
) {
  const takeMessage = useEffectEvent((message: PushMessage) => onMessage(message));
  const takeOpened = useEffectEvent((message: PushMessage) => onNotificationOpened(message));
  const takeToken = useEffectEvent((token: string) => onToken(token));

  useEffect(() => {
    const subscriptions: (() => void)[] = [];
    let isShown = true;

    async function subscribe() {
      const token = await pushService.getFCMToken();
      // The component may have gone during the token request. Its cleanup has then already run,
      // and a subscription added now would stay for good.
      if (!isShown) return;
      // A missing token does not stop the subscriptions, since a refresh can still deliver one
      // later.
      if (token) takeToken(token);
      subscriptions.push(push.onTokenRefresh(takeToken));
      subscriptions.push(push.onMessageListener(takeMessage));
      push.setBackgroundMessageHandler(takeMessage);
      subscriptions.push(push.onNotificationOpenedApp(takeOpened));
      const launcher = await push.getInitialNotification();
      // A notification that started the application takes the same path as one opened while it was
      // running.
      if (launcher) takeOpened(launcher);
    }

    subscribe().catch(error => log.error('Firebase notifications init error', error));
    return () => {
      isShown = false;
      for (const unsubscribe of subscriptions) unsubscribe();
    };
  }, []);
}
