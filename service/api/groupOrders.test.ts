/*
 * Tests group orders through the service's own endpoints: who may change what, and where the
 * invitation link leads. `startGroup` gives each test a fresh cart that belongs to the signed-in
 * demo customer. A test then plays a second person by calling `register` on the same device, and
 * `signIn` brings the creator back.
 */
import { inflateSync } from 'node:zlib';
import { DEMO_ID } from '../data/people.ts';
import { V3_STORE_ID } from '../data/storesAllNight.ts';
import { startCart } from '../testCart.ts';

/**
 * The `-phone` in this host matters: the short link of a group started here has to lead to
 * `-site`.
 */
const GROUPS = 'http://market-phone.app.localhost:9/services-qa.vantor.test/cart/group';

async function startGroup() {
  const device = await startCart(V3_STORE_ID, { isSignedIn: true });
  const { body } = await device.call('POST', `${GROUPS}?storeId=${V3_STORE_ID}`, {
    name: 'Robin’s #1 order',
    longUrl: 'https://yumvia.uk.test/york/ouse-bridge/ordernow',
    service_type: 'delivery',
  });
  // The path keeps the group's cart id, so `add` goes on filling this cart after the device has
  // changed its user.
  const item = `/consumer/cart/${body.resourceId}/item/${device.idOf('Fries')}`;
  return {
    ...device,
    group: body,
    // `more` is spread last and can therefore replace the quantity of 1.
    add: (more?: object) => device.call('POST', item, { quantity: '1', basket: true, ...more }),
    setStatus: (status: string) => device.call('PUT', `${GROUPS}/${body.resourceId}`, { status }),
  };
}

it('each line says whose it is, and a locked group only lets its creator take some off', async () => {
  const { add, call, group, register, setStatus, signIn } = await startGroup();
  await add();
  await register();
  const { basket } = (await add({ guest_id: '123456789' })).body;
  const owners = basket.item.map((line: { customer_id: number }) => line.customer_id);
  // The creator's line carries his numeric id, the guest's the text that he sent as `guest_id`.
  expect(owners).toEqual([DEMO_ID, '123456789']);

  await signIn();
  // Here the creator himself is refused: neither status lets anybody add a dish.
  for (const status of ['LOCKED', 'CANCELLED']) {
    await setStatus(status);
    expect((await add()).status).toBe(422);
    const { data } = (await call('GET', `${GROUPS}/${group.resourceId}`)).body;
    expect(data).toMatchObject({
      status,
      userId: DEMO_ID,
      storeId: V3_STORE_ID,
      serviceType: 'to',
    });
  }
  // A cancelled group can be locked again, as a status change doesn't look at the status before
  // it.
  await setStatus('LOCKED');
  const [own] = basket.item;
  const line = `/consumer/cart/${group.resourceId}/item/${own.id}`;
  expect((await call('PUT', line, { quantity: '2' })).status).toBe(422);
  // Quantity 0 counts as taking the dish off, which a locked group still allows its creator; the 2
  // above is a change and isn't allowed.
  expect((await call('PUT', line, { quantity: '0' })).status).toBe(200);
  await setStatus('ACTIVE');
  expect((await add()).status).toBe(200);
});

it('a guest changes his own lines, and nothing else of the order', async () => {
  const { add, call, group, register, setStatus } = await startGroup();
  const cart = `/consumer/cart/${group.resourceId}`;
  const [hers] = (await add({ quantity: '3' })).body.basket.item;
  await call('PUT', cart, { payment_mode: 'CASH', gift_card: { cardCode: 'YV05-GIFT-CARD-0005' } });
  // This snapshot of the creator's cart is what the guest's attempts below are measured against.
  const before = (await call('GET', `${cart}/view`)).body;

  await register();
  const update = { basket: true, payment_mode: 'CARD', gift_card: {}, driver_tip: 5 };
  // The guest's payment mode, gift card and tip are passed over without an error: the basket comes
  // back as it was.
  expect((await call('PUT', cart, update)).body.basket).toEqual(before);
  // The same request that takes off a dish of one's own is refused for somebody else's line.
  expect((await call('PUT', `${cart}/item/${hers.id}`, { quantity: '0' })).status).toBe(422);
  expect((await setStatus('CANCELLED')).status).toBe(422);

  const own = (await add({ guest_id: '123456789', payment_mode: 'CARD' })).body.resource_id;
  // With his line gone the basket equals the snapshot again, which also shows that the
  // `payment_mode` sent along with the dish had no effect.
  expect((await call('DELETE', `${cart}/item/${own}`, { basket: true })).body.basket).toEqual(
    before,
  );
});

it('a group stays together when its creator chooses collection', async () => {
  const { add, call, group } = await startGroup();
  await add();
  const change = { service_type: 'collection' };
  const { body } = await call('POST', `/consumer/order/change/${group.resourceId}`, change);
  // The id must survive the change, since the short link and the other members' requests contain
  // it.
  expect(body).toMatchObject({ resource_id: group.resourceId, missing_items: [] });
  const { data } = (await call('GET', `${GROUPS}/${group.resourceId}`)).body;
  expect(data).toMatchObject({ status: 'ACTIVE', serviceType: 'collection' });
});

it('the short link opens the menu in the other app, with the whole invitation, also once it is paid', async () => {
  const { group, service } = await startGroup();
  const { carts } = service.backEnd;
  // Closing the cart directly stands for the payment; the link has to work for closed carts too.
  carts.close(carts.get(String(group.resourceId)));
  expect(group.shortUrl).toMatch('http://market-site.app.localhost:9/go.yumvia.test/join/');
  const answer = await service.request(group.shortUrl);
  // The redirect gives only a path, so the link itself serves as the base for a full address.
  const address = new URL(answer.headers.get('location') ?? '', group.shortUrl);
  expect([answer.status, address.pathname]).toEqual([302, '/york/ouse-bridge/ordernow']);
  const packed = Buffer.from(address.searchParams.get('group_order') ?? '', 'base64');
  // Unpacking reverses the steps of the endpoint: base64 first, then inflate, then JSON.
  expect(JSON.parse(inflateSync(packed).toString())).toEqual({
    group_id: group.resourceId,
    creator_id: DEMO_ID,
    name: 'Robin’s #1 order',
    group_name: 'Robin’s #1 order',
  });
});
