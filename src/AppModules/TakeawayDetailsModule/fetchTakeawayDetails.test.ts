/*
 * Exercises opening a takeaway from route to loaded page against the local test service, including
 * failures, cancelled loads, quick switches and restarts. launch starts an app whose open
 * navigates and then dispatches the fetch, and shown reduces state to the ids and loading states
 * that the cases compare. Delays set with setFault, together with the time given to app.pass,
 * decide what is still under way at each step, so the two have to be changed together.
 */
import { updateNonBasketOrderType } from '#/AppModules/AddressModule/AddressActions';
import {
  appInitialSetupAction,
  setPrevToCurrentStoreAction,
} from '#/K3VBaseModule/AppState/StartupActions';
import { UI_STATE_TYPES } from '#/K3VBaseModule/Constants/Constants';
import { dishNamed, fillBasket, plainDish } from '#/testing/menus';
import { type App, type Launch, startApp } from '#/testing/startApp';
import { launchList } from '#/testing/takeawayList';
import {
  cancelTakeawayListClickAction,
  openMenuPage,
  takeawayListClickAction,
} from '#/YumviaApp/TakeawayListModule/TakeawayListActions';
import { POSTCODE } from '../../../service/data/samplePlaces';
import { storeBySlug } from '../../../service/data/stores';
import {
  cancelFetchTakeawayDetails,
  fetchTakeawayDetails,
  hygieneRatingSuccessAction,
  updatePrevStoreConfig,
} from './TakeawayDetailsActions';

const { FAILURE, INITIAL, LOADING, SUCCESS } = UI_STATE_TYPES;
const idOf = (slug: string) => storeBySlug(slug)?.id;

// Keeps expected warnings out of the test output. void drops the spy, since a Jest hook should
// return nothing or a promise.
beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation());

async function launch(options?: Launch) {
  const app = await startApp(options);
  const { handleNavigation } = await import('#/K3VBaseModule/Navigation/NavigationService');
  return {
    ...app,
    /** As the page of that route does when it opens. */
    open(name: 'menu_screen' | 'takeaway_details', params: object) {
      // Navigation comes first, so the page is already the current one when the fetch starts.
      handleNavigation(name, params);
      app.store.dispatch(fetchTakeawayDetails({ name, params }));
    },
  };
}

/**
 * menuOf is the host of the loaded menu. It is reported apart from id because the two can belong
 * to different takeaways during a switch, which is what several cases guard against.
 */
function shown({ store }: Pick<App, 'store'>) {
  const { appState, menuState, uiState } = store.getState();
  return {
    id: appState.storeConfigResponse?.id,
    menuOf: menuState.menuResponse?.[0]?.host,
    page: uiState.takeawayDetailsUIState,
    menu: uiState.menuUIState,
  };
}

const york = (slug_name: string) => ({ town: 'york', slug_name });

// Covers the ways in which a route can name a takeaway. The last row sends the id times 5 as the
// town, 12 becoming '60' for instance, and passes only if storeIdOf turns that back into the id.
it.each<[string, () => object]>([
  ['name', () => york('smash-yard')],
  ['id', () => ({ storeID: idOf('smash-yard') })],
  [
    'id in place of the town, as old addresses have it',
    () => ({ town: `${Number(idOf('smash-yard')) * 5}` }),
  ],
])('finds a takeaway by its %s and loads its menu', async (_, params) => {
  const app = await launch();
  app.open('menu_screen', params());
  await app.pass(5000);
  expect(shown(app)).toEqual({
    id: idOf('smash-yard'),
    menuOf: 'smash-yard.test',
    page: SUCCESS,
    menu: SUCCESS,
  });
});

// Each row gives the time of the search and the delivery status before and after two hours: 15:00
// becomes 17:00 and 22:30 becomes 00:30.
it.each([
  ['opened', '15:00', 'closed', 'open'],
  ['closed', '22:30', 'open', 'closed'],
])('asks anew for a takeaway that has %s since the list was searched', async (...row) => {
  const [, time, before, after] = row;
  const app = await launchList(POSTCODE.york, { time: `2026-03-04T${time}:00Z` });
  const card = app.find(({ slug_name }) => slug_name === 'jade-pagoda-kitchen');
  expect(card.store_status?.delivery).toBe(before);
  const open = async () => {
    // The route carries the card from the list as its record, so the first opening can do without
    // a request.
    const route = { name: 'menu_screen', params: { storeConfig: card, storeID: card.id } };
    await app.press(openMenuPage(card, null, 'takeaway_list_screen'), fetchTakeawayDetails(route));
    await app.pass(2000);
    return app.store.getState().appState.storeConfigResponse;
  };
  expect((await open())?.store_status?.delivery).toBe(before);
  // Proves that the card was used as it came: its status was shown and the store itself wasn't
  // asked for.
  expect(app.asked('consumer/store').map(({ path }) => path)).not.toContain('/consumer/store');

  await app.pass(2 * 60 * 60 * 1000);
  // With the request failing, the takeaway still opens and shows its old status. Only the next
  // opening, after the fault is lifted, brings the new one.
  app.service.local.setFault({ path: 'consumer/store', mode: 'error' });
  expect(await open()).toMatchObject({ id: card.id, store_status: { delivery: before } });
  app.service.local.setFault({ mode: 'normal' });
  const { distanceInMiles } = card;
  // The distance is compared with the card's, so a refresh that lost it would fail here.
  expect(await open()).toMatchObject({ distanceInMiles, store_status: { delivery: after } });
});

describe('a takeaway that can’t be shown', () => {
  it.each([
    ['nobody knows its name', york('no-such-place'), 'could not find'],
    ['nobody knows its id', { storeID: 7 }, 'could not be found'],
  ])('is missing when %s: a site leaves for its "/404"', async (_, params, words) => {
    // The phone app and the site show the same failure and a single banner, but only the site goes
    // to another address.
    for (const kind of ['phone', 'site'] as const) {
      const app = await launch({ kind });
      app.open('menu_screen', params);
      await app.pass(5000);
      expect(shown(app).page).toBe(FAILURE);
      expect(app.banners).toEqual([expect.stringContaining(words)]);
      expect(app.left).toEqual(kind === 'site' ? ['/404'] : []);
    }
  });

  it('is missing when its hygiene rating is the worst', async () => {
    // Overrides the rating of the sample takeaway, which is found by name as usual but must then
    // be refused before its menu is loaded.
    const app = await launch({ settings: { 'takeaways.smash-yard.rating_value': '0' } });
    app.open('menu_screen', york('smash-yard'));
    await app.pass(5000);
    expect(shown(app)).toMatchObject({ page: FAILURE, menuOf: undefined });
    expect(app.banners).toEqual(['This store is currently unavailable.']);
  });

  it.each(['lost', 'error'] as const)('is not missing when the request is %s', async (mode) => {
    const app = await launch({ kind: 'site' });
    app.service.local.setFault({ mode, path: 'takeaway/details' });
    app.open('menu_screen', york('smash-yard'));
    await app.pass(60_000);
    // A failed request doesn't prove that the takeaway is missing. The page therefore returns to
    // INITIAL, the menu shows the failure, and the site stays where it is.
    expect(shown(app)).toMatchObject({ page: INITIAL, menu: FAILURE });
    expect(app.banners).toHaveLength(1);
    expect(app.left).toEqual([]);
  });
});

it.each([
  ['takeaway', 'takeaway/details'],
  ['menu', 'menu'],
])('a page that is left before its %s is there leaves no loader on', async (_, path) => {
  const app = await launch();
  // The answer takes 6 seconds and the page is left after 3, so the load is cut off midway.
  app.service.local.setFault({ path, delayMs: 6000 });
  app.open('menu_screen', york('smash-yard'));
  await app.pass(3000);
  // Makes sure that a loader was on at all; without this the last expectation could pass for
  // nothing.
  expect(Object.values(shown(app))).toContain(LOADING);
  // Page and menu have loads of their own, so both are cancelled, whichever of them is the slow
  // one.
  app.store.dispatch(cancelFetchTakeawayDetails());
  app.store.dispatch(cancelTakeawayListClickAction());
  // Runs past the moment when the delayed answer was due, so one that still got through would
  // show.
  await app.pass(6000);
  expect(Object.values(shown(app))).not.toContain(LOADING);
});

describe('quick switches', () => {
  it('end on the newest takeaway', async () => {
    const app = await launch();
    // The slow takeaway is opened first and third, about 300 ms apart, so its answers would come
    // in long after the last one, opened at about 450 ms, was asked for.
    app.service.local.setFault({ path: 'smash-yard', delayMs: 3000 });
    for (const slug of ['smash-yard', 'night-owl-pizza', 'smash-yard', 'ouse-bridge-pizza-grill']) {
      app.open('menu_screen', york(slug));
      await app.pass(150);
    }
    await app.pass(10_000);
    expect(shown(app)).toMatchObject({
      id: idOf('ouse-bridge-pizza-grill'),
      menuOf: 'ouse-bridge-pizza-grill.test',
    });
  });

  it('never leave the menu before under the new name', async () => {
    const app = await launch();
    // The first menu is held back for 2 seconds, so it is still on its way when the unknown name
    // is opened.
    app.service.local.setFault({ path: '/menu/', delayMs: 2000 });
    app.open('menu_screen', york('smash-yard'));
    // Waits for the menu request itself; switching any earlier would test the takeaway's request
    // instead.
    await app.until(() => app.service.local.requests('/menu/').length);
    app.open('menu_screen', york('no-such-place'));
    await app.pass(10_000);
    // Neither the old takeaway nor its menu may remain, although the new name led to nothing.
    expect(shown(app)).toMatchObject({ id: undefined, menuOf: undefined, page: FAILURE });
  });
});

it('drops another takeaway’s photos and hygiene rating, also when its own don’t come', async () => {
  const app = await launch();
  // Put straight into state to stand for what an earlier takeaway left behind.
  app.store.dispatch(hygieneRatingSuccessAction({ rating_value: '5' }));
  app.service.local.setFault({ mode: 'error', path: 'takeaway/rating' });
  app.open('takeaway_details', york('smash-yard'));
  await app.pass(5000);
  const { images, rating } = app.store.getState().takeawayDetailsState;
  // The photos arrive although the rating fails: the two requests don't depend on each other.
  expect(images.length).toBeGreaterThan(0);
  expect(rating).toEqual({});
});

// Each row holds the chosen type, the type kept, the postcode kept and the settings. In the last
// one delivery is switched off, so the choice falls to collection and the postcode goes with it.
it.each<[string, string, string | undefined, Launch['settings']]>([
  ['collection', 'collection', undefined, {}],
  ['delivery', 'delivery', 'YO1 9TA', {}],
  ['delivery', 'collection', undefined, { 'takeaways.smash-yard.show_delivery': 0 }],
])('takes %s over as %s, as the takeaway serves it', async (chosen, kept, postcode, settings) => {
  const app = await launch({ settings });
  app.store.dispatch(updateNonBasketOrderType(chosen, 'YO1 9TA'));
  app.open('menu_screen', york('smash-yard'));
  await app.pass(5000);
  const { nonBasketOrderType, selectedPostcode } = app.store.getState().addressState;
  // A null postcode is turned into undefined to match the rows.
  expect([nonBasketOrderType, selectedPostcode ?? undefined]).toEqual([kept, postcode]);
});

it('the takeaway of a basket is brought up to date by the list, but not over one that is opened', async () => {
  const app = await launch();
  app.open('menu_screen', york('smash-yard'));
  await app.pass(5000);
  await fillBasket(app, [await plainDish(app)]);
  const { handleNavigation } = await import('#/K3VBaseModule/Navigation/NavigationService');
  // Makes the list the current page, so updatePrevStoreConfig takes the path through
  // makeStoreConfigCall.
  handleNavigation('takeaway_list_screen');

  // The refresh takes 1 second and another takeaway is opened after 100 ms, so the answer comes in
  // when requests already name the other one.
  app.service.local.setFault({ path: 'consumer/store', delayMs: 1000 });
  app.store.dispatch(updatePrevStoreConfig());
  await app.pass(100);
  app.open('menu_screen', york('night-owl-pizza'));
  await app.pass(10_000);
  const { appState } = app.store.getState();
  // The refreshed record is still kept as the previous configuration, while the takeaway shown is
  // the one just opened.
  expect(appState.prevStoreConfigResponse?.id).toBe(idOf('smash-yard'));
  expect(shown(app)).toMatchObject({
    id: idOf('night-owl-pizza'),
    menuOf: 'night-owl-pizza.test',
  });
  const { getConfiguration, getStoreId } = await import('#/K3VBaseModule/Config/Configuration');
  // The id used for requests is checked as well as the state on screen, since a late refresh could
  // change one without the other.
  expect(getStoreId(getConfiguration(app.store.getState()))).toBe(idOf('night-owl-pizza'));
});

// Runs the same two visits in each build, with the price changed in between.
it.each([
  ['a takeaway’s own app', { flavour: 'customer', kind: 'phone' }],
  ['a takeaway’s own site', { flavour: 'customer', kind: 'site' }],
  ['the marketplace', { flavour: 'market', kind: 'phone' }],
  ['the marketplace’s site', { flavour: 'market', kind: 'site' }],
] as const)('%s shows the menu of today, not that of the last visit', async (_, build) => {
  const first = await launch(build);
  const isOwn = build.flavour === 'customer';
  let dish: string | undefined;
  const visit = async (app: App) => {
    const { handleNavigation } = await import('#/K3VBaseModule/Navigation/NavigationService');
    // A takeaway's own build needs no route parameters, as its request names no takeaway.
    const params = isOwn ? {} : york('smash-yard');
    app.store.dispatch(appInitialSetupAction());
    handleNavigation('menu_screen', params);
    app.store.dispatch(fetchTakeawayDetails({ name: 'menu_screen', params }));
    await app.pass(15_000);
    // Picked on the first visit and reused on the second, so both prices belong to the same dish.
    dish ??= await plainDish(app);
    return dishNamed(app, dish);
  };
  const { id, price } = await visit(first);
  const storeId = first.store.getState().appState.storeConfigResponse?.id;
  first.service.backEnd.dishes.change(Number(storeId), Number(id), { price: 9.99 });
  const next = await first.restart();
  // Guards the next line: had the dish cost 9.99 from the start, an old menu would pass too.
  expect(Number(price)).not.toBe(9.99);
  expect(Number((await visit(next)).price)).toBe(9.99);
});

describe('a takeaway of the last visit, whose menu has changed since', () => {
  // Leaves a basket from one takeaway while another was the last one opened, changes a dish of the
  // latter and restarts the app.
  async function comeBack() {
    const first = await launch();
    first.open('menu_screen', york('night-owl-pizza'));
    await first.pass(5000);
    await fillBasket(first, [await plainDish(first)]);
    first.open('menu_screen', york('smash-yard'));
    await first.pass(5000);
    const { id } = dishNamed(first, await plainDish(first));
    first.service.backEnd.dishes.change(Number(idOf('smash-yard')), Number(id), { price: 9.99 });
    const next = await first.restart();
    next.store.dispatch(appInitialSetupAction());
    await next.pass(5000);
    return next;
  }
  const visit = (name: string) => fetchTakeawayDetails({ name, params: york('smash-yard') });

  it('has a page about itself that loads no menu', async () => {
    const app = await comeBack();
    app.store.dispatch(visit('takeaway_details'));
    await app.pass(5000);
    // The page is complete without a menu, and the one from the last visit isn't shown either.
    expect(shown(app)).toMatchObject({ id: idOf('smash-yard'), menuOf: undefined, page: SUCCESS });
  });

  it('doesn’t come back over that of the basket, which was opened meanwhile', async () => {
    const app = await comeBack();
    // The answer for the last visited takeaway takes 2 seconds, and the basket's takeaway is
    // opened after 1. The late answer then must not replace it.
    app.service.local.setFault({ path: 'consumer/store', delayMs: 2000 });
    app.store.dispatch(visit('menu_screen'));
    await app.pass(1000);
    const ofBasket = app.store.getState().appState.prevStoreConfigResponse;
    // Switches to the basket's takeaway through the stored record, without a route and so without
    // findTakeaway.
    app.store.dispatch(setPrevToCurrentStoreAction(ofBasket));
    app.store.dispatch(takeawayListClickAction(ofBasket));
    await app.pass(10_000);
    const { id, menuOf } = shown(app);
    expect([id, menuOf]).toEqual([idOf('night-owl-pizza'), 'night-owl-pizza.test']);
  });
});
