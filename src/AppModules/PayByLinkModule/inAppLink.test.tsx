/*
 * Plays a customer's visit to the in-app page of a payment link while a basket from another
 * takeaway is being filled. `start` brings the app to its checkout, `openLink` draws the page over
 * it and hands back the means to press, read and close it, and the tests then compare the
 * service's payment attempts with the app's moves and store. An action through `pass` or `press`
 * lets 4000 ms go by, so a fault with a longer delay is still unanswered when the next step
 * begins. A fault has to be set before the step that it is to hit.
 */
import { resetMenuResponseAction } from '#/AppModules/MenuModule/MenuActions';
import { fetchTakeawayDetails } from '#/AppModules/TakeawayDetailsModule/TakeawayDetailsActions';
import {
  countryBaseFeatureGateSuccessAction,
  setAppConfiguratorAction,
} from '#/K3VBaseModule/AppState/StartupResultActions';
import { enGb } from '#/K3VBaseModule/Localization/Tables/en-gb';
import { act, atCheckout, attempts, cartOf } from '#/testing/checkout';
import { drawInApp, inFront } from '#/testing/drawInApp';
import { openMenu } from '#/testing/menus';
import { placeOrder } from '#/testing/orders';
import type { App, Launch } from '#/testing/startApp';
import { textsOf } from '#/testing/textsOf';
import { pressInSheet } from '#/testing/walletSheet';
import { watchWebPage } from '#/testing/webPage';
import { gateSet } from '../../../service/data/gates';
import { storeIdOf } from '../../../service/data/menus/buildMenu';
import { SAVER_ID } from '../../../service/data/people';
import { CUSTOMER_STORE_ID } from '../../../service/data/stores';
import { V3_STORE_ID } from '../../../service/data/storesAllNight';
import { pay } from '../../../service/payments/pay';

// Jest lifts this above the imports, so whatever loads the module gets a component that draws
// nothing.
jest.mock('#/platform/ui/animation', () => ({ Animation: () => null }));

const SAVER = 'saver@yumvia.test';
/**
 * The same store that `openLink` writes into the link as text. The tracking page has to get it as
 * a number, since the matcher tells 817431 from '817431'.
 */
const LINKED_STORE_ID = 817431;
const web = watchWebPage();

beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation());

/** Somebody is filling a basket of his own. */
async function start(email: string | null, launch?: Launch) {
  const app = await atCheckout({ email }, launch);
  await act(app, countryBaseFeatureGateSuccessAction(gateSet('yumvia', 1)));
  const { routerWorkers } = await import('#/AppModules/RouterModule/RouterSaga');
  await app.load(routerWorkers);
  return app;
}

/** A push tells of another order of his, whose details take the place of the link's. */
async function hearOfOther(app: App) {
  // The order has to be with the service, under this customer, before the push names it.
  placeOrder(app, 770001, undefined, () => ({ customerId: SAVER_ID }));
  const { receiveInFront } = await import(
    '#/AppModules/PushNotificationModule/Utils/receivePushes'
  );
  // Handed back rather than run here, so that the caller can let the push arrive inside `pass`,
  // and with it inside `act`.
  return () => receiveInFront({ data: { order_info_id: '770001', status: '2' } });
}

/** The customer follows a takeaway's link into the app. */
async function openLink(app: App, orderId = '900001') {
  const { default: Screen } = await import('./Screens/InAppLink/YumviaPaybyLinkPaymentScreen');
  const appLink = `https://yumvia.test/paybylink/${orderId}?storeId=817431&host=tavola.test`;
  const order = { orderId, store: '817431', host: 'tavola.test', appLink };
  const params = { ...order, isFromPBL: false, isFromInitial: true };
  const route = { key: 'link', name: 'pbl_page_payment', params } as const;
  const page = await drawInApp(app, <Screen navigation={inFront} route={route} />);
  // The work and the time after it share one `act`, so the renders that they cause are done before
  // a test reads the page. With an answer delayed by 6000 ms, 2000 are still to go when this
  // returns.
  const pass = (work: () => void = () => {}) =>
    page.act(async () => {
      work();
      await app.pass(4000);
    });
  await pass();
  return {
    pass,
    says: () => textsOf(page.toJSON()).join(' '),
    close: page.unmount,
    press: (role: 'button' | 'checkbox', name: string, times = 1) =>
      pass(() => {
        // Looked up once and pressed again with no time in between, so a second press comes before
        // the app has had an answer to the first.
        const found = page.getByRole(role, { name });
        for (let at = 0; at < times; at++) page.fireEvent.press(found);
      }),
  };
}

it('pays what is ticked, once, and leaves the basket that is being filled', async () => {
  const app = await start(SAVER);
  const page = await openLink(app);
  const own = cartOf(app);
  await page.press('checkbox', 'Yumvia Wallet');
  await page.press('button', '+ Add Card');
  expect([attempts(app), app.opened()]).toEqual([
    ['CARD 1899 pending'],
    expect.stringMatching(/webview_payment$/),
  ]);
  // The press uses up 4000 of the 6000 ms, so the page is closed with the payment still under way.
  // The order must be tracked all the same, and the second press must add no attempt.
  app.service.local.setFault({ path: '/payment', delayMs: 6000 });
  await page.press('button', 'CHECKOUT', 2);
  page.close();
  await app.pass(6000);
  expect(attempts(app)).toEqual(['CARD 1899 pending', 'WALLET 1899 paid']);
  const order = { orderId: '900001', storeID: LINKED_STORE_ID };
  // The list of routes has to have exactly two entries; the empty object accepts whatever lies
  // beneath the tracking page.
  expect(app.moves.at(-1)).toMatchObject({
    payload: { routes: [{}, { name: 'order_tracking', params: order }] },
  });
  const { appState } = app.store.getState();
  expect([cartOf(app), appState.storeConfigResponse?.id]).toEqual([own, V3_STORE_ID]);
});

it('opens the wallet that its button names, on a site in the press', async () => {
  const app = await start(SAVER, { kind: 'site' });
  const switches = app.store.getState().appConfiguratorState;
  await act(app, setAppConfiguratorAction({ ...switches, show_apple_pay_for_web: true }));
  const amounts = pressInSheet(app, 'Pay');
  const page = await openLink(app);
  // `amounts` fills as sheets are pressed, so an empty list here shows that opening the page
  // brought up none by itself.
  expect([amounts, app.banners]).toEqual([[], []]);
  await page.press('button', 'Buy with Apple Pay');
  expect([attempts(app), amounts]).toEqual([['APPLE_PAY 1899 paid'], ['GBP 18.99']]);
});

it('shows and pays its own total, whatever comes of the payer’s other orders', async () => {
  const app = await start(SAVER);
  const page = await openLink(app);
  await page.pass(await hearOfOther(app));
  // Makes sure that the other order really has replaced the link's in the shared state. The 18.99
  // below must therefore come from somewhere else.
  expect(app.store.getState().orderManagementState.orderDetailsResponse?.data?.id).toBe(770001);
  expect(page.says()).toContain('18.99');
  await page.press('checkbox', 'Yumvia Wallet');
  await page.press('button', 'CHECKOUT');
  expect(attempts(app)).toEqual(['WALLET 1899 paid']);
});

// Only the first entry of a row gets into the title. The second says whether the service can be
// asked, the third is the whole text of the page, so a leftover payment button would fail the
// comparison.
it.each([
  ['a look at it can tell', false, `${enGb.PBL_PAYMENT_SUCCESS} Order ID #900001 Amount 18.99`],
  ['nobody can tell yet', true, `${enGb.ORDER_MAY_BE_PLACED} ${enGb.CHECK_PAYMENT}`],
])('offers no payment of an order that was paid on the bank’s page, when %s', async (...row) => {
  const [, isAway, says] = row;
  const app = await start(SAVER);
  const page = await openLink(app);
  const order = { orderId: '900001', way: 'CARD', customer: null } as const;
  // Paid straight at the service, so the app isn't told and its page still offers payment.
  expect(pay(app.service.backEnd, order).outcome).toBe('paid');
  if (isAway) {
    // Both paths have to be away, or the app could still learn from one of them that the order is
    // paid.
    for (const path of ['order/detail', 'consumer/orders'])
      app.service.local.setFault({ path, mode: 'away' });
    await page.press('checkbox', 'Yumvia Wallet');
    await page.press('button', 'CHECKOUT');
  } else {
    await page.pass(await hearOfOther(app));
    const { playAppState } = await import('#/platform/device/appState');
    await page.pass(() => playAppState('active'));
  }
  expect(page.says()).toBe(says);
});

it('leads nobody back to a link that he has left', async () => {
  const app = await start(SAVER);
  app.service.local.setFault({ path: 'cart/900001', delayMs: 6000 });
  const left = await openLink(app);
  left.close();
  // Emptied in place, so that only moves made after the page was left count. The cart's answer is
  // still 2000 ms away at this point.
  app.moves.length = 0;
  await app.pass(6000);
  expect(app.opened()).toBe('');
});

it.each([0, 6000])(
  'keeps the takeaway in view whose menu was opened over a link, and comes %i ms late',
  async (delayMs) => {
    const app = await start(SAVER);
    // As after a launch that began with the link.
    app.store.dispatch(resetMenuResponseAction(false));
    const page = await openLink(app);
    // With 6000 ms the menu is still on its way when the page closes 4000 ms later. Closing must
    // then not put the basket's takeaway back over the one just chosen; with 0 the menu is there
    // first.
    app.service.local.setFault({ path: 'menu', delayMs });
    const params = { town: 'york', slug_name: 'smash-yard' };
    const route = { name: 'menu_screen', params };
    await page.pass(() => app.store.dispatch(fetchTakeawayDetails(route)));
    page.close();
    await app.pass(delayMs);
    const { appState, menuState } = app.store.getState();
    expect(appState.storeConfigResponse?.name).toBe('Smash Yard');
    expect(menuState.menuItemsObject).toBeTruthy();
  },
);

it('gives the own basket back with its menu, though another one was open before the link', async () => {
  const app = await start(SAVER);
  await openMenu(app, CUSTOMER_STORE_ID);
  const page = await openLink(app);
  page.close();
  await app.pass(6000);
  const { appState, menuState } = app.store.getState();
  // One dish is enough to tell whose menu is loaded, because its id leads back to its store. The
  // configuration and the menu are compared together, as either could be left behind by the
  // takeaway opened earlier.
  const [dish] = Object.keys(menuState.menuItemsObject ?? {});
  expect([appState.storeConfigResponse?.id, storeIdOf(Number(dish))]).toEqual([
    V3_STORE_ID,
    V3_STORE_ID,
  ]);
});

it('offers a stranger on a site no way on that would lose the payment', async () => {
  const app = await start(null, { kind: 'site' });
  const page = await openLink(app);
  await page.press('button', 'Sign in');
  const signIn = { name: 'social_login_modal', params: { hideGuest: true } };
  // The matcher also compares the length of the list, so opening the page and pressing the button
  // make two moves in all, both without the guest's way on.
  expect(app.moves.map(({ payload }) => payload)).toMatchObject([signIn, signIn]);
});

it('looks once more on a site, whose page has no other way to the order', async () => {
  const app = await start(SAVER, { kind: 'site' });
  app.service.local.setFault({ path: 'cart/900001', mode: 'away' });
  const page = await openLink(app);
  expect(page.says()).toBe(`${enGb.WENT_WRONG} ${enGb.TRY_AGAIN}`);
  // Ends the fault above, so the retry gets its answer.
  app.service.local.setFault({});
  await page.press('button', enGb.TRY_AGAIN);
  expect(page.says()).toContain('18.99');
});

it('leaves a stranger to the link’s page, and closes for its own signs only', async () => {
  const app = await start(null);
  const page = await openLink(app);
  const own = cartOf(app);
  const left = () => app.actions.filter(({ type }) => type === 'go_back_ta_list').length;
  // A page without a handler would pass over the call in silence, so the zero counts below hold
  // for that case too; the final count of one shows that addresses do arrive.
  const tell = (message: string) => page.pass(() => web.page().onMessage?.(message, ''));
  const follow = (address: string) => page.pass(() => web.page().onAddress?.(address));

  await tell('{"event":"anything"}');
  // The app's own address stands only in the query of the bank's page here, which mustn't count as
  // having got there.
  await follow('https://bank.test/page?next=https%3A%2F%2Fyumvia.test%2Forder-tracking');
  await follow('https://yumvia.test/payment/cancelled');
  expect(left()).toBe(0);
  await follow(await web.send(app, { answer: 'cancel' }));
  expect(left()).toBe(0);
  // Two endings follow one another, yet the customer may be led away only once.
  await follow('https://yumvia.test/paybylink/900001?do=cancel');
  await follow('https://yumvia.test/order-tracking/900001');
  expect([left(), cartOf(app), app.banners]).toEqual([1, own, []]);
});
