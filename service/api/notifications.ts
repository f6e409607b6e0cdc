/*
 * Registers devices for notifications, and lists and clears what their inboxes hold. The token
 * finds the device in each call, and a listed row is the stored notification joined with the host
 * and app name of that device. Deleting puts a new array in place of the inbox.
 */
import * as v from 'valibot';
import type {
  InboxNotification,
  NotificationLogPage,
} from '#/AppModules/NotificationModule/NotificationModels';
import { json, success } from '../answers.ts';
import type { BackEnd } from '../backEnd.ts';
import type { Api } from '../endpoints.ts';
import { bodyOf, invalid, optionalText, pageNumber, queryOf, text } from '../input.ts';
import { pageOf } from '../paging.ts';

const ROWS_A_PAGE = 10;

const AppQuery = v.object({ app_name: optionalText });
// A missing token is refused as an unknown one: the app knows that text, and shows an empty inbox.
const DeviceQuery = v.object({ token: optionalText });
const PageQuery = v.object({ token: optionalText, page: pageNumber });
const RegistrationBody = v.object({
  token: text,
  device: text,
  host: optionalText,
  customer_id: optionalText,
});

/** The inbox belongs to the device, whoever is signed in on it. */
export function addNotificationEndpoints(api: Api, { devices }: BackEnd) {
  api.post('/consumer/customer_device_registration', async (call) => {
    // The app name comes in the query and the rest in the body. Both are checked before anything
    // is registered.
    const { app_name } = queryOf(call, AppQuery);
    const { token, host, customer_id } = await bodyOf(call, RegistrationBody);
    devices.register(token, { app_name, host, customer_id });
    return success();
  });

  api.get('/consumer/customer_notify_log', (call) => {
    const { token, page } = queryOf(call, PageQuery);
    const { inbox, host, app_name } = devices.get(token);
    // The host and app name are added on reading, not stored in the row, so every row shows what
    // the device has now.
    const rows = inbox.map((row): InboxNotification => ({ ...row, host, app_name }));
    return json<NotificationLogPage>(pageOf(rows, page, ROWS_A_PAGE));
  });

  api.delete('/consumer/customer_notify_log/:id', (call) => {
    const device = devices.get(queryOf(call, DeviceQuery).token);
    // Searches this device's inbox alone, so an id from another inbox is refused. The path gives
    // text, hence the comparison as text.
    const row = device.inbox.find(({ id }) => String(id) === call.req.param('id'));
    if (!row) throw invalid('id');
    // Compares the row itself, so exactly the one that was found goes.
    device.inbox = device.inbox.filter((other) => other !== row);
    return success();
  });

  api.delete('/customer_notify_log/delete/bulk', (call) => {
    // Clearing an inbox that is empty already succeeds as well.
    devices.get(queryOf(call, DeviceQuery).token).inbox = [];
    return success();
  });
}
