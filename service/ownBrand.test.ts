/*
 * Checks that what an app of one brand is told names no takeaway of another. Each run registers a
 * device, reads three answers under the brand's header, and searches their raw text for the names
 * of all stores. A name therefore counts wherever in an answer it stands.
 */
import { DEMO_ID } from './data/people.ts';
import { CUSTOMER_STORE_ID, STORES } from './data/stores.ts';
import { MUNCHARA_FRANCHISE_ID } from './data/storesElsewhere.ts';
import { createService } from './service.ts';
import { API, APP } from './testDevice.ts';

const DEVICE = { token: 'phone', device: 'ANDROID' };

const APPS = [
  {
    portal: 'franchise',
    host: 'munchara.test',
    header: 'franchise',
    named: MUNCHARA_FRANCHISE_ID,
    // The country's, which the marketplace has too.
    scheme: 'franchise/2465',
    // A franchise may own several stores, whereas the customer app below owns exactly the one with
    // its id.
    isOwn: ({ franchiseId }: (typeof STORES)[number]) => franchiseId === MUNCHARA_FRANCHISE_ID,
  },
  {
    portal: 'customer',
    host: 'tavola.test',
    header: 'store',
    named: CUSTOMER_STORE_ID,
    scheme: `customer/${CUSTOMER_STORE_ID}`,
    isOwn: ({ id }: (typeof STORES)[number]) => id === CUSTOMER_STORE_ID,
  },
];

it.each(APPS)('an app of one brand ($host) hears of no other', async (app) => {
  const { backEnd, request } = createService();
  const authorization = `Bearer ${backEnd.sessions.openFor(DEMO_ID).access_token}`;
  const headers = { ...APP, [app.header]: String(app.named), authorization };
  // With a device it is a POST, without one a GET. The path is part of the expectation so that a
  // failure tells which request it was.
  const ask = async (path: string, device?: object) => {
    const body = device && JSON.stringify(device);
    const answer = await request(API + path, { method: body ? 'POST' : 'GET', headers, body });
    expect([path, answer.status]).toEqual([path, 200]);
    return answer.text();
  };
  // Has to come before the questions, as the notification log is asked for by this device's token.
  await ask('/consumer/customer_device_registration', { ...DEVICE, host: app.host });
  const told = await Promise.all([
    ask(`/lang/mobile/featuregate/default/${app.portal}`),
    ask('/consumer/customer_notify_log?token=phone&page=1'),
    ask(`/loyalty/v1/loyalty_schemes/${app.scheme}/customers/${DEMO_ID}/transactions?limit=30`),
  ]);
  const own = STORES.filter(app.isOwn).map(({ name }) => name);
  const named = STORES.filter(({ name }) => told.join().includes(name)).map(({ name }) => name);
  // Without this, answers that name no store at all would pass the next check.
  expect(named.length).toBeGreaterThan(0);
  expect(own).toEqual(expect.arrayContaining(named));
});
