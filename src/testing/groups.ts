/*
 * Sets up a group order for tests: one request creates it at the back end, then the app's own
 * store is told to join by the id that came back.
 */
import { setParticipantJoin } from '#/AppModules/BasketModule/BasketGroupActions';
import { V3_STORE_ID } from '../../service/data/storesAllNight';
import { act } from './checkout';
import type { App } from './startApp';

const longUrl = 'https://yumvia.test/york/ouse-bridge/ordernow';

/** Joins a group order that was opened elsewhere; answers its id. */
export async function joinGroup(app: App): Promise<string> {
  // The group belongs to V3_STORE_ID, whichever takeaway the app shows.
  const data = { name: 'Lunch', longUrl, service_type: 'delivery', platform: 'ANDROID' };
  const url = `/cart/group?storeId=${V3_STORE_ID}`;
  const group = await app.send<{ resourceId: string }>({ method: 'POST', url, data });
  const groupId = String(group?.resourceId);
  await act(app, setParticipantJoin({ groupId }));
  return groupId;
}
