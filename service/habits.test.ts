/*
 * Sets habits of the service through `service.local.setSetting`, then checks over its HTTP
 * endpoints what an app gets to see. Each test starts a service, cart or order of its own, so a
 * habit set in one is not meant to reach another. Habits are set as a group or singly by a dotted
 * name. Where time matters, `wait` moves it on between two looks at the same endpoints.
 */
import { DEMO_ADDRESSES } from './data/addresses.ts';
import { POSTCODE } from './data/samplePlaces.ts';
import { V3_STORE_ID } from './data/storesAllNight.ts';
import { startCart } from './testCart.ts';
import { startService } from './testDevice.ts';
import { startOrder } from './testOrder.ts';

/**
 * `wait` takes milliseconds, while the habits count in seconds.
 */
const SECOND = 1000;

test('an order, and then its receipt, may be filed a while after it was paid', async () => {
  const { call, cart, cartId, service, wait } = await startOrder();
  service.local.setSetting('habits', { files_orders_after: 8, files_receipts_after: 12 });
  // One look gives one triple: listed, status of the order, status of its receipt. The list has
  // numbers for ids and `cartId` is a text, hence the `String`.
  const known = async () => {
    const { body: list } = await call('GET', '/consumer/orders');
    const isListed = list.data.some(({ id }: { id: number }) => String(id) === cartId);
    const order = await call('GET', `/consumer/orders/${cartId}`);
    const receipt = await call('GET', `/consumer/orders/${cartId}/receipt`);
    return [isListed, order.status, receipt.status];
  };
  expect(await known()).toEqual([false, 404, 404]);
  // The cart has gone though the order is not filed yet, so for these seconds the id leads to
  // neither.
  expect((await call('GET', `${cart}/view`)).status).toBe(404);
  wait(8 * SECOND);
  expect(await known()).toEqual([true, 200, 404]);
  // Both delays run from the payment: 8 + 4 makes the 12 of the receipt, not 12 more after the
  // order was filed.
  wait(4 * SECOND);
  expect(await known()).toEqual([true, 200, 200]);
});

test('a changed address may get a new id, and lose the old one', async () => {
  const { call, service, signIn } = startService();
  service.local.setSetting('habits.renews_address_ids', true);
  await signIn();
  const path = `/consumer/v2/address/${DEMO_ADDRESSES.home.id}`;
  const { resource_id } = (await call('PUT', path, { house_number: '15' })).body;
  const { data } = (await call('GET', '/consumer/v2/address')).body;
  // Looks for both ids at once, so that a single match under the new one also proves that the old
  // one has left the list.
  const named = data.filter(({ id }: { id: number }) =>
    [resource_id, DEMO_ADDRESSES.home.id].includes(id),
  );
  expect(named).toMatchObject([{ id: resource_id, house_number: '15' }]);
  expect((await call('PUT', path, {})).status).toBe(404);
});

test('a cart that replaces another one may begin with its dishes only', async () => {
  const { add, call, cartId, service, update } = await startCart(V3_STORE_ID, { isSignedIn: true });
  await add('Fries');
  // Written before the habit is set, so that the old cart has a note and a tip to lose.
  await update({ comments: 'Ring twice', driver_tip: '2' });
  service.local.setSetting('habits.begins_carts_bare', true);
  const change = { service_type: 'collection' };
  const { resource_id } = (await call('POST', `/consumer/order/change/${cartId}`, change)).body;
  const { body } = await call('GET', `/consumer/cart/${resource_id}/view`);
  expect(body).toMatchObject({ comments: '', item: [{ name: 'Fries' }] });
  // A missing tip and a tip of 0 both pass.
  expect(body.driver_tip?.value ?? 0).toBe(0);
});

test('a token may end early, and be refused in words alone', async () => {
  const { call, register, service, wait } = startService();
  service.local.setSetting('habits', { ends_tokens_after: 60, refuses_tokens_by_code: false });
  await register();
  expect((await call('GET', '/location/initial')).status).toBe(200);
  // One second past the 60 that a token lasts here.
  wait(61 * SECOND);
  const { status, body } = await call('GET', '/consumer/store?app_name=CUSTOMER');
  const error = { message: 'Access is denied due to invalid access token' };
  // `toEqual` would fail on a further field with a value, so this also proves that no code comes
  // along.
  expect([status, body.error]).toEqual([401, error]);
});

test('for a postcode that isn’t listed the search may name another one', async () => {
  const { call, register, service } = startService();
  service.local.setSetting('habits.suggests_other_postcodes', true);
  await register();
  const found = async (path: string, address: string) =>
    (await call('POST', `/location/${path}`, { address })).body.data[0];
  const { place_id } = await found('autocomplete', POSTCODE.withoutSuggestion);
  // The lookahead turns down the postcode yo17zz itself but wants another that begins with yo1.
  expect(place_id).toMatch(/^postcode-yo1(?!7zz)/);
  expect((await found('lookup', POSTCODE.withoutSuggestion)).formatted_address).toMatch(
    /^YO1 (?!7ZZ)/,
  );
  expect((await found('autocomplete', POSTCODE.york)).place_id).toMatch(/^postcode/);
});
