/*
 * Checks two endpoints against a freshly started service: opening an order by its payment link,
 * and the limit on dishes that share a tag.
 */
import { DEMO_ID } from '../data/people.ts';
import { startCart } from '../testCart.ts';
import { startService } from '../testDevice.ts';

it('whoever has a payment link sees the order, and it takes on who signs in', async () => {
  const { call, signIn } = startService();
  const look = async (link: object) => (await call('POST', '/order/detail', link)).body.basket;
  const kiosk = await look({ short_code: 'kiosk' });
  expect(kiosk).toMatchObject({ id: 900004, customer_id: null, product_id: 29, payment: 1 });
  expect(kiosk.item).toHaveLength(2);

  // Signing in alone does not claim the order; the cart update that follows does. The total must
  // stay as it was, while customer_id goes from null to the demo customer.
  await signIn();
  const { body } = await call('PUT', '/consumer/cart/900004', { basket: true });
  expect(body.basket.total).toEqual(kiosk.total);
  expect((await look({ order_id: 900004 })).customer_id).toBe(DEMO_ID);
  expect((await call('POST', '/order/detail', { short_code: 'gone' })).status).toBe(404);
});

it('an order with too many dishes of one tag is stopped', async () => {
  const { add, call, cartId } = await startCart();
  const check = async () => (await call('POST', `/consumer/item/tag/order/${cartId}`)).body.data;
  await add('Energy Drink', { quantity: '3' });
  expect(await check()).toEqual({ status: true, message: '' });
  // Three drinks are still within the limit, so this fourth one is what turns the status to false.
  await add('Energy Drink');
  expect(await check()).toEqual({
    status: false,
    message: 'Energy drinks: no more than 3 an order.',
  });
});
