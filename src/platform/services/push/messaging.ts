import {
  AndroidImportance,
  addNotificationReceivedListener,
  addNotificationResponseReceivedListener,
  addPushTokenListener,
  clearLastNotificationResponse,
  dismissAllNotificationsAsync,
  getDevicePushTokenAsync,
  getLastNotificationResponse,
  getPermissionsAsync,
  type Notification,
  type NotificationResponse,
  requestPermissionsAsync,
  scheduleNotificationAsync,
  setNotificationChannelAsync,
  setNotificationHandler,
} from 'expo-notifications';
import { Platform } from 'react-native';
import { reportFailure } from '../reportFailure';
import { ORDERS_CHANNEL, type PushData, type PushMessage, type PushService } from './types';

/** What the messaging service itself writes among the sender's data. */
const ENVELOPE = /^(google\.|gcm\.|from$|collapse_key$)/;

const pushTriggerOf = ({ request: { trigger } }: Notification) =>
  trigger && 'type' in trigger && trigger.type === 'push' ? trigger : undefined;

/** Each system keeps a push's data in a place of its own, and iOS lets numbers through. */
function dataOf(notification: Notification): PushData | undefined {
  const trigger = pushTriggerOf(notification);
  const given =
    trigger?.payload ?? trigger?.remoteMessage?.data ?? notification.request.content.data;
  const texts = Object.entries(given ?? {})
    .filter(([name, value]) => !ENVELOPE.test(name) && typeof value !== 'object')
    .map(([name, value]) => [name, String(value)]);
  return texts.length > 0 ? Object.fromEntries(texts) : undefined;
}

function messageOf(notification: Notification): PushMessage {
  const { identifier, content } = notification.request;
  return {
    id: identifier,
    notification: { title: content.title ?? undefined, body: content.body ?? undefined },
    data: dataOf(notification),
  };
}

let lastTap: string | undefined;

/** The tap that starts the app may come both ways, and would come again after an update. */
function takeOnce({ notification }: NotificationResponse): Notification | undefined {
  clearLastNotificationResponse();
  const tap = `${notification.request.identifier} ${notification.date}`;
  if (tap === lastTap) return undefined;
  lastTap = tap;
  return notification;
}

/** Absent until the app has asked, null when that failed. */
let knownToken: string | null | undefined;

export const messaging: PushService = {
  async requestPermission(channelName) {
    // Android asks the person only for an app that has a channel.
    if (Platform.OS === 'android') {
      const importance = AndroidImportance.HIGH;
      await setNotificationChannelAsync(ORDERS_CHANNEL, { name: channelName, importance });
    }
    return (await requestPermissionsAsync()).granted;
  },
  hasPermission: async () => (await getPermissionsAsync()).granted,

  async token() {
    try {
      knownToken = String((await getDevicePushTokenAsync()).data);
      return knownToken;
    } finally {
      knownToken ??= null;
    }
  },

  async opening() {
    const response = getLastNotificationResponse();
    const tapped = response && takeOnce(response);
    return tapped ? messageOf(tapped) : null;
  },

  // Scripts hear no push while the app is away: the system shows it.
  listen({ onMessage, onOpened, onLocalTap, onNewToken }) {
    setNotificationHandler({
      // In front, the app decides what is shown of a push.
      async handleNotification(notification) {
        const isOwn = !pushTriggerOf(notification);
        return {
          shouldShowBanner: isOwn,
          shouldShowList: isOwn,
          shouldPlaySound: isOwn,
          shouldSetBadge: false,
        };
      },
    });
    addNotificationReceivedListener((notification) => {
      if (pushTriggerOf(notification)) onMessage(messageOf(notification));
    });
    addNotificationResponseReceivedListener((response) => {
      const tapped = takeOnce(response);
      if (!tapped) return;
      if (pushTriggerOf(tapped)) onOpened(messageOf(tapped));
      else onLocalTap(dataOf(tapped) ?? {});
    });
    // The package also tells here each token that it was asked for.
    addPushTokenListener(({ data }) => {
      if (knownToken === undefined || data === knownToken) return;
      knownToken = String(data);
      onNewToken(knownToken);
    });
  },

  show({ id, title, message, data = {}, color }) {
    scheduleNotificationAsync({
      identifier: id,
      content: { title, body: message, data, color, sound: true },
      trigger: Platform.OS === 'android' ? { channelId: ORDERS_CHANNEL } : null,
    }).catch(reportFailure);
  },
  clearDelivered: () => void dismissAllNotificationsAsync().catch(reportFailure),
};
