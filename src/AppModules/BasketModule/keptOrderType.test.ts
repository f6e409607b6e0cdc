/*
 * Checks that a basket keeps its order type while takeaways are opened again, by a link or from
 * the favourites, and while slow requests are still under way. The tests bring an app to the
 * checkout or the menu, disturb it, and then compare the app's three readings of the order type
 * with each other and, in many cases, with the service that the back end holds for the cart. The
 * slow cases dispatch without waiting and step the clock by hand, so the delay of a fault and the
 * time passed must stay in proportion.
 */
import { s3ConfigSuccessAction } from '#/K3VBaseModule/AppState/StartupResultActions';
import { act, atCheckout, attempts, cartOf, payPress } from '#/testing/checkout';
import { dishNamed } from '#/testing/menus';
import { type App, type Launch, startApp } from '#/testing/startApp';
import { openListedTakeawayAction } from '#/YumviaApp/TakeawayListModule/TakeawayListActions';
import { DEMO_ADDRESSES } from '../../../service/data/addresses';
import { countryOf } from '../../../service/data/countries';
import { selectDeliveryAddressAction } from '../AddressModule/AddressActions';
import { updateChangeOrdertypeAction } from '../MenuModule/MenuActions';
import { fetchTakeawayDetails } from '../TakeawayDetailsModule/TakeawayDetailsActions';
import { createGroupOrder } from './BasketGroupActions';
import { addOnItemButtonTappedAction } from './BasketLineActions';

const GRILL = 'ouse-bridge-pizza-grill';
const OUSE = `takeaways.${GRILL}`;

beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation());

/**
 * The fields come from the store at the moment of the call, and are undefined if no takeaway has
 * been loaded yet.
 */
const own = ({ store }: App) => {
  const { id, name, slug_name, town } = store.getState().appState.prevStoreConfigResponse ?? {};
  return { id, name, slug_name, town };
};

/** Somebody is about to pay in cash for a meal that comes to his home, or that he fetches. */
async function atCheckoutFor(orderType: 'collection' | 'delivery', launch: Launch = {}) {
  const app = await atCheckout({ orderType, dishes: Array(6).fill('Fries') }, launch);
  if (orderType === 'delivery') await act(app, selectDeliveryAddressAction(DEMO_ADDRESSES.home));
  return app;
}

/**
 * Takes the order type first and the app later, so that a table row can hold the ready step and
 * the takeaway is read once the basket exists.
 */
const openFavourite = (orderType: string) => (app: App) =>
  act(
    app,
    openListedTakeawayAction(own(app), { orderType, source: 'favourite', isFavourite: true }),
  );

const lookAt = (slug_name: string) =>
  fetchTakeawayDetails({
    name: 'menu_screen',
    params: { slug_name, town: 'york' },
    path: '/menu',
  });

const openMenuPage = (app: App) => act(app, lookAt(GRILL));

/**
 * Returns the basket's type, the selected type and the raw field of the basket state, in that
 * order. A test that expects three equal values fails as soon as one of them follows the opened
 * takeaway.
 */
async function orderTypes(app: App) {
  const { selectTypeOfBasket, selectOrderType } = await import(
    '#/K3VBaseModule/Selectors/OrderTypeSelectors'
  );
  const state = app.store.getState();
  return [selectTypeOfBasket(state), selectOrderType(state), state.basketState.orderType];
}

// The favourites are opened under the type that the basket does not have: a basket for collection
// under "Delivery", and the reverse.
it.each<[string, 'collection' | 'delivery', (app: App) => Promise<void>, Launch['kind']]>([
  ['in the favourites, under "Delivery"', 'collection', openFavourite('delivery'), 'phone'],
  ['in the favourites, under "Collection"', 'delivery', openFavourite('collection'), 'site'],
  ['by a link', 'collection', openMenuPage, 'site'],
])('opening its takeaway %s leaves a basket for %s as it is', async (_, orderType, open, kind) => {
  const app = await atCheckoutFor(orderType, { kind });
  await open(app);
  await openMenuPage(app);
  expect(await orderTypes(app)).toEqual([orderType, orderType, orderType]);
  // Taken before the payment, so that the order is looked up by the cart that was paid for.
  const cart = Number(cartOf(app));
  await act(app, payPress());
  expect(app.service.backEnd.orders.placed(cart)?.cart.service).toBe(orderType);
});

it.each([
  [
    'have ended for the night',
    'store_status.delivery',
    'closed',
    ['Sorry, delivery is closed at the moment. You can choose collection.'],
  ],
  ['were given up', 'show_delivery', 0, []],
])(
  'once deliveries %s, a basket that was to come is not paid as one to collect',
  async (...row) => {
    const [, setting, value, says] = row;
    const app = await atCheckoutFor('delivery');
    // The settings change after the basket for delivery was made, and the menu page is fetched
    // after them; the other order would test a basket that never had delivery.
    app.service.local.setSetting(`${OUSE}.preorder`, 'DISABLED');
    app.service.local.setSetting(`${OUSE}.${setting}`, value);
    await openMenuPage(app);
    expect(await orderTypes(app)).toEqual(['delivery', 'delivery', 'delivery']);
    await act(app, payPress());
    // Other attempts may be on the list; what counts is that none ends with "paid" before the
    // customer has chosen collection himself.
    expect(attempts(app).filter((attempt) => attempt.endsWith('paid'))).toEqual([]);
    expect(app.banners).toEqual(says);
    await act(app, updateChangeOrdertypeAction('collection'));
    await act(app, payPress());
    expect(attempts(app).at(-1)).toBe('CASH 1800 paid');
  },
);

describe('on a slow line', () => {
  /** Somebody who has chosen "Collection" on the menu. */
  async function onMenu() {
    const app = await startApp();
    app.store.dispatch(s3ConfigSuccessAction(countryOf(1)));
    await app.signIn();
    await act(app, lookAt(GRILL));
    await act(app, updateChangeOrdertypeAction('collection'));
    return app;
  }

  const serviceOf = (app: App) => app.service.backEnd.carts.get(cartOf(app)).service;
  const collected = ['collection', 'collection', 'collection'];

  it('a takeaway may be opened again while its first dish waits for a cart', async () => {
    const app = await onMenu();
    const { basketWorkers } = await import('./BasketSaga');
    await app.load(basketWorkers);
    // The cart takes 3000 ms and 1000 pass before the takeaway is opened, so its answer is still
    // due at that point. The 8000 ms afterwards let it arrive.
    app.service.local.setFault({ path: '/consumer/cart', delayMs: 3000 });
    const [dish, store] = [dishNamed(app, 'Fries'), app.store.getState().appState];
    const press = addOnItemButtonTappedAction(dish.id, 1, 'ADD', dish, false, []);
    app.store.dispatch({ ...press, store: store.storeConfigResponse });
    await app.pass(1000);
    const takeaway = own(app);
    app.store.dispatch(
      openListedTakeawayAction(takeaway, { orderType: 'delivery', source: 'favourite' }),
    );
    await act(app, lookAt(GRILL));
    await app.pass(8000);
    expect([...(await orderTypes(app)), serviceOf(app)]).toEqual([...collected, 'collection']);
  });

  it('a group may be looked at while its gateway is asked for', async () => {
    const app = await onMenu();
    app.service.local.setFault({ path: 'wallet/provider', delayMs: 3000 });
    app.store.dispatch(createGroupOrder('https://yumvia.test/york/ouse-bridge/ordernow', 'Lunch'));
    // Half of the 3000 ms delay, so the menu is looked at while the group is still being made.
    await app.pass(1500);
    await act(app, lookAt(GRILL));
    expect([...(await orderTypes(app)), serviceOf(app)]).toEqual([...collected, 'collection']);
  });

  it('a change that fails is taken back, whichever takeaway is looked at by then', async () => {
    const app = await atCheckoutFor('collection');
    app.service.local.setFault({ path: 'order/change', mode: 'error', delayMs: 3000 });
    app.store.dispatch(updateChangeOrdertypeAction('delivery'));
    await app.pass(500);
    // Another takeaway is on the screen when the error arrives: 500 ms have passed of 3000, and
    // the next 4000 go beyond it.
    await act(app, lookAt('smash-yard'));
    await app.pass(4000);
    // Just the basket's own type is compared, since the other two readings are taken with a
    // different takeaway open.
    expect([(await orderTypes(app))[0], serviceOf(app)]).toEqual(['collection', 'collection']);
  });
});
