import { strToU8, zlibSync } from 'fflate';
import { type Route, startLinkFollower } from './testing/linkFollower';

beforeEach(() => {
  for (const kind of ['warn', 'error'] as const) jest.spyOn(console, kind).mockImplementation();
});

it.each([
  [
    'https://yumvia.test/paybylink/1?storeId=5',
    '[not_found] [takeaway_list_screen pbl_page_payment]',
  ],
  [
    'https://pay.yumvia.test/x',
    '[takeaway_list_screen] [takeaway_list_screen universal_pbl_page_payment]',
  ],
  // None of these may show a page inside the app.
  ['http://pay.yumvia.test/x/y', '[not_found]'],
  ['https://evil.test/paybylink/1', '[not_found]'],
  ['https://pay.yumvia.test.evil.test/x/y', '[not_found]'],
  ['https://pay.yumvia.test@evil.test/x/y', '[not_found]'],
  ['https://evil.test\\@pay.yumvia.test/x/y', '[not_found]'],
  ['https://evil.test/x/y?to=https://pay.yumvia.test/paybylink/', '[not_found]'],
  ['https://evil.test?/paybylink/1', 'home'],
  ['//evil.test/paybylink/1', ''],
  ['/\\evil.test/paybylink/1', ''],
  [' https://evil.test/paybylink/1', '[not_found]'],
  ['ht\ntps://evil.test/paybylink/1', ''],
  ['https:///evil.test/paybylink/1', '[not_found]'],
  ['javascript:alert(1)//paybylink/1', ''],
  ['java\nscript:alert(1)//paybylink/1', ''],
  ['intent:#paybylink', ''],
  [' ', ''],
  // The attribution service's links only open the app.
  ['https://yumvia.unilink.test/orderHistory', 'home'],
  ['https://evil.test/x/y?yumvia.unilink.test', '[not_found]'],
  // Odd spelling is no other page, and never an error.
  ['/LOGIN', '[takeaway_list_screen]'],
  ['/%6Cogin', '[login]'],
  ['/cuisine/%E0%A4%A/york', '[not_found] cuisine_based_ta_list_screen'],
  ['/basket?ref=privacy&x=/login', '[basket] home'],
])('a link %s opens %j', async (link, opened) => {
  const app = startLinkFollower('market');
  expect(await app.follow(link)).toBe(opened);
});

it.each([
  'https://evil.test',
  '//evil.test',
  '\\\\evil.test',
  'java\nscript:alert(1)',
  'https:evil.test',
])('a link cannot name the page %j that a screen shows', async (page) => {
  const app = startLinkFollower('market');
  await app.follow(`/payment?storeID=5&url=${encodeURIComponent(page)}`);
  const { payload } = app.moves[0] as { payload: { routes: Route[] } };
  expect(payload.routes.at(-1)?.params).toEqual({ storeID: '5' });
});

it.each(['/reset-password/s3cret', 'https://yumvia.test/socialv1/s3cret/s3cret?token=s3cret'])(
  'analytics hears of %s without its key',
  async (link) => {
    const app = startLinkFollower('market');
    const {
      recordedCalls,
    }: typeof import('#/platform/services/recorder') = require('#/platform/services/recorder');
    await app.follow(link);
    const told = JSON.stringify(recordedCalls());
    expect(told).toContain('app_opened_via_organic_deeplink');
    expect(told).not.toContain('s3cret');
  },
);

describe('the link of a payment page', () => {
  it.each([
    ['?c=1', '900001', undefined],
    // Other words begin with the same letter, and other orders may be looked at meanwhile.
    ['?campaign=spring', '900002', '900001'],
    ['', '900001', '900001'],
  ])('with %j to order %s leaves the basket %s', async (query, order, held) => {
    const app = startLinkFollower('market');
    app.store.dispatch({ type: 'create_basket_success', payload: { resource_id: '900001' } });
    await app.follow(`/order-tracking/6170/${order}${query}`);
    expect(app.store.getState().basketState.createBasketResponse?.resource_id).toBe(held);
    expect(app.actions.some(({ type }) => type === 'purchase')).toBe(!held);
  });
});

it.each([
  ['the own group on an empty basket', [], '77'],
  ['a group in the own name on a basket that is being filled', [{ id: 5, quantity: 1 }], '9'],
])('an invitation to %s leaves the right cart', async (_, cartItems, cart) => {
  const app = startLinkFollower('market');
  await app.signIn();
  const payload = { cartItems, resIds: [] };
  app.store.dispatch({ type: 'create_basket_success', payload: { resource_id: '9' } });
  app.store.dispatch({ type: 'delete_bulk_item_basket_success', payload });
  const creator_id = app.store.getState().profileState.profileResponse?.id;
  const group = zlibSync(strToU8(JSON.stringify({ group_id: '77', creator_id })));
  const token = encodeURIComponent(Buffer.from(group).toString('base64'));
  await app.follow(`/york/pizza/ordernow?group_order=${token}`);
  expect(app.store.getState().basketState.createBasketResponse?.resource_id).toBe(cart);
});
