/*
 * Tests what the menu shows for a given time, order type, basket and order history. Most tests
 * open a real menu in a started app, then filter it directly or dispatch an action and wait for
 * the result in the store. Where it matters which steps ran, the recorded actions or the requests
 * to the service are compared. The last group swaps in a menu with days off to follow the change
 * from an event's day to today.
 */
import { deflateSync } from 'node:zlib';
import { setShowDineInFlag } from '#/AppModules/DineInModule/DineInActions';
import {
  eventOrderInfoAction,
  saveEventDetailsAction,
} from '#/AppModules/EventOrderModule/EventOrderActions';
import { setUserSelelctedPreorderSlot } from '#/AppModules/PreorderModule/PreorderActions';
import {
  storeConfigResponseAction,
  updateDefaultLanguage,
} from '#/K3VBaseModule/AppState/StartupActions';
import { UI_STATE_TYPES } from '#/K3VBaseModule/Constants/Constants';
import { dishNamed, fillBasket, loadMenu, openMenu, showTakeaway } from '#/testing/menus';
import { type App, startApp } from '#/testing/startApp';
import { COLLECTION_MENU_STORE_ID, V3_STORE_ID } from '../../../service/data/storesAllNight';
import { getRecentTakeawayOrdersSuccessAction, updateChangeOrdertypeAction } from './MenuActions';
import type { FilterOptions } from './Workers/showFilteredMenu';

/**
 * Only categories that come and go are compared. "Free" is expected in no row, so it must stay out
 * of the visible menu.
 */
const SOMETIMES = [
  'Lunch',
  'Weekday Savers',
  'Summer Specials',
  'Winter Warmers',
  'Collection Deals',
  'Late Night',
  'Free',
];

const state = (app: App) => app.store.getState();
const categories = (app: App) => state(app).menuState.uiFilteredMenu?.map(({ name }) => name) ?? [];
const types = (app: App) => app.actions.map(({ type }) => type);
const filter = async (app: App, options?: FilterOptions) =>
  app.run((await import('./Workers/filterMenu')).filterMenu, options);

// The first two rows share a moment and differ by order type, which adds "Collection Deals".
// "ASAP" stands for now, while the slot in November is a Sunday: the weekday and summer categories
// go, and lunch and winter come.
it.each<[string, FilterOptions, string[]]>([
  ['2026-06-05T18:30:00+01:00', {}, ['Weekday Savers', 'Summer Specials']],
  [
    '2026-06-05T18:30:00+01:00',
    { selectedOrderType: 'collection', preorderSlot: 'ASAP' },
    ['Weekday Savers', 'Summer Specials', 'Collection Deals'],
  ],
  ['2026-06-05T18:30:00+01:00', { preorderSlot: '2026-11-01 11:30' }, ['Lunch', 'Winter Warmers']],
  // Saturday by the calendar, though the takeaway's Friday is still on.
  ['2026-06-06T01:00:00+01:00', {}, ['Summer Specials', 'Late Night']],
])('at %s with %j the menu has %j', async (time, options, expected) => {
  const app = await startApp({ time });
  await openMenu(app, V3_STORE_ID);
  await filter(app, options);
  // The result follows the order of `SOMETIMES`, not that of the menu, so the expected lists must
  // too.
  expect(SOMETIMES.filter((name) => categories(app).includes(name))).toEqual(expected);
});

it('a takeaway’s own app shows cash prices, and no alcohol', async () => {
  // This flavour is tied to one takeaway by its key, so the test shows that takeaway instead of
  // picking one.
  const app = await startApp({ flavour: 'customer', keys: { STORE_ID: String(V3_STORE_ID) } });
  await showTakeaway(app, V3_STORE_ID);
  const store = {
    ...state(app).appState.storeConfigResponse,
    DUAL_PRICE: 'ENABLED',
    cash_discounts: [{ percent: '10' }],
  };
  app.store.dispatch(storeConfigResponseAction(store));
  const { uiFilteredMenu } = await loadMenu(app);
  // The cash discount of 10 percent makes 8.50 × 0.9 = 7.65, and the ordinary price stays beside
  // it.
  expect(uiFilteredMenu?.[0]?.subcat?.[0]?.item?.[0]).toMatchObject({
    price: '8.50',
    dualPrice: '7.65',
  });
  // The helper throws when no dish has the name, which here proves that it isn't on the menu.
  expect(() => dishNamed(app, 'Lager')).toThrow();
});

describe('the order type', () => {
  it('goes over to the only one that the menu serves', async () => {
    const app = await startApp();
    // No basket exists yet, so the new type has to end up in `nonBasketOrderType`.
    const menu = await openMenu(app, COLLECTION_MENU_STORE_ID);
    expect(menu).toMatchObject({
      currentFilteredMenuOrderType: 'collection',
      menuAvailableObject: { delivery: false, collection: true },
    });
    expect(state(app).addressState.nonBasketOrderType).toBe('collection');
    expect(state(app).uiState.menuUIState).toBe(UI_STATE_TYPES.SUCCESS);
  });

  it('stays dine-in, which is served as collection', async () => {
    const app = await startApp();
    app.store.dispatch(setShowDineInFlag(true));
    // The type keeps its own name although the dishes are those of collection.
    expect((await openMenu(app, V3_STORE_ID)).currentFilteredMenuOrderType).toBe('restaurant');
    expect(categories(app)).toContain('Collection Deals');
  });

  it('filters the menu again without a basket, and switches the cart with one', async () => {
    const app = await startApp();
    await openMenu(app, V3_STORE_ID);
    app.store.dispatch(updateChangeOrdertypeAction('collection'));
    // The category appears only after the menu has been filtered again, so this waits for the
    // whole path through the store.
    await app.until(() => categories(app).includes('Collection Deals'));
    expect(types(app)).toContain('slot_validation_saga');
    // Without a basket there is nothing to change at the service.
    expect(types(app)).not.toContain('change_api_action');

    await fillBasket(app, ['Fries']);
    const { selectOrderType } = await import('#/K3VBaseModule/Selectors/OrderTypeSelectors');
    // The target is worked out from the current type, because a request for the same type would be
    // dropped and prove nothing.
    const other = selectOrderType(state(app)) === 'delivery' ? 'collection' : 'delivery';
    app.store.dispatch(updateChangeOrdertypeAction(other));
    // Checked without waiting: the type has to change at once, before the service answers.
    expect(selectOrderType(state(app))).toBe(other);
    expect(app.actions).toContainEqual(
      expect.objectContaining({ type: 'change_api_action', orderType: other, value: true }),
    );
  });

  it('stays when the other one is closed', async () => {
    const app = await startApp();
    await openMenu(app, V3_STORE_ID);
    const store_status = { delivery: 'open', collection: 'closed' };
    app.store.dispatch(
      storeConfigResponseAction({ ...state(app).appState.storeConfigResponse, store_status }),
    );
    // Emptied in place, so that the comparison below sees only what follows.
    app.actions.length = 0;
    app.store.dispatch(updateChangeOrdertypeAction('collection'));
    await app.pass(0);
    // The request itself is the only action: it was refused before anything was stored or sent.
    expect(types(app)).toEqual(['update_change_ordertype']);
  });
});

it('free lines are checked against the free items, all others against the menu', async () => {
  const app = await startApp();
  const { filterredFreeItems } = await openMenu(app, V3_STORE_ID);
  const [gift, fries] = [filterredFreeItems?.[0]?.id, dishNamed(app, 'Fries').id];
  // One id is given as text and its counterpart below as a number, so the comparison has to accept
  // both.
  const sound = [{ item_id: gift, free: true }, { item_id: String(fries) }];
  // The same two dishes with the flags swapped: the gift isn't sold as a paid item, and fries
  // aren't among the free ones.
  const missing = [{ item_id: gift }, { item_id: fries, free: true }];
  app.store.dispatch({ type: 'view_basket_success', payload: { item: [...sound, ...missing] } });
  await filter(app);
  // Without a slot or `validateCart` the basket isn't compared at all, so its wrong lines go
  // unnoticed.
  expect(state(app).basketState.missingItemsOnSchedule).toBeNull();
  await filter(app, { validateCart: true });
  expect(state(app).basketState.missingItemsOnSchedule).toEqual(missing);
});

it('what was ordered before leads the menu, once each and only while it is sold', async () => {
  const app = await startApp();
  const before = await openMenu(app, V3_STORE_ID);
  const [cola, fries, coleslaw, nuggets] = ['Cola', 'Fries', 'Coleslaw', 'Nuggets'].map((name) => ({
    id: dishNamed(app, name).id ?? 0,
  }));
  // Of five entries two should remain: the second cola is a repeat, nuggets are named as missing,
  // and coleslaw, found in the first menu, isn't offered for collection.
  const previousOrderDataObj = {
    recentTakeawayOrdersItems: [cola, coleslaw, fries, cola, nuggets].flatMap((item) => item ?? []),
    missingItemIds: new Set([nuggets?.id ?? 0]),
  };
  app.store.dispatch(getRecentTakeawayOrdersSuccessAction({ payload: {}, previousOrderDataObj }));
  await filter(app, { selectedOrderType: 'collection' });

  expect(state(app).menuState.uiFilteredMenu?.[0]).toMatchObject({
    id: `Previous_Orders_${V3_STORE_ID}`,
    isManual: true,
    subcat: [
      {
        id: 'Previous_Orders',
        item: [{ name: 'Cola', is_previous_order_item: true }, { name: 'Fries' }],
      },
    ],
  });
  expect(dishNamed(app, 'Cola').is_previous_order_item).toBe(true);
  // The mark must not leak into the stored menu or the earlier map, or a dish would keep it after
  // the history changes.
  expect(JSON.stringify([before.menuResponse, before.menuItemsObject])).not.toContain(
    'is_previous_order_item',
  );

  // The texts of a language may come after the menu.
  app.store.dispatch(updateDefaultLanguage({ code: 'es', name: 'Español' }, false));
  // The category's name is made by the app, so it has to follow the language without a new load of
  // the menu.
  await app.until(({ menuState }) => menuState.uiFilteredMenu?.[0]?.name === 'Vuelve a pedir');
});

describe('a day without a menu', () => {
  /** The takeaway sells nothing on Sundays, nor on the other days named. */
  async function closedOnSunday(alsoOff = {}) {
    const app = await startApp();
    const { menuResponse } = await openMenu(app, V3_STORE_ID);
    await fillBasket(app, ['Fries']);
    // Each category is switched off for the day, so nothing at all is sold then.
    const menu = menuResponse?.map((category) => ({ ...category, sunday: 0, ...alsoOff }));
    // The menu travels as compressed JSON in base64, so the replacement has to be packed the same
    // way.
    const body = { data: deflateSync(JSON.stringify(menu)).toString('base64') };
    // The first source fails, which sends the load to the second, where the changed menu waits.
    app.service.local.setFault({ mode: 'error', path: '/menu/yumvia/' });
    app.service.local.setFault({ mode: 'replaced', path: '/consumer/menu', body });
    // This date is a Sunday, so the chosen slot falls on the day without a menu.
    app.store.dispatch(setUserSelelctedPreorderSlot('2026-06-07 12:00', V3_STORE_ID));
    // The requests of the first opening would otherwise be counted by the tests.
    app.service.local.forgetRequests();
    return app;
  }

  it('empties the basket, and keeps its order type', async () => {
    const { selectOrderType } = await import('#/K3VBaseModule/Selectors/OrderTypeSelectors');
    const app = await closedOnSunday();
    // Chosen before the basket is emptied, to show that the type outlives the basket it belonged
    // to.
    app.store.dispatch(updateChangeOrdertypeAction('collection'));
    await app.pass(3000);
    await loadMenu(app);
    expect(state(app).uiState.menuUIState).toBe(UI_STATE_TYPES.EMPTY);
    expect(app.actions).toContainEqual({ type: 'reset_basket', isManual: true });
    expect(selectOrderType(state(app))).toBe('collection');
  });

  // Today is a Friday. In the first row it has a menu to fall back on; in the second it is off as
  // well, and the search has to end there.
  it.each([
    [{}, UI_STATE_TYPES.SUCCESS],
    [{ friday: 0 }, UI_STATE_TYPES.EMPTY],
  ])('gives an event today’s menu, which is asked for once (%j)', async (alsoOff, expected) => {
    const app = await closedOnSunday(alsoOff);
    // The event is on the same Sunday as the slot.
    const event = {
      eventId: 1,
      eventSlots: [],
      eventType: null,
      eventDate: '2026-06-07',
      slotInterval: 15,
      endTime: '',
      basketPreOrderSlots: [],
    };
    app.store.dispatch(
      storeConfigResponseAction({
        ...state(app).appState.storeConfigResponse,
        is_event_ordering_enabled: true,
      }),
    );
    app.store.dispatch(eventOrderInfoAction([], true));
    app.store.dispatch(saveEventDetailsAction(event));

    // The day recorded is that of the menu shown, not that of the slot.
    expect((await loadMenu(app)).currentFilteredMenuDay).toBe('friday');
    const fallbacks = app.service.local.requests().filter(({ path }) => path === '/consumer/menu');
    // One request for each day, in this order. A second one for Friday would mean that an empty
    // menu today starts the fallback again.
    expect(fallbacks.map(({ query }) => query.day)).toEqual(['sunday', 'friday']);
    expect(state(app).uiState.menuUIState).toBe(expected);
  });
});
