/*
 * Follows a driver through the tracking endpoint while the test moves the clock, and checks which
 * places are shown and in what order. Both tests start from an order whose driver has just set
 * out. They compare successive answers, since a place once reported must not change.
 */
import { DEMO_ID } from '../data/people.ts';
import { startOrder } from '../testOrder.ts';

const SECOND = 1000;
const MINUTE = 60 * SECOND;

interface Place {
  readonly lat: number;
  readonly lng: number;
}

type TestOrder = Awaited<ReturnType<typeof startOrder>>;

async function track({ backEnd, call, carry, cartId }: TestOrder) {
  carry(backEnd.sessions.openFor(DEMO_ID).access_token);
  const { data } = (await call('GET', `/consumer/orders/track/${cartId}`)).body;
  return { ...data, places: (data.driver?.locations ?? []) as Place[] };
}

/** The order with its driver just gone. */
async function startRide() {
  const order = await startOrder();
  order.wait(3 * MINUTE);
  expect((await track(order)).places).toEqual([]);
  order.desk.next(order.cartId);
  return order;
}

it('the driver reports every 15 seconds, and what he has reported stays', async () => {
  const order = await startRide();
  const reported: Place[] = [];
  const drops = new Set<number>();
  // Reading every 5 seconds means that two of three readings fall between reports and must find
  // the list unchanged.
  for (let passed = 0; passed < 10 * MINUTE; passed += 5 * SECOND) {
    const { delivery, driver, places } = await track(order);
    const isNew = passed % (15 * SECOND) === 0;
    // A new report pushes the oldest out of the ten shown, so the other nine must be the latest
    // nine known.
    expect(places.slice(isNew ? 1 : 0)).toEqual(reported.slice(0, isNew ? 9 : 10));
    if (places[0] && isNew) reported.unshift(places[0]);
    drops.add(driver.current_sequence);
    expect([delivery.delivery_sequence, driver.total_orders]).toEqual([2, 2]);
    order.wait(5 * SECOND);
  }
  // A set keeps the order of insertion, so drop 1 was seen before drop 2.
  expect([...drops]).toEqual([1, 2]);

  const { delivery, places, takeaway } = await track(order);
  expect(places[0]).toEqual({ lat: delivery.latitude, lng: delivery.longitude });
  expect(reported.at(-1)).toEqual({ lat: takeaway.lat, lng: takeaway.lng });
  expect(await order.status()).toBe('3.5');
  // The list runs from new to old, so the place before this one in time stands at the next index.
  const eastwards = reported.filter(({ lat, lng }, at) => {
    const before = reported[at + 1];
    return before?.lat === lat && before.lng < lng;
  });
  expect(eastwards.length).toBeGreaterThan(2);
});

it('speeding up moves him on, and holding the order back neither stops nor moves him', async () => {
  const order = await startRide();
  order.wait(MINUTE);
  const before = (await track(order)).places;
  order.desk.speedUp(order.cartId, 1);
  const after = (await track(order)).places;
  // One minute holds four reports of 15 seconds, which now stand before the known ones.
  expect(after.slice(4)).toEqual(before);

  order.desk.hold(order.cartId);
  expect((await track(order)).places).toEqual(after);
  order.wait(2 * MINUTE);
  const held = (await track(order)).places;
  // Two minutes add eight reports, which moves the former first to index 8.
  expect(held[8]).toEqual(after[0]);
  order.desk.goOn(order.cartId);
  expect((await track(order)).places).toEqual(held);
});
