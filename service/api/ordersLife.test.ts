/*
 * Follows orders through their statuses by moving the test clock, from '1' when placed to '4' at
 * the end. Most tests place an order with startOrder or startCart, wait, and read the status back
 * over the API. The last one starts a whole app to see that pushes come without anyone asking for
 * the order.
 */
import { startApp } from '#/testing/startApp';
import { DEMO_ID } from '../data/people.ts';
import { V2_STORE_ID } from '../data/storesAllNight.ts';
import { SHUT_WITH_PREORDERS_STORE_ID } from '../data/storesShutToday.ts';
import { priceCart } from '../pricing/priceCart.ts';
import { startCart } from '../testCart.ts';
import { HOUR } from '../testDevice.ts';
import { startOrder } from '../testOrder.ts';

const MINUTE = 60_000;
/** Flame Feather Chicken, where the evening's orders take longer. */
const EVENING_RUSH_STORE_ID = 810114;

type TestOrder = Awaited<ReturnType<typeof startOrder>>;

/** The statuses so many minutes from now. */
const stepsOf = async (order: TestOrder, minutes: number[]) => {
  const steps: string[] = [];
  let passed = 0;
  for (const minute of minutes) {
    // The minutes count from the call, not from the step before, so only the difference is waited:
    // [0.5, 1, 2] waits 0.5, 0.5 and 1. They must therefore be in rising order.
    order.wait((minute - passed) * MINUTE);
    passed = minute;
    steps.push(await order.status());
  }
  return steps;
};

/**
 * Minutes from placing to the promised time. It needs no more than details, so a test without a
 * TestOrder can pass its own.
 */
const dueIn = async ({ details }: Pick<TestOrder, 'details'>) => {
  const { order_placed_on, delivery_time } = await details();
  return (Date.parse(delivery_time) - Date.parse(order_placed_on)) / MINUTE;
};

it('an order goes on by the clock, and its pushes tell of each step', async () => {
  const order = await startOrder();
  const due = await dueIn(order);
  const { driver, delivery_address } = await order.details();
  expect([driver, delivery_address]).toMatchObject([
    null,
    { building_type: 'Apartment', suit_floor_door_no: 'Flat 7', deliveryPin: null },
  ]);

  // Most times sit on both sides of a change. A delivery leaves ten minutes before it is due, so
  // at 10.1 minutes before it is still '2.5' and at 10 it is '3'. It arrives at the due time and
  // ends five minutes later.
  const times = [0.5, 1, 2, due - 10.1, due - 10, due, due + 4.9, due + 5];
  expect(await stepsOf(order, times)).toEqual(['1', '2', '2.5', '2.5', '3', '3.5', '3.5', '4']);
  // Five pushes for six statuses: an order starts in '1', so nothing is told of that.
  expect(order.pushes().map((data) => data?.status)).toEqual(['2', '2.5', '3', '3.5', '4']);
  expect(order.pushes()[2]).toMatchObject({
    order_info_id: order.cartId,
    type: 'TRACKING',
    message: expect.stringContaining('on its way'),
  });
  // The same two fields as at the start, where the driver and the PIN were null; by now both are
  // filled in.
  const { driver: his, delivery_address: to } = await order.details();
  expect([his.phone, to.deliveryPin]).toEqual([
    expect.any(String),
    expect.stringMatching(/^\d{4}$/),
  ]);
});

it('one that is fetched is ready at its time; one for later is cooked for that time', async () => {
  const fetched = await startOrder({ by: 'collection' });
  const due = await dueIn(fetched);
  // Collection has no ride, so '3' comes at the due time itself and not ten minutes ahead, and the
  // steps after it come later than for a delivery.
  const times = [due - 0.1, due, due + 5, due + 10];
  expect(await stepsOf(fetched, times)).toEqual(['2.5', '3', '3.5', '4']);

  const later = await startOrder({ by: 'collection', slot: '2026-06-10 20:00:00' });
  const wait = Number((await later.details()).wait);
  // The slot at 20:00 is 390 minutes after the clock's start. Cooking begins one wait before it:
  // with a wait of 30, minute 359 would still give '2' and minute 360 '2.5'.
  const inMinutes = 6.5 * 60;
  const around = [60, inMinutes - wait - 1, inMinutes - wait, inMinutes];
  expect(await stepsOf(later, around)).toEqual(['2', '2', '2.5', '3']);
});

// Each row gives the store, the hours to let pass before ordering, and the minutes of preparation
// that are expected. The placed order must then keep to the time its basket showed.
it.each([
  ['a busy kitchen', V2_STORE_ID, 0, 35],
  ['a kitchen in its busy hours', EVENING_RUSH_STORE_ID, 5, 35],
])('%s has an order ready when its basket said', async (_, storeId, hours, minutes) => {
  const { add, call, cart, cartId, signIn, view, wait } = await startCart(storeId, {
    isSignedIn: true,
    by: 'collection',
  });
  wait(hours * HOUR);
  await signIn();
  await add('Fries');
  const { preparationTime } = (await view()).order_time;
  expect(Number(preparationTime)).toBe(minutes);
  await call('PUT', `${cart}/confirm`, { payment: 'CASH' });
  const details = async () => (await call('GET', `/consumer/orders/${cartId}`)).body.data;
  expect(await dueIn({ details })).toBe(Number(preparationTime));
});

it('a closed takeaway accepts an order for later once it opens', async () => {
  const { add, call, cart, cartId, signIn, update, wait } = await startCart(
    SHUT_WITH_PREORDERS_STORE_ID,
    { isSignedIn: true, by: 'collection' },
  );
  await add('Garlic Bread', { quantity: '5' });
  await update({ pre_order_time: '2026-06-11 18:00:00' });
  await call('PUT', `${cart}/confirm`, { payment: 'CASH' });
  const status = async () => {
    await signIn();
    return (await call('GET', `/consumer/orders/${cartId}`)).body.data.status;
  };
  // Until eleven the next morning.
  wait(21.5 * HOUR);
  expect(await status()).toBe('1');
  // The time to accept runs from the opening, not from the placing: '1' on the hour, '2' a minute
  // later.
  wait(MINUTE);
  expect(await status()).toBe('2');
});

it('the desk holds an order, lets it go on, hurries it and makes its steps', async () => {
  const order = await startOrder({ isHeld: true });
  const { cartId, desk } = order;
  expect(await stepsOf(order, [30])).toEqual(['1']);
  desk.goOn(cartId);
  // Time spent on hold doesn't count. After 30 held minutes the order still needs over half a
  // minute to reach '2', as a new one does.
  expect(await stepsOf(order, [0.5, 0.7])).toEqual(['1', '2']);
  desk.hold(cartId);
  expect(await stepsOf(order, [30])).toEqual(['2']);
  desk.goOn(cartId);

  const before = await order.details();
  desk.speedUp(cartId, 10);
  const after = await order.details();
  expect(after.status).toBe('2.5');
  expect(order.pushes().map((data) => data?.status)).toEqual(['2', '2.5']);
  // Hurrying moves the placing and the delivery back by the same ten minutes, so the span between
  // them stays and the order is simply further along.
  for (const time of ['order_placed_on', 'delivery_time']) {
    expect(Date.parse(before[time]) - Date.parse(after[time])).toBe(10 * MINUTE);
  }

  for (const status of ['3', '3.5', '4']) {
    desk.next(cartId);
    expect(await order.status()).toBe(status);
  }
  expect(() => desk.next(cartId)).toThrow(/end/);

  // Finishing skips the steps between, and works on an order that is still held.
  const another = await startOrder({ isHeld: true });
  another.desk.finish(another.cartId);
  expect(await another.status()).toBe('4');
});

it('its pushes come by themselves, also to an app that was started again', async () => {
  const app = await startApp();
  await app.signIn();
  const { backEnd } = app.service;
  backEnd.devices.register('phone', { host: '', app_name: '', customer_id: String(DEMO_ID) });
  const [, old] = backEnd.orders.ofCustomer(DEMO_ID);
  if (!old) throw new Error('The demo customer has no orders');
  // Copies an earlier order's cart without its id, so that the new order doesn't take the old
  // one's place. It is priced again below for the same reason: the price belongs to the new cart.
  const cart = backEnd.carts.open({ ...old.cart, id: undefined });
  backEnd.orders.place({ ...old, cart, priced: priceCart(cart, backEnd) });
  const told = () => backEnd.pushes.since(0, 'phone').map(({ data }) => data?.status);

  // Just past the first change, which the tests above place between 30 and 42 seconds.
  await app.pass(41_000);
  expect(told()).toEqual(['2']);
  const next = await app.restart();
  await next.pass(3 * MINUTE);
  await next.send({ method: 'GET', url: '/consumer/orders' });
  // told still reads the first app's backEnd, so the second push shows that the service and its
  // registered phone outlive the restart.
  expect(told()).toEqual(['2', '2.5']);
});
