/*
 * Connects the application to the phone's push service through expo-notifications. In the
 * foreground a message comes through the received listener, or through `deliverMessage` where the
 * system tells only the task; otherwise the task gives it to the one background handler. Taps come
 * through the response listener or, when one launched the application, through
 * `getInitialNotification`. `messageOf` brings what the listeners and taps report into the form of
 * a `PushMessage` and leaves out local notifications.
 */
import * as Notifications from 'expo-notifications';
import { defineTask } from 'expo-task-manager';
import { AppState, PermissionsAndroid, Platform } from 'react-native';

import type { Push, PushHandler, PushMessage } from './pushTypes';

/**
 * The task is defined and registered under this same name; with two different names the system's
 * call would find no task.
 */
const BACKGROUND_TASK = 'background-push';

/**
 * Only `deliverMessage` reads this set. The system's own notifications reach the same handlers
 * through their subscriptions.
 */
const foregroundHandlers = new Set<PushHandler>();
/**
 * Held in memory alone, so each new process has to set it again. A background message that comes
 * before that finds no handler and is dropped.
 */
let backgroundHandler: PushHandler | undefined;

// The system may start the process for this task alone, so it is defined as soon as the file loads.
defineTask<Notifications.NotificationTaskPayload>(BACKGROUND_TASK, async ({ data: payload }) => {
  // The task also runs for taps and in the foreground, where the listeners below are told: on iOS, of alerts only.
  if (!payload || 'actionIdentifier' in payload) return;
  const message = { data: payload.data as PushMessage['data'] };
  // Waited for, because such a process is ended soon after its task.
  if (AppState.currentState !== 'active') await backgroundHandler?.(message);
  else if (Platform.OS === 'ios' && !payload.notification) push.deliverMessage(message);
});

/** Nothing for a notification that the application showed by itself. */
function messageOf({ request: { trigger } }: Notifications.Notification): PushMessage | null {
  // Notifications from `showNotification` stop here, so showing one for a message does not report
  // that message a second time.
  if (!trigger || !('type' in trigger) || trigger.type !== 'push') return null;
  const { remoteMessage, payload } = trigger;
  // Android carries the whole remote message, with its sender; iOS gives only a payload. A `from`
  // of null becomes undefined, as `PushMessage` expects.
  if (remoteMessage) return { data: remoteMessage.data, from: remoteMessage.from ?? undefined };
  return { data: payload as PushMessage['data'] };
}

function deliver(notification: Notifications.Notification, handler: PushHandler) {
  const message = messageOf(notification);
  if (message) handler(message);
}

const unsubscriberOf = (subscription: { remove(): void }) => () => subscription.remove();

export const push: Push = {
  needsRuntimePermission: Platform.OS === 'android' && Platform.Version >= 33,
  hasChannels: Platform.OS === 'android',
  async requestPermission() {
    const { granted, ios } = await Notifications.requestPermissionsAsync();
    // With provisional leave iOS delivers notifications quietly without having asked the member,
    // which is enough to count as permission.
    return granted || ios?.status === Notifications.IosAuthorizationStatus.PROVISIONAL;
  },
  async requestRuntimePermission(rationale) {
    if (Platform.OS !== 'android') return false;
    return (await PermissionsAndroid.request('android.permission.POST_NOTIFICATIONS', rationale)) === 'granted';
  },
  getToken: async () => (await Notifications.getDevicePushTokenAsync()).data,
  deleteToken: () => Notifications.unregisterForNotificationsAsync(),
  onTokenRefresh: handler => unsubscriberOf(Notifications.addPushTokenListener(token => handler(token.data))),
  onMessageListener(handler) {
    // Entered in both places, because a message handed to `deliverMessage` raises no event of the
    // library. The returned step must therefore undo both, or a removed handler would still be
    // called.
    foregroundHandlers.add(handler);
    const subscription = Notifications.addNotificationReceivedListener(it => deliver(it, handler));
    return () => {
      foregroundHandlers.delete(handler);
      subscription.remove();
    };
  },
  setBackgroundMessageHandler(handler) {
    backgroundHandler = handler;
    void Notifications.registerTaskAsync(BACKGROUND_TASK);
  },
  onNotificationOpenedApp: handler =>
    unsubscriberOf(Notifications.addNotificationResponseReceivedListener(it => deliver(it.notification, handler))),
  async getInitialNotification() {
    const response = Notifications.getLastNotificationResponse();
    // Cleared once read, so that a later call does not report the same tap as another launch.
    Notifications.clearLastNotificationResponse();
    return response && messageOf(response.notification);
  },
  // Promises that the handlers return are not waited for, unlike that of the background handler.
  deliverMessage: message => foregroundHandlers.forEach(handler => handler(message)),
  async createChannel({ id, name, description }) {
    if (Platform.OS !== 'android') return;
    await Notifications.setNotificationChannelAsync(id, {
      name,
      description,
      importance: Notifications.AndroidImportance.HIGH,
      lockscreenVisibility: Notifications.AndroidNotificationVisibility.PRIVATE,
      enableVibrate: true,
    });
  },
  async showNotification({ channelId, ...content }) {
    // A trigger that names only a channel has no time to wait for, so the notification is shown at
    // once.
    await Notifications.scheduleNotificationAsync({
      content: { ...content, priority: Notifications.AndroidNotificationPriority.HIGH },
      trigger: { channelId },
    });
  },
  // Takes away the notifications that are already on display.
  cancelNotifications: () => Notifications.dismissAllNotificationsAsync(),
};
