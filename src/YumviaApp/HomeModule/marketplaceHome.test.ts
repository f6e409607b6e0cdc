/*
 * Checks the home module from end to end against a started app with a local service, and its order
 * helpers on plain data. The first tests dispatch actions, let time run with app.pass and then
 * read the store or the filtered menu. openKnownMenu prepares the signed-in menu for two of them.
 * The last two call the helpers directly and need no app.
 */
import { setLogoutAction } from '#/AppModules/AuthModule/AuthActions';
import type { OrderRecord } from '#/AppModules/OrderManagementModule/OrderManagementModels';
import { safeArray } from '#/K3VBaseModule/Utils/Guards';
import { openMenu } from '#/testing/menus';
import { placeOrder } from '#/testing/orders';
import { startApp } from '#/testing/startApp';
import { itemNamed } from '../../../service/data/menus/buildMenu';
import { V3_STORE_ID } from '../../../service/data/storesAllNight';
import { getLatestOrder, getPostCodeFromRecentOrder } from './Utils/latestOrders';
import { getOrderItemsWithQuantity, renderSummaryItems } from './Utils/orderSummaries';
import {
  getAutoCompletePlacesAction,
  getFooterUsefulLinks,
  getRecentOrders,
  getYumviaTotalSavingsAction,
} from './YumviaHomeActions';

const RECENT = 'menu/recent/order';

/**
 * The id of the menu group that gathers earlier orders. It contains the store's id, so it fits
 * this takeaway alone.
 */
const ORDERED_BEFORE = `Previous_Orders_${V3_STORE_ID}`;

/** The menu of a takeaway where the demo customer has ordered. */
async function openKnownMenu() {
  // The setting comes with the start, and appConfigurator runs before the menu opens.
  const app = await startApp({ settings: { 'switches.show_previous_order_items': true } });
  const { appConfigurator } = await import('#/AppModules/StartupModule/Workers/appConfigurator');
  await app.run(appConfigurator);
  await app.signIn();
  await openMenu(app, V3_STORE_ID);
  // Dispatched without waiting for the answer, so callers must pass time before they read it. The
  // first test uses this to send its second request right behind.
  app.store.dispatch(getRecentOrders(V3_STORE_ID));
  return { app, menu: () => safeArray(app.store.getState().menuState.uiFilteredMenu) };
}

it('keeps the orders of all takeaways and those of the open one apart, and none after a sign-out', async () => {
  const { app, menu } = await openKnownMenu();
  // A set of store ids drops repeats: ten orders from one takeaway give a size of 1.
  const ids = (orders?: readonly OrderRecord[]) => new Set(orders?.map(({ store }) => store?.id));
  const read = () => {
    const { menuState, yumviaHomeState } = app.store.getState();
    const here = menuState.recentTakeawayOrdersResponse;
    // The response may be a shape without data, so the key is tested before it is read.
    return {
      here: 'data' in here ? here.data : undefined,
      all: yumviaHomeState.recentOrdersResponse?.data,
    };
  };
  // Neither request drops the other one, whichever comes first.
  app.store.dispatch(getRecentOrders());
  await app.pass(2000);
  expect(ids(read().here)).toEqual(new Set([V3_STORE_ID]));
  expect(ids(read().all).size).toBeGreaterThan(1);

  // The answer takes 1000 ms and the sign-out comes after 500, so it falls while the request is
  // under way. The further 2000 ms then leave room for a late answer to show up, which must not
  // bring the orders back.
  app.service.local.setFault({ path: RECENT, delayMs: 1000 });
  app.store.dispatch(getRecentOrders());
  await app.pass(500);
  app.store.dispatch(setLogoutAction());
  await app.pass(2000);
  expect(read()).toEqual({ here: undefined, all: undefined });
  // Only the group of earlier orders may go; the menu itself has to stay, or the next check would
  // pass on an empty list.
  expect(menu().length).toBeGreaterThan(0);
  expect(menu().map(({ id }) => id)).not.toContain(ORDERED_BEFORE);
});

it('leads the menu with what was ordered there, once and with the latest order', async () => {
  const { app, menu } = await openKnownMenu();
  await app.pass(2000);
  const { menus, orders } = app.service.backEnd;
  const earlier = orders.all().find(({ cart }) => cart.store.id === V3_STORE_ID);
  if (!earlier) throw new Error('The sample order is gone');
  const item = itemNamed(menus.of(earlier.cart.store), 'Onion Rings');
  const leading = () => menu()[0]?.subcat?.[0]?.item?.map(({ name }) => name);
  // Makes sure the item is not there beforehand, otherwise its later place at the front would
  // prove nothing.
  expect(leading()).not.toContain(item.name);

  // The new order keeps just the first line of the earlier one, with its item exchanged for the
  // Onion Rings.
  placeOrder(app, 770001, earlier.cart.id, ({ lines }) => ({
    lines: lines.slice(0, 1).map((line) => ({ ...line, item })),
  }));
  app.store.dispatch(getRecentOrders(V3_STORE_ID));
  await app.pass(2000);
  expect(leading()?.[0]).toBe(item.name);
  // The second load must replace the group and not add another with the same id.
  expect(menu().filter(({ id }) => id === ORDERED_BEFORE)).toHaveLength(1);
});

it('loads last week’s savings, the links of the footer and places, and keeps them when it fails', async () => {
  const app = await startApp({ kind: 'site' });
  const ask = async () => {
    app.store.dispatch(getYumviaTotalSavingsAction());
    app.store.dispatch(getFooterUsefulLinks());
    app.store.dispatch(getAutoCompletePlacesAction('Mary', null));
    await app.pass(2000);
    return app.store.getState().yumviaHomeState;
  };
  const loaded = await ask();
  expect(loaded.yumviaTotalSavings).toBeTruthy();
  expect(loaded.footerUsefulLinks.length).toBeGreaterThan(0);
  expect(loaded.autocompletePlaces?.length).toBeGreaterThan(0);
  app.service.local.setFault({ mode: 'away' });
  // Compares the whole home state, so a failed round may not alter any field of it.
  expect(await ask()).toEqual(loaded);
  expect(app.banners).toEqual([]);
});

it('finds the newest delivery, and its postcode where postcodes tell a place', () => {
  const order = (id: number, order_placed_on?: string, sending = 'to'): OrderRecord => ({
    id,
    sending,
    order_placed_on,
    timeZone: 'Europe/London',
    postcode: `P${id}`,
  });
  const here = [
    order(1),
    order(2, '2026-03-01 10:00:00'),
    order(3, '2026-03-03 10:00:00', 'collection'),
  ];
  const there = [order(4, '2026-03-02 09:00:00')];
  // Order 3 is the newest but a collection, and order 1 has no date. Of the deliveries left, 2
  // March beats 1 March, so 4 wins over 2.
  expect(getLatestOrder(here, there)?.id).toBe(4);
  // An undated delivery still counts when there is no other.
  expect(getLatestOrder(here.slice(0, 1), null)?.id).toBe(1);
  // Collections alone give null, not the newest collection.
  expect(getLatestOrder(undefined, here.slice(2))).toBeNull();
  expect(getPostCodeFromRecentOrder(here, there, undefined)).toBe('P4');
  expect(getPostCodeFromRecentOrder(here, there, 2)).toBeUndefined();
});

// A quantity of 2 is written as "2x ", a quantity of 1 is not. Missing items step in when items is
// an empty list, but not when items is absent: the third row expects an empty text.
it.each([
  [
    {
      items: [
        { name: 'Naan', quantity: 2 },
        { name: 'Rice', quantity: 1 },
      ],
    },
    'Naan, Rice',
    '2x Naan, Rice',
  ],
  [{ items: [], missing_items: [{ name: 'Soup' }] }, 'Soup', 'Soup'],
  [{ missing_items: [{ name: 'Soup' }] }, '', ''],
  [null, '', ''],
])('names what was ordered: %j', (summary, names, counted) => {
  expect(renderSummaryItems(summary)).toBe(names);
  expect(getOrderItemsWithQuantity(summary)).toBe(counted);
});
