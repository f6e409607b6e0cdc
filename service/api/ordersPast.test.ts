/*
 * Checks the orders that the demo people already have when a service starts: their receipts,
 * totals, lists and savings, and ordering them again. The tests start their own service, so a
 * setting or basket in one can't reach another. Amounts are compared in pence, and billOf adds up
 * a receipt independently of the service's own total.
 */
import type { BasketLine, PriceRow } from '#/AppModules/BasketModule/BasketModels';
import type {
  OrderReceipt,
  OrderRecord,
} from '#/AppModules/OrderManagementModule/OrderManagementModels';
import { DEMO_ID, REGULAR_ID } from '../data/people.ts';
import { CUSTOMER_STORE_ID } from '../data/stores.ts';
import { pence } from '../testCart.ts';
import { startService } from '../testDevice.ts';

const ORDERS = '/consumer/orders?app_name=FRANCHISE';

/** What the rows of a receipt add to its total, and take off it. */
function billOf(receipt: OrderReceipt) {
  const { sub_total, vat, delivery_charge, carry_bag, restaurant_service_charge } = receipt;
  const { admin_fee, charges = [], cart_charge } = receipt;
  const { online_discount, collection_discount, coupon, redeem_amount, gift_card } = receipt;
  // A receipt has only some of these rows. Absent ones stay in the list as undefined, and pence
  // has to count them as nothing for the sums to hold.
  const asked: (PriceRow | undefined)[] = [
    ...[sub_total, vat, delivery_charge, carry_bag, restaurant_service_charge, admin_fee],
    ...[cart_charge?.driver_tips, cart_charge?.card_service_fee, ...charges],
  ];
  const off: (PriceRow | undefined)[] = [
    ...[online_discount, collection_discount, coupon, redeem_amount, gift_card],
    ...(receipt.cart_discounts ?? []),
  ];
  const sum = (rows: typeof asked) => rows.reduce((total, row) => total + pence(row), 0);
  // With 1000 and 200 asked and 150 off, the total must be 1050. Discounts are therefore expected
  // as positive amounts.
  return sum(asked) - sum(off);
}

const idsOf = ({ body }: { body: { data: OrderRecord[] } }) => body.data.map(({ id }) => id);

it('every past order has a receipt whose rows make up its total', async () => {
  const { call, signIn } = startService();
  await signIn();
  const { data } = (await call('GET', ORDERS)).body;
  // Gathers the names of rows that were filled in on at least one receipt. The check after the
  // loop needs them: a kind of row that no order uses would otherwise leave its part of the sum
  // untested.
  const rows = new Set<string>();
  for (const order of data) {
    const { body } = await call('GET', `/consumer/orders/${order.id}/receipt`);
    const receipt: OrderReceipt = body.data;
    // The id stands on both sides only so that a failure names the order it concerns.
    expect([order.id, billOf(receipt)]).toEqual([order.id, pence(receipt.total)]);
    expect(receipt).toMatchObject({ id: order.id, status: order.status, type: order.sending });
    // Null, empty texts, empty lists and empty objects have no keys and are skipped. Plain numbers
    // have none either, so they never count as rows.
    for (const [row, value] of Object.entries(receipt))
      if (Object.keys(value ?? {}).length > 0) rows.add(row);
  }
  const bill = ['vat', 'delivery_charge', 'carry_bag', 'restaurant_service_charge', 'admin_fee'];
  const off = ['online_discount', 'collection_discount', 'coupon', 'redeem_amount', 'gift_card'];
  expect([...rows]).toEqual(expect.arrayContaining([...bill, ...off, 'cart_discounts']));

  const answers = (id: number) =>
    call('GET', `/checkout/consumer/custom-checkout?orderId=${id}&storeId=1`);
  const event = data.find((order: OrderRecord) => order.isEventOrder);
  expect((await answers(event.id)).body.customer_response).toHaveLength(4);
});

it('what a takeaway changes today is not in what it charged before', async () => {
  const totals = async (discount?: number) => {
    const { call, service, signIn } = startService();
    // Set before signing in and listing, on a service of its own. The call without a discount
    // leaves the setting alone and gives the totals to compare with.
    if (discount) service.local.setSetting('takeaways.tavola.discount', discount);
    await signIn();
    return (await call('GET', ORDERS)).body.data.map(({ total }: OrderRecord) => total);
  };
  expect(await totals(50)).toEqual(await totals());
});

it('each app lists its own orders, the newest first, with what they saved', async () => {
  const { call, carry, service, signIn } = startService();
  await signIn();
  const all = idsOf(await call('GET', ORDERS));
  const own = idsOf(
    await call('GET', `/consumer/orders?app_name=CUSTOMER&storeId=${CUSTOMER_STORE_ID}`),
  );
  // The app of a single store must show some of the orders but not all, and none that the full
  // list lacks.
  expect(own.length).toBeGreaterThan(1);
  expect(own.length).toBeLessThan(all.length);
  expect(all).toEqual(expect.arrayContaining(own));
  const savings = await call('GET', '/consumer/orders/total_savings');
  expect(Number(savings.body.totalSavings)).toBeGreaterThan(10);

  const recent = (await call('GET', '/consumer/menu/recent/order')).body.data;
  // No store header is sent here, so the newest recent order is the newest of the whole list.
  expect(recent[0]).toMatchObject({ id: all[0], review: { is_ignored: 'YES' } });
  expect(recent[0].summary.items).toContainEqual(expect.objectContaining({ name: 'Fries' }));

  // Changes to another customer's session on the same service, whose list must hold that
  // customer's orders instead.
  carry(service.backEnd.sessions.openFor(REGULAR_ID).access_token);
  expect(idsOf(await call('GET', ORDERS))).toHaveLength(500);
});

/**
 * Each row names the case, a dish by which to find the old order, the dishes that should reach the
 * new basket, and what is reported as missing.
 */
const AGAIN: [what: string, dish: string, added: string[], missing: object[]][] = [
  ['as it was', 'Buffalo Wings', ['Lager', 'Buffalo Wings'], []],
  ['without a dish that is gone', 'Truffle Pizza', ['Fries'], [{ name: 'Truffle Pizza' }]],
  [
    'without one of which there were too few',
    'Dough Balls',
    ['Nuggets'],
    [{ name: 'Dough Balls', warning: 4002 }],
  ],
  ['as it was, on a chained menu', 'Margherita', ['Margherita', 'Fries', 'Cola'], []],
];

test.each(AGAIN)('an order comes again %s', async (_, dish, added, missing) => {
  const { call, service, signIn } = startService();
  await signIn();
  // Takes the first order in the customer's list that contains the dish, so a change to the demo
  // orders can make a row test a different one.
  const old = service.backEnd.orders
    .ofCustomer(DEMO_ID)
    .find(({ cart }) => cart.lines.some(({ item }) => item.name === dish));
  if (!old) throw new Error(`Nobody has ordered ${dish}`);
  const { body } = await call('POST', `/consumer/reorder/${old.id}?service_type=delivery`, {});
  // The order of the names counts too: the new basket keeps the sequence of the old lines.
  expect(body.added_items.map(({ name }: BasketLine) => name)).toEqual(added);
  expect(body).toMatchObject({ items_count: added.length, missing_items: missing });

  // The add-ons must come along with their dishes. The old lines are first cut to those that were
  // added again: for the Truffle Pizza order only the Fries are left to compare.
  const basket = (await call('GET', `/consumer/cart/${body.resource_id}/view`)).body;
  expect(basket.item.map(({ addons }: BasketLine) => addons?.map(({ name }) => name))).toEqual(
    old.record.item
      ?.filter(({ name }) => added.includes(String(name)))
      .map(({ addons }) => addons?.map(({ name }) => name)),
  );
});
