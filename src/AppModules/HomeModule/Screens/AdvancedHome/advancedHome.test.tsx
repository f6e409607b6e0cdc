/*
 * Drives the advanced home through a running test app and a local service: the tests press the
 * boxes or the reorder button, let time pass, and then check the opened route, the order type, the
 * banners and the requests that the service received. Each test opens its own home through one
 * helper, which switches this layout on. Most of them follow what a press does to a basket that
 * already has dishes or to a takeaway that is partly closed; the last one watches redrawing and
 * logout.
 */
import { onLogoutAction } from '#/AppModules/AuthModule/AuthActions';
import { createGroupOrder } from '#/AppModules/BasketModule/BasketGroupActions';
import { cartOf } from '#/testing/checkout';
import { inTheUK } from '#/testing/links';
import { fillBasket, loadMenu } from '#/testing/menus';
import { openHome } from '#/testing/openHome';
import { closeOrder, placeOrder } from '#/testing/orders';
import type { App, Launch } from '#/testing/startApp';
import { getRecentOrders } from '#/YumviaApp/HomeModule/YumviaHomeActions';
import { CUSTOMER_STORE_ID } from '../../../../../service/data/stores';

const ADVANCED = { 'switches.show_advance_home_screen': true };
const GALLERY = { 'switches.show_home_screen_gallery': true };
/**
 * Half a minute in milliseconds. Waits are multiples of it, so four of them let two minutes go by.
 */
const POLL = 30_000;

/** The demo customer's earlier order here. */
const EARLIER = 880002;
const NEW = 770001;

/**
 * The caller's settings are spread last and so win over the default. With an email the home is
 * opened for that customer.
 */
async function openAdvancedHome(settings: Launch['settings'] = {}, email?: string) {
  const home = await openHome({ settings: { ...ADVANCED, ...settings } }, email);
  const { selectOrderType } = await import('#/K3VBaseModule/Selectors/OrderTypeSelectors');
  return {
    ...home,
    // A function, so each call reads the state of that moment and not the one at opening.
    orderType: () => selectOrderType(home.app.store.getState()),
    async choose(name: 'Collection' | 'Delivery') {
      home.fireEvent.press(home.getByRole('button', { name }));
      await home.wait(4000);
    },
  };
}

/**
 * Counts the requests to move a cart to another order type; zero means that the basket was left
 * alone.
 */
const changes = (app: App) => app.service.local.requests('order/change').length;

test('the chosen order type opens the menu, which keeps it, and asks about dishes that it leaves out', async () => {
  const { app, choose, orderType, ...page } = await openAdvancedHome();
  await choose('Collection');
  expect(app.opened()).toBe('menu_screen');
  const { defaultorderTypeSetting } = await import(
    '#/AppModules/MenuModule/Workers/defaultorderTypeSetting'
  );
  // Runs the worker that settles the default order type and then loads the menu, neither of which
  // may undo the choice of collection.
  await page.act(async () => {
    await app.run(defaultorderTypeSetting, { nextAvailableSlots: null });
    await loadMenu(app);
  });
  expect(orderType()).toBe('collection');

  // The basket is filled under collection, so a second press on it moves nothing: no request, no
  // question. Delivery is a real move, and then the question has to appear.
  await page.act(() => fillBasket(app, ['Panna Cotta']));
  await choose('Collection');
  expect(changes(app)).toBe(0);
  expect(page.queryByText(/Do you want to continue/)).toBeNull();
  await choose('Delivery');
  expect(page.getByText(/Do you want to continue/)).toBeTruthy();
});

test('who starts a group order can no longer move its cart', async () => {
  const { app, act, orderType, choose } = await openAdvancedHome({}, 'demo@yumvia.test');
  await act(async () => {
    app.store.dispatch(createGroupOrder('https://tavola.test', 'Lunch'));
    await app.pass(4000);
  });
  // The disabled box opens no route and leaves the order type at delivery, hence the empty string.
  await choose('Collection');
  expect([app.opened(), orderType()]).toEqual(['', 'delivery']);
});

/**
 * closed('delivery') gives one setting, 'takeaways.tavola.store_status.delivery' with the value
 * 'closed'; two types give two.
 */
const closed = (...types: readonly string[]) =>
  Object.fromEntries(types.map((type) => [`takeaways.tavola.store_status.${type}`, 'closed']));

// A closed type gets its own banner while the other is open, and the general one when both are
// closed. A type that is open gives none, even if the other is closed. The menu opens in all four
// cases.
it.each([
  ['Delivery', ['delivery'], 'Delivery is closed right now'],
  ['Collection', ['collection'], 'Collection is closed right now'],
  ['Collection', ['delivery'], undefined],
  ['Delivery', ['delivery', 'collection'], 'We’re closed right now'],
] as const)('%s, with %j closed', async (name, types, banner) => {
  // With preorders on, a later slot could make a closed type available, and the banner would not
  // come.
  const settings = { 'takeaways.tavola.preorder': 'DISABLED', ...closed(...types) };
  const { app, choose } = await openAdvancedHome(settings);
  await choose(name);
  expect(app.opened()).toBe('menu_screen');
  expect(app.banners).toEqual(banner ? [banner] : []);
});

// Delivery closes only after the basket was filled for collection. The press then finds that just
// the other type is served, so it shows the reason and sends no change.
test('a basket that is collected stays as it is when delivery has closed', async () => {
  const { app, choose, orderType, ...page } = await openAdvancedHome();
  await choose('Collection');
  await page.act(async () => {
    await loadMenu(app);
    await fillBasket(app, ['Panna Cotta']);
    app.service.local.setSetting('takeaways.tavola.preorder', 'DISABLED');
    app.service.local.setSetting('takeaways.tavola.store_status.delivery', 'closed');
    // Two poll intervals, for the app to learn of the changed settings.
    await app.pass(2 * POLL);
  });
  await choose('Delivery');
  expect(app.banners).toContain('Delivery is closed right now');
  expect([changes(app), orderType()]).toEqual([0, 'collection']);
});

// The second row hides delivery, so there the boxes aren't drawn and reordering has to arrive at
// collection without them.
it.each([
  ['offers both', {}],
  ['only hands out', { 'takeaways.tavola.show_delivery': 0 }],
])('what was collected is collected again, where the takeaway %s', async (_, settings) => {
  const { app, orderType, ...page } = await openAdvancedHome(settings, 'demo@yumvia.test');
  const { reOrderWorkers } = await import('#/AppModules/OrderManagementModule/OrderManagementSaga');
  await app.load(reOrderWorkers);
  inTheUK(app);
  // The order is placed for collection and closed before the recent orders are fetched, so that it
  // can come back as the latest one.
  placeOrder(app, NEW, EARLIER, () => ({ service: 'collection' }));
  closeOrder(app, NEW);
  await page.act(async () => {
    app.store.dispatch(getRecentOrders(CUSTOMER_STORE_ID));
    await app.pass(4000);
  });
  page.fireEvent.press(page.getByText('REORDER'));
  await page.wait(8000);
  // Checked on both sides: the type the app holds and the service of the cart at the back end.
  expect([orderType(), app.service.backEnd.carts.get(cartOf(app)).service]).toEqual([
    'collection',
    'collection',
  ]);
});

test('signed in it shows the latest order with its add-ons, and no poll without news draws it again', async () => {
  const { app, wait, draws, ...page } = await openAdvancedHome(GALLERY, 'demo@yumvia.test');
  for (const text of ['Carbonara', 'Spaghetti', 'Gallery'])
    expect(page.getByText(text)).toBeTruthy();
  await wait(4 * POLL);
  // Draws are counted only from here, after the first polls have settled.
  draws.mockClear();
  const before = app.service.local.requests('').length;
  await wait(4 * POLL);
  // Shows that polls did run; without it, the check for no draws would also pass if nothing had
  // been fetched.
  expect(app.service.local.requests('').length).toBeGreaterThan(before);
  expect(draws).not.toHaveBeenCalled();

  await page.act(async () => {
    app.store.dispatch(onLogoutAction());
    await app.pass(4000);
  });
  // The order was visible above, so its absence now comes from the logout.
  expect(page.queryByText('Carbonara')).toBeNull();
});
