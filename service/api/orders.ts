import { json, notFound, Refusal } from '../answers.ts';
import type { Api, BackEnd } from '../backEnd.ts';
import { CUSTOMER_STORE_ID, findStore, storeRecord } from '../data/stores.ts';
import { localTime, momentText } from '../hours.ts';

const MINUTE = 60_000;

/** Orders that wait to be paid by link: one ready, one paid, one that is too old. */
const SAMPLES = [
  { id: 900001, payment: 1, minutesAgo: 5, total: 24.5 },
  { id: 900002, payment: 3, minutesAgo: 5, total: 18 },
  { id: 900003, payment: 1, minutesAgo: 90, total: 31.2 },
];

export function addOrderEndpoints(api: Api, { now, people }: BackEnd) {
  const started = now();
  const find = (id: string) => {
    const order = SAMPLES.find((sample) => String(sample.id) === id);
    if (!order) throw notFound('This order could not be found.');
    return order;
  };

  api.get('/consumer/orders/:id', (call) => {
    people.signedIn(call);
    const { id, payment, minutesAgo, total } = find(call.req.param('id'));
    const seed = findStore(CUSTOMER_STORE_ID);
    if (!seed) throw new Refusal(500, 500, 'The takeaway of this order is gone.');
    const store = storeRecord(seed, now());
    return json({
      outcome: 'success',
      data: {
        id,
        payment,
        status: '0',
        total: total.toFixed(2),
        time_zone: store.time_zone,
        order_placed_on: momentText(localTime(started - minutesAgo * MINUTE, store.time_zone)),
        store,
      },
    });
  });

  api.put('/consumer/cart/:id', (call) => {
    people.signedIn(call);
    return json({ outcome: 'success', resource_id: find(call.req.param('id')).id });
  });
}
