import { bodyOf, FieldRefusal, json, required, textOf } from '../answers.ts';
import type { Api, BackEnd, Call } from '../backEnd.ts';
import { localTime, momentText } from '../hours.ts';

const ROWS_A_PAGE = 10;
const HOUR = 60 * 60 * 1000;
const TIME_ZONE = 'Europe/London';

interface Notice {
  readonly id: number;
  readonly title: string;
  readonly message: string;
  readonly created_at: string;
  readonly status: string;
}

interface Device {
  readonly host: string;
  readonly app_name: string;
  readonly customerId: string;
  notices: readonly Notice[];
}

/** What a device finds in its inbox when it registers for the first time. */
const EARLIER = [
  [26, 'Friday is pizza day', 'Two pizzas for the price of one until 9 pm. Hungry yet?'],
  [75, 'New near you', 'Verde Taqueria has opened on Clarence Street. Say hello with a burrito.'],
  [190, 'Welcome!', 'Good food from around the corner, whenever you like.'],
] as const;

export function addNotificationEndpoints(api: Api, { now, people, pushes }: BackEnd) {
  const devices = new Map<string, Device>();
  let lastId = 0;

  const notice = (title: string, message: string, hoursAgo = 0): Notice => ({
    id: ++lastId,
    title,
    message,
    created_at: momentText(localTime(now() - hoursAgo * HOUR, TIME_ZONE)),
    status: 'SENT',
  });

  pushes.listen(({ token, notification, data }) => {
    // The marketing service keeps an inbox of its own.
    if (data?.push_from === 'moengage') return;
    for (const [deviceToken, device] of devices) {
      if (token !== undefined && token !== deviceToken) continue;
      const received = notice(notification?.title ?? '', notification?.body ?? '');
      device.notices = [received, ...device.notices];
    }
  });

  const deviceOf = (call: Call): Device => {
    people.callerOf(call);
    const device = devices.get(call.req.query('token') ?? '');
    if (!device) throw new FieldRefusal({ token: ['The selected token is invalid.'] });
    return device;
  };

  api.post('/consumer/customer_device_registration', async (call) => {
    people.callerOf(call);
    const body = await bodyOf(call);
    const { token } = required(body, 'token', 'device');
    devices.set(token, {
      host: textOf(body.host),
      app_name: call.req.query('app_name') ?? '',
      customerId: textOf(body.customer_id),
      notices:
        devices.get(token)?.notices ??
        EARLIER.map(([hoursAgo, title, message]) => notice(title, message, hoursAgo)),
    });
    return json({ outcome: 'success' });
  });

  api.get('/consumer/customer_notify_log', (call) => {
    const { notices, host, app_name } = deviceOf(call);
    const current_page = Math.max(1, Number(call.req.query('page')) || 1);
    const rows = notices.slice((current_page - 1) * ROWS_A_PAGE, current_page * ROWS_A_PAGE);
    return json({
      current_page,
      last_page: Math.max(1, Math.ceil(notices.length / ROWS_A_PAGE)),
      data: rows.map((row) => ({ ...row, host, app_name })),
    });
  });

  api.delete('/consumer/customer_notify_log/:id', (call) => {
    const device = deviceOf(call);
    const kept = device.notices.filter(({ id }) => String(id) !== call.req.param('id'));
    if (kept.length === device.notices.length) {
      throw new FieldRefusal({ id: ['The selected id is invalid.'] });
    }
    device.notices = kept;
    return json({ outcome: 'success' });
  });

  api.delete('/customer_notify_log/delete/bulk', (call) => {
    deviceOf(call).notices = [];
    return json({ outcome: 'success' });
  });
}
