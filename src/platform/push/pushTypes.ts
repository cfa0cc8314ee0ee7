export interface PushMessage {
  data?: Record<string, string>;
  from?: string;
}

export type PushHandler = (message: PushMessage) => unknown;
type Unsubscribe = () => void;

export interface Push {
  /** Android 13 and later: notifications are a runtime permission of the system, not of the push service. */
  needsRuntimePermission: boolean;
  /** Android: channels, background messages and local notifications for them. */
  hasChannels: boolean;
  /** True for "authorised" and "provisional". Rejects when the push service does not answer. */
  requestPermission(): Promise<boolean>;
  requestRuntimePermission(rationale?: {
    title: string;
    message: string;
    buttonNegative: string;
    buttonPositive: string;
  }): Promise<boolean>;
  /** Registers the device for remote messages where it is not yet, and reads its token. */
  getToken(): Promise<string | null>;
  deleteToken(): Promise<void>;
  onTokenRefresh(handler: (token: string) => void): Unsubscribe;
  /** Messages that arrive in the foreground. */
  onMessageListener(handler: PushHandler): Unsubscribe;
  /** There is one background handler: a later one takes the place of the earlier. Its promise is waited for. */
  setBackgroundMessageHandler(handler: PushHandler): void;
  onNotificationOpenedApp(handler: PushHandler): Unsubscribe;
  /** The notification whose tap launched the application. */
  getInitialNotification(): Promise<PushMessage | null>;
  /** Hands the foreground listeners a message that reached the application another way. */
  deliverMessage(message: PushMessage): void;
  /** A channel of high importance with the default sound and vibration, private on the lock screen. */
  createChannel(channel: { id: string; name: string; description: string }): Promise<void>;
  showNotification(notification: {
    channelId: string;
    title: string;
    body: string;
    data: Record<string, string>;
  }): Promise<void>;
  cancelNotifications(): Promise<void>;
}
