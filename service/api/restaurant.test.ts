/*
 * Follows bookings, event orders and table orders at one takeaway from the first request to the
 * stored result. Each test starts with a signed-in customer whose cart already holds a dish, so
 * that payment can only fail for the reason under test. Settings are changed on the running
 * service, to show that the rules are applied when a request comes in. Dates are fixed and depend
 * on the test clock.
 */
import type { EventRecord } from '#/AppModules/EventOrderModule/EventOrderModels';
import { CUSTOMER_STORE_ID } from '../data/stores.ts';
import { startCart } from '../testCart.ts';
import { HOUR } from '../testDevice.ts';

/** Wednesday 10 June, 13:30 on Tavola's clock. */
const [TODAY, TOMORROW, FULL_DAY] = ['2026-06-10', '2026-06-11', '2026-06-12'];
const AT = `storeId=${CUSTOMER_STORE_ID}`;
const GUEST = {
  firstname: 'Ada',
  lastname: 'Marsh',
  phone: '07700900123',
  email: 'ada@post.test',
  notes: '',
};

/**
 * Starts the cart and adds the helpers for paying and reading the order. The quantity of three
 * goes in before any test pays.
 */
const startTavola = async (by = 'collection') => {
  const device = await startCart(CUSTOMER_STORE_ID, { isSignedIn: true, by });
  const { call, cart, service } = device;
  const [table] = service.backEnd.settings.takeaway(device.menu().store).table_selections;
  await device.add('Minestrone', { quantity: '3' });
  return {
    ...device,
    table,
    pay: () => call('PUT', `${cart}/confirm`, { payment: 'CASH' }),
    // The order is read back through its receipt, so this makes sense only after paying.
    order: async () => (await call('GET', `/consumer/orders/${device.cartId}/receipt`)).body.data,
  };
};

it('books a table on the evening that was meant, and only one that is free', async () => {
  const { call, service } = await startTavola();
  const slots = async (date: string) =>
    (await call('POST', `/consumer/table_booking/slots?${AT}`, { date })).body.slots;
  // The clock stands at 13:30, so the slot that begins at this minute is no longer offered.
  expect(await slots(TODAY)).toEqual(expect.not.arrayContaining(['13:30-14:00']));
  // The evening runs past midnight: the slot from 00:00 is still listed under the day on which the
  // evening began.
  expect(await slots(TOMORROW)).toEqual(
    expect.arrayContaining(['12:00-12:30', '23:30-00:00', '00:00-00:30']),
  );
  expect(await slots(FULL_DAY)).toEqual([]);

  // Starts from a booking that is accepted and replaces only the named fields, so a refusal comes
  // from those.
  const book = async (wish: object) => {
    const booking = { ...GUEST, date: TOMORROW, time: '19:00-19:30', people: '4', ...wish };
    return (await call('POST', `/consumer/table_booking?${AT}`, booking)).status;
  };
  // In turn: a past day, a day too far ahead, a slot already begun, a full day, a time between
  // slots, too many people, nobody, and no email address. Twelve people are accepted below, so
  // thirteen is just over the limit.
  const refused = [
    { date: '2026-06-09' },
    { date: '2026-09-09' },
    { date: TODAY, time: '13:00-13:30' },
    { date: FULL_DAY },
    { time: '19:10-19:40' },
    { people: '13' },
    { people: '0' },
    { email: '' },
  ];
  // The wish is compared along with the status, so a failure shows which case it was.
  for (const wish of refused) expect([wish, await book(wish)]).toEqual([wish, 422]);

  await book({ people: '12' });
  // What ends in the night is sent with the next day's date.
  await book({ date: TOMORROW, time: '23:30-00:00' });
  // The list must hold exactly these two, so the refused wishes left nothing behind. The late one
  // was sent with the next day's date and is kept under the day its evening began.
  expect(service.backEnd.bookings.all()).toMatchObject([
    { date: TOMORROW, time: '19:00-19:30', people: 12, name: 'Ada Marsh' },
    { date: TODAY, time: '23:30-00:00' },
  ]);
  service.local.setSetting('takeaways.tavola.booking_page', 0);
  expect(await book({})).toBe(422);
});

it('takes an order for an event by the event’s own times, at a table', async () => {
  const { call, cartId, order, pay, service, table, update } = await startTavola();
  const { body } = await call('GET', `/v2/consumer/preorderevent?${AT}`);
  const named = (name: string) =>
    (body.eventData as readonly EventRecord[]).find((event) => event.name === name);
  const pasta = named('Pasta Night');
  // The day comes from the event record, since an event has times of its own.
  const evening = `${pasta?.event_date} 18:30:00`;
  // The takeaway itself is closed, and takes no orders for later.
  service.local.setSetting('takeaways.tavola.store_status.collection', 'closed');
  service.local.setSetting('takeaways.tavola.preorder', 'DISABLED');
  const event = { sending: 'collection', wait: '00:30' };

  // An unknown table is refused as soon as it is chosen, while having none is accepted in the cart
  // and refused at payment.
  expect((await update({ ...event, table_id: 999 })).status).toBe(422);
  await update({ ...event, table_id: '', pre_order_time: evening });
  expect((await pay()).status).toBe(422);
  const times = {
    'not a slot': `${pasta?.event_date} 18:40:00`,
    'of an event whose window has closed': `${named('Jazz Supper')?.event_date} 19:30:00`,
    'of one whose window is still to come': `${named('Truffle Feast')?.event_date} 19:00:00`,
    'already past': `${TODAY} 13:15:00`,
  };
  for (const [why, pre_order_time] of Object.entries(times)) {
    // The cart may hold an unsuitable time; it is the payment that has to refuse it.
    await update({ ...event, table_id: table?.id, pre_order_time });
    expect([why, (await pay()).status]).toEqual([why, 422]);
  }
  await update({ ...event, table_id: table?.id, pre_order_time: evening });
  // Orders are closed after the time was chosen. The payment has to look again, and the same cart
  // goes through once they are open.
  service.backEnd.events.closePreorders(Number(pasta?.event_store_id), true);
  expect((await pay()).status).toBe(422);
  service.backEnd.events.closePreorders(Number(pasta?.event_store_id), false);
  expect((await pay()).status).toBe(200);
  expect(await order()).toMatchObject({
    isEventOrder: true,
    table_name: table?.name,
    pre_order_time: evening,
  });

  // Uses the paid order unless told otherwise. A wrong event or an empty order id is refused, and
  // the single record below shows that neither was stored.
  const confirm = async (eventStoreId?: number, orderId = cartId) =>
    (await call('POST', '/consumer/event/order/confirmation', { orderId, eventStoreId })).status;
  expect(await confirm(1)).toBe(422);
  expect(await confirm(pasta?.event_store_id, '')).toBe(422);
  expect(await confirm(pasta?.event_store_id)).toBe(200);
  expect(service.backEnd.events.confirmations()).toMatchObject([
    { orderId: Number(cartId), event: 'Pasta Night' },
  ]);
});

it('serves the event of today for now until midnight', async () => {
  const { pay, signIn, table, update, wait } = await startTavola();
  // From 13:30 this leads to 23:54, six minutes before the day of the event ends.
  wait(10.4 * HOUR);
  await signIn();
  await update({ sending: 'collection', wait: '00:15', table_id: table?.id });
  expect((await pay()).status).toBe(200);
});

it('brings an order to the table that was chosen last, and a delivery to none', async () => {
  const { order, pay, table, update } = await startTavola('restaurant');
  // An order to the table cannot be paid for before a table is chosen.
  expect((await pay()).status).toBe(422);
  await update({ sending: 'restaurant', table_id: table?.id });
  // The second choice replaces the first; the receipt must show the name of this table.
  await update({ sending: 'restaurant', table_id: Number(table?.id) + 1 });
  expect((await pay()).status).toBe(200);
  expect(await order()).toMatchObject({ type: 'restaurant', table_name: '1', isEventOrder: false });

  const other = await startTavola('restaurant');
  await other.update({ sending: 'restaurant', table_id: table?.id });
  // Switching to collection has to drop the table that was chosen before.
  await other.update({ sending: 'collection' });
  await other.pay();
  expect((await other.order()).table_name).toBeNull();
});
