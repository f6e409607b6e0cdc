/*
 * Checks the points history and the balance against each other through a started service: paging
 * through one customer's transactions, refusing them to somebody else, and a balance that follows
 * the orders. The tests lean on seeded customers, whose number of orders and starting points are
 * written into the expectations.
 */
import { pointsFor } from '../data/loyalty.ts';
import { DEMO_ID, POINTS_ID, REGULAR_ID } from '../data/people.ts';
import { startService } from '../testDevice.ts';
import { startOrder } from '../testOrder.ts';

interface Entry {
  readonly points: number;
  readonly transactions_meta: { readonly orderId: number };
}

/**
 * The kind "franchise" takes in orders from every takeaway, so the count below covers the
 * customer's whole history and not one shop's part.
 */
const pathOf = (customer: number) =>
  `/loyalty/v1/loyalty_schemes/franchise/2461/customers/${customer}/transactions?limit=30`;
/** As the apps pass it on. */
const packed = (key: unknown) =>
  encodeURIComponent(JSON.stringify(encodeURIComponent(JSON.stringify(key))));

test('the points of 75 orders come in three pages, to their owner alone', async () => {
  const { call, carry, service } = startService();
  carry(service.backEnd.sessions.openFor(POINTS_ID).access_token);
  const pages: Entry[][] = [];
  let after = '';
  do {
    const { items, lastEvaluatedKey } = (await call('GET', pathOf(POINTS_ID) + after)).body.data;
    pages.push(items);
    // The last page comes without a key, which leaves this undefined and ends the loop.
    after = lastEvaluatedKey && `&lastEvaluatedKey=${packed(lastEvaluatedKey)}`;
  } while (after);
  // 75 orders at 30 a page leave 15 for the third.
  expect(pages.map(({ length }) => length)).toEqual([30, 30, 15]);
  const all = pages.flat();
  // Distinct order ids show that no order comes twice where one page ends and the next begins.
  expect(new Set(all.map(({ transactions_meta }) => transactions_meta.orderId)).size).toBe(75);
  expect(Math.min(...all.map(({ points }) => points))).toBeGreaterThan(0);

  expect((await call('GET', pathOf(DEMO_ID))).status).toBe(422);
  const scheme = '/yumvia/loyalty/v1/franchise/2461/configurations?customerId=';
  expect((await call('GET', scheme + DEMO_ID)).status).toBe(422);
  expect((await call('GET', scheme + POINTS_ID)).status).toBe(200);
  // The encoded text is a lone opening brace, which is no JSON, so reading the key fails and is
  // refused as bad input.
  expect((await call('GET', `${pathOf(POINTS_ID)}&lastEvaluatedKey=%7B`)).status).toBe(422);

  const { data } = (await call('GET', '/consumer/loyalty_transactions?app_name=CUSTOMER')).body;
  // Bounds instead of an exact number: this app's list must be a real part of the 75, neither
  // almost empty nor the whole.
  expect(data.transactions.length).toBeGreaterThan(10);
  expect(data.transactions.length).toBeLessThan(75);
});

test.each([POINTS_ID, REGULAR_ID])('customer %i has the points that his orders gained', (id) => {
  const { orders, purses } = startService().service.backEnd;
  // Cancelled orders are not left out of this sum, so one among the seeds, losing its points as in
  // the test below, would break the equality.
  const gained = orders.ofCustomer(id).reduce((sum, { bill }) => sum + pointsFor(bill.total), 0);
  expect(purses.points(id)).toBe(gained);
});

test('an order earns points, and loses them when it is cancelled', async () => {
  const { backEnd, cartId, carry, call, desk, receipt } = await startOrder();
  const { points_gained } = await receipt();
  expect(points_gained.value).toBeGreaterThan(0);
  // The demo customer starts with 350 points. The order adds its own on top, and cancelling must
  // bring back exactly 350.
  expect(backEnd.purses.points(DEMO_ID)).toBe(350 + points_gained.value);
  carry(backEnd.sessions.openFor(DEMO_ID).access_token);
  // The history puts the latest order first, so once it is cancelled the one before it moves up
  // into this place.
  const newest = async () => (await call('GET', pathOf(DEMO_ID))).body.data.items[0];
  expect(await newest()).toMatchObject({ orderId: Number(cartId), points: points_gained.value });
  desk.cancel(cartId, { by: 'client', reasonId: '1', reason: 'Too busy' });
  expect(backEnd.purses.points(DEMO_ID)).toBe(350);
  expect((await newest()).orderId).not.toBe(Number(cartId));
});
