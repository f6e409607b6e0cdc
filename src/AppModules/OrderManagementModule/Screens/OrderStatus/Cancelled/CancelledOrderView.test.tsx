/*
 * Runs the cancelled order's page against a local service and follows the choice of where a refund
 * goes: sent, failed, lost on the way back, made elsewhere, or made while the options can't be
 * read. Each test launches a signed-in app with one freshly cancelled order, draws the page and
 * moves time on by hand. What counts is what the customer sees: the wallet button, the texts and
 * the number of banners, in places checked against the requests sent.
 */
import {
  fetchOrderDetailsAction,
  viewOrderAction,
} from '#/AppModules/OrderManagementModule/OrderManagementActions';
import { s3ConfigSuccessAction } from '#/K3VBaseModule/AppState/StartupResultActions';
import { drawInApp } from '#/testing/drawInApp';
import { movable } from '#/testing/movable';
import { DINNER, placeOrder } from '#/testing/orders';
import { type App, startApp } from '#/testing/startApp';
import { textsOf } from '#/testing/textsOf';
import { chooseDestination } from '../../../../../../service/orders/refunds';

const NEW = 770001;
/**
 * The start of the paths that the choice is sent to, shared by the faults and the count of
 * requests.
 */
const CHOICE = 'consumer/order/';

const country = { id: 1, iso: 'GB', name: 'United Kingdom' };

/**
 * The order of steps matters: the sagas must be running before signing in and before the tests
 * dispatch, or nobody would answer those actions. The currency is set first, as the expected texts
 * contain £.
 */
async function launch() {
  const app = await startApp();
  app.store.dispatch(s3ConfigSuccessAction({ country, currency: { symbol: '£' } }));
  const { orderWorkers, orderPageWorkers } = await import('../../../OrderManagementSaga');
  await app.load(orderWorkers, orderPageWorkers);
  await app.signIn();
  placeOrder(app, NEW);
  app.service.backEnd.desk.cancel(NEW, { by: 'client', reasonId: '1', reason: 'Closed' });
  return app;
}

/**
 * Fetches the cancelled order and its receipt before drawing, since the page takes the order as a
 * prop. With `isInFront` false, the receipt of DINNER is fetched afterwards, so the page starts
 * unfocused while the state holds another order.
 */
async function drawCancelled(app: App, isInFront = true) {
  const { CancelledOrderView } = await import('./CancelledOrderView');
  const { NavigationContext } = await import('@react-navigation/native');
  const { navigation, move } = movable(isInFront);
  app.store.dispatch(fetchOrderDetailsAction(NEW, undefined, false));
  app.store.dispatch(viewOrderAction(NEW));
  await app.pass(1000);
  const order = app.store.getState().orderManagementState.orderDetailsResponse?.data;
  if (!order) throw new Error('The order didn’t come');
  if (!isInFront) app.store.dispatch(viewOrderAction(DINNER));
  await app.pass(1000);
  const page = await drawInApp(
    app,
    <NavigationContext value={navigation as never}>
      <CancelledOrderView
        route={{ key: '', name: 'order_tracking', params: { orderId: NEW } }}
        orderDetails={order}
        screenName="order_status_screen"
        orderId={NEW}
        storeID={undefined}
        isLandscapeWebMode={false}
        handleSetState={() => {}}
        handleViewOrderClick={() => {}}
      />
    </NavigationContext>,
  );
  // Time moves inside `act`, so that React has applied the resulting updates before a test looks
  // at the page.
  const pass = (ms: number) => page.act(async () => void (await app.pass(ms)));
  await pass(1000);
  const button = () => page.queryByTestId('AK_order_status_screen_wallet_button');
  return {
    pass,
    move: (isInFront: boolean) => page.act(() => move(isInFront)),
    view: (orderId: number) =>
      page.act(async () => {
        app.store.dispatch(viewOrderAction(orderId));
        await app.pass(1000);
      }),
    press: () => page.fireEvent.press(page.getByTestId('AK_order_status_screen_wallet_button')),
    // Has three results: null when there is no wallet button, false when it is disabled, true when
    // it can be pressed. The tests rely on telling null from false.
    canChoose: () => button() && !button()?.props.accessibilityState?.disabled,
    says: () => textsOf(page.toJSON()).join(' | '),
  };
}

it('sends the refund where it was told to, and asks again when that failed', async () => {
  const app = await launch();
  const page = await drawCancelled(app);
  expect(page.says()).toContain('Where should we send your refund?');

  const sent = () => app.service.local.requests(`${CHOICE}${NEW}/refund/destination`).length;
  // The first request fails after 2000 ms. At 1000 ms the button must be disabled, so the second
  // press sends nothing; at 3000 ms there are one request, one banner and a button to press again.
  app.service.local.setFault({ path: CHOICE, mode: 'error', delayMs: 2000, times: 1 });
  page.press();
  await page.pass(1000);
  expect(page.canChoose()).toBe(false);
  page.press();
  await page.pass(2000);
  expect([sent(), app.banners.length, page.canChoose()]).toEqual([1, 1, true]);

  page.press();
  await page.pass(2000);
  expect(page.says()).toMatch(/Your refund of £[\d.]+ is in your wallet, ready/);
  // The second attempt adds a request but no banner, and the button is gone for good reason: the
  // choice is made.
  expect([sent(), app.banners.length, page.canChoose()]).toEqual([2, 1, null]);
});

it('tells of no failure when only the answer to the choice got lost', async () => {
  const app = await launch();
  const page = await drawCancelled(app);
  app.service.local.setFault({ path: `${CHOICE}${NEW}/refund`, mode: 'lost', times: 1 });
  page.press();
  await page.pass(2000);
  // The refund in the wallet shows that the choice reached the back end although its answer didn't
  // come, so a banner would tell the customer something untrue.
  expect(page.says()).toMatch(/Your refund of £[\d.]+ is in your wallet, ready/);
  expect(app.banners).toEqual([]);
});

it('asks no more once another device has chosen', async () => {
  const app = await launch();
  const page = await drawCancelled(app);
  const { backEnd } = app.service;
  const order = backEnd.orders.placed(NEW);
  // The choice is made directly in the back end, so the page still shows its button and learns of
  // the card only through the press.
  if (order) chooseDestination(order, 'CARD', backEnd);
  page.press();
  await page.pass(2000);
  expect([app.banners.length, page.canChoose()]).toEqual([1, null]);
  expect(page.says()).toContain('will be on your card');
});

it('asks also after a look at another order, whose receipt it leaves alone', async () => {
  const app = await launch();
  const receipt = () => app.store.getState().orderManagementState.viewOrderResponse?.id;
  const page = await drawCancelled(app, false);
  // Behind another screen and with another order's receipt in the state, the page must not ask:
  // doing so would replace the receipt of DINNER.
  expect([page.canChoose(), receipt()]).toEqual([null, DINNER]);
  await page.move(true);
  await page.pass(1000);
  expect(page.canChoose()).toBe(true);

  await page.move(false);
  await page.view(DINNER);
  // Looking at DINNER drops the options from the state, so the button goes; coming back to the
  // front has to fetch them once more.
  expect(page.canChoose()).toBeNull();
  await page.move(true);
  await page.pass(1000);
  expect(page.canChoose()).toBe(true);
});

/**
 * An answer that still asks for a destination, as if no choice had been made.
 */
const stillAsks = { data: [{ ask_for_refund_destination: true, destination: { CARD: '9.00' } }] };

it.each([
  ['are missing', { mode: 'away' }],
  ['lag behind the choice', { mode: 'replaced', body: stillAsks }],
] as const)('names no place for the refund while the options %s', async (_, fault) => {
  const app = await launch();
  const page = await drawCancelled(app);
  app.service.local.setFault({ path: 'refund/destination', mode: 'away' });
  page.press();
  await page.pass(2000);
  // The first choice fails outright: one banner, and the button stays for another try.
  expect([app.banners.length, page.canChoose()]).toEqual([1, true]);

  app.service.local.setFault({});
  app.service.local.setFault({ path: 'lookup/order', ...fault });
  page.press();
  await page.pass(2000);
  // Now the choice gets through and only the lookup is disturbed. The banner count stays at 1, the
  // button goes even if the old options come back, and the text falls back to one that names
  // neither card nor wallet.
  expect([app.banners.length, page.canChoose()]).toEqual([1, null]);
  expect(page.says()).toContain('If you’ve already paid, you’ll get your money back.');
});
