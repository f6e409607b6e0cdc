/*
 * Tests the cart through the service's api: its lines, add-ons, bill, gifts, deals, notes and the
 * move to another order type. `startCart` gives a test its cart along with helpers that add,
 * change, update and view; dishes and add-ons are named and not numbered, so the same test can run
 * against several takeaways. Many tests compare the basket in an answer with a fresh view, or with
 * the one before a refused call. Amounts are compared as the strings that the app would show.
 */
import type { BasketRecord, PriceRow } from '#/AppModules/BasketModule/BasketModels';
import { CUSTOMER_STORE_ID } from '../data/stores.ts';
import { V2_STORE_ID, V3_5_STORE_ID, V3_STORE_ID } from '../data/storesAllNight.ts';
import { SEVERAL_OFFERS_STORE_ID } from '../data/storesAroundYork.ts';
import { sum } from '../pricing/money.ts';
import { knownStore } from '../requestedStore.ts';
import { addOnsNamed, amountsIn, pence, startCart } from '../testCart.ts';

const GIFT_CARD = { cardCode: 'YV25-GIFT-CARD-0025' };

/**
 * A cart without lines has no `item` at all, hence the default; it then gives an empty string.
 */
const named = ({ item = [] }: BasketRecord) =>
  item.map(({ name, quantity }) => `${quantity} ${name}`).join(', ');

/** Its rows in their order, with what they say. */
const rowsOf = (basket: Readonly<Record<string, PriceRow | PriceRow[] | null>>) =>
  Object.values(basket)
    .flat()
    .flatMap((row) => (row?.label ? `${row.label} ${row.value}` : []))
    .join(', ');

describe('lines', () => {
  it('are added, changed and removed, until none is left', async () => {
    const { add, call, cart, change, view } = await startCart();
    await add('Fries', { quantity: '2', comments: 'Hot' });
    const nuggets = (await add('Nuggets')).body.resource_id;
    // The quantity replaces the old one and isn't added to it: 1 becomes 3, not 4.
    const { body } = await change(nuggets, { quantity: '3' });
    expect(body).toMatchObject({ success: true, resource_id: nuggets, minimum_order: '10.00' });
    expect(named(body.basket)).toBe('2 Fries, 3 Nuggets');
    // The price is that of one unit: two fries are here, and it still says 3.00.
    expect(body.basket.item[0]).toMatchObject({ price: '3.00', comments: 'Hot' });
    expect(await view()).toEqual(body.basket);

    // A quantity of 0 removes the line. That shows below, where taking out the fries as well
    // leaves the cart empty.
    await change(nuggets, { quantity: '0' });
    const [fries] = (await view()).item;
    const gone = await call('DELETE', `${cart}/item/${fries.id}`, { basket: true });
    expect(gone.body.basket).toEqual({ data: [] });
  });

  it('come and go at the same time', async () => {
    const { add, call, cart, view } = await startCart();
    // Sent together, the three may arrive in any order, so the lines are read back from the view
    // before two of them are deleted. If one change were lost under another, more or less than the
    // third line would be left.
    await Promise.all(['Fries', 'Nuggets', 'Cola'].map((name) => add(name)));
    const [first, second, third] = (await view()).item;
    await Promise.all([first, second].map(({ id }) => call('DELETE', `${cart}/item/${id}`, {})));
    expect((await view()).item).toEqual([third]);
  });

  it('of an offer hold one unit each, and the next one moves up', async () => {
    const { add, call, cart, view } = await startCart();
    const first = (await add('Garlic Bread', { quantity: '3' })).body.resource_id;
    // Two calls that ask for 3 each make two lines, of which the second is free. Once the first is
    // deleted, the other has nothing to be free with and must be paid for.
    await add('Garlic Bread', { quantity: '3' });
    const seconds = async () =>
      (await view()).item.map((line: { bogoFree: boolean }) => line.bogoFree);
    expect(await seconds()).toEqual([false, true]);
    await call('DELETE', `${cart}/bulk/item?basket=true`, { item_ids: [first] });
    expect(await seconds()).toEqual([false]);
  });

  it.each([
    [
      'item of another takeaway',
      'POST',
      (cart: string) => `${cart}/item/8174310001`,
      404,
      /Item res/,
    ],
    ['cart', 'POST', () => '/consumer/cart/1/item/1', 404, /Order res/],
    ['line', 'PUT', (cart: string) => `${cart}/item/1`, 404, /OrderItem res/],
    ['line in a bulk', 'DELETE', (cart: string) => `${cart}/bulk/item`, 404, /OrderItem res/],
  ])('refuse an unknown %s', async (_, method, path, status, text) => {
    const { call, cart } = await startCart();
    // One body serves all four rows: `quantity` for the calls on a single item or line, `item_ids`
    // for the one in bulk. The message tells which of the things in the path wasn't found.
    const answer = await call(method, path(cart), { quantity: '1', item_ids: ['1'] });
    expect([answer.status, answer.body.error.message]).toEqual([
      status,
      expect.stringMatching(text),
    ]);
  });

  // 0 isn't among these, as it is a valid change that removes a line. `1e30` is a whole number to
  // JavaScript and must be refused all the same.
  it.each(['-1', '1.5', 'two', '', '1e30'])('refuse the quantity "%s"', async (quantity) => {
    const { add, change } = await startCart();
    const { body } = await add('Fries');
    expect((await add('Fries', { quantity })).status).toBe(422);
    expect((await change(body.resource_id, { quantity })).status).toBe(422);
  });

  // The accepted choice is one size with both Ranch and Buffalo. Leaving one out, adding a second
  // size or adding Bacon turns the 200 into a 422.
  it.each([
    [V3_STORE_ID, ['10 wings', 'Ranch', 'Buffalo'], 200],
    [V3_5_STORE_ID, ['10 wings', 'Ranch', 'Buffalo'], 200],
    [V2_STORE_ID, ['10 wings', 'Ranch', 'Buffalo'], 200],
    [V2_STORE_ID, ['10 wings'], 422],
    [V3_STORE_ID, ['10 wings', 'Ranch'], 422],
    [V3_STORE_ID, ['6 wings', '10 wings', 'Ranch', 'Buffalo'], 422],
    [V3_STORE_ID, ['10 wings', 'Ranch', 'Buffalo', 'Bacon'], 422],
  ])('at %s take wings with %j: %s', async (storeId, names, status) => {
    const { add, menu } = await startCart(storeId);
    // Add-ons are looked up in the menu of the takeaway under test, because the rows share names,
    // not necessarily ids.
    const answer = await add('Buffalo Wings', { addons: addOnsNamed(menu(), ...names) });
    expect(answer.status).toBe(status);
  });

  it('ask for what a chosen add-on opens', async () => {
    const { add, menu } = await startCart();
    const [meal] = addOnsNamed(menu(), 'As a meal');
    // Says under which chosen add-on another one stands. With a meal of id 5, an add-on 9 of
    // category 7 gets the path `5#7-9#`.
    const under = (name: string, path: string) =>
      addOnsNamed(menu(), name).map((one) => ({
        ...one,
        parent_path: `${path}${one.cat_id}-${one.id}#`,
      }));
    const side = under('Onion rings', `${meal?.id}#`);
    const shake = under('Vanilla shake', `${meal?.id}#`);
    // Choosing the meal opens more than one question: with the side alone it is refused, and only
    // with the shake too is it accepted.
    expect((await add('Cheeseburger', { addons: [meal, ...side] })).status).toBe(422);
    const { body } = await add('Cheeseburger', { addons: [meal, ...side, ...shake] });
    expect(body.basket.sub_total.value).toBe('12.50');
    // The add-ons come back in the order they were sent, so the shake is third; its path must
    // return unchanged.
    expect(body.basket.item[0].addons[2]).toMatchObject({
      name: 'Vanilla shake',
      item_addon_id: shake[0]?.id,
      price: '1.50',
      parent_path: shake[0]?.parent_path,
    });
  });
});

it.each([
  [V3_STORE_ID, '11.50'],
  [V3_5_STORE_ID, '10.75'],
])('at %s extra pepperoni on its own pizza makes %s', async (storeId, subTotal) => {
  // The same dish with the same three add-ons comes to 0.75 less at the second takeaway, so a
  // change in pricing has to be checked against both.
  const { add, menu } = await startCart(storeId);
  const addons = addOnsNamed(menu(), '10 inch', 'Classic', 'Pepperoni');
  const { body } = await add('Pepperoni', { addons });
  expect(body.basket.sub_total.value).toBe(subTotal);
});

describe('the bill', () => {
  // Every kebab is 5.50.
  it.each([
    ['10% in the app', 5, false, '13:30', '2.75'],
    ['12% off a first order', 5, true, '13:30', '3.30'],
    ['20% from 30.00 on, in the evening', 6, true, '18:30', '6.60'],
    ['which is over by then', 6, true, '22:30', '3.96'],
  ])('takes off %s', async (_, quantity, isSignedIn, time, discount) => {
    const cart = await startCart(SEVERAL_OFFERS_STORE_ID, { isSignedIn, by: 'collection' });
    await cart.add('Seekh Kebab', { quantity });
    // Offers go by the time the order is for, so the test sets that instead of moving the clock.
    const { body } = await cart.update({ pre_order_time: `2026-06-10 ${time}:00` });
    // Five kebabs make 27.50, of which 10% is 2.75 and 12% is 3.30. Six make 33.00: in the evening
    // 20% gives 6.60 in place of the 12%, not on top of it; at 22:30 the 12% is back, with 3.96.
    expect(body.basket.online_discount.value).toBe(discount);
  });

  // Discounts are listed without a minus sign. In the second row the coupon takes 1.52 off 15.20
  // before VAT, so 20% of 13.68 gives 2.74, while the points leave VAT alone; the tip is 15% of
  // the full 15.20, so 2.28. In the last row the gift card pays just the 12.19 that the coupon
  // leaves, and the total stops at zero.
  it.each<[string, number, string, object, string]>([
    [
      'every charge',
      V2_STORE_ID,
      'delivery',
      {},
      'Sub Total 15.20, VAT 3.04, Delivery Charge 1.99, Carrier Bag 0.10, Restaurant Charge 0.50, Service Charge 0.35, Surcharge 0.20, Night rate 1.00, Card Fee 0.30, Total 22.68',
    ],
    [
      'a tip, a coupon and points',
      V2_STORE_ID,
      'delivery',
      { driver_tip: '15%', coupon_code: 'TASTY10', redeem: '1' },
      'Sub Total 15.20, VAT 2.74, Delivery Charge 1.99, Carrier Bag 0.10, Restaurant Charge 0.50, Service Charge 0.35, Surcharge 0.20, Night rate 1.00, Coupon 10% 1.52, Points Redeemed 3.50, Tip 2.28, Card Fee 0.30, Total 19.64',
    ],
    [
      'no tax',
      V2_STORE_ID,
      'delivery',
      { coupon_code: 'NOTAX' },
      'Sub Total 15.20, Delivery Charge 1.99, Carrier Bag 0.10, Restaurant Charge 0.50, Service Charge 0.35, Surcharge 0.20, Night rate 1.00, Coupon 0.00, Card Fee 0.30, Total 19.64',
    ],
    [
      'cash, which has no tip and no card fee',
      V2_STORE_ID,
      'collection',
      { payment_mode: 'CASH', driver_tip: 3 },
      'Sub Total 15.20, VAT 3.04, Carrier Bag 0.10, Restaurant Charge 0.50, Service Charge 0.35, Surcharge 0.20, Night rate 1.00, Total 20.39',
    ],
    [
      'free dishes',
      V3_5_STORE_ID,
      'collection',
      { coupon_code: 'THIRSTY' },
      'Sub Total 15.20, Online Discount 0.76, Collection Discount 1.52, Coupon 3.20, Total 9.72',
    ],
    [
      'a dual price',
      CUSTOMER_STORE_ID,
      'delivery',
      { payment_mode: 'CASH' },
      'Sub Total 15.70, Delivery Charge 1.50, Online Discount 1.57, Cash Discount 0.63, Total 15.00',
    ],
    [
      'more money off than it costs',
      V3_STORE_ID,
      'delivery',
      { coupon_code: 'FIVER', gift_card: GIFT_CARD },
      'Sub Total 15.20, Delivery Charge 1.99, Coupon 5.00, Gift Card 12.19, Total 0.00',
    ],
  ])('with %s adds up to the penny', async (_, storeId, by, fields, rows) => {
    const { add, service, update } = await startCart(storeId, { isSignedIn: true, by });
    service.local.setSetting('takeaways.tavola.DUAL_PRICE', 'ENABLED');
    await add('Cola', { quantity: '7' });
    await add('Garlic Bread');
    const { basket } = (await update(fields)).body;
    // Pins the wording, the amounts and the order of the rows. The next line checks the arithmetic
    // apart from that: amounts rounded one by one could each look right and still miss the total
    // by a penny.
    expect(rowsOf(basket)).toBe(rows);
    expect(sum(amountsIn(basket))).toBe(pence(basket.total));
  });

  it('keeps what an update leaves out, but for the gift card, and forgets what it takes off', async () => {
    const { add, update } = await startCart();
    await add('Fries', { quantity: '5' });
    const extras = { driver_tip: '10%', coupon_code: 'FIVER', comments: 'Ring twice' };
    const { gift_card } = (await update({ ...extras, gift_card: GIFT_CARD })).body.basket;
    // Five fries make 15.00; with 1.99 for delivery and a tip of 1.50, less the coupon's 5.00,
    // 13.49 is left for the card to pay.
    expect(gift_card.value).toBe('13.49');
    // An empty update: the gift card is gone after it, while tip, coupon and notes stay. So a
    // caller has to send the card again with each update that should keep it.
    const held = (await update({})).body.basket;
    expect(held).toMatchObject({
      gift_card: {},
      driver_tip: { value: '1.50', percent: 10 },
      coupon_code: 'FIVER',
      comments: 'Ring twice',
    });
    // Leaving a field out keeps it, so 0 and the empty string are how to take one off. The total
    // is then 15.00 and 1.99 again.
    const { basket } = (await update({ driver_tip: 0, coupon_code: '', comments: '' })).body;
    expect(basket).toMatchObject({ coupon_code: '', comments: '', total: { value: '16.99' } });
  });

  it.each([
    [CUSTOMER_STORE_ID, {}],
    [CUSTOMER_STORE_ID, { coupon_code: 'MEMBERS', gift_card: GIFT_CARD }],
    [CUSTOMER_STORE_ID, { redeem: '1' }],
    [V3_5_STORE_ID, {}],
    [V3_5_STORE_ID, { coupon_code: 'MEMBERS', gift_card: GIFT_CARD }],
    [V3_5_STORE_ID, { coupon_code: 'FIVER', driver_tip: '10%' }],
    [V3_5_STORE_ID, { redeem: '1' }],
  ])('at %d with %j, who adds the amount that is missing has enough', async (storeId, fields) => {
    // Uneven prices, to bring out rounding: the amount named as missing must be enough to the
    // penny, also with a coupon, a tip or points. A new cart is started for each price.
    for (const price of [0.99, 1.05, 4.45, 7.77]) {
      const { add, idOf, service, update } = await startCart(storeId, { isSignedIn: true });
      const { dishes } = service.backEnd;
      dishes.change(storeId, idOf('Cola'), { price });
      await add('Cola');
      const [{ message_value: missing }] = (await update(fields)).body.basket.validation;
      // The other dish is made to cost exactly what is missing; `slice(1)` drops the pound sign.
      dishes.change(storeId, idOf('Garlic Bread'), { price: Number(missing.slice(1)) });
      const { errors } = (await add('Garlic Bread')).body.basket;
      // Price and amount stand on both sides only so that a failure shows which round of the loop
      // it was.
      expect({ price, missing, errors }).toEqual({ price, missing, errors: [] });
    }
  });

  it('goes by the address, and says what keeps the order from being placed', async () => {
    const { add, update } = await startCart();
    await add('Lager', { quantity: '2' });
    // Puts the charge, the errors and the warnings in one list, so a single comparison also
    // catches a message that shouldn't be there.
    const to = async (postcode: string) => {
      const { body } = await update({ sending: 'to', postcode });
      const { basket, charge } = body;
      return [charge, ...basket.errors, ...basket.warnings];
    };
    const adults = 'Please have your ID ready: we sell alcohol to adults only.';
    expect(await to('YO1 7HH')).toEqual([
      '1.99',
      'You need to spend £2.20 more to checkout',
      adults,
    ]);
    expect(await to('LS6 3AB')).toContain('Sorry, we are unable to deliver to this address');
    // The same two lagers are enough once nothing has to be delivered.
    expect((await update({ sending: 'collection' })).body.basket.errors).toEqual([]);
  });

  it.each([
    { driver_tip: 100 },
    { driver_tip: '-1' },
    { driver_tip: 'lots' },
    { coupon_code: 'NONSENSE' },
    { coupon_code: 'BIGORDER' },
    { gift_card: { cardCode: 'FOUND-IT' } },
  ])('refuses %j, and stays as it was', async (fields) => {
    const { add, update, view } = await startCart();
    const { basket } = (await add('Fries')).body;
    expect((await update(fields)).status).toBe(422);
    // The basket from before the refusal is the measure: a refused field may leave no trace, in
    // the totals either.
    expect(await view()).toEqual(basket);
  });

  it('follows a takeaway that changes a price or runs out of a dish', async () => {
    const { add, idOf, service, view } = await startCart();
    await add('Fries');
    const { dishes, settings } = service.backEnd;
    // A function, because the stamp has to be read anew after the change.
    const stamp = () => settings.takeaway(knownStore(V3_STORE_ID)).syncMenu;
    const before = stamp();
    dishes.change(V3_STORE_ID, idOf('Fries'), { price: 3.5, soldOut: true });
    // A line already in the cart stays though the dish has sold out, and takes the new price; only
    // adding it again is refused, with 404.
    expect((await view()).sub_total.value).toBe('3.50');
    expect(stamp()).not.toBe(before);
    expect((await add('Fries')).status).toBe(404);
  });
});

it('a gift comes along while the order is big enough', async () => {
  const { add, change, view } = await startCart();
  // While the cart is empty the gift can't be had, and is answered like a dish that doesn't exist.
  expect((await add('Free Cookie')).status).toBe(404);
  const lager = (await add('Lager', { quantity: '6' })).body;
  expect(lager.basket.free_gift).toBe(true);
  await add('Free Garlic Dip');
  // A second gift takes the place of the first, and 9 of them become 1: the dip is gone from the
  // names below.
  const { basket } = (await add('Free Cookie', { quantity: '9' })).body;
  expect(named(basket)).toBe('6 Lager, 1 Free Cookie');
  expect(basket.item[1]).toMatchObject({ free: true, price: '0.00' });
  // Nobody removes the cookie here; it goes by itself when the order gets too small for it.
  await change(lager.resource_id, { quantity: '2' });
  expect(named(await view())).toBe('2 Lager');
});

it('a deal counts once its dishes are there', async () => {
  const { add, menu } = await startCart();
  const addons = addOnsNamed(menu(), '10 inch', 'Classic');
  const first = (await add('Pepperoni', { addons })).body.basket.cart_discounts;
  // The deal is listed from its first dish on, with nothing taken off yet. The second pizza
  // completes it, and 1.50 comes off.
  expect(first).toMatchObject([{ deal_applied: false, value: '0.00' }]);
  const second = (await add('Garden Veggie', { addons })).body.basket.cart_discounts;
  expect(second).toMatchObject([{ deal_applied: true, value: '1.50' }]);
});

it('the answers to the takeaway’s questions stand behind the notes, until these are told alone', async () => {
  const { add, update } = await startCart();
  await add('Fries');
  const additionalInfo = [{ label: 'Hall', value: 'North Hall' }];
  const told = async (fields: object) => (await update(fields)).body.basket.comments;
  const both = expect.stringMatching(
    /^Instruction: Ring twice\W*Additional Info: Hall: North Hall$/,
  );
  expect(await told({ comments: 'Ring twice', additionalInfo })).toEqual(both);
  // An update that mentions neither notes nor answers keeps both. Notes sent without
  // `additionalInfo`, as on the next line, replace the whole text, and the answers are dropped.
  expect(await told({ driver_tip: 1 })).toEqual(both);
  expect(await told({ comments: 'Ring twice' })).toBe('Ring twice');
});

describe('another order type', () => {
  it('makes a new cart of what it can serve, and leaves the old one', async () => {
    const { add, call, cartId, update, view } = await startCart();
    await add('Coleslaw');
    await add('Fries');
    await update({ driver_tip: 1, comments: 'Ring twice' });
    const change = { service_type: 'collection' };
    // The answer sorts the old lines into those the new cart took over and those that can't be had
    // for collection, here the coleslaw.
    const { body } = await call('POST', `/consumer/order/change/${cartId}`, change);
    expect(named({ item: body.added_items })).toBe('1 Fries');
    expect(named({ item: body.missing_items })).toBe('1 Coleslaw');
    const next = (await call('GET', `/consumer/cart/${body.resource_id}/view`)).body;
    // The new cart has an id of its own and no delivery charge; the tip and the notes have moved
    // along with the fries.
    expect([named(next), next.delivery_charge]).toEqual(['1 Fries', undefined]);
    expect(next).toMatchObject({ driver_tip: { value: '1.00' }, comments: 'Ring twice' });
    // The first cart still holds both lines, so a customer who changes his mind can go back to it.
    expect(named(await view())).toBe('1 Coleslaw, 1 Fries');
  });
});
