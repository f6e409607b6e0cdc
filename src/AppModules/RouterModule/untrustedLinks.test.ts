/*
 * Checks what a link from outside may bring about in a started app: which screens it opens, which
 * params reach them, what analytics hears of it, and when it touches the basket or a sign-in. Each
 * test starts an app of its own, puts the state it needs into the store, follows one link and then
 * looks at the moves, the actions or the state. State has to be set before `follow`, as the worker
 * decides by what it finds there.
 */
import { strToU8, zlibSync } from 'fflate';
import { verifyUserPayloadAction } from '#/AppModules/VerifiedUserModule/VerifiedUserActions';
import { follow, inTheUK } from '#/testing/links';
import { startApp } from '#/testing/startApp';

beforeEach(() => {
  for (const kind of ['warn', 'error'] as const) jest.spyOn(console, kind).mockImplementation();
});

// An empty answer means that nothing was opened, and several parts are moves in their order:
// "[not_found] = home cuisine_based_ta_list_screen" is a reset to the first, home in its place,
// then the list on top. In the paths %70 is "p" and %6C is "l", so "/%6Cogin" spells "/login". The
// bytes %ff and the cut-off "%A" are no valid UTF-8 escapes; `decodeURIComponent` throws on them,
// yet a screen must still open.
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
  // Only the app opens these.
  ['/configurator', 'home'],
  ['/%70ayment?storeID=5&url=https%3A%2F%2Fevil.test%2F%ff', '[basket]'],
  ['/%70ayment?storeID=5&url=/order-tracking', '[basket]'],
  ['/takeaway_fall_back_screen', 'home'],
  // Odd spelling is no other page, and never an error.
  ['/LOGIN', '[takeaway_list_screen]'],
  ['/%6Cogin', '[login]'],
  ['/cuisine/%E0%A4%A/york', '[not_found] = home cuisine_based_ta_list_screen'],
  ['/basket?ref=privacy&x=/login', '[basket] home'],
])('a link %s opens %j', async (link, opened) => {
  const app = inTheUK(await startApp());
  expect(await follow(app, link)).toBe(opened);
});

// The second column is all that may arrive: of the basket link's three params only `utm_source` is
// left. Some names are spelled with escapes too, as "%75rl" for "url".
it.each([
  ['/%67iftcards??url=java%0Ascript:alert(1)&%75rl=//evil.test', {}],
  ['/%67iftcards/%70urchase?url=https%3A%2F%2Fevil.test%2F%ff', {}],
  ['/%70rivacy?urlToLoad=https%3A%2F%2Fevil.test%2F%ff', {}],
  ['/order-help/5/9?storeHost=evil.test', { storeID: 1, orderId: '9' }],
  ['/%70rofile?isUpdateProfile=true&isFromPayByLink=true', {}],
  ['/basket?isProfileUpdated=true&isFromReOrder=true&utm_source=mail', { utm_source: 'mail' }],
])('%s cannot tell a screen what only the app may say', async (link, params) => {
  const app = inTheUK(await startApp());
  await follow(app, link);
  // Looks at the last route of the first move, which is the screen in front after a reset.
  // `toEqual` passes over fields that are undefined.
  expect(app.moves[0]?.payload?.routes?.at(-1)?.params).toEqual(params);
});

it.each(['/reset-password/s3cret', 'https://yumvia.test/socialv1/s3cret/s3cret?token=s3cret'])(
  'analytics hears of %s without its key',
  async (link) => {
    const app = inTheUK(await startApp());
    const { recordedCalls } = await import('#/platform/services/recorder');
    await follow(app, link);
    const told = JSON.stringify(recordedCalls());
    // Shows that something was recorded at all; without it, the next line would also pass on an
    // empty record.
    expect(told).toContain('app_opened_via_organic_deeplink');
    expect(told).not.toContain('s3cret');
  },
);

// The basket holds order 900001 at the start. It is given up only in the first row, where the
// query has `c` itself and the order is the basket's own.
describe('the link of a payment page', () => {
  it.each([
    ['?c=1', '900001', undefined],
    // Other words begin with the same letter, and other orders may be looked at meanwhile.
    ['?campaign=spring', '900002', '900001'],
    ['', '900001', '900001'],
  ])('with %j to order %s leaves the basket %s', async (query, order, held) => {
    const app = inTheUK(await startApp());
    app.store.dispatch({ type: 'create_basket_success', payload: { resource_id: '900001' } });
    await follow(app, `/order-tracking/6170/${order}${query}`);
    expect(app.store.getState().basketState.createBasketResponse?.resource_id).toBe(held);
    // `held` is undefined just where the basket goes, so `!held` tells whether the order must have
    // been reported as placed.
    expect(app.actions.some(({ type }) => type === 'order_placed_successfully')).toBe(!held);
  });
});

it.each([
  ['signs in who has paid for it', '900001', true],
  ['signs nobody in for an earlier guest', '900002', false],
])('the way back from a payment page %s', async (_, order, isSent) => {
  const app = inTheUK(await startApp());
  // The payer is remembered for order 900001. A link that names 900002 must not use his token.
  const payer = { token: 'of-the-payer', storeID: '6170', orderId: '900001', userData: null };
  app.store.dispatch(verifyUserPayloadAction(payer));
  await follow(app, `/order-tracking/6170/${order}?c=1`);
  expect(app.actions.some(({ type }) => type === 'get_verify_user')).toBe(isSent);
});

it('an invitation to a group in the own name leaves the basket that is being filled', async () => {
  const app = inTheUK(await startApp());
  await app.signIn();
  const payload = { cartItems: [{ id: 5, quantity: 1 }], resIds: [] };
  app.store.dispatch({ type: 'create_basket_success', payload: { resource_id: '9' } });
  app.store.dispatch({ type: 'delete_bulk_item_basket_success', payload });
  // Signing in has to come first: without a profile the id would be undefined, and
  // `JSON.stringify` would drop `creator_id` from the invitation.
  const creator_id = app.store.getState().profileState.profileResponse?.id;
  // The token is JSON, packed by zlib, then written as base64. Its "+", "/" and "=" have a meaning
  // in an address, hence the encoding on the next line.
  const group = zlibSync(strToU8(JSON.stringify({ group_id: '77', creator_id })));
  const token = encodeURIComponent(Buffer.from(group).toString('base64'));
  await follow(app, `/york/pizza/ordernow?group_order=${token}`);
  expect(app.store.getState().basketState.createBasketResponse?.resource_id).toBe('9');
});
