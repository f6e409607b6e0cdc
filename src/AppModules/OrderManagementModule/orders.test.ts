/*
 * Tests the order list, single orders, receipts, cancelling and refunds through the store, with
 * the app's real workers and a local service. Most tests follow one pattern: set a fault or move
 * the order on at the back end, dispatch actions and let two seconds pass, then compare the store,
 * the pages opened and the banners. Many of them send an action twice, or let an old answer arrive
 * after a newer action, since these are the cases in which orders get mixed up.
 */
import { setShowDineInFlag } from '#/AppModules/DineInModule/DineInActions';
import { UI_STATE_TYPES } from '#/K3VBaseModule/Constants/Constants';
import { inTheUK } from '#/testing/links';
import { DINNER, placeOrder } from '#/testing/orders';
import { type App, type Launch, startApp } from '#/testing/startApp';
import { speak } from '#/testing/walks/dialect';
import { RECEIPT_TOKENS } from '../../../service/data/pastOrders';
import { getRefundOptionAction, orderCancelAction } from './OrderHelpActions';
import {
  fetchOrderDetailsAction,
  fetchViewOrderDetailsAction,
  getCustomFieldsCustomerResponse,
  getKioskReceipt,
  getOrderDetailsAction,
  makeGetOrderListAction,
  refreshPendingOrderDetailsAction,
  resetReceiptResponse,
  showOrderTrackingWithOrderIDOnly,
  viewOrderAction,
} from './OrderManagementActions';
import { checkOrderExistsAction } from './OrderResultActions';

const CASH = 880002;
const ANSWERED = 880008;
const AT_TABLE = 880007;
const NEW = 770001;

const orders = (app: App) => app.store.getState().orderManagementState;
const asked = (app: App, path: string) => app.service.local.requests(path);

/**
 * The actions go out in the same tick, before any time passes, so passing one twice acts as a
 * double press.
 */
async function settle(app: App, ...actions: Parameters<App['store']['dispatch']>[0][]) {
  for (const action of actions) app.store.dispatch(action);
  await app.pass(2000);
}

/**
 * Leaves the customer without a session, which the tests of receipts for guests, tills and tables
 * depend on.
 */
async function launch(options?: Launch) {
  const app = inTheUK(await startApp(options));
  const { orderWorkers, orderPageWorkers } = await import('./OrderManagementSaga');
  await app.load(orderWorkers, orderPageWorkers);
  return app;
}

async function signedIn(options?: Launch) {
  const app = await launch(options);
  await app.signIn();
  return app;
}

beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation());

it('lists the orders, follows those under way, and keeps the list through a failure', async () => {
  const app = await signedIn();
  placeOrder(app, NEW);
  await settle(app, makeGetOrderListAction());
  expect(orders(app).pendingOrderArrayID).toEqual([String(NEW)]);
  expect(orders(app).previousOrderArrayID).toContain(String(DINNER));

  // The desk moves the order from status 1 to 2 at the back end, and the refresh has to fetch that
  // without a new list.
  app.service.backEnd.desk.next(NEW);
  await settle(app, refreshPendingOrderDetailsAction());
  expect(orders(app).orderListObject?.[NEW]?.status).toBe('2');

  // A push is quicker than the list, and one that comes late takes nothing back.
  app.service.local.setFault({ path: '/consumer/orders', mode: 'away' });
  await settle(app, makeGetOrderListAction(NEW, '3'), makeGetOrderListAction(NEW, '2'));
  // With the list away, the status can have come from the action's second argument alone: 3 is
  // taken, and the 2 after it is ignored.
  expect(orders(app).orderListObject?.[NEW]?.status).toBe('3');
  expect(orders(app)).toMatchObject({ orderListFailure: true });
  // The failure is recorded but not announced, because the customer isn't looking at the list.
  expect(app.banners).toEqual([]);

  const { handleNavigation } = await import('#/K3VBaseModule/Navigation/NavigationService');
  handleNavigation('order_history');
  await settle(app, makeGetOrderListAction());
  // On the page of orders the same failure does raise a banner, and the orders loaded earlier
  // stay.
  expect(app.banners).toHaveLength(1);
  expect(orders(app).previousOrderArrayID).toContain(String(DINNER));
});

it('asks five times for an order that the server does not know yet', async () => {
  const app = await signedIn();
  await settle(app, getOrderDetailsAction(NEW, false, undefined, false, true));
  await app.pass(20_000);
  // After 22 seconds there have been five requests and no more, and the order's page is told of
  // the failure.
  expect(asked(app, `orders/${NEW}`)).toHaveLength(5);
  expect(app.store.getState().uiState.orderStatusUIState).toBe(UI_STATE_TYPES.FAILURE);

  app.store.dispatch(getOrderDetailsAction(NEW, false, undefined, false, true));
  // The order turns up four seconds into a second round, while attempts are still being made, so a
  // later one finds it.
  await app.pass(4000);
  placeOrder(app, NEW);
  const order = await app.until((state) => state.orderManagementState.orderListObject?.[NEW]);
  expect(order?.status).toBe('1');
  // An order fetched by itself also joins the pending ones, without the list having been loaded.
  expect(orders(app).pendingOrderArrayID).toEqual([String(NEW)]);
});

it('opens an order of which only the id is known, unless the customer has gone on', async () => {
  const app = await signedIn();
  const { handleNavigation } = await import('#/K3VBaseModule/Navigation/NavigationService');
  await settle(app, showOrderTrackingWithOrderIDOnly(DINNER, false));
  expect(app.opened()).toBe('view_order');
  app.store.dispatch(showOrderTrackingWithOrderIDOnly(CASH, false));
  // The customer moves on before the answer is there, so the expected path holds no second receipt
  // after the basket.
  handleNavigation('basket');
  await settle(app);
  expect(app.opened()).toBe('view_order basket');
});

describe('a receipt', () => {
  const open = (orderId: number) =>
    fetchViewOrderDetailsAction(null, false, orderId, 'order_history');

  it('is that of the order that was opened last, with its answers', async () => {
    const app = await signedIn();
    await settle(app, open(DINNER));
    expect(orders(app).viewOrderResponse?.id).toBe(DINNER);
    expect(orders(app).viewOrderResponse?.item?.[1]?.totalPrice).toMatch(/^\d+\.\d\d$/);

    // This answer is held for three seconds. The other receipt is opened after 100 ms, and the
    // waits add up to more than six seconds, so the late answer does arrive and has to be ignored.
    app.service.local.setFault({ path: `${DINNER}/receipt`, delayMs: 3000, times: 1 });
    app.store.dispatch(viewOrderAction(DINNER));
    await app.pass(100);
    await settle(app, open(CASH));
    await app.pass(4000);
    expect(orders(app).viewOrderResponse?.id).toBe(CASH);

    await settle(app, open(ANSWERED));
    expect(orders(app).customFieldsCustomerResponse).not.toHaveLength(0);
    // The same race for the answers to a takeaway's questions: they come after a second, when
    // another order's receipt is already open, and mustn't be shown with it.
    app.service.local.setFault({ path: 'custom-checkout', delayMs: 1000, times: 1 });
    app.store.dispatch(getCustomFieldsCustomerResponse(ANSWERED));
    await settle(app, viewOrderAction(CASH));
    expect(orders(app).customFieldsCustomerResponse).toBeNull();

    // A receipt that fails to load clears the one before it, or the customer would read another
    // order's lines.
    app.service.local.setFault({ path: 'receipt', mode: 'away' });
    await settle(app, open(DINNER));
    expect(orders(app)).toMatchObject({ viewOrderResponse: null, viewOrderFailure: true });
  });

  it('of the till or of a table needs no session', async () => {
    const app = await launch();
    await settle(app, getKioskReceipt(RECEIPT_TOKENS.kiosk));
    expect(orders(app).viewOrderResponse).toMatchObject({ product_id: 29 });
    // A wrong token sets a failure flag of its own, and the reset clears it together with the
    // receipt.
    await settle(app, getKioskReceipt('wrong'));
    expect(orders(app).kioskReceiptFailure).toBe(true);
    await settle(app, resetReceiptResponse());
    expect(orders(app)).toMatchObject({ viewOrderResponse: null, kioskReceiptFailure: false });

    // The flag is set before the receipt is opened, so that it is fetched as that of a table.
    app.store.dispatch(setShowDineInFlag(true));
    await settle(app, open(AT_TABLE));
    expect(orders(app).viewOrderResponse).toMatchObject({ id: AT_TABLE, table_name: 'Table 7' });
    expect(app.banners).toEqual([]);
  });

  it('opens to a guest with the right token alone', async () => {
    const { setGuestUserTokenFromRoute } = await import('#/AppModules/AuthModule/AuthActions');
    const app = await launch();
    // The token has to be in the store before the receipt is asked for, as there is no session to
    // fall back on.
    await settle(app, setGuestUserTokenFromRoute(RECEIPT_TOKENS.guest), open(880101));
    expect(orders(app).viewOrderResponse?.id).toBe(880101);
    expect(app.opened()).toBe('');

    // One lost answer sends nobody away.
    app.service.local.setFault({ path: 'ordertracking', mode: 'away', times: 1 });
    await settle(app, fetchOrderDetailsAction(null));
    expect(app.opened()).toBe('');
    // Nor does a refusal that comes after the page has closed.
    app.service.local.setFault({ path: 'guest/consumer', delayMs: 1000, times: 2 });
    // The two delayed answers belong to the two requests below. The token is withdrawn after 100
    // ms, well before the refusals arrive at one second, so they find nobody to send away.
    app.store.dispatch(setGuestUserTokenFromRoute('wrong'));
    app.store.dispatch(fetchOrderDetailsAction(null));
    app.store.dispatch(open(880101));
    await app.pass(100);
    await settle(app, setGuestUserTokenFromRoute(null));
    expect(app.opened()).toBe('');
    const { handleNavigation } = await import('#/K3VBaseModule/Navigation/NavigationService');
    // Now the page is open while the refusal comes in, so the guest is sent home and told once.
    handleNavigation('order_tracking', { orderId: 880101 });
    await settle(app, setGuestUserTokenFromRoute('wrong'), fetchOrderDetailsAction(null));
    expect(app.opened()).toBe('order_tracking home_screen');
    expect(app.banners).toEqual([expect.stringContaining('can’t view this order')]);
  });
});

// Each row gives the state of the order, a step that brings it about, and whether the app may
// conclude that the order was placed. The fault's path is the beginning of orders/770001 and so
// catches the lookup of this order.
it.each([
  ['placed', () => {}, true],
  [
    'unknown',
    ({ service }: App) => service.local.setFault({ path: 'orders/77', mode: 'away' }),
    false,
  ],
  [
    'without a status',
    ({ service }: App) =>
      service.local.setFault({ path: 'orders/77', mode: 'replaced', body: { data: { id: NEW } } }),
    false,
  ],
])('a refused payment of a cart whose order is %s', async (_, prepare, isPlaced) => {
  const app = await signedIn();
  const { updateCreateBasketAction } = await import('./ReOrderActions');
  // The cart carries the same id as the order, which is how the check can tell that this basket is
  // the one that was ordered.
  app.store.dispatch(updateCreateBasketAction({ resource_id: NEW }));
  placeOrder(app, NEW);
  prepare(app);
  await settle(app, checkOrderExistsAction(NEW, undefined, 'Declined'));
  const { createBasketResponse } = app.store.getState().basketState;
  // The basket is dropped once the order is known to exist. With no answer, or one without a
  // status, it is kept, because the customer may still need it.
  expect(createBasketResponse?.resource_id).toBe(isPlaced ? undefined : NEW);
  expect(app.opened()).toBe(isPlaced ? '[takeaway_list_screen/order_history order_tracking]' : '');
  expect(app.banners).toEqual([
    expect.stringContaining(isPlaced ? 'already been placed' : 'might have been processed'),
  ]);
});

it('says whether an order was cancelled, also when the answer is lost', async () => {
  const app = await signedIn();
  // The service writes numbers for statuses here, yet the store is expected to hold text such as 1
  // and 4.1.
  speak(app, ['writes a status as a number']);
  placeOrder(app, NEW);
  const cancel = orderCancelAction(NEW, 'cancel', 1, 'Changed my mind');
  app.service.local.setFault({ path: '/help', mode: 'away', times: 1 });
  await settle(app, cancel);
  expect(app.banners).toHaveLength(1);
  // The request didn't get through this time, so the order is still as it was placed and the
  // banner tells of a failure.
  expect(orders(app).orderDetailsResponse?.data?.status).toBe('1');

  // This time the order is cancelled and just the answer goes astray, so the app has to find out
  // for itself what became of it.
  app.service.local.setFault({ path: '/help', mode: 'lost', times: 1 });
  await settle(app, cancel, cancel);
  // Two presses and a lost answer still give a single message, and it tells of success.
  expect(app.banners.slice(1)).toEqual(['Your order has been cancelled']);
  expect(orders(app).orderDetailsResponse?.data?.status).toBe('4.1');
  await settle(app, makeGetOrderListAction());
  expect(orders(app).orderListObject?.[NEW]?.status).toBe('4.1');

  // Cancelling an order that is already cancelled is answered with a banner too, the third after
  // one failure and one success.
  await settle(app, cancel);
  expect(app.banners).toHaveLength(3);
});

it('a link sends a refund to the card or the wallet, once, and nowhere else', async () => {
  const app = await signedIn();
  placeOrder(app, NEW);
  app.service.backEnd.desk.cancel(NEW, { by: 'client', reasonId: '1', reason: 'Closed' });
  const choices = () =>
    asked(app, `order/${NEW}/refund`).filter(({ path }) => !/lookup/.test(path));
  // A destination from a link that is neither card nor wallet sends no choice, but the options are
  // loaded so that the customer can still pick one.
  await settle(app, getRefundOptionAction(NEW, 'SOMEWHERE'));
  expect(choices()).toEqual([]);
  expect(orders(app).refundOptions?.data?.[0]?.ask_for_refund_destination).toBe(true);

  await settle(app, getRefundOptionAction(NEW, 'WALLET'), getRefundOptionAction(NEW, 'WALLET'));
  expect(choices()).toHaveLength(1);
  // Once a choice has been taken, the order no longer asks for a destination.
  expect(orders(app).refundOptions?.data?.[0]?.ask_for_refund_destination).toBe(false);
});
