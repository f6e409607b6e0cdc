import { getStoreConfig } from '#/K3VBaseModule/AppState/StartupActions';
import { act, attempts, cartOf, payPress } from '#/testing/checkout';
import { drawInApp, inFront } from '#/testing/drawInApp';
import { fillBasket, loadMenu } from '#/testing/menus';
import { type App, type Launch, startApp } from '#/testing/startApp';
import { textsOf } from '#/testing/textsOf';
import { timeOf } from '#/testing/timeOf';
import { watchWebPage } from '#/testing/webPage';
import { CUSTOMER_STORE_ID } from '../../../service/data/stores';
import { onLogoutAction } from '../AuthModule/AuthActions';
import { resetBasket } from '../BasketModule/BasketActions';
import { updateUserPaymentMode } from '../BasketModule/BasketCheckoutActions';
import { createGroupOrder, setParticipantJoin } from '../BasketModule/BasketGroupActions';
import { updateChangeOrdertypeAction } from '../MenuModule/MenuActions';
import { reOrderAction } from '../OrderManagementModule/ReOrderActions';
import {
  getPreorderSlotsFormAPISAction,
  updateUserSelectedPreorderSlotAction,
} from '../PreorderModule/PreorderActions';
import { handlePaymentOptionClick } from '../QuickCheckoutModule/QuickCheckoutActions';
import {
  getEventOrderInfo,
  resetEventIds,
  selectedTableID,
  setEventDetails,
  setIsASAPSlot,
} from './EventOrderActions';

/** The demo customer's earlier order from here. */
const EARLIER = 880002;
const LINK = 'https://tavola.test/ordernow';

const events = (app: App) => app.store.getState().eventOrderState;
const store = (app: App) => app.store.getState().appState.storeConfigResponse;

const web = watchWebPage();

beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation());

/** Tavola with its events, one of them running. */
async function withEvents(launch: Launch = {}) {
  const settings = { 'takeaways.tavola.is_event_ordering_enabled': true };
  const app = await startApp({ flavour: 'customer', settings, ...launch });
  const { eventOrderWorkers } = await import('./EventOrderSaga');
  await app.load(eventOrderWorkers);
  await app.signIn();
  app.store.dispatch(getStoreConfig());
  await app.until(({ appState }) => appState.storeConfigResponse);
  app.store.dispatch(getEventOrderInfo());
  await app.until(({ eventOrderState }) => eventOrderState.eventOrderFlow);
  return app;
}

const eventNamed = (app: App, name: string) =>
  events(app).eventOrderList.find((event) => event.name === name)?.event_store_id;

/** Chooses the event, a table and the first time, as the pages do. */
async function sitDown(app: App, name: string, kind: string) {
  if (!eventNamed(app, name)) await act(app, getEventOrderInfo());
  app.store.dispatch(setEventDetails(eventNamed(app, name), kind));
  app.store.dispatch(selectedTableID(309, '12B'));
  return confirmSlot(app);
}

async function confirmSlot(app: App) {
  const { default: SlotSelection } = await import('./Screens/SlotSelection');
  const page = await drawInApp(app, <SlotSelection />);
  page.fireEvent.press(page.getByText('CONFIRM'));
  page.unmount();
}

async function order(app: App, dish: string) {
  const { checkoutWorkers } = await import('#/AppModules/QuickCheckoutModule/QuickCheckoutSaga');
  await app.load(checkoutWorkers);
  await loadMenu(app);
  await fillBasket(app, [dish]);
  app.store.dispatch(updateUserPaymentMode('CASH'));
  await app.pass(2000);
}

async function pay(app: App) {
  app.moves.length = 0;
  app.store.dispatch(payPress());
  await app.pass(4000);
}

async function buy(app: App, dish: string) {
  await order(app, dish);
  await pay(app);
}

it('an order for the running event is confirmed once, also where its id comes as a text', async () => {
  const app = await withEvents();
  const eventData = events(app).eventOrderList.map((event) => ({
    ...event,
    event_store_id: String(event.event_store_id),
  }));
  const body = { eventData };
  app.service.local.setFault({ path: 'preorderevent', mode: 'replaced', body });
  await act(app, getEventOrderInfo());
  await sitDown(app, 'Open Kitchen', 'ORDER NOW');
  expect(app.opened()).toContain('menu_screen');
  expect(store(app)).toMatchObject({ show_delivery: 0, show_collection: 1 });

  await buy(app, 'Garlic Bread');
  expect(attempts(app)).toEqual(['CASH 405 paid']);
  expect(app.service.backEnd.events.confirmations()).toEqual([
    expect.objectContaining({ event: 'Open Kitchen', asapTime: '2026-06-05 18:45' }),
  ]);
});

it('on a site the next order is for the event too, and needs a seat of its own', async () => {
  const app = await withEvents({ kind: 'site' });
  await sitDown(app, 'Open Kitchen', 'ORDER NOW');
  await buy(app, 'Garlic Bread');
  await act(app, getStoreConfig());
  await order(app, 'Garlic Bread');
  await act(app, updateChangeOrdertypeAction('delivery'));
  await pay(app);
  expect(app.opened()).toContain('table_selection');

  app.store.dispatch(selectedTableID(309, '12B'));
  await confirmSlot(app);
  const cart = Number(cartOf(app));
  await pay(app);
  expect(attempts(app)).toEqual(['CASH 405 paid', 'CASH 405 paid']);
  expect(app.service.backEnd.orders.placed(cart)?.cart.service).toBe('collection');
});

describe('a phone’s app sells as ever', () => {
  /** Without a seat, at no time of the event's. */
  async function collects(app: App) {
    await act(app, updateChangeOrdertypeAction('collection'));
    const cart = Number(cartOf(app));
    await pay(app);
    const placed = app.service.backEnd.orders.placed(cart)?.cart;
    const { service, slot, table } = placed ?? {};
    expect({ service, slot, table }).toEqual({ service: 'collection', slot: null });
    expect(store(app)).toMatchObject({ show_delivery: 1, show_collection: 1 });
  }

  it('after an order for an event, also once it is started anew', async () => {
    const app = await withEvents();
    await sitDown(app, 'Pasta Night', 'PRE-ORDER');
    await buy(app, 'Garlic Bread');
    expect(attempts(app)).toHaveLength(1);
    const next = await app.restart();
    await order(next, 'Garlic Bread');
    await collects(next);
    expect(app.service.backEnd.events.confirmations()).toHaveLength(1);
  });

  it.each([
    ['a table', (app: App) => act(app, selectedTableID(309, '12B'))],
    ['a table and a time', (app: App) => sitDown(app, 'Pasta Night', 'PRE-ORDER')],
  ])('to who has chosen %s and would rather order without the event', async (_, choose) => {
    const app = await withEvents();
    app.store.dispatch(setEventDetails(eventNamed(app, 'Pasta Night'), 'PRE-ORDER'));
    await choose(app);
    await order(app, 'Garlic Bread');
    const { default: TableSelection } = await import('./Screens/TableSelection');
    const page = await drawInApp(app, <TableSelection />);
    page.fireEvent.press(page.getByText('Order without an event'));
    await page.act(() => app.pass(4000));
    page.unmount();
    await collects(app);
    expect(app.service.backEnd.events.confirmations()).toEqual([]);
  });
});

/** Pays by card for the running event, on a page of the bank's. */
async function payOnPage(app: App) {
  await sitDown(app, 'Open Kitchen', 'ORDER NOW');
  await order(app, 'Garlic Bread');
  app.store.dispatch(handlePaymentOptionClick({ paymentType: 'NEW_CARD' }));
  await app.pass(4000);
  const { default: NewCardPaymentModal } = await import(
    '#/AppModules/QuickCheckoutModule/Screens/CardPayment/NewCardPaymentModal'
  );
  const route = { key: 'sheet', name: 'new_card_payment_modal', params: {} } as const;
  const page = await drawInApp(app, <NewCardPaymentModal navigation={inFront} route={route} />);
  const paid = await web.send(app, { answer: 'pay' });
  const pass = (work: () => void) =>
    page.act(async () => {
      work();
      await app.pass(4000);
    });
  return {
    follow: () => pass(() => web.page().onAddress?.(paid)),
    press: (name: string) => pass(() => page.fireEvent.press(page.getByRole('button', { name }))),
  };
}

it('an order is confirmed too when its payer closes the page on which he has paid', async () => {
  const app = await withEvents();
  const page = await payOnPage(app);
  await page.press('Close');
  await page.press('YES');
  expect(app.opened()).toContain('order_tracking');
  expect(app.service.backEnd.events.confirmations()).toMatchObject([
    { event: 'Open Kitchen', asapTime: '2026-06-05 18:45' },
  ]);
  expect(events(app).selectedTableId).toBeNull();
});

it('an order is confirmed too when a page of the bank’s or a lost answer ends its payment', async () => {
  const app = await withEvents();
  await (await payOnPage(app)).follow();
  const confirmed = { event: 'Open Kitchen' };
  expect(app.service.backEnd.events.confirmations()).toMatchObject([confirmed]);
  expect(events(app).selectedTableId).toBeNull();

  await sitDown(app, 'Open Kitchen', 'ORDER NOW');
  await order(app, 'Garlic Bread');
  app.service.local.setFault({ path: `${cartOf(app)}/confirm`, mode: 'lost' });
  await pay(app);
  expect(app.opened()).toContain('order_tracking');
  expect(app.service.backEnd.events.confirmations()).toMatchObject([confirmed, confirmed]);
  expect(events(app).selectedTableId).toBeNull();
});

it.each(['normal', 'lost'] as const)(
  'an order is confirmed although its payer has begun another one, answer: %s',
  async (mode) => {
    const app = await withEvents();
    await sitDown(app, 'Open Kitchen', 'ORDER NOW');
    await order(app, 'Garlic Bread');
    app.service.local.setFault({ path: `${cartOf(app)}/confirm`, delayMs: 6000, mode });
    await pay(app);
    app.store.dispatch(resetBasket(true));
    app.store.dispatch(resetEventIds());
    await fillBasket(app, ['Garlic Bread']);
    await app.pass(6000);
    expect(attempts(app)).toEqual(['CASH 405 paid']);
    expect(app.service.backEnd.events.confirmations()).toMatchObject([
      { event: 'Open Kitchen', asapTime: '2026-06-05 18:45' },
    ]);
  },
);

it('pays for no time that has passed, and for the table that the page shows', async () => {
  const app = await withEvents();
  await sitDown(app, 'Open Kitchen', 'ORDER NOW');
  await order(app, 'Garlic Bread');
  await app.pass(60 * 60 * 1000);
  await pay(app);
  expect(attempts(app)).toEqual([]);
  expect(app.opened()).toContain('slot_selection');

  await confirmSlot(app);
  await app.pass(2000);
  // Another tab has chosen another table.
  const { carts, orders } = app.service.backEnd;
  const cart = carts.get(cartOf(app));
  carts.keep({ ...cart, table: { id: 1, name: 'Elsewhere' } });
  await pay(app);
  expect(orders.placed(cart.id)?.cart.table?.name).toBe('12B');
});

it('the wallet button in the basket leads to the checkout, which names day, sitting and seat', async () => {
  const app = await withEvents();
  await sitDown(app, 'Pasta Night', 'PRE-ORDER');
  await order(app, 'Garlic Bread');
  const { appConfigurator } = await import('../StartupModule/Workers/appConfigurator');
  await app.run(appConfigurator);
  const { default: BasketScreen } = await import('../BasketModule/Screens/Basket/BasketScreen');
  const route = { key: 'basket', name: 'basket', params: undefined } as const;
  const page = await drawInApp(app, <BasketScreen navigation={inFront} route={route} />);
  await page.act(() => app.pass(4000));
  app.moves.length = 0;
  page.fireEvent.press(page.getByRole('button', { name: /^buy with/i }));
  await page.act(() => app.pass(4000));
  const { payment_mode } = app.store.getState().basketState;
  expect([attempts(app), app.opened(), payment_mode]).toEqual([[], 'checkout', 'GOOGLE_PAY']);
});

it('neither offers nor shows a time of the running event that has passed', async () => {
  const app = await withEvents();
  await sitDown(app, 'Open Kitchen', 'ORDER NOW');
  await order(app, 'Garlic Bread');
  const { RenderSubLabel } = await import('../QuickCheckoutModule/Components/RenderSubLabel');
  const { ScheduleOrder } = await import('../PreorderModule/Screens/ScheduleOrderModal');
  const read = async () => {
    const page = await drawInApp(app, <ScheduleOrder onAnswer={jest.fn()} />);
    const texts = textsOf(page.toJSON());
    page.unmount();
    return texts.filter((text) => / [AP]M$/.test(text));
  };
  expect((await read())[0]).toBe('07:00 PM');
  const label = await drawInApp(app, <RenderSubLabel />);
  const shown = () => textsOf(label.toJSON());
  expect(shown()).toEqual(['(Ready by 6:45 PM)']);
  await label.act(() => app.pass(90 * 60 * 1000));
  expect(shown()).toEqual([]);

  label.unmount();
  expect((await read())[0]).toBe('08:30 PM');
  const choice = updateUserSelectedPreorderSlotAction(
    { value: '2026-06-05 20:30' },
    null,
    store(app)?.id,
  );
  await act(app, choice, setIsASAPSlot(false));
  const chosen = await drawInApp(app, <RenderSubLabel />);
  expect(textsOf(chosen.toJSON())).toEqual(['PRE-ORDER', '(Today, 08:30 PM)']);
  await chosen.act(() => app.pass(60 * 60 * 1000));
  expect(textsOf(chosen.toJSON())).toEqual(['PRE-ORDER']);
});

it('asks for the time again after a sign-out, which takes it', async () => {
  const app = await withEvents();
  await sitDown(app, 'Pasta Night', 'PRE-ORDER');
  app.store.dispatch(onLogoutAction());
  await app.pass(1000);
  await app.signIn();
  await buy(app, 'Garlic Bread');
  expect(attempts(app)).toEqual([]);
  expect(app.opened()).toContain('slot_selection');

  await confirmSlot(app);
  await app.pass(2000);
  const { carts, orders } = app.service.backEnd;
  const cart = carts.get(cartOf(app));
  await pay(app);
  const placed = { slot: '2026-06-08 18:00:00', service: 'collection', table: { name: '12B' } };
  expect(orders.placed(cart.id)?.cart).toMatchObject(placed);
});

it('an earlier order that is placed again is for the event’s time too', async () => {
  const app = await withEvents();
  await sitDown(app, 'Pasta Night', 'PRE-ORDER');
  await loadMenu(app);
  const { reOrderWorkers } = await import('#/AppModules/OrderManagementModule/OrderManagementSaga');
  await app.load(reOrderWorkers);
  app.store.dispatch(reOrderAction(EARLIER, CUSTOMER_STORE_ID, 'collection'));
  await app.until((state) => state.basketState.viewBasketResponse?.item?.length);
  const cart = app.service.backEnd.carts.get(cartOf(app));
  expect(cart).toMatchObject({ slot: '2026-06-08 18:00:00', table: { name: '12B' } });
});

it('who joins a friend’s group leaves its order where the friend wants it', async () => {
  const app = await withEvents();
  const group = await app.send<{ resourceId: string }>({
    method: 'POST',
    url: `/cart/group?storeId=${CUSTOMER_STORE_ID}`,
    data: { name: 'Lunch', longUrl: LINK, service_type: 'collection', platform: 'ANDROID' },
  });
  const groupId = String(group?.resourceId);
  await sitDown(app, 'Pasta Night', 'PRE-ORDER');
  app.store.dispatch(setParticipantJoin({ groupId, participantName: 'Sam' }));
  await app.pass(3000);
  expect(cartOf(app)).toBe(groupId);
  expect(app.service.backEnd.carts.get(groupId).table).toBeUndefined();
});

it('who chooses an event closes the group that he has opened before', async () => {
  const app = await withEvents();
  await act(app, createGroupOrder(LINK, 'Lunch'));
  const group = cartOf(app);
  const { default: EventOrder } = await import('./Screens/EventOrder');
  const page = await drawInApp(app, <EventOrder />);
  page.fireEvent.press(page.getByText('ORDER NOW'));
  page.unmount();
  await app.pass(1000);
  expect(app.opened()).toContain('table_selection');
  expect(app.service.backEnd.carts.get(group).group?.status).toBe('LOCKED');
});

it('is for the event or for a table of the restaurant, whichever was chosen last', async () => {
  const app = await withEvents();
  const { DineInComponent } = await import('#/AppModules/DineInModule/Components/DineInComponent');
  const { selectIsEventOrder } = await import('#/K3VBaseModule/Selectors/EventSelectors');
  const { selectOrderType } = await import('#/K3VBaseModule/Selectors/OrderTypeSelectors');
  const order = () => [selectOrderType, selectIsEventOrder].map((ask) => ask(app.store.getState()));

  for (let time = 0; time < 2; time++) {
    const page = await drawInApp(app, <DineInComponent />);
    page.fireEvent.press(page.getByText('Bar'));
    page.unmount();
    await app.pass(2000);
    expect(order()).toEqual(['restaurant', false]);
    app.store.dispatch(getEventOrderInfo());
    await app.pass(2000);
    await sitDown(app, 'Open Kitchen', 'ORDER NOW');
    expect(order()).toEqual(['collection', true]);
  }
});

it('a load that fails neither ends an event order nor stays secret', async () => {
  const app = await withEvents();
  app.service.local.setFault({ path: 'preorderevent', mode: 'error' });
  app.store.dispatch(getEventOrderInfo());
  await app.pass(2000);
  expect(events(app)).toMatchObject({ eventOrderFlow: true });
  expect(events(app).eventOrderList).toHaveLength(5);
  expect(app.banners).toHaveLength(1);
});

it('a time that is confirmed after the event leads to the other events', async () => {
  const app = await withEvents({ time: '2026-06-05T23:00:00+01:00' });
  app.store.dispatch(setEventDetails(eventNamed(app, 'Open Kitchen'), 'ORDER NOW'));
  await app.pass(60 * 60 * 1000);
  await confirmSlot(app);
  expect(app.opened()).toContain('eventorder');
  expect(app.opened()).not.toContain('menu_screen');
});

it('the event’s times hold until the menu drops it, and then the takeaway’s own again', async () => {
  const app = await withEvents();
  await sitDown(app, 'Pasta Night', 'PRE-ORDER');
  const slots = () => app.store.getState().preorderState;
  expect(timeOf(app)).toBe('2026-06-08 18:00');
  app.store.dispatch(getPreorderSlotsFormAPISAction({ storeId: store(app)?.id }));
  await app.pass(2000);
  expect(slots().preorderData?.collection?.date).toBe('2026-06-08');

  const { useEventRedirect } = await import(
    '#/AppModules/MenuModule/Screens/Menu/useEventRedirect'
  );
  function Menu() {
    useEventRedirect();
    return null;
  }
  const openMenu = async () => (await drawInApp(app, <Menu />)).unmount();
  await openMenu();
  expect(events(app).selectedEventDate).toBe('2026-06-08');
  await app.pass(4 * 24 * 60 * 60 * 1000);
  await openMenu();
  expect(events(app).selectedEventDate).toBeNull();
  await app.pass(2000);
  expect(store(app)).toMatchObject({ show_delivery: 1 });
  expect(slots().preorderData).toMatchObject({ timeInterval: expect.anything() });
});
