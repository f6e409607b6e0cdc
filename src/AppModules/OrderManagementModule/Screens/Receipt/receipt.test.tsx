/*
 * Runs the receipt screen, the page behind a receipt link and the help link inside an app started
 * on a local service, and checks what a customer would read there. Most tests start an app, mount
 * the screen through `draw`, let time pass with `wait` and then look for texts. `show` changes the
 * route of the mounted screen, so a test can go from one order to the next as a list beside the
 * receipt would. Looking before `wait` shows what is on the page ahead of the answer; looking
 * after it shows the result. Delays and errors are set on the service by path.
 */
import { setShowDineInFlag } from '#/AppModules/DineInModule/DineInActions';
import { appInitialSetupAction } from '#/K3VBaseModule/AppState/StartupActions';
import { drawInApp, inFront } from '#/testing/drawInApp';
import { DINNER } from '#/testing/orders';
import { type App, type Launch, startApp } from '#/testing/startApp';
import { RECEIPT_TOKENS } from '../../../../../service/data/pastOrders';
import { getOrderDetailsAction, viewOrderAction } from '../../OrderManagementActions';
import type { ReceiptRoute } from './receiptRoute';

// No native player runs here.
jest.mock('#/platform/ui/animation', () => ({ Animation: () => null }));

// Past orders of the demo customer, but for the last.
const CASH = 880002;
const SUBSTITUTED = 880003;
const CANCELLED = 880006;
const AT_A_TABLE = 880007;
const EVENT = 880008;
const KIOSK = 880009;
const GROCERIES = 880010;
const FREE = 880013;
const GUESTS = 880101;

/**
 * `getByText` compares a plain string with the whole text, so the curly apostrophe has to match
 * too.
 */
const FAILED = 'We couldn’t load your receipt';

/**
 * Signs in before it loads the screen. Tests of visitors without an account call `startApp`
 * themselves instead.
 */
async function open(settings: Launch['settings'] = {}) {
  const app = await startApp({ settings });
  await app.signIn();
  const { ViewOrderLazyWrapper } = await import('#/Navigation/LazyScreens');
  await app.load(ViewOrderLazyWrapper);
  return app;
}

/**
 * `element` builds the same component at the same place for the first drawing and for later ones,
 * so React keeps the mounted screen and its state. That makes `show` a change of order within one
 * visit; a new visit needs `unmount` and another `draw`.
 */
async function draw(app: App, first: ReceiptRoute['params']) {
  const { default: ViewOrder } = await import('./ViewOrder');
  const element = (params: typeof first, differentOrderSelected = false) => (
    <ViewOrder
      navigation={inFront}
      route={{ name: 'view_order', params }}
      isLandscapeWebMode
      differentOrderSelected={differentOrderSelected}
    />
  );
  const page = await drawInApp(app, element(first));
  return {
    ...page,
    show: (params: typeof first, isChanging?: boolean) =>
      page.rerender(element(params, isChanging)),
    // Time passes inside `act`, so the updates it causes are on the page before the next
    // expectation.
    wait: (ms = 2000) => page.act(() => app.pass(ms)),
  };
}

test('a receipt shows what was charged, refunded and paid', async () => {
  const app = await open();
  const page = await draw(app, { orderId: DINNER });
  expect(page.getByRole('progressbar')).toBeTruthy();
  await page.wait();
  for (const text of ['Coupon 10%', '-2.35', 'Tip', '£28.61', 'Please leave it on the step.'])
    expect(page.getByText(text)).toBeTruthy();
  // The pattern matches any part of a text, so a missing value that was written into a sentence is
  // caught as well.
  expect(page.queryByText(/undefined/)).toBeNull();

  page.show({ orderId: SUBSTITUTED });
  await page.wait();
  expect(page.getByText(/We’re refunding you £1\./)).toBeTruthy();
  // The two parts add up to the order's total: 5.00 + 16.59 = 21.59, the sum by which a later test
  // recognises this order.
  expect(page.getByText('(Yumvia Wallet: £5.00, Card: £16.59)')).toBeTruthy();

  // Nothing was left to pay, and it still has a total.
  page.show({ orderId: FREE });
  // Zero is falsy, so a total that is drawn only when truthy would vanish here. The amount has to
  // stay while the heading for the payment goes.
  await page.wait();
  expect(page.getByText('£0.00')).toBeTruthy();
  expect(page.queryByText('Paid with')).toBeNull();
});

test('a cancelled order’s receipt says so, also after news of another order', async () => {
  const app = await open();
  const { receiveInFront } = await import(
    '#/AppModules/PushNotificationModule/Utils/receivePushes'
  );
  const page = await draw(app, { orderId: CANCELLED });
  // A function, since the page has to be searched anew after each change.
  const says = () => page.queryByText('The takeaway is too busy for this order.') !== null;
  page.act(() => void app.store.dispatch(getOrderDetailsAction(CANCELLED)));
  await page.wait();
  expect(says()).toBe(true);
  // The push names another order. Should its details take the place of the cancelled order's in
  // the store, `selectDetailsOf` falls back to the listed order with the right id, and the reason
  // stays readable.
  page.act(() => receiveInFront({ data: { order_info_id: `${DINNER}`, status: '4' } }));
  await page.wait();
  expect(says()).toBe(true);
});

test('a receipt that comes late never shows under another order', async () => {
  const app = await open();
  const receiptOf = (id: number) => `orders/${id}/receipt`;
  app.service.local.setFault({ path: receiptOf(DINNER), delayMs: 3000 });
  const page = await draw(app, { orderId: DINNER });
  await page.wait(500);
  page.show({ orderId: SUBSTITUTED });
  // The first answer is due after 3000 ms and the order changes after 500, so it arrives during
  // this wait, when it must be ignored.
  await page.wait(5000);
  expect(page.getByText('£21.59')).toBeTruthy();
  expect(page.queryByText('£28.61')).toBeNull();

  // The host's loader in between doesn't begin a slow request anew.
  app.service.local.setFault({ path: receiptOf(CASH), delayMs: 1500 });
  page.show({ orderId: CASH }, true);
  expect(page.queryByText('£21.59')).toBeNull();
  await page.wait(1000);
  page.show({ orderId: CASH });
  // The answer takes 1500 ms, and 1000 + 700 = 1700 have passed by now. Had the second `show`
  // asked again, the answer would be due only at 2500 and the dish would still be missing.
  await page.wait(700);
  expect(page.getByText('Minestrone')).toBeTruthy();

  app.service.local.setFault({ path: receiptOf(EVENT), mode: 'error', status: 404 });
  page.show({ orderId: EVENT });
  // Checked before any time passes: the former order's total must go at once, not when the new
  // answer comes.
  expect(page.queryByText('£21.59')).toBeNull();
  await page.wait(60_000);
  expect(page.getByText(FAILED)).toBeTruthy();
  // An empty fault lifts the 404, so that the second attempt can succeed.
  app.service.local.setFault({});
  page.fireEvent.press(page.getByText('Try again'));
  // The message goes with the press itself, before an answer is there.
  expect(page.queryByText(FAILED)).toBeNull();
  await page.wait();
  expect(page.getByText('£9.50')).toBeTruthy();
});

test('one answer at a time shows, and the receipt comes back', async () => {
  const app = await open();
  const page = await draw(app, { orderId: EVENT, source: 'order_history' });
  await page.wait();
  page.fireEvent.press(page.getByText('Tap here for additional information'));
  expect(page.queryByText('Sam')).toBeNull();
  page.fireEvent.press(page.getByText('Their name'));
  expect(page.getByText('Sam')).toBeTruthy();
  // Opening a second question closes the first, and pressing the open one again closes it too, so
  // that none is left open.
  page.fireEvent.press(page.getByText('Please add'));
  expect(page.queryByText('Sam')).toBeNull();
  page.fireEvent.press(page.getByText('Please add'));
  expect(page.queryByText('Cutlery, Napkins')).toBeNull();
  page.fireEvent.press(page.getByLabelText(/^Back/));
  // No time passes after the press, so the receipt must return without waiting for a new answer.
  expect(page.getByText('£9.50')).toBeTruthy();
});

test('a link opens only what its token is for, and only while it is open', async () => {
  const app = await startApp();
  const { default: ReceiptView } = await import('./ReceiptView');
  // The order's id stays the same throughout and only the token changes, so the token alone
  // decides what shows.
  const link = (token: string) => (
    <ReceiptView
      navigation={inFront}
      route={{ key: 'receipt', name: 'receipt', params: { orderId: KIOSK, token } }}
    />
  );
  const kiosk = await drawInApp(app, link('wrong'));
  const wait = () => kiosk.act(() => app.pass(60_000));
  await wait();
  expect(kiosk.getByText(FAILED)).toBeTruthy();
  kiosk.rerender(link(RECEIPT_TOKENS.kiosk));
  await wait();
  expect(kiosk.getByText('In-store')).toBeTruthy();
  kiosk.rerender(link('wrong'));
  // With a token, `selectReceiptOf` doesn't compare ids, so it wouldn't hold back a receipt left
  // from the former token. It has to be gone as soon as the token changes.
  expect(kiosk.queryByText('In-store')).toBeNull();
  await wait();
  expect(kiosk.getByText(FAILED)).toBeTruthy();

  const guest = await draw(app, { orderId: GUESTS, token: RECEIPT_TOKENS.guest });
  await guest.wait();
  expect(guest.getByText('£16.09')).toBeTruthy();
  expect(guest.queryByText('Help')).toBeNull();
  // Closing clears the receipt and the guest token that this visit had set. Without that the next
  // visit, which brings no token, could still see the order.
  guest.unmount();
  const next = await draw(app, { orderId: GUESTS });
  await next.wait();
  // A visitor without a token is asked to sign in, which is not the same as a failed load.
  expect(next.queryByText(FAILED)).toBeNull();
  next.fireEvent.press(next.getByText('Sign in'));
  expect(app.opened()).toBe('social_login_modal');
});

test('who orders at a table is thanked with the receipt, without an account', async () => {
  const app = await startApp({ flavour: 'customer' });
  // `selectMayAskForReceipt` lets a quick order at a table through without a login or a guest
  // token, and nobody signs in here.
  app.store.dispatch(setShowDineInFlag(true));
  const page = await draw(app, { orderId: AT_A_TABLE });
  await page.wait();
  expect(page.getByText('Order placed. Thank you!')).toBeTruthy();
  expect(page.getByText('Table 7')).toBeTruthy();
  expect(page.getByText('£18.54')).toBeTruthy();

  const { orders } = app.service.backEnd;
  const order = orders.placed(AT_A_TABLE);
  if (!order) throw new Error('There is no such order');
  // The cancellation is written into the service's own copy of the order, so the app learns of it
  // only by asking again on the next visit.
  orders.keep({ ...order, cancelled: { by: 'client', reasonId: '1', reason: 'We ran out.' } });
  page.unmount();
  const next = await draw(app, { orderId: AT_A_TABLE });
  await next.wait();
  expect(next.getByText('Your order has been cancelled')).toBeTruthy();
  expect(next.queryByText('Order placed. Thank you!')).toBeNull();
});

test('help leads to the page or the chat that knows the order', async () => {
  const app = await open({ 'gates.order_help_cx_toggle.version.enable': true });
  app.store.dispatch(appInitialSetupAction());
  // The help is asked for only once the feature gates have been answered, as one of them is
  // switched on for this test.
  await app.until(({ appState }) => appState.countryBaseFeatureGateResponse !== null);
  const { recordedCalls } = await import('#/platform/services/recorder');
  const { ReceiptHelpLink } = await import('./ReceiptHelpLink');
  // Tells where a press on Help leads. Recorded chats pile up over the calls, so the count from
  // before the press is compared with the one after it; `moves` is emptied so that `opened` speaks
  // of this press alone.
  async function help(orderId: number) {
    app.store.dispatch(viewOrderAction(orderId));
    await app.pass(2000);
    app.moves.length = 0;
    const chats = recordedCalls('support chat').length;
    const page = await drawInApp(app, <ReceiptHelpLink route={{ params: { orderId } }} />);
    page.fireEvent.press(page.getByText('Help'));
    await page.act(() => app.pass(2000));
    return recordedCalls('support chat').length > chats ? 'chat' : app.opened();
  }
  expect(await help(DINNER)).toBe('order_help_web_view');
  // The takeaway's page knows nothing of cash, the help nothing of shops and of old orders.
  expect(await help(CASH)).toBe('order_help_view');
  expect(await help(GROCERIES)).toBe('chat');
  expect(await help(FREE)).toBe('chat');

  // In a pane it takes the receipt's place, for this order alone.
  const page = await draw(app, { orderId: CASH });
  await page.wait();
  app.moves.length = 0;
  page.fireEvent.press(page.getByText('Help'));
  await page.wait();
  expect(page.getByText('Damaged items')).toBeTruthy();
  expect(page.queryByText('Minestrone')).toBeNull();
  page.fireEvent.press(page.getByLabelText(/^Back/));
  await page.wait();
  expect(page.getByText('Minestrone')).toBeTruthy();
  page.fireEvent.press(page.getByText('Help'));
  // Help is open for the former order at this moment. The new order must show its receipt and not
  // inherit the open help.
  page.show({ orderId: SUBSTITUTED });
  await page.wait();
  expect(page.getByText('£21.59')).toBeTruthy();
  // No navigation since `moves` was emptied: in a pane the help is drawn in place and opens no
  // screen.
  expect(app.opened()).toBe('');
});
