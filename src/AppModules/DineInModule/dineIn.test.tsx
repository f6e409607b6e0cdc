/*
 * Drives the app through a customer's visit to the restaurant and checks that his order ends up at
 * the table he chose, or away from it when he turns to something else. The helpers start a
 * signed-in app with its menu, choose a table on the drawn page and open groups, either through
 * the app or straight in the back end. The tests then compare two sides: what the app's store
 * holds, and what the service was sent or keeps as carts. Time is moved by hand with `app.pass`,
 * so a test has to pass enough of it for slow answers to arrive before it looks.
 */
import { getStoreConfig } from '#/K3VBaseModule/AppState/StartupActions';
import { setAppConfiguratorAction } from '#/K3VBaseModule/AppState/StartupResultActions';
import { enGb } from '#/K3VBaseModule/Localization/Tables/en-gb';
import { act, attempts, cartOf } from '#/testing/checkout';
import { drawInApp, inFront } from '#/testing/drawInApp';
import { openDish } from '#/testing/itemSheet';
import { follow, inTheUK } from '#/testing/links';
import type { Kind } from '#/testing/loadBuild';
import { dishNamed, fillBasket, loadMenu } from '#/testing/menus';
import { type App, startApp } from '#/testing/startApp';
import { pressInSheet } from '#/testing/walletSheet';
import { DEMO_ADDRESSES } from '../../../service/data/addresses';
import { DEMO_ID, SAVER_ID } from '../../../service/data/people';
import { CUSTOMER_STORE_ID } from '../../../service/data/stores';
import { knownStore } from '../../../service/requestedStore';
import {
  getAddressAction,
  selectDeliveryAddressAction,
  updateAddressAction,
} from '../AddressModule/AddressActions';
import { onLogoutAction } from '../AuthModule/AuthActions';
import { updateBasketAction } from '../BasketModule/BasketActions';
import {
  handleAddressValidationBeforeCheckout,
  updateUserPaymentMode,
} from '../BasketModule/BasketCheckoutActions';
import { createGroupOrder, setParticipantJoin } from '../BasketModule/BasketGroupActions';
import { addOnItemButtonTappedAction } from '../BasketModule/BasketLineActions';
import { updateChangeOrdertypeAction } from '../MenuModule/MenuActions';
import { reOrderAction } from '../OrderManagementModule/ReOrderActions';
import { setUserSelelctedPreorderSlot } from '../PreorderModule/PreorderActions';
import { setDineInASOrderType } from './DineInActions';

/**
 * One hour in milliseconds, the unit of `app.pass`; 2 * HOURS is 7,200,000.
 */
const HOURS = 60 * 60 * 1000;
/** The demo customer's earlier delivery from here. */
const EARLIER = 880002;

/**
 * The menu is loaded only once the store's configuration has arrived. Kept apart from the sign-in
 * because a second tab needs these steps too, but takes its session from the first one.
 */
async function seeMenu(app: App) {
  app.store.dispatch(getStoreConfig());
  await app.until(({ appState }) => appState.storeConfigResponse);
  await loadMenu(app);
  return app;
}

/**
 * Leaves the app signed in with its menu loaded, but with no table chosen and nothing in the
 * basket. The tests with two tabs pass 'site', the others go by 'phone'.
 */
async function inRestaurant(kind: Kind = 'phone') {
  const app = await startApp({ flavour: 'customer', kind });
  await app.signIn();
  return seeMenu(app);
}

/**
 * The page is taken down right after the press, so whatever a test sees later has to live in the
 * store and not in the component. `getByText` throws unless exactly one text matches, so a wrong
 * table name fails here.
 */
async function chooseOnPage(app: App, name: string) {
  const { DineInComponent } = await import('./Components/DineInComponent');
  const page = await drawInApp(app, <DineInComponent />);
  page.fireEvent.press(page.getByText(name));
  page.unmount();
}

/** A link leads to the page, which is left without a table. */
async function lookAtTables(app: App) {
  // The order type is set before the page is drawn, and no table is pressed, so the app is left
  // with the type 'restaurant' and no table to go with it.
  app.store.dispatch(setDineInASOrderType('restaurant'));
  const { default: DineInScreen } = await import('./Screens/DineInScreen');
  const route = { key: 'dine-in', name: 'dine-in' } as const;
  (await drawInApp(app, <DineInScreen route={route} navigation={inFront} />)).unmount();
}

const openGroup = (app: App) => act(app, createGroupOrder('https://tavola.test/ordernow', 'Lunch'));

/** A group that was opened on another device. */
const groupOf = (
  customerId: number,
  { service }: App,
  type: 'collection' | 'delivery' = 'delivery',
): string => {
  // The cart is opened in the back end directly, past the app's own requests. The app knows
  // nothing of it until a test joins or resumes it by the id returned here.
  const { id } = service.backEnd.carts.open({
    store: knownStore(CUSTOMER_STORE_ID),
    service: type,
    isFromSite: false,
    customerId,
    group: { name: 'Lunch', status: 'ACTIVE', longUrl: '', shortUrl: '' },
  });
  return String(id);
};

/**
 * The group belongs to the other demo customer, so the signed-in one is only a participant in it.
 * Without a type the group is for delivery.
 */
const joinFriend = (app: App, type?: 'collection' | 'delivery') =>
  act(app, setParticipantJoin({ groupId: groupOf(SAVER_ID, app, type) }));

/**
 * Here the group has the signed-in customer's own id, and the worker that resumes it is run
 * directly instead of through an action.
 */
async function resumeOwn(app: App) {
  const { resumeOwnGroup } = await import('../BasketModule/Workers/resumeOwnGroup');
  await app.run(resumeOwnGroup, groupOf(DEMO_ID, app));
  await act(app);
}

/**
 * A basket that was not loaded yet and one without items both give an empty list.
 */
const lines = ({ store }: App) => store.getState().basketState.viewBasketResponse?.item ?? [];

/**
 * The order type is kept in four fields of the address state. Tests compare the four together, so
 * a field that is left behind with an old type makes them fail.
 */
const orderTypes = ({ store }: App) => {
  const { defaultOrderType, nonBasketOrderType, selectedOrderType, selectedTAOrderType } =
    store.getState().addressState;
  return [defaultOrderType, nonBasketOrderType, selectedOrderType, selectedTAOrderType];
};

/** The order type by which the menu and the basket go. */
async function orderTypeOf({ store }: App) {
  // This asks the selector, not the four raw fields, so it gives the one type that results from
  // them.
  const { selectOrderType } = await import('#/K3VBaseModule/Selectors/OrderTypeSelectors');
  return selectOrderType(store.getState());
}

/** The table of the last cart that the service was sent. */
const sentTable = ({ service }: App) =>
  service.local
    .requests('consumer/cart')
    .flatMap(({ body }) => (typeof body === 'object' && body && 'table_name' in body ? body : []))
    .at(-1);

// Two cases that differ in the basket: a table chosen after dishes were put in without one empties
// the basket, while a change from one table to another keeps it.
it('the first table takes a new basket; another one at the checkout goes to the service at once', async () => {
  const app = await inRestaurant();
  await fillBasket(app, ['Garlic Bread']);
  await chooseOnPage(app, '12B');
  expect(app.opened()).toContain('menu_screen');
  expect(lines(app)).toEqual([]);

  // The basket is filled again, now at table 12B. Moving on to 'Bar' must leave this one line in
  // place.
  await fillBasket(app, ['Garlic Bread']);
  await chooseOnPage(app, 'Bar');
  expect(lines(app)).toHaveLength(1);
  // Remembered so that the end of the test can show that changing the table in the modal leaves
  // `loadedAt` as it was.
  const { loadedAt } = app.store.getState().dineInState;
  // Earlier moves are dropped, since choosing on the page opened the menu. The empty string
  // expected at the end then speaks for the modal alone: it changes the table without leading
  // anywhere.
  app.moves.length = 0;

  const { DineInModal } = await import('./Components/DineInModal');
  const close = jest.fn();
  const page = await drawInApp(app, <DineInModal showDineInModal closeDineInModal={close} />);
  page.fireEvent.press(page.getByText('Table 10'));
  // No basket action is dispatched after the press, so a cart sent with 'Table 10' within these
  // three seconds comes from the choice itself.
  await page.act(() => app.pass(3000));
  expect(close).toHaveBeenCalledTimes(1);
  expect(sentTable(app)).toMatchObject({ table_name: 'Table 10', sending: 'restaurant' });
  expect(app.store.getState().dineInState.loadedAt).toBe(loadedAt);
  expect(app.opened()).toBe('');
});

it('an order stays at its table when a saved address is edited', async () => {
  const app = await inRestaurant();
  await chooseOnPage(app, '12B');
  await fillBasket(app, ['Garlic Bread']);
  // The id is split off because the update takes it as an argument of its own, apart from the
  // address's fields.
  const { id, ...home } = DEMO_ADDRESSES.home;
  await act(app, getAddressAction(), selectDeliveryAddressAction({ ...home, id }));
  // Taken after the delivery address was selected, so the comparison below shows the effect of the
  // edit alone. The cart sent last must still name the table.
  const before = orderTypes(app);
  const address = { ...home, label: 'Our house' };
  await act(
    app,
    updateAddressAction(undefined, id, address, 'line', 1, 'edit', null, 'address_book'),
  );
  expect(app.banners).toContain('Address updated');
  expect(orderTypes(app)).toEqual(before);
  expect(sentTable(app)).toMatchObject({ table_name: '12B', sending: 'restaurant' });
});

describe('a table and a group are two orders', () => {
  // Only a part of a cart, for `toMatchObject`: further fields of the cart or its table don't
  // matter.
  const ofTable = { service: 'restaurant', table: { name: '12B' } };

  const REPLACED = 'Your basket from Tavola was replaced';
  const CLOSED = 'Your group order from Tavola is closed now';
  const STAYS = enGb.GO_LEFT_GROUP;

  // The rows give how the group began, its status afterwards and the banner. His own group is
  // locked when he sits down, whichever way he came; a friend's stays ACTIVE, because others go on
  // ordering in it.
  it.each([
    ['his own group', 'the menu', openGroup, 'LOCKED', CLOSED],
    ['his own group', 'a link', openGroup, 'LOCKED', CLOSED],
    ['a friend’s', 'a link', joinFriend, 'ACTIVE', STAYS],
  ])('who sits down leaves %s, though %s led him there', async (_, way, begin, status, news) => {
    const app = await inRestaurant();
    await begin(app);
    // The id has to be taken now: after the table is chosen, `cartOf` gives the cart of the
    // table's order.
    const group = cartOf(app);
    await fillBasket(app, ['Garlic Bread']);
    if (way === 'a link') await follow(inTheUK(app), 'https://tavola.test/dine-in');
    await chooseOnPage(app, '12B');
    await app.pass(1000);
    expect(app.banners).toEqual([news]);

    // This second dish belongs to the table. The group's cart is expected to keep exactly one
    // line, the dish from before, so a dish that went to the wrong cart would be counted there.
    await fillBasket(app, ['Garlic Bread']);
    await act(app, updateBasketAction('view'));
    const { carts } = app.service.backEnd;
    expect(carts.get(cartOf(app))).toMatchObject(ofTable);
    expect(carts.get(group)).toMatchObject({ service: 'delivery', group: { status } });
    expect(carts.get(group).lines).toHaveLength(1);
  });

  it.each([
    ['joins a friend', joinFriend],
    ['goes on with his own group', resumeOwn],
  ])('who %s gets up from his table, and sees what is delivered', async (_, begin) => {
    const app = await inRestaurant();
    await chooseOnPage(app, '12B');
    await fillBasket(app, ['Garlic Bread']);
    // Panna Cotta marks the menu: it is served at the table but not delivered. A menu that isn't
    // there counts as not showing it.
    const seesPannaCotta = () =>
      Object.values(app.store.getState().menuState.menuItemsObject ?? {}).some(
        ({ name }) => name === 'Panna Cotta',
      );
    // The menu held so far was loaded before the table was chosen, so it is fetched again. After
    // the group begins the test doesn't load it, so the dish has to vanish through the app's own
    // work.
    await loadMenu(app);
    expect(seesPannaCotta()).toBe(true);

    await begin(app);
    expect(app.banners).toEqual([REPLACED]);
    expect([await orderTypeOf(app), seesPannaCotta()]).toEqual(['delivery', false]);
    expect(app.store.getState().dineInState.selectedDineInTableDetails).toBeNull();
  });

  it.each([
    ['opening', openGroup],
    ['joining', joinFriend],
  ])('a slow answer to %s a group takes nobody from his table', async (_, begin) => {
    const app = await inRestaurant();
    // One answer about the group is held back for 8 seconds, long enough to choose a table
    // meanwhile. The 10 seconds passed below let it arrive after the table's order exists.
    app.service.local.setFault({ path: 'cart/group', delayMs: 8000, times: 1 });
    await begin(app);
    await chooseOnPage(app, '12B');
    await fillBasket(app, ['Garlic Bread']);
    // The table's cart is noted before the late answer is in, so that the comparison shows whether
    // that answer replaced it.
    const own = cartOf(app);
    await app.pass(10_000);
    await act(app, updateBasketAction('view'));
    expect([cartOf(app), await orderTypeOf(app)]).toEqual([own, 'restaurant']);
    const { carts } = app.service.backEnd;
    expect(carts.get(own)).toMatchObject(ofTable);
    // A group that was opened too late must not stay ACTIVE with nobody in it. The friend's group
    // is left out of the search, because it rightly goes on without him.
    const isLeftOpen = carts
      .all()
      .some(({ customerId, group }) => group?.status === 'ACTIVE' && customerId !== SAVER_ID);
    expect(isLeftOpen).toBe(false);
  });

  it('a cart that comes late takes nobody out of the group that he has joined', async () => {
    const app = await inRestaurant();
    await chooseOnPage(app, '12B');
    const dish = dishNamed(app, 'Garlic Bread');
    // The same action is dispatched twice below, so a second add is waiting while the cart for the
    // first is still on its way. Neither dish may end up in the group.
    const add = addOnItemButtonTappedAction(dish.id, 1, 'ADD', dish, false, []);
    app.service.local.setFault({ path: 'cart', delayMs: 8000, times: 1 });
    // The workers are loaded ahead of the dispatches, as a saga doesn't see actions that were
    // dispatched before it started listening.
    await app.load((await import('../BasketModule/BasketSaga')).basketWorkers);
    app.store.dispatch(add);
    app.store.dispatch(add);
    // Half a second is enough for the add to be under way, yet far below the delay of 8 seconds,
    // so the group is joined in between.
    await app.pass(500);
    await joinFriend(app);
    const group = cartOf(app);
    await app.pass(10_000);
    expect([cartOf(app), lines(app)]).toEqual([group, []]);
    expect(app.service.backEnd.carts.get(group)).toMatchObject({ service: 'delivery', lines: [] });
  });

  describe('in two tabs', () => {
    // The second tab is open with its menu before the first begins its order, so it starts from a
    // state that knows nothing of it. `cartOfFirst` has a fixed id but reads the back end when
    // called, and so shows what the second tab did to that cart.
    async function openTabs(begin: (app: App) => Promise<unknown>) {
      const first = inTheUK(await inRestaurant('site'));
      const second = await seeMenu(inTheUK(await first.openTab()));
      await begin(first);
      await fillBasket(first, ['Garlic Bread']);
      await first.pass(2000);
      const { carts } = first.service.backEnd;
      const id = cartOf(first);
      return { second, cartOfFirst: () => carts.get(id) };
    }
    const sitDown = (app: App) => chooseOnPage(app, '12B');

    it('who sits down in one leaves the group of the other', async () => {
      const { second, cartOfFirst } = await openTabs(openGroup);
      await sitDown(second);
      await second.pass(2000);
      // The dish is pressed in the second tab after it sat down, so it needs a cart of its own at
      // the table; the first tab's cart has to remain a delivery with its group locked.
      await (await openDish(second, 'Garlic Bread')).press();
      expect(second.banners).toEqual([CLOSED]);
      expect(cartOfFirst()).toMatchObject({ service: 'delivery', group: { status: 'LOCKED' } });
      expect(second.service.backEnd.carts.get(cartOf(second))).toMatchObject(ofTable);
    });

    it('who opens a group in one leaves the table of the other, for good', async () => {
      const { second } = await openTabs(sitDown);
      await openGroup(second);
      expect(second.banners).toEqual([REPLACED]);
      expect(await orderTypeOf(second)).toBe('delivery');
      // The restarted tab has only what was kept beyond its memory, so this fails if the table's
      // order type is merely covered over and comes back at the next start.
      expect(await orderTypeOf(await second.restart())).toBe('delivery');
    });

    it('a dish joins the table’s order, and that is said', async () => {
      const { second, cartOfFirst } = await openTabs(sitDown);
      // The second tab never chose a table itself. Its dish must become the second line of the
      // first tab's cart: `[{}, {}]` accepts lines of whatever content, but exactly two of them.
      await (await openDish(second, 'Garlic Bread')).press();
      expect(second.banners).toEqual(['As in your other tab, your order is for table 12B']);
      expect(await orderTypeOf(second)).toBe('restaurant');
      expect(cartOfFirst()).toMatchObject({ ...ofTable, lines: [{}, {}] });
    });
  });
});

// The opposite of a first table chosen from the menu, which empties the basket: here the dish was
// in the basket when the link was followed, and it moves to the table.
it('what was chosen before a link led to the tables is served there', async () => {
  const app = await inRestaurant();
  await fillBasket(app, ['Garlic Bread']);
  await follow(inTheUK(app), 'https://tavola.test/dine-in');
  await chooseOnPage(app, '12B');
  await act(app, updateBasketAction('view'));
  expect(lines(app)).toHaveLength(1);
  expect(sentTable(app)).toMatchObject({ table_name: '12B', sending: 'restaurant' });
});

it('the menu at a table is that of now, whatever time was chosen before', async () => {
  const app = await inRestaurant();
  // The chosen slot falls on a Sunday, so the 'friday' expected at the end can't come from it.
  app.store.dispatch(setUserSelelctedPreorderSlot('2026-06-07 19:00', CUSTOMER_STORE_ID));
  await loadMenu(app);
  await chooseOnPage(app, '12B');
  expect((await loadMenu(app)).currentFilteredMenuDay).toBe('friday');
});

it('an earlier delivery that is ordered again at the table goes to it, and costs no delivery', async () => {
  const app = await inRestaurant();
  await chooseOnPage(app, 'Bar');
  // The old order is repeated as a 'delivery', and the table has to win over that argument.
  app.store.dispatch(reOrderAction(EARLIER, CUSTOMER_STORE_ID, 'delivery'));
  await app.until((state) => state.basketState.viewBasketResponse?.item?.length);
  // The first cart request is taken, not the last: the order has to go to the table from the
  // start, not be sent as a delivery and corrected later.
  const [first] = app.service.local.requests('consumer/cart/');
  expect(first?.body).toMatchObject({ table_name: 'Bar', sending: 'restaurant' });
});

it('who signs out at the table still orders to it', async () => {
  const app = await inRestaurant();
  await chooseOnPage(app, '12B');
  app.store.dispatch(onLogoutAction());
  await app.pass(1000);
  await fillBasket(app, ['Garlic Bread']);
  // Signing out may clear what belongs to the customer, but the four order types have to survive
  // it together with the table.
  expect(orderTypes(app)).toEqual(Array(4).fill('restaurant'));
  app.store.dispatch(updateBasketAction('view'));
  await app.pass(2000);
  expect(sentTable(app)).toMatchObject({ table_name: '12B', sending: 'restaurant' });
});

it('who pays at the table without an account finds the order whose answer was lost', async () => {
  const app = await inRestaurant();
  // He signs out before he sits down, so the table, the basket and the payment belong to a visitor
  // without an account.
  app.store.dispatch(onLogoutAction());
  await app.pass(1000);
  await chooseOnPage(app, '12B');
  await fillBasket(app, ['Garlic Bread']);
  const { checkoutWorkers } = await import('../QuickCheckoutModule/QuickCheckoutSaga');
  await app.load(checkoutWorkers);
  const { paymentOfPress } = await import('../QuickCheckoutModule/Utils/paymentOfPress');
  const payment = {
    ...paymentOfPress(app.store.getState(), 'GOOGLE_PAY', true),
    isFromBasketScreen: true,
  };
  // The press in the wallet's sheet is arranged before the payment starts, as is the fault that
  // loses the answer to the order.
  pressInSheet(app, 'Pay');
  app.service.local.setFault({ path: 'checkout/order', mode: 'lost' });
  await act(app, updateUserPaymentMode('GOOGLE_PAY'));
  await act(app, handleAddressValidationBeforeCheckout(payment));
  // The list holds a single attempt, so the customer isn't charged again when the answer fails to
  // come. The app has to find the order and lead to its tracking instead.
  expect(attempts(app)).toEqual(['GOOGLE_PAY 405 paid']);
  expect(app.banners).toEqual([enGb.YOUR_ORDER_HAS_ALREADY_BEEN_PROCESSED]);
  expect(app.opened()).toContain('[order_tracking]');
});

it('a link chooses the table that it names, and an unknown name none', async () => {
  const app = await inRestaurant();
  const { DineInComponent } = await import('./Components/DineInComponent');
  const table = () => app.store.getState().dineInState.selectedDineInTableDetails?.table_name;
  // Upper and lower case count: 'table 10' is an unknown name. It comes first, while no table is
  // chosen yet, so `undefined` shows that it chose none; after 'Table 10' an old choice could be
  // mistaken for a new one.
  for (const [tN, chosen] of [
    ['table 10', undefined],
    ['Table 10', 'Table 10'],
  ]) {
    const route = { key: 'dine-in', name: 'dine-in', params: { tN } } as const;
    (await drawInApp(app, <DineInComponent route={route} />)).unmount();
    expect(table()).toBe(chosen);
  }
});

it('a table that expires or was never chosen leaves no order type behind', async () => {
  const app = await inRestaurant();
  await chooseOnPage(app, '12B');
  const switches = app.store.getState().appConfiguratorState;
  // The hours add up: the first look is 23 hours after the choice, the second 25. The table holds
  // at the first and has expired by the second.
  for (const [hours, orderType] of [
    [23, 'restaurant'],
    [2, 'delivery'],
  ] as const) {
    await app.pass(hours * HOURS);
    // The same switches are set once more without a change, since it is after this action that the
    // order types are looked at.
    app.store.dispatch(setAppConfiguratorAction(switches));
    expect(orderTypes(app)).toEqual(Array(4).fill(orderType));
  }

  await lookAtTables(app);
  expect(orderTypes(app)).toEqual(Array(4).fill('delivery'));
});

// Three orders that a look at the tables must not disturb: a plain basket, a group with nothing in
// it yet and a friend's group. Each is set to collection before the look, and both the app and the
// back end's cart must still say so afterwards.
it.each([
  ['order', (app: App) => fillBasket(app, ['Garlic Bread'])],
  ['still empty group', openGroup],
  ['friend’s group', (app: App) => joinFriend(app, 'collection')],
])('who turns back from the tables collects his %s as before', async (_, begin) => {
  const app = await inRestaurant();
  await begin(app);
  await act(app, updateChangeOrdertypeAction('collection'));
  await lookAtTables(app);
  await act(app, updateBasketAction('view'));
  expect(await orderTypeOf(app)).toBe('collection');
  expect(app.service.backEnd.carts.get(cartOf(app)).service).toBe('collection');
});
