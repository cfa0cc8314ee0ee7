/*
 * Offers a browser the interface of the phone's push with no service behind it: permissions are
 * refused, there is no token, and channels and notifications do nothing. Shared code can thus call
 * it without asking for the platform. Only `deliverMessage` has an effect, on the handlers in the
 * set.
 */
import type { Push, PushHandler } from './pushTypes';

const foregroundHandlers = new Set<PushHandler>();
/**
 * Stands in for a subscription: it ignores the handler and returns a step with nothing to undo.
 */
const never = () => () => {};

/** No push service reaches a browser. */
export const push: Push = {
  needsRuntimePermission: false,
  hasChannels: false,
  requestPermission: async () => false,
  requestRuntimePermission: async () => false,
  getToken: async () => null,
  deleteToken: async () => {},
  onTokenRefresh: never,
  onMessageListener(handler) {
    foregroundHandlers.add(handler);
    return () => void foregroundHandlers.delete(handler);
  },
  setBackgroundMessageHandler() {},
  onNotificationOpenedApp: never,
  getInitialNotification: async () => null,
  deliverMessage: message => foregroundHandlers.forEach(handler => handler(message)),
  createChannel: async () => {},
  showNotification: async () => {},
  cancelNotifications: async () => {},
};
