import { Platform } from 'react-native';

import type { PushMessage } from '../push/pushTypes';

export type EventAttributes = Partial<Record<'ea' | 'eb' | 'ee' | 'ef' | 'eg', string | null>>;

interface EngagementEvent extends EventAttributes {
  code: string;
}

type Receiver = Record<
  | 'onPushRegister'
  | 'onPushReceive'
  | 'onPushOpen'
  | 'onPushDismiss'
  | 'onPushButtonClicked'
  | 'onCarouselObjectSelected',
  (event: object) => void
>;

const OWN_MESSAGE_KEY = '_nm';
const KEPT_EVENTS = 100;

const takesPushes = () => Platform.OS === 'android';

let receiver: Receiver | undefined;
let userId: string | undefined;
const events: { userId: string | undefined; event: EngagementEvent }[] = [];

/**
 * The customer-engagement service. This version keeps the latest events in memory and sends them nowhere;
 * a vendor's library takes its place in this file. The answers of the identity check are among the events
 * (`…KRSAnswered`): hold them back then, since they prove to us who a member is.
 */
export const engagement = {
  registerReceiver(handlers: Receiver) {
    receiver = handlers;
  },
  setUserId(id: string | null | undefined) {
    userId = id ?? undefined;
  },
  sendEvent(event: EngagementEvent) {
    if (events.push({ userId, event }) > KEPT_EVENTS) events.shift();
  },
  recentEvents: () => [...events],
  onNewToken(token: string) {
    if (takesPushes()) receiver?.onPushRegister({ isRegistered: token !== '' });
  },
  isOwnMessage: (data: PushMessage['data']) => takesPushes() && data != null && OWN_MESSAGE_KEY in data,
  onPushReceived(from: string, data: PushMessage['data']) {
    receiver?.onPushReceive({ from, data });
  },
};
