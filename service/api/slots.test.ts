/*
 * Confirms a basket for collection at chosen times of one busy evening and checks the status, as
 * the takeaways don't refuse the same times: at 18:05 one refuses and the other accepts.
 */
import { V3_STORE_ID } from '../data/storesAllNight.ts';
import { startCart } from '../testCart.ts';

const COUNTS_APART = 810114;

it.each([
  [V3_STORE_ID, '18:05:00', 422],
  [V3_STORE_ID, '19:10:00', 422],
  [V3_STORE_ID, '19:30:00', 200],
  [COUNTS_APART, '18:05:00', 200],
  [COUNTS_APART, '19:10:00', 422],
])('at takeaway %i a collection at %s of the busy evening gets %i', async (id, time, status) => {
  const { add, call, cart, menu, update } = await startCart(id, {
    isSignedIn: true,
    by: 'collection',
  });
  // Nine of an item above 2 make a basket above 18.
  const plain = [...menu().items.values()].find(({ groups, price }) => !groups.length && price > 2);
  await add(plain?.name ?? '', { quantity: '9' });
  await update({ pre_order_time: `2026-06-12 ${time}` });
  expect((await call('PUT', `${cart}/confirm`, { payment: 'CASH' })).status).toBe(status);
});
