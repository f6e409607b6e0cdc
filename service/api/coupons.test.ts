/*
 * Checks coupons from two sides: looked up by code for a given total, and put on a cart whose
 * lines then change. The cases cover who is asking, how much is ordered, earlier orders and dishes
 * that a coupon leaves out.
 */
import { V3_STORE_ID } from '../data/storesAllNight.ts';
import { startCart } from '../testCart.ts';

const AMERICAN_STORE_ID = 830601;

/**
 * Gives the coupon's type when it is accepted and a pair of error code and message otherwise, so
 * one table can hold both outcomes. Signed-in callers and guests use different paths.
 */
const look = async (
  coupon: string,
  { at = V3_STORE_ID, isSignedIn = false, total = '20.00' } = {},
) => {
  const { call } = await startCart(at, { isSignedIn });
  const path = isSignedIn ? '/consumer/user/lookup/coupon' : '/guest/lookup/coupon';
  const { status, body } = await call('POST', `${path}?storeId=${at}`, { coupon, total });
  return status === 200 ? body.coupon_type_id : [body.error.code, body.error.message];
};

it.each([
  ['tasty10', {}, 1],
  ['EVERYWHERE', {}, 3],
  ['MEMBERS', { isSignedIn: true }, 1],
  ['MEMBERS', {}, [4032, 'Please sign in to use this coupon.']],
  ['LASTYEAR', {}, [4030, 'This coupon has expired.']],
  ['BIGORDER', {}, [4030, 'This coupon needs an order of £40.00 or more.']],
  ['BIGORDER', { at: AMERICAN_STORE_ID }, [4030, 'This coupon needs an order of $40.00 or more.']],
  ['BIGORDER', { total: '40.00' }, 1],
  ['XHXUI', { isSignedIn: true }, [4030, 'This coupon is only for your first order.']],
  ['NONSENSE', {}, [4030, 'The coupon code is invalid.']],
])('%s for %j: %j', async (code, order, answer) => {
  expect(await look(code, order)).toEqual(answer);
});

it('a new customer has one order with the first coupon, unless it is cancelled', async () => {
  const { add, call, carry, cart, cartId, service, update } = await startCart(V3_STORE_ID, {
    by: 'collection',
  });
  const { people, sessions } = service.backEnd;
  // The session is opened straight in the back end, and before the update, because the first-order
  // coupon depends on who is asking.
  carry(sessions.openFor(people.byEmail('newcomer@yumvia.test')?.id ?? 0).access_token);
  await add('Fries', { quantity: '8' });
  expect((await update({ coupon_code: 'XHXUI' })).body.basket.coupon).toMatchObject({
    message_value: 20,
  });
  expect((await call('PUT', `${cart}/confirm`, { payment: 'CASH' })).status).toBe(200);
  const path = `/consumer/user/lookup/coupon?storeId=${V3_STORE_ID}`;
  const look = async () => (await call('POST', path, { coupon: 'XHXUI', total: '20.00' })).status;
  expect(await look()).toBe(422);
  // Cancelling goes through the desk, and the same lookup that gave 422 then gives 200: a
  // cancelled order no longer counts as the first.
  service.local.desk.cancel(cartId, { by: 'client', reasonId: '1', reason: 'Too busy' });
  expect(await look()).toBe(200);
});

it('a coupon leaves some dishes out, and falls away with its condition', async () => {
  const { add, change, update, view } = await startCart();
  const { resource_id } = (await add('Fries', { quantity: '14' })).body;
  await add('Lager');
  const tasty = (await update({ coupon_code: 'TASTY10' })).body.basket;
  // 4.20 is 10% of 42.00, which is 14 Fries at 3.00; the Lager adds nothing to the discount, as
  // its `coupon_allowed` of 0 shows.
  expect(tasty.coupon).toMatchObject({ value: '4.20', placeholder: 'TASTY10', message_value: 10 });
  expect(tasty.item.map((line: { coupon_allowed: number }) => line.coupon_allowed)).toEqual([1, 0]);

  await update({ coupon_code: 'BIGORDER' });
  // One portion brings the Fries down from 42.00 to 3.00, below the 40.00 that this coupon needs.
  await change(resource_id, { quantity: '1' });
  const small = await view();
  expect([small.coupon_code, small.coupon]).toEqual(['', undefined]);
  // Reaching the amount again does not bring the coupon back, because the earlier change stored
  // the cart with an empty code.
  await change(resource_id, { quantity: '14' });
  expect((await view()).coupon_code).toBe('');
});
