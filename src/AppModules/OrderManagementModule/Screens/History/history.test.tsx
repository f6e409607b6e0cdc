import { countryBaseFeatureGateSuccessAction } from '#/K3VBaseModule/AppState/StartupResultActions';
import { drawInApp, inFront } from '#/testing/drawInApp';
import { DINNER, placeOrder } from '#/testing/orders';
import { type App, startApp } from '#/testing/startApp';
import { getRecentOrders } from '#/YumviaApp/HomeModule/YumviaHomeActions';
import { V3_STORE_ID } from '../../../../../service/data/storesAllNight';
import type { MenuPreviousOrdersProps } from '../../Components/PreviousOrders/MenuPreviousOrders';
import { makeGetOrderListAction, ORDER_MANAGEMENT_TYPE } from '../../OrderManagementActions';

const NEW = 770001;
const ROW = `AK_order_history_order_list_item_view_${NEW}`;

async function drawHistory(app: App, navigate = jest.fn()) {
  const { OrderHistoryScreenLazyWrapper } = await import('#/Navigation/LazyScreens');
  await app.load(OrderHistoryScreenLazyWrapper);
  const { default: OrderHistoryScreen } = await import('./OrderHistoryScreen');
  const navigation = { ...inFront, navigate };
  const route = { key: 'orders', name: 'order_history' } as const;
  const page = await drawInApp(app, <OrderHistoryScreen navigation={navigation} route={route} />);
  return { ...page, navigate, wait: (ms: number) => page.act(() => app.pass(ms)) };
}

async function open(email?: string) {
  const app = await startApp();
  await app.signIn(email);
  return app;
}

test('an order moves through the history as the takeaway goes on with it', async () => {
  const app = await open();
  placeOrder(app, NEW);
  const page = await drawHistory(app);
  expect(page.getByRole('progressbar')).toBeTruthy();
  await page.wait(3000);
  expect(page.getByText('CURRENT ORDERS')).toBeTruthy();
  expect(page.within(page.getByTestId(ROW)).getByText('Track order')).toBeTruthy();

  page.fireEvent.press(page.getByTestId(ROW));
  expect(page.navigate).toHaveBeenLastCalledWith(
    'order_tracking',
    expect.objectContaining({ orderId: NEW, isViewOrderHit: true }),
  );
  for (let step = 1; step <= 5; step++) app.service.backEnd.desk.next(NEW);
  app.store.dispatch(makeGetOrderListAction());
  await page.wait(3000);
  expect(page.queryByText('CURRENT ORDERS')).toBeNull();
  page.fireEvent.press(page.within(page.getByTestId(ROW)).getByText('Reorder'));
  // The receipt is where it is ordered again.
  expect(page.navigate).toHaveBeenLastCalledWith(
    'view_order',
    expect.objectContaining({ orderId: NEW, source: 'order_history' }),
  );
});

test('a screen reader hears that the second amount of an order is what it saved', async () => {
  const page = await drawHistory(await open());
  await page.wait(3000);
  expect(page.getAllByLabelText('Total savings').length).toBeGreaterThan(0);
});

test('a list that fails says so and can be asked for again; nobody without orders waits', async () => {
  const app = await open('newcomer@yumvia.test');
  app.service.local.setFault({ path: '/consumer/orders', mode: 'error' });
  const page = await drawHistory(app);
  await page.wait(60_000);
  expect(page.queryByText('No orders yet')).toBeNull();
  app.service.local.setFault({});
  page.fireEvent.press(page.getByText('Try again'));
  await page.wait(3000);
  expect(page.getByText('No orders yet')).toBeTruthy();
});

test('until the savings are known, their strip holds its room unseen', async () => {
  const app = await open();
  app.store.dispatch(countryBaseFeatureGateSuccessAction({ total_savings: { status: 'ENABLED' } }));
  app.service.local.setFault({ path: '/consumer/orders/total_savings', delayMs: 5000 });
  const page = await drawHistory(app);
  const look = (includeHiddenElements: boolean) =>
    page.queryAllByText(/^Your savings with/, { includeHiddenElements }).length;
  await page.wait(3000);
  expect([look(true), look(false)]).toEqual([1, 0]);
  await page.wait(3000);
  expect(look(false)).toBe(1);
});

async function drawOrders(app: App, orders: Omit<MenuPreviousOrdersProps, 'screenName'>) {
  const { MenuPreviousOrders } = await import('../../Components/PreviousOrders/MenuPreviousOrders');
  const page = await drawInApp(app, <MenuPreviousOrders screenName="menu_screen" {...orders} />);
  // The strip shows once it is measured.
  const nativeEvent = { layout: { width: 360 } };
  for (const box of page.getAllByTestId('AK_menu_screen_'))
    for (const part of [box, ...box.children])
      if (typeof part !== 'string') page.fireEvent(part, 'layout', { nativeEvent });
  return page;
}

test('two quick presses order a dinner again once', async () => {
  const app = await open();
  const order = { id: DINNER, sending: 'Collection', store: { id: V3_STORE_ID } };
  const page = await drawOrders(app, { takeAwayRecentOrder: [order] });
  const button = page.getByText('REORDER');
  page.fireEvent.press(button);
  page.fireEvent.press(button);
  const asked = app.actions.filter(({ type }) => type === ORDER_MANAGEMENT_TYPE.RE_ORDER);
  expect(asked).toEqual([expect.objectContaining({ orderId: DINNER, sending: 'collection' })]);
});

test('among the latest orders one that is under way is followed, not ordered again', async () => {
  const app = await open();
  placeOrder(app, NEW);
  app.store.dispatch(makeGetOrderListAction());
  app.store.dispatch(getRecentOrders());
  await app.pass(2000);
  const { orderManagementState, yumviaHomeState } = app.store.getState();
  const takeAwayRecentOrder = yumviaHomeState.recentOrdersResponse?.data?.slice(0, 2);
  expect(takeAwayRecentOrder?.map(({ id }) => id)).toEqual([NEW, DINNER]);

  const { pendingOrderArrayID } = orderManagementState;
  const home = await drawOrders(app, { takeAwayRecentOrder, pendingOrderArrayID });
  expect(home.getByRole('heading', { name: 'Orders' })).toBeTruthy();
  expect([home.getAllByText('Placed'), home.getAllByText('REORDER')]).toMatchObject([[{}], [{}]]);

  const menu = await drawOrders(app, { takeAwayRecentOrder });
  expect(menu.getByRole('heading', { name: 'Previous orders' })).toBeTruthy();
  expect(menu.getAllByText('REORDER')).toHaveLength(1);

  // Not every takeaway closes its orders.
  const { desk } = app.service.backEnd;
  desk.hold(NEW);
  desk.speedUp(NEW, 3 * 24 * 60);
  menu.act(() => void app.store.dispatch(makeGetOrderListAction()));
  await menu.act(() => app.pass(2000));
  const later = await drawOrders(app, { takeAwayRecentOrder, pendingOrderArrayID });
  expect(later.getByRole('heading', { name: 'Previous orders' })).toBeTruthy();
  expect(later.getAllByText('REORDER')).toHaveLength(2);
});

test.each([
  ['beside its receipt orders it again', true, false],
  ['elsewhere opens its receipt', false, false],
  ['whose receipt has a page of its own opens that', true, true],
])('"Reorder" of an order %s', async (_, isChosen, isPortraitView) => {
  const app = await open();
  app.store.dispatch(makeGetOrderListAction());
  await app.until(({ orderManagementState }) => orderManagementState.orderListObject);
  const { OrderHistoryYumviaItem } = await import('./OrderHistoryYumviaItem');
  const [choose, clear] = [jest.fn(), jest.fn()];
  const row = { isChosen, orderId: `${DINNER}`, isPortraitView, showDivider: false };
  const page = await drawInApp(
    app,
    <OrderHistoryYumviaItem
      {...row}
      navigation={inFront}
      setOrderIdClicked={choose}
      clearChoice={clear}
    />,
  );
  page.fireEvent.press(page.getByText('Reorder'));
  const asked = app.actions.filter(({ type }) => type === ORDER_MANAGEMENT_TYPE.RE_ORDER);
  const isOrdered = isChosen && !isPortraitView;
  expect(asked).toEqual(isOrdered ? [expect.objectContaining({ orderId: DINNER })] : []);
  expect([choose, clear].map(({ mock }) => mock.calls.length)).toEqual(isOrdered ? [0, 1] : [1, 0]);
});

test('a takeaway’s own app says “yesterday” of no other day', async () => {
  await startApp({ flavour: 'customer', time: '2026-06-05T18:30:00+01:00' });
  const { getOrderDateFormat } = await import('../../Utils/orderDates');
  const dates = ['2026-06-05 15:30:00', '2026-06-04 12:30:00', '2026-06-03 19:12:00'];
  expect(dates.map((date) => getOrderDateFormat(date, 'Europe/London'))).toEqual([
    '3 hrs ago',
    'Yesterday',
    '03 Jun 2026',
  ]);
});
