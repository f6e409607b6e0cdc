import type { InboxNotification } from '#/AppModules/NotificationModule/NotificationModels';
import { earlierNotifications } from '../data/notifications.ts';
import { localTime, momentText } from '../hours.ts';
import { invalid } from '../input.ts';
import type { Pushes } from './pushes.ts';

const HOUR = 60 * 60 * 1000;
const TIME_ZONE = 'Europe/London';

interface Registration {
  readonly host: string;
  readonly app_name: string;
  /** Empty while nobody is signed in on it. */
  readonly customer_id: string;
}

interface Device extends Registration {
  /** The newest first. */
  inbox: readonly InboxNotification[];
}

/** The devices that take pushes, by their push tokens, and what each was sent. */
export function createDevices(now: () => number, pushes: Pushes) {
  const devices = new Map<string, Device>();
  let lastId = 0;

  const notification = ({ title = '', message = '', hoursAgo = 0 }): InboxNotification => ({
    id: ++lastId,
    title,
    message,
    created_at: momentText(localTime(now() - hoursAgo * HOUR, TIME_ZONE)),
    status: 'SENT',
  });

  pushes.listen(({ token, notification: { title, body } = {}, data }) => {
    // The marketing service keeps an inbox of its own.
    if (data?.push_from === 'moengage') return;
    for (const [itsToken, device] of devices) {
      if (token !== undefined && token !== itsToken) continue;
      device.inbox = [notification({ title, message: body }), ...device.inbox];
    }
  });

  return {
    /** Refuses a token that no device has. */
    get(token: string) {
      const device = devices.get(token);
      if (!device) throw invalid('token');
      return device;
    },

    /** Those on which a customer is signed in. */
    tokensOf: (customerId: number | null) =>
      [...devices].flatMap(([token, { customer_id }]) =>
        customer_id && customer_id === String(customerId) ? [token] : [],
      ),

    /** A device that registers again keeps its inbox. */
    register(token: string, registration: Registration) {
      const inbox =
        devices.get(token)?.inbox ?? earlierNotifications(registration.host).map(notification);
      devices.set(token, { ...registration, inbox });
    },
  };
}

export type Devices = ReturnType<typeof createDevices>;
