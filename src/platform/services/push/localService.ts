/*
 * Builds the push service of a local run: listen opens an event stream under this device's token,
 * and take passes each push on by whether the page is in view. In view, the app alone handles it;
 * when hidden, the background listener gets it and a card may be laid over the page.
 */
import { buildKeys } from '../../build/buildKeys';
import { device } from '../../device/info';
import { marketingInbox } from '../marketingInbox';
import { delivered } from './delivered';
import type { PushListeners, PushMessage, PushService } from './types';

/** The marketing service's SDK runs in phone apps alone. */
const isForMarketing = ({ data }: PushMessage) =>
  data?.push_from === 'moengage' && buildKeys.PLATFORM_WORD !== 'web';

function take(message: PushMessage, { onMessage, onBackgroundMessage, onOpened }: PushListeners) {
  if (isForMarketing(message)) marketingInbox.receive(message);
  if (!document.hidden) {
    onMessage(message);
    return;
  }
  onBackgroundMessage(message);
  const { title = '', body = '' } = message.notification ?? {};
  // A push without title and body draws no card, though the background listener has already had
  // it.
  if (title || body) delivered.add({ title, message: body, onPress: () => onOpened(message) });
}

/** On a local run the back end sends the pushes itself, and the page shows them like a phone. */
export function localService(service: string): PushService {
  const token = device.uniqueId().then((id) => `local-${id}`);
  // Filled by listen and looked up at the moment of the tap, so a card shown earlier still reaches
  // the listener.
  let tap: PushListeners['onLocalTap'] = () => {};

  return {
    requestPermission: async () => true,
    hasPermission: async () => true,
    token: () => token,
    opening: async () => null,
    async listen(listeners) {
      tap = listeners.onLocalTap;
      const pushes = new EventSource(`${service}/local/pushes?token=${await token}`);
      pushes.onmessage = ({ data }) => take(JSON.parse(data), listeners);
    },
    show: ({ title, message, data = {} }) =>
      delivered.add({ title, message, onPress: () => tap(data) }),
    clearDelivered: delivered.clear,
  };
}
