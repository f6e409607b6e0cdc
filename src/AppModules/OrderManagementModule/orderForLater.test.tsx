/*
 * Checks how an order placed at night for the next morning is announced wherever the app shows it.
 * One order is placed at a fixed time, then a page or component is drawn with that app's store and
 * its text is read after some time has passed. The table of places supplies one test for each
 * entry, and the last test follows the order page until the start is near. Screens are imported
 * inside the functions, once the app has been started.
 */
import type { ReactElement } from 'react';
import { enGb } from '#/K3VBaseModule/Localization/Tables/en-gb';
import { drawInApp, inFront } from '#/testing/drawInApp';
import { openOrderPage, placeOrder } from '#/testing/orders';
import { type App, startApp } from '#/testing/startApp';
import { textsOf } from '#/testing/textsOf';
import { makeGetOrderListAction } from './OrderManagementActions';

// No native player runs here.
jest.mock('#/platform/ui/animation', () => ({ Animation: () => null }));
jest.mock('#/platform/ui/map', () => ({ MapView: () => null }));

const NEW = 770001;
/** At Tavola, which is open from eleven to eleven. */
const TAVOLAS = 880002;
const params = { orderId: NEW };

/** Somebody has ordered at eleven in the evening, when the takeaway has just closed. */
async function orderedAtNight() {
  // The clock is fixed because the expected texts hold dates: it is 23:01, and the slot of 11:35
  // lies 12 hours and 34 minutes ahead.
  const app = await startApp({ flavour: 'customer', time: '2026-06-05T23:01:00+01:00' });
  const { orderWorkers, orderPageWorkers } = await import('./OrderManagementSaga');
  await app.load(orderWorkers, orderPageWorkers);
  await app.signIn();
  placeOrder(app, NEW, TAVOLAS, () => ({ slot: '2026-06-06 11:35:00' }));
  // The list has to be in the store before anything is drawn, as the bar of the order page takes
  // its order from there.
  app.store.dispatch(makeGetOrderListAction());
  await app.pass(2000);
  return app;
}

async function draw(app: App, element: ReactElement) {
  const page = await drawInApp(app, element);
  // Cards side by side show once they are measured.
  const nativeEvent = { layout: { width: 360 } };
  // The test renderer measures nothing, so a layout event of 360 is sent by hand to each box and
  // its children. Children that are plain text can't receive one and are skipped.
  for (const box of page.queryAllByTestId('AK_menu_screen_'))
    for (const part of [box, ...box.children])
      if (typeof part !== 'string') page.fireEvent(part, 'layout', { nativeEvent });
  const read = async (ms = 3000) => {
    // Time passes inside act, so that what the workers change is drawn before the text is read.
    await page.act(() => app.pass(ms));
    return textsOf(page.toJSON()).join('\n');
  };
  return { ...page, read };
}

async function orderPage(app: App) {
  await openOrderPage(app, NEW);
  const { default: OrderStatus } = await import('./Screens/OrderStatus/OrderStatus');
  const route = { key: 'order', name: 'order_tracking', params } as const;
  return <OrderStatus navigation={inFront} route={route} />;
}

/**
 * The key becomes the test's title, and the function prepares whatever its screen needs and
 * returns the element. A new place that shows orders needs one more entry here.
 */
const PLACES: Readonly<Record<string, (app: App) => Promise<ReactElement>>> = {
  'its page': orderPage,
  async 'the bar of its page'(app) {
    const { HeaderTimer } = await import('./Screens/OrderStatus/HeaderTimer');
    const order = app.store.getState().orderManagementState.orderListObject?.[NEW];
    return <HeaderTimer order={order ?? {}} />;
  },
  async 'its receipt'() {
    const { default: ViewOrder } = await import('./Screens/Receipt/ViewOrder');
    return <ViewOrder navigation={inFront} route={{ name: 'view_order', params }} />;
  },
  async 'the list of orders'() {
    const { default: History } = await import('./Screens/History/OrderHistoryScreen');
    return <History navigation={inFront} route={{ key: 'orders', name: 'order_history' }} />;
  },
  async 'the home'() {
    const { CurrentOrderSection } = await import(
      '#/AppModules/HomeModule/Screens/Home/OrderSections'
    );
    return <CurrentOrderSection />;
  },
  async 'a card of orders under way'() {
    const { MenuPreviousOrders } = await import('./Components/PreviousOrders/MenuPreviousOrders');
    return <MenuPreviousOrders screenName="menu_screen" pendingOrderArrayID={[String(NEW)]} />;
  },
  async 'the page that says where it is'() {
    const { default: WhereIsMyOrder } = await import('./Screens/Help/WhereIsMyOrderScreen');
    return <WhereIsMyOrder navigation={inFront} route={{ params }} />;
  },
};

test.each(Object.keys(PLACES))(
  '%s says for when an order is that nobody has accepted yet',
  async (place) => {
    const app = await orderedAtNight();
    const element = await PLACES[place]?.(app);
    if (!element) throw new Error(place);
    const said = await (await draw(app, element)).read();
    expect(said).toContain('Sat 06 Jun 11:35 AM');
    // A countdown such as 12:34:00 would match this pattern, while the planned 11:35 AM doesn't.
    expect(said).not.toMatch(/\d:\d\d:\d\d/);
  },
);

test('one that the takeaway leaves lying says so once it should have begun', async () => {
  const app = await orderedAtNight();
  const { desk } = app.service.backEnd;
  desk.hold(NEW);
  const page = await draw(app, await orderPage(app));
  expect(await page.read()).toContain(`${enGb.LA_ORDER_PLACED}\nPlanned for Sat 06 Jun 11:35 AM`);
  // So that it is due in ten minutes.
  desk.speedUp(NEW, 12 * 60 + 24);
  // The slot was 754 minutes away and moves 744 closer, which leaves ten: 23:01 becomes 11:11 PM.
  // The day is left out now that it is today. The read waits 31 seconds instead of three, to give
  // the open page time to show the change.
  expect(await page.read(31_000)).toContain(`${enGb.ORDER_STATUS_CROWD}\nPlanned for 11:11 PM`);
});
