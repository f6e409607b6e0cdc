/*
 * Pays orders other than the user's own basket, reached through a payment link or a kiosk, and
 * checks what the service recorded, where the app went and what it said. atLink sets the scene
 * with an own basket, the opened order and a chosen card and wallet. byLink and atKiosk then build
 * their actions from one shared request, and act runs them against the simulated service. Where a
 * link's order can't be paid in the app it can fall back on the link's own page, while a kiosk's
 * order has to explain itself.
 */
import { enGb } from '#/K3VBaseModule/Localization/Tables/en-gb';
import { valueAt } from '#/K3VBaseModule/Utils/records';
import { act, atCheckout, attempts } from '#/testing/checkout';
import type { App } from '#/testing/startApp';
import {
  getPaybyLinkOrderDetails,
  setToggleWalletPayment,
  updateUserSelectedCardId,
} from '../BasketModule/BasketCheckoutActions';
import { resetPBLAction, updateProfileLocally } from '../ProfileModule/ProfileActions';
import { getWalletBalanceAction } from '../WalletModule/WalletActions';
import { proceedToKIOSKPayment, proceedToPayment } from './QuickCheckoutActions';
import type { LinkPaymentRequest } from './QuickCheckoutModels';
import type { Way } from './Utils/waysToPay';

const TRACKING = expect.stringContaining('order_tracking');
const LINK = 'https://pay.yumvia.test/pay1';
const LINK_PAGE = { name: 'pbl_web_view_screen', params: { url: LINK, cartID: 900001 } };

beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation());

/** Somebody whose own basket is shared with the wallet has opened another order's link, of 18.99. */
async function atLink(email: string | null = 'demo@yumvia.test') {
  const app = await atCheckout({ email });
  await act(app, getPaybyLinkOrderDetails({ short_code: 'pay1' }), getWalletBalanceAction());
  await act(app, updateUserSelectedCardId(7001), setToggleWalletPayment(true));
  // Drops the moves made on the way here, so that the tests can compare the whole list with what
  // the payment alone caused. The array is emptied in place because the app goes on writing to it.
  app.moves.length = 0;
  return app;
}

/**
 * The total is in pounds as text, and the attempts show pence: '18.99' appears as 1899. Fields in
 * more come last and so replace the defaults.
 */
const request = (payment: Way, more: Partial<LinkPaymentRequest> = {}): LinkPaymentRequest => ({
  payment,
  orderId: 900001,
  store_id: 817431,
  total: '18.99',
  isLoggedUser: true,
  ...more,
});
/**
 * appLink stands before more, so a test can put another link in its place. A kiosk's request has
 * none, which is what tells the two apart in the cases below.
 */
const byLink = (payment: Way, more?: Partial<LinkPaymentRequest>) =>
  proceedToPayment(request(payment, { appLink: LINK, ...more }));
const atKiosk = (payment: Way, more?: Partial<LinkPaymentRequest>) =>
  proceedToKIOSKPayment(request(payment, more));

const isWaiting = (app: App) => app.store.getState().orderManagementState.showPBLOrderProcessing;
/**
 * Looks at the latest payment request only. For a link's order the source is the last part of the
 * link, pay1.
 */
const sourceOf = (app: App) =>
  valueAt(app.service.local.requests('/payment').at(-1)?.body, ['source']);
const cartOf = (app: App) => app.store.getState().basketState.createBasketResponse?.resource_id;

const CARD = { cvv: '123' };
const DEMO = 'demo@yumvia.test';
const SAVER = 'saver@yumvia.test';
// The fourth column is the way as the service records it, which can differ from the one asked for:
// CARD_FROM_LIST is recorded as CARD. The fifth is undefined for a kiosk's order, since there is
// no link to take a code from.
it.each([
  ['a link by card', DEMO, byLink('CARD_FROM_LIST', CARD), 'CARD', 'pay1'],
  ['a link by wallet and card', DEMO, byLink('PARTIAL_PAYMENT', CARD), 'PARTIAL_PAYMENT', 'pay1'],
  ['a link from the wallet', SAVER, byLink('WALLET'), 'WALLET', 'pay1'],
  ['a kiosk’s order by card', DEMO, atKiosk('CARD_FROM_LIST', CARD), 'CARD', undefined],
  ['a kiosk’s order from the wallet', SAVER, atKiosk('WALLET'), 'WALLET', undefined],
] as const)('pays %s, and leaves the own basket alone', async (_, email, action, way, source) => {
  const app = await atLink(email);
  // Noted before the payment, because paying one's own basket would clear its cart; here the id
  // has to be the same afterwards.
  const own = cartOf(app);
  await act(app, action);
  expect([attempts(app), app.opened(), app.banners]).toEqual([[`${way} 1899 paid`], TRACKING, []]);
  expect([isWaiting(app), cartOf(app)]).toEqual([false, own]);
  expect(sourceOf(app)).toBe(source);
});

describe('a new card', () => {
  const PAGE = {
    name: 'webview_payment',
    params: { url: expect.stringContaining('/card-page/'), isFromPBL: true, cartId: 900001 },
  };

  // The two kinds of order ask for the bank's page at different paths, though both end on the same
  // screen with the same cart id.
  it.each([
    ['a link', byLink('NEW_CARD'), '/pay_by_link/900001/payment'],
    ['a kiosk’s order', atKiosk('NEW_CARD'), '/v1/cart/900001/payment'],
  ])('pays %s on the bank’s page', async (_, action, path) => {
    const app = await atLink();
    await act(app, action);
    expect(app.moves).toMatchObject([{ payload: PAGE }]);
    // One request and no more, so the page isn't asked for twice.
    expect(app.service.local.requests(path)).toHaveLength(1);
  });

  // Neither message may show as a banner: the link's own page can still take the card, so the
  // failure needs no words.
  it.each(['No cards today.', 'Request Order resource cannot be found'])(
    'is taken by the link’s own page where there is none: %s',
    async (message) => {
      const app = await atLink();
      app.service.local.setFault({ path: '/payment', mode: 'error', status: 422, message });
      await act(app, byLink('NEW_CARD'));
      expect([app.moves, app.banners]).toMatchObject([[{ payload: LINK_PAGE }], []]);
    },
  );

  it('of a kiosk’s order tells why there is none', async () => {
    const app = await atLink();
    const fault = { mode: 'error', status: 422, message: 'No cards today.' } as const;
    app.service.local.setFault({ path: '/payment', ...fault });
    await act(app, atKiosk('NEW_CARD'));
    // With no page to fall back on, the app stays where it is, shows the service's message as it
    // came and stops waiting.
    expect([app.moves, app.banners, isWaiting(app)]).toEqual([[], [fault.message], false]);
  });
});

it.each([
  ['by card', DEMO, byLink('CARD_FROM_LIST', CARD), 'CARD'],
  ['from the wallet', SAVER, byLink('WALLET'), 'WALLET'],
])(
  'a dish of a link’s order that has sold out is no question of the own basket: %s',
  async (...row) => {
    const [, email, action, way] = row;
    const app = await atLink(email);
    const own = cartOf(app);
    // The dish is changed in the service's cart of the link's order, 900001, after the app has
    // loaded it, so the refusal comes only when the payment is tried.
    const { carts, dishes } = app.service.backEnd;
    const { store, lines } = carts.get('900001');
    dishes.change(store.id, Number(lines[0]?.item.id), { soldOut: true });
    await act(app, action);
    expect([attempts(app), app.banners]).toEqual([[`${way} 1899 refused`], [enGb.PAYMENT_FAILED]]);
    // A sold-out dish in the own basket would be a matter for the basket's own state. Here that
    // state has to stay at rest, and the user sees just the general payment failure.
    const { move } = app.store.getState().basketState;
    expect([move, cartOf(app)]).toEqual([{ at: 'rest' }, own]);
  },
);

it('tells analytics whose payment failed, though the link’s page names nobody', async () => {
  const app = await atLink();
  const { recordedCalls } = await import('#/platform/services/recorder');
  const { id, phone } = app.store.getState().profileState.profileResponse ?? {};
  app.service.local.setFault({ path: '/payment', mode: 'error', status: 422, message: 'No.' });
  // Both fields are empty in the request, so the id and phone expected below can only come from
  // the profile.
  const unnamed = { ...CARD, customers_id: '', phone: '' };
  for (const way of ['CARD_FROM_LIST', 'PARTIAL_PAYMENT'] as const)
    await act(app, byLink(way, unnamed));
  const ofOrder = { phone, store_id: 817431, cart_id: 900001, errorMessage: 'No.' };
  const failed = recordedCalls().filter(({ details }) => details[0] === 'purchase_failed');
  // The two ways of paying spell the customer's key differently, customerId and customers_id.
  // arrayContaining leaves the order of the events open, and objectContaining lets them carry
  // further fields.
  expect(failed.map(({ details }) => details[1])).toEqual(
    expect.arrayContaining([
      expect.objectContaining({ ...ofOrder, customerId: id }),
      expect.objectContaining({ ...ofOrder, customers_id: id }),
    ]),
  );
});

it('shows a link’s order that was paid although the answer was lost', async () => {
  const app = await atLink();
  const own = cartOf(app);
  // The charge goes through and just its answer is missing. The app has to find the paid order and
  // open it, not report a failure or charge again.
  app.service.local.setFault({ path: 'optomany', mode: 'lost' });
  await act(app, byLink('CARD_FROM_LIST', CARD));
  expect([attempts(app), app.opened()]).toEqual([['CARD 1899 paid'], TRACKING]);
  expect([app.banners, cartOf(app)]).toEqual([[enGb.YOUR_ORDER_HAS_ALREADY_BEEN_PROCESSED], own]);
});

it('pays no order that has become somebody else’s', async () => {
  const app = await atCheckout({ email: SAVER });
  // The order is loaded for one account and paid from another, so what the app still holds from
  // the first sign-in must not be enough to pay it.
  await act(app, getPaybyLinkOrderDetails({ short_code: 'kiosk' }));
  await app.signIn(DEMO);
  await act(app, atKiosk('WALLET', { orderId: 900004 }));
  // The request still carries the default total of 18.99, so the recorded 765 is not taken from
  // there.
  expect(attempts(app)).toEqual(['WALLET 765 refused']);
  expect(app.banners).toEqual(['This order belongs to somebody else.']);
});

it('leaves whoever isn’t signed in to the link’s own page', async () => {
  const app = await atLink(null);
  await act(app, byLink('CARD', { isLoggedUser: false }));
  expect([app.moves, attempts(app)]).toMatchObject([[{ payload: LINK_PAGE }], []]);
});

it('asks first for what is missing of the payer, and keeps no CVV meanwhile', async () => {
  const app = await atLink('phoneless@yumvia.test');
  // Forgets the actions of the preparation, so that the check for restart_again covers the payment
  // alone.
  app.actions.length = 0;
  await act(app, byLink('CARD_FROM_LIST', CARD));
  expect([app.opened(), attempts(app)]).toEqual(['profile', []]);
  expect(app.actions.map(({ type }) => type)).not.toContain('restart_again');
  // The request waits in the profile state while the phone number is asked for. It keeps what is
  // needed to find the way back, order and link, but the CVV has to be entered again.
  const { recentPayByLinkAction: kept } = app.store.getState().profileState;
  expect(kept).toMatchObject({ orderId: 900001, appLink: LINK });
  expect(kept).not.toHaveProperty('cvv');

  // The basket's order is another one.
  const saved = updateProfileLocally({ phone: '07400123999', isUpdateProfile: true });
  await act(app, saved);
  expect(app.moves.at(-1)?.payload).toMatchObject({
    name: 'universal_pbl_page_payment',
    params: { url: LINK },
  });
  // Once the kept request is dropped, saving the same profile leads to the basket, which shows
  // that the request alone decided the earlier destination.
  app.store.dispatch(resetPBLAction());
  await act(app, saved);
  expect(app.opened()).toMatch(/basket$/);
});

it('leads back to the page of an in-app link, too, but not in a later launch', async () => {
  const app = await atLink('phoneless@yumvia.test');
  const saved = updateProfileLocally({ phone: '07400123999', isUpdateProfile: true });
  // A host in place of a link leads back to a different page, which takes the order id, the host
  // and the store. The store arrives there as text, though the request holds a number.
  await act(app, atKiosk('WALLET', { host: 'tavola.test' }));
  await act(app, saved);
  expect([attempts(app), app.moves.at(-1)?.payload]).toMatchObject([
    [],
    { name: 'pbl_page_payment', params: { orderId: 900001, host: 'tavola.test', store: '817431' } },
  ]);

  // The kept request doesn't outlive the launch: the same save now opens the basket.
  const next = await app.restart();
  await act(next, saved);
  expect(next.opened()).toMatch(/basket$/);
});

it('gives no code from another site’s link', async () => {
  const app = await atLink();
  // The host merely begins with the text of the real one and belongs to another domain, so
  // comparing beginnings would wrongly accept it. The payment itself still goes ahead, without a
  // source.
  const appLink = 'https://pay.yumvia.test.evil.test/pay1';
  await act(app, byLink('CARD_FROM_LIST', { ...CARD, appLink }));
  expect([attempts(app), sourceOf(app)]).toEqual([['CARD 1899 paid'], undefined]);
});

it('says where no gateway can charge a wallet sheet', async () => {
  const app = await atLink();
  await act(app, byLink('GOOGLE_PAY'));
  // The waiting state has to end along with the message, or the page would stay blocked.
  expect([app.banners, isWaiting(app)]).toEqual([[enGb.PAYMENT_NOT_SUPPORTED_MSG], false]);
});
