/*
 * Follows what a customer can do about an order that goes wrong: ask for a new delivery time,
 * claim a line, or cancel, and also checks what is handed to the phone and the home page. The
 * tests steer the back end's desk as the takeaway would, and set faults on the local service to
 * delay, lose or replace answers. Requests, banners and the store then show whether an action ran
 * once and whether a late answer did harm.
 */
import { makeGetTotalSavingsAction } from '#/AppModules/TotalSavingsModule/TotalSavingsActions';
import { countryBaseFeatureGateSuccessAction } from '#/K3VBaseModule/AppState/StartupResultActions';
import { inTheUK } from '#/testing/links';
import { DINNER, placeOrder } from '#/testing/orders';
import { type App, startApp } from '#/testing/startApp';
import { getRecentOrders } from '#/YumviaApp/HomeModule/YumviaHomeActions';
import { V3_STORE_ID } from '../../../service/data/storesAllNight';
import { orderCancelAction, submitMissingItemAction } from './OrderHelpActions';
import {
  getOrderDetailWithDriverInfoAction,
  makeGetOrderListAction,
  viewOrderAction,
} from './OrderManagementActions';

const NEW = 770001;
const SUBSTITUTED = 880003;
const LOOKUP = 'chatbot/lookup';
const orders = (app: App) => app.store.getState().orderManagementState;

/**
 * Jest lifts the mock above the imports and lets its factory use outer variables whose names begin
 * with mock, so the prefix has to stay. The variable is read when the function is called, by which
 * time it has its value.
 */
const mockShowOrders = jest.fn();
jest.mock('#/platform/device/liveOrderNotification', () => ({
  liveOrderNotification: () => ({ triggerLiveOrderPushNotification: mockShowOrders }),
}));

async function withOrder() {
  const app = inTheUK(await startApp());
  const { orderWorkers, orderPageWorkers } = await import('./OrderManagementSaga');
  await app.load(orderWorkers, orderPageWorkers);
  await app.signIn();
  placeOrder(app, NEW);
  return app;
}

beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation());

it('asks the takeaway of a late delivery for a new time, until it names one', async () => {
  const app = await withOrder();
  const { desk } = app.service.backEnd;
  const look = () => app.store.dispatch(getOrderDetailWithDriverInfoAction(NEW, undefined, true));
  desk.next(NEW);
  look();
  await app.pass(1000);
  // An order that is still on time asks the takeaway nothing, however often it is looked at.
  expect(app.service.local.requests(LOOKUP)).toEqual([]);

  desk.hold(NEW);
  desk.speedUp(NEW, 120);
  // Held by the desk and moved 120 minutes on, the order is now late, so the same look starts a
  // request.
  look();
  await app.pass(1000);
  expect(orders(app).deliverTimeRequestedOrderData).toMatchObject([
    { orderId: NEW, isDeliveryTimeUpdated: false, requestedTime: '2026-06-05 18:30:01' },
  ]);
  await app.pass(7000);
  // The first lookup brought no time and one repeat did. The entry made by the look is updated in
  // place, so the list still holds one.
  expect(app.service.local.requests(LOOKUP)).toHaveLength(2);
  const [asked, ...more] = orders(app).deliverTimeRequestedOrderData;
  expect(more).toEqual([]);
  expect(asked?.isDeliveryTimeUpdated).toBe(true);
  expect(orders(app).orderDetailsResponse?.data?.delivery_time).toBe(asked?.updated_delivery_time);

  // Answers get lost, in every way: the takeaway hasn't refused, and is asked again.
  desk.speedUp(NEW, 120);
  const newest = () => orders(app).deliverTimeRequestedOrderData.at(-1);
  for (const mode of ['away', 'error', 'garbled'] as const) {
    app.service.local.setFault({ path: LOOKUP, mode, times: 1 });
    look();
    await app.pass(1000);
    // A disabled flag here would mean that a lost answer had been taken for a refusal, and the
    // customer could no longer ask.
    expect(newest()?.isUpdatedDeliverTimeDisable).toBeUndefined();
  }
  // Taken before the answer is due, so that the comparison proves a new time has come in.
  const before = newest();
  await app.pass(7000);
  expect(newest()?.updated_delivery_time).not.toBe(before?.updated_delivery_time);

  // Who waits must hear that no answer will come.
  desk.speedUp(NEW, 120);
  desk.look();
  look();
  await app.pass(1000);
  // The refusal comes while the question is open, so it has to reach the customer through a
  // repeated lookup.
  desk.refuseTime(NEW);
  await app.pass(7000);
  expect(newest()).toMatchObject({ isUpdatedDeliverTimeDisable: true });
});

it('shows in the receipt which lines were claimed, and says when a claim failed', async () => {
  const app = await withOrder();
  const claimOf = (id: number) => {
    // The claim is built from the order's first line as the back end holds it, so that it names a
    // line that exists.
    const [line] = app.service.backEnd.orders.placed(id)?.record.item ?? [];
    return submitMissingItemAction(id, { item: [{ ...line, type: 'MISSING' }] });
  };
  const claim = claimOf(DINNER);
  app.service.local.setFault({ path: 'refund/request', mode: 'error', times: 1 });
  app.store.dispatch(claim);
  await app.pass(1000);
  expect(app.banners).toHaveLength(1);

  app.store.dispatch(claim);
  await app.pass(1000);
  expect(orders(app).viewOrderResponse?.refund_request).toMatchObject([{ type: 'MISSING' }]);
  app.store.dispatch(claim);
  await app.pass(1000);
  // The claim that succeeded and its repeat add one banner between them.
  expect(app.banners).toHaveLength(2);

  // Whoever has opened another receipt meanwhile keeps it.
  app.service.local.setFault({ path: 'refund/request', delayMs: 2000, times: 1 });
  app.store.dispatch(claimOf(SUBSTITUTED));
  // At 100 ms the claim is still two seconds from its answer. That answer arrives after the other
  // receipt has been opened and mustn't replace it.
  await app.pass(100);
  app.store.dispatch(viewOrderAction(DINNER));
  await app.pass(5000);
  expect(orders(app).viewOrderResponse?.id).toBe(DINNER);

  // What the service says of a claim that it has taken is its own affair.
  const body = { message: 'We have your claim.' };
  app.service.local.setFault({ path: 'refund/request', mode: 'replaced', body, times: 1 });
  app.store.dispatch(claimOf(SUBSTITUTED));
  await app.pass(5000);
  expect(app.banners).toHaveLength(2);
});

it('cancels one order while the cancelling of another takes long, and each once', async () => {
  const app = await withOrder();
  const OTHER = NEW + 1;
  placeOrder(app, OTHER);
  // Each answer about the first order takes nine seconds, and the four cancellations alternate
  // between the orders. Were they handled strictly one after another, the second order would have
  // to wait for the first.
  app.service.local.setFault({ path: `orders/${NEW}`, delayMs: 9000 });
  for (const id of [NEW, OTHER, NEW, OTHER])
    app.store.dispatch(orderCancelAction(id, 'cancel', '1', 'Too late', V3_STORE_ID));
  await app.pass(30_000);
  const { placed } = app.service.backEnd.orders;
  expect([NEW, OTHER].map((id) => placed(id)?.cancelled?.by)).toEqual(['consumer', 'consumer']);
  // One banner for each order, though each was cancelled twice.
  expect(app.banners).toHaveLength(2);
});

it('hands the running orders to the phone, and loads what the home page tells', async () => {
  const app = await withOrder();
  const gate = { enable: true, options: { enableInAndroid: true } };
  app.store.dispatch(countryBaseFeatureGateSuccessAction({ liveBackgroundTracking: gate }));
  app.store.dispatch(makeGetOrderListAction());
  await app.pass(1000);
  // If the phone was never called, live is undefined and parsing it throws, which fails the test.
  const [live] = mockShowOrders.mock.lastCall ?? [];
  expect(JSON.parse(live)).toContainEqual(expect.objectContaining({ id: `${NEW}`, status: '1' }));

  app.store.dispatch(makeGetTotalSavingsAction());
  app.store.dispatch(getRecentOrders());
  // The chain gives the state once both answers are there, and a falsy value until then, which
  // keeps the wait going.
  const { totalSavingsState, yumviaHomeState } = await app.until(
    (state) =>
      state.yumviaHomeState.recentOrdersResponse &&
      state.totalSavingsState.totalSavingsResponse &&
      state,
  );
  expect(Number(totalSavingsState.totalSavingsResponse?.totalSavings)).toBeGreaterThan(0);
  expect(yumviaHomeState.recentOrdersResponse?.data?.[0]?.id).toBe(NEW);
});
