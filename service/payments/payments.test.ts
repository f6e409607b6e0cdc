import { DEMO_ADDRESSES } from '../data/addresses.ts';
import { V3_5_STORE_ID, V3_STORE_ID } from '../data/storesAllNight.ts';
import { SEVERAL_OFFERS_STORE_ID } from '../data/storesAroundYork.ts';
import { NOTHING } from '../state/ledger.ts';
import { startCart } from '../testCart.ts';
import { HOUR } from '../testDevice.ts';
import {
  answerPage,
  EVERYDAY,
  googlePay,
  inPounds,
  type Order,
  startUnpaidOrder,
} from './testUnpaidOrder.ts';

const WAYS: [string, boolean, (order: Order, price: number) => Promise<unknown>][] = [
  ['cash', false, ({ confirm }) => confirm('CASH')],
  ['a saved card', false, ({ payBySaved }) => payBySaved(EVERYDAY)],
  [
    'the wallet',
    true,
    ({ payByWallet }, price) =>
      payByWallet({ wallet_amount: inPounds(price), card_amount: '0.00' }),
  ],
  ['a wallet sheet', false, ({ payBySheet }, price) => payBySheet(googlePay(price))],
];

test.each(WAYS)('an order is paid once by %s', async (_, asSaver, payNow) => {
  const order = await startUnpaidOrder({ asSaver });
  const price = await order.price();
  await payNow(order, price);
  const again = await order.payBySaved(EVERYDAY);

  expect(again.body.error.message).toContain('already paid');
  expect((await order.update({})).body.error.message).toBe(
    'Request Order resource cannot be found',
  );
  expect(order.total()).toBe(price);
  expect(order.outcomes()).toEqual(['paid', 'refused']);
  const { card, wallet, cash } = order.backEnd.ledger.taken(Number(order.cartId));
  expect(card + wallet + cash).toBe(price);
});

const REFUSED: [
  string,
  string,
  (order: Order) => unknown,
  (order: Order, price: number) => unknown,
][] = [
  [
    'a free confirmation of what costs something',
    'isn’t free',
    () => {},
    ({ confirm }) => confirm('CARD'),
  ],
  [
    'what names another takeaway',
    'belongs to another takeaway',
    () => {},
    ({ call, cart }) => call('PUT', `${cart}/confirm?host=tavola.test`, { payment: 'CASH' }),
  ],
  [
    'another amount than the total',
    'amount has changed',
    () => {},
    ({ payBySheet }, price) => payBySheet(googlePay(price - 350)),
  ],
  [
    'a negative amount',
    'amount has changed',
    () => {},
    ({ payByWallet }, price) =>
      payByWallet({ ...EVERYDAY, wallet_amount: '-5', card_amount: inPounds(price + 500) }),
  ],
  [
    'shares that don’t add up to the total',
    'amount has changed',
    () => {},
    ({ payByWallet, backEnd }, price) =>
      payByWallet({
        ...EVERYDAY,
        wallet_amount: '1.00',
        card_amount: inPounds(price - backEnd.wallets.balance(700001)),
      }),
  ],
  [
    'more than the wallet holds',
    'doesn’t hold enough',
    () => {},
    ({ payByWallet }, price) =>
      payByWallet({ wallet_amount: inPounds(price), card_amount: '0.00' }),
  ],
  [
    'somebody else’s card',
    'card could not be found',
    () => {},
    ({ payBySaved }) => payBySaved({ customer_payment_id: 7005, cvv: '123' }),
  ],
  [
    'a closed takeaway',
    'closed',
    ({ service }) =>
      service.local.setSetting(
        'takeaways.ouse-bridge-pizza-grill.store_status.collection',
        'closed',
      ),
    ({ confirm }) => confirm('CASH'),
  ],
  [
    'what a takeaway hands out no longer, also for later',
    'collection is closed',
    async ({ service, update }) => {
      await update({ pre_order_time: '2026-06-10 18:00:00' });
      service.local.setSetting('takeaways.ouse-bridge-pizza-grill.show_collection', 0);
    },
    ({ confirm }) => confirm('CASH'),
  ],
  [
    'a time that has passed',
    'has passed',
    async ({ update, wait }) => {
      await update({ pre_order_time: '2026-06-10 18:00:00' });
      wait(6 * HOUR);
    },
    ({ signIn, confirm }) => signIn().then(() => confirm('CASH')),
  ],
  [
    'a time that is full',
    'fully booked',
    async ({ update, backEnd }) => {
      await update({ pre_order_time: '2026-06-10 18:00:00' });
      backEnd.closedSlots.close(V3_STORE_ID, '2026-06-10 18:00:00', 'full');
    },
    ({ confirm }) => confirm('CASH'),
  ],
  [
    'what doesn’t reach the minimum',
    'more to checkout',
    async ({ update, view, change }) => {
      const { item } = await view();
      await change(item[0].id, { quantity: '1' });
      await update({ sending: 'to' });
    },
    ({ payBySaved }) => payBySaved(EVERYDAY),
  ],
];

test.each(REFUSED)('refuses %s, and takes nothing', async (_, why, prepare, payNow) => {
  const order = await startUnpaidOrder();
  const price = await order.price();
  await prepare(order);
  await payNow(order, price);
  expect(order.total()).toBeUndefined();
  expect(order.attempts()).toMatchObject([{ outcome: 'refused', taken: NOTHING }]);
  expect(order.attempts()[0]?.reason).toContain(why);
});

test('cash is refused where only cards are taken, and where an outside driver brings it', async () => {
  const order = await startUnpaidOrder({ storeId: V3_5_STORE_ID });
  expect((await order.confirm('CASH')).body.error.message).toBe('We don’t take cash.');
  expect((await order.payBySaved(EVERYDAY)).body.outcome).toBe('success');

  const far = await startUnpaidOrder();
  await far.add('Lasagne', { quantity: '3' });
  const { latitude, longitude } = DEMO_ADDRESSES.highMinimum;
  await far.update({ sending: 'to', latitude, longitude });
  expect((await far.confirm('CASH')).body.error.message).toBe('We don’t take cash.');
});

test('the wallet gives its share only once the card has paid', async () => {
  const order = await startUnpaidOrder();
  const { wallets, ledger } = order.backEnd;
  const held = wallets.balance(700001);
  const rest = (await order.price()) - held;
  const shares = { wallet_amount: inPounds(held), card_amount: rest / 100 };
  const payWith = (customer_payment_id: number, cvv: string) =>
    order.payByWallet({ ...shares, customer_payment_id, cvv });

  expect((await payWith(7001, '999')).body.outcome).toBe('challenged');
  expect((await payWith(7003, '456')).body.outcome).toBe('failed');
  expect((await payWith(7002, '321')).body.message).toBe('Your card has expired.');
  const { url } = (await payWith(7004, '789')).body;
  expect(wallets.balance(700001)).toBe(held);

  await answerPage(order, url, 'pay');
  expect(wallets.balance(700001)).toBe(0);
  expect(ledger.taken(Number(order.cartId))).toMatchObject({ card: rest, wallet: held });
  expect(wallets.rows(700001)[0]).toMatchObject({
    order_id: Number(order.cartId),
    type: 'wallet_payment',
    amount: inPounds(held),
  });
  expect(order.outcomes()).toEqual(['challenged', 'declined', 'declined', 'pending', 'paid']);
});

test('a refund never exceeds what was paid, and goes where it is sent', async () => {
  const order = await startUnpaidOrder();
  const orderId = Number(order.cartId);
  const { ledger, wallets } = order.backEnd;
  const held = wallets.balance(700001);
  const refund = (amount: number, to: 'CARD' | 'WALLET') =>
    ledger.refund({ orderId, amount, to, reason: 'test' });

  expect(() => refund(1, 'CARD')).toThrow('nothing to refund');
  await order.payBySaved(EVERYDAY);
  const price = order.total() ?? 0;
  expect(() => refund(price + 1, 'CARD')).toThrow('more than was paid');
  refund(price - 100, 'CARD');
  expect(() => refund(101, 'WALLET')).toThrow('more than was paid');
  refund(100, 'WALLET');
  expect(() => refund(1, 'WALLET')).toThrow('more than was paid');
  expect(wallets.balance(700001)).toBe(held + 100);
});

test('what has sold out is told, with an order that goes without it', async () => {
  const order = await startUnpaidOrder();
  await order.add('Cola');
  order.backEnd.dishes.change(V3_STORE_ID, order.idOf('Cola'), { soldOut: true });
  const { outcome, message } = (await order.payBySaved(EVERYDAY)).body;
  expect(outcome).toBe('failed');
  expect(message.missing_items).toMatchObject([{ name: 'Cola' }]);
  expect(message.resource_id).not.toBe(Number(order.cartId));
  expect(order.total()).toBeUndefined();
});

test('a guest pays cash after a captcha', async () => {
  const { add, call, cart, cartId, service } = await startCart(undefined, { by: 'collection' });
  await add('Lasagne', { quantity: '2' });
  const { captcha, orders } = service.backEnd;
  const confirm = () =>
    call('PUT', `${cart}/v2/guest/confirm`, {
      payment: 'CASH',
      is_guest_checkout: true,
      'g-recaptcha-response': captcha.issue(),
    });
  expect((await confirm()).status).toBe(401);
  await call('POST', '/guest/consumer/profile', {
    storeId: V3_STORE_ID,
    orderId: Number(cartId),
    firstName: 'Ida',
    lastName: 'Moss',
    mobileNo: '07700900199',
    email: 'ida@mail.test',
    sending: 'collection',
  });
  expect((await confirm()).body.outcome).toBe('success');
  expect(orders.placed(cartId)).toMatchObject({ customerId: null, guest: { first_name: 'Ida' } });
});

test('neither ledger nor list of requests keeps a security code or a payment token', async () => {
  const order = await startUnpaidOrder();
  const sheet = googlePay(await order.price(), 'declined');
  await order.payBySaved({ ...EVERYDAY, cvv: '987' });
  await order.payBySheet(sheet);
  const kept = JSON.stringify([order.attempts(), order.service.local.requests()]);
  expect(kept).not.toContain('987');
  expect(kept).not.toContain(sheet.token_data);
});

test('an order uses up points, gift card and a customer’s coupon, until it is cancelled', async () => {
  const order = await startUnpaidOrder();
  const { purses, orders } = order.backEnd;
  const wish = {
    redeem: '1',
    coupon_code: 'MEMBERS',
    gift_card: { cardCode: 'YV25-GIFT-CARD-0025', amount: 1000 },
  };
  await order.update(wish);
  expect((await order.confirm('CARD')).body.outcome).toBe('success');

  // 14.00, less 20%, less the points' 3.50.
  const paid = { card: 0, wallet: 0, cash: 0, giftCard: 770 };
  expect(orders.placed(order.cartId)).toMatchObject({ way: 'FREE', paid });
  expect(purses.points(700001)).toBe(0);
  expect(purses.giftCards.left('YV25-GIFT-CARD-0025')).toBe(2500 - 770);
  const lookUp = () =>
    order.call('POST', '/consumer/user/lookup/coupon?storeId=819002', {
      coupon: 'MEMBERS',
      total: 20,
    });
  expect((await lookUp()).body.error.message).toBe('You have used this coupon already.');

  order.backEnd.desk.cancel(order.cartId, { by: 'client', reasonId: '1', reason: 'Too busy' });
  expect(purses.giftCards.left('YV25-GIFT-CARD-0025')).toBe(2500);
  expect(purses.points(700001)).toBe(350);
  expect((await lookUp()).status).toBe(200);
});

test('an offer for first orders holds for one', async () => {
  const { add, call, cart, update } = await startCart(SEVERAL_OFFERS_STORE_ID, {
    isSignedIn: true,
    by: 'collection',
  });
  const slot = { pre_order_time: '2026-06-10 13:45:00' };
  await add('Seekh Kebab', { quantity: '5' });
  expect((await update(slot)).body.basket.online_discount.value).toBe('3.30');
  expect((await call('PUT', `${cart}/confirm`, { payment: 'CASH' })).body.outcome).toBe('success');

  const next = await call('POST', `/consumer/cart?storeId=${SEVERAL_OFFERS_STORE_ID}`, {
    service_type: 'collection',
  });
  const address = `/consumer/cart/${next.body.resource_id}`;
  const [kebab] = (await call('GET', `/consumer/orders/${cart.split('/').pop()}/receipt`)).body.data
    .item;
  await call('POST', `${address}/item/${kebab.item_id}`, { basket: true, quantity: '5' });
  const { body } = await call('PUT', address, { ...slot, basket: true });
  expect(body.basket.online_discount.value).toBe('2.75');
});
