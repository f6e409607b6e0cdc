/*
 * Runs the basket's bar inside an app that has really been started, with its store, its service
 * and a clock that the tests move by hand. A test opens a menu, fills a basket, draws the bar
 * through one shared helper, and then reads the texts on it or where a press led. The app has to
 * be started and a menu opened before the bar is drawn, because the bar takes all it shows from
 * the app's store. Moves, banners and actions are read from records that the app object keeps.
 */
import { addOnItemButtonTappedAction } from '#/AppModules/BasketModule/BasketLineActions';
import { saveGuestProfileAction } from '#/AppModules/ProfileModule/ProfileActions';
import { basketUpsellRecommendationAction } from '#/AppModules/UpsellingModule/UpsellingActions';
import {
  countryBaseFeatureGateSuccessAction,
  setAppConfiguratorAction,
} from '#/K3VBaseModule/AppState/StartupResultActions';
import { drawInApp } from '#/testing/drawInApp';
import { joinGroup } from '#/testing/groups';
import { dishNamed, fillBasket, openMenu, plainDish } from '#/testing/menus';
import { type App, startApp } from '#/testing/startApp';
import { textsOf } from '#/testing/textsOf';
import { takeawayListClickAction } from '#/YumviaApp/TakeawayListModule/TakeawayListActions';
import { V2_STORE_ID, V3_STORE_ID } from '../../../../../service/data/storesAllNight';
import {
  SHUT_STORE_ID,
  SHUT_WITH_PREORDERS_STORE_ID,
} from '../../../../../service/data/storesShutToday';
import { resetBasket } from '../../BasketActions';
import type { BarHost } from './openBasket';

/**
 * The component is imported here and not at the top, so its modules load after the caller has
 * started the app.
 */
async function drawBar(app: App, screenName = 'menu_screen', host: BarHost = {}) {
  const { ViewCartButton } = await import('./ViewCartButton');
  const page = await drawInApp(app, <ViewCartButton screenName={screenName} {...host} />);
  return {
    ...page,
    texts: () => textsOf(page.toJSON()),
    /** Answers where it led, or what it said. */
    async press(times = 1) {
      // The records are emptied in place, so that what is read afterwards comes from this press
      // and not from filling the basket or an earlier press.
      app.moves.length = 0;
      app.banners.length = 0;
      for (let press = 0; press < times; press += 1)
        page.fireEvent.press(page.getByRole('button', { name: /Basket/i }));
      // As long as the bar's own pause between presses, so a later press() in the same test counts
      // again, while the repeats within one call fall into the pause.
      await page.act(() => app.pass(1000));
      // With no page opened the banners are answered, and an empty string if there was neither.
      return app.opened() || app.banners.join();
    },
  };
}

/**
 * Nobody is signed in yet; tests that need it do so themselves, since the bar treats those signed
 * out differently.
 */
async function withBasket(storeId = V3_STORE_ID) {
  const app = await startApp();
  await openMenu(app, storeId);
  await fillBasket(app, [await plainDish(app)]);
  return app;
}

it('tells count and total at once, and that an offer lacks its second item', async () => {
  const app = await startApp();
  await openMenu(app, V3_STORE_ID);
  const bar = await drawBar(app);
  expect(bar.texts()).toEqual([]);
  async function add(name: string) {
    const dish = dishNamed(app, name);
    const tap = addOnItemButtonTappedAction(dish.id, 1, 'ADD', dish, false, []);
    await bar.act(async () => void app.store.dispatch(tap));
    return bar.texts();
  }
  // The texts are read straight after the dispatch, with no time passed: one dish at 2.00, then a
  // second that brings the total to 6.00.
  expect(await add('Coleslaw')).toEqual(['1 Item', '2.00', 'BASKET']);
  const ahead = await add('Garlic Bread');
  expect(ahead).toEqual([expect.stringMatching('one more'), '2 Items', '6.00', 'BASKET']);
  // Whatever the service has answered by now must leave the texts as they were shown ahead of it.
  await bar.act(() => app.pass(3000));
  expect(bar.texts()).toEqual(ahead);
});

it('lies in its place for the next basket after one that went while it slid in', async () => {
  const app = await withBasket();
  const { Animated } = await import('react-native');
  const { default: real } = jest.requireActual<{ default: typeof Animated }>(
    'react-native/Libraries/Animated/AnimatedImplementation',
  );
  // The real timing is put back, driven from JavaScript, because values moved by the native driver
  // would not show up in the drawn tree that place() reads.
  jest
    .spyOn(Animated, 'timing')
    .mockImplementation((value, config) =>
      real.timing(value, { ...config, useNativeDriver: false }),
    );
  const bar = await drawBar(app);
  // Undefined while no bar is drawn. Number() makes NaN of that, which isn't greater than 0, so
  // the check during the slide also fails if the bar is missing.
  const place = () => JSON.stringify(bar.toJSON()).match(/"translateY":([\d.]+)/)?.[1];
  // 300 of the slide's 850 ms: the bar is still on its way when the basket goes.
  await bar.act(() => app.pass(300));
  expect(Number(place())).toBeGreaterThan(0);
  await bar.act(async () => void app.store.dispatch(resetBasket()));
  await bar.act(() => app.pass(1000));
  expect(bar.texts()).toEqual([]);
  await bar.act(() => fillBasket(app, ['Fries']));
  // Longer than the whole slide, so the second bar must have arrived at 0 and not be stuck where
  // the first was stopped.
  await bar.act(() => app.pass(1000));
  expect(place()).toBe('0');
});

it('keeps what it shows ahead when its page comes back during an add', async () => {
  const app = await withBasket();
  const { selectCartItemsQuantity } = await import('../../BasketSelectors');
  const dish = dishNamed(app, 'Coleslaw');
  // Two more on top of the one dish in the basket, and not awaited, so the add is still under way
  // when the bar is drawn.
  app.store.dispatch(addOnItemButtonTappedAction(dish.id, 2, 'ADD', dish, false, []));
  await drawBar(app);
  // Drawing the bar runs its focus effect, which dispatches because a basket ID exists. The
  // quantity must stay 1 + 2 = 3 after it.
  expect(app.actions.at(-1)?.type).toBe('update_gift_item_action');
  expect(selectCartItemsQuantity(app.store.getState())).toBe(3);
});

it.each([
  ['it', () => undefined],
  ['a joined group’s', joinGroup],
])('%s hides on another takeaway’s menu, and leads from a list to its own', async (_, begin) => {
  const app = await startApp();
  await app.signIn();
  await openMenu(app, V3_STORE_ID);
  await begin(app);
  await fillBasket(app, ['Fries']);
  await openMenu(app, V2_STORE_ID);
  // The same basket is drawn twice: a menu page hides one that belongs to another takeaway, a list
  // of takeaways shows it.
  expect((await drawBar(app)).texts()).toEqual([]);
  const bar = await drawBar(app, 'takeaway_list_screen', { handleBasketNavigation: true });
  // Two quick presses make one move, and that move holds both pages, the menu below the basket.
  expect(await bar.press(2)).toBe('[menu_screen basket]');
  const { storeConfigResponse } = app.store.getState().appState;
  // The press has made the basket's takeaway the current one again, though the other menu was
  // opened last.
  expect(storeConfigResponse?.id).toBe(V3_STORE_ID);
  expect(app.moves[0]?.payload?.routes?.[0]?.params).toMatchObject({
    town: 'york',
    slug_name: storeConfigResponse?.slug_name,
  });
});

it('hides on another takeaway’s menu also while its first dish waits for a cart', async () => {
  const app = await startApp();
  await openMenu(app, V3_STORE_ID);
  // The answer is held back for 20 seconds, so during this test the basket has local totals but no
  // cart of the service's.
  app.service.local.setFault({ path: 'consumer/cart', delayMs: 20_000 });
  const dish = dishNamed(app, 'Fries');
  const store = app.store.getState().appState.storeConfigResponse;
  app.store.dispatch({
    ...addOnItemButtonTappedAction(dish.id, 1, 'ADD', dish, false, []),
    store,
  });
  expect((await drawBar(app)).texts()).toContain('1 Item');
  await openMenu(app, V2_STORE_ID);
  expect((await drawBar(app)).texts()).toEqual([]);
});

// With the check on, a shut takeaway still lets the press through if it takes orders for later;
// with the check off, its hours don't matter.
it.each([
  [SHUT_STORE_ID, true, 'The takeaway is closed right now'],
  [SHUT_WITH_PREORDERS_STORE_ID, true, 'basket'],
  [SHUT_STORE_ID, false, 'basket'],
])('for the shut takeaway %d, checked: %s, a press gives %s', async (storeId, checks, outcome) => {
  const app = await withBasket(storeId);
  await app.signIn();
  const gates = { takeaway_status_check_on_view_basket: { enable: checks } };
  app.store.dispatch(countryBaseFeatureGateSuccessAction(gates));
  app.store.dispatch(takeawayListClickAction(app.store.getState().appState.storeConfigResponse));
  await app.pass(3000);
  expect(await (await drawBar(app)).press()).toBe(outcome);
});

it('asks who is signed out to sign in, unless a guest may order', async () => {
  const app = await withBasket();
  const { dispatch, getState } = app.store;
  // Instant checkout would let someone signed out through to the basket, so it is off here to
  // reach the sign-in.
  dispatch(setAppConfiguratorAction({ show_instant_checkout: false }));
  const bar = await drawBar(app);
  expect(await bar.press()).toBe('social_login_modal');
  expect(getState().appState.redirectRoute).toBe('basket');

  const beGuest = () =>
    bar.act(async () => {
      // Both the mark and a profile with something in it are needed to count as a known guest.
      dispatch({ type: 'guest_user', guestLogin: true });
      dispatch(saveGuestProfileAction({ first_name: 'Ada' }));
    });
  await beGuest();
  await bar.act(async () => void dispatch(setAppConfiguratorAction({ show_guest_login: true })));
  expect(await bar.press()).toBe('basket');
  // The press itself drops the guest before it decides, so it leads to the sign-in and leaves
  // neither mark nor profile behind.
  await bar.act(async () => void dispatch(setAppConfiguratorAction({ show_guest_login: false })));
  expect(await bar.press()).toBe('social_login_modal');
  expect([getState().authState.guestUser, getState().profileState.guestUserProfile]).toEqual([
    false,
    null,
  ]);
});

it('recommends something on every second way to the basket, as often as an order allows', async () => {
  const app = await withBasket();
  await app.signIn();
  const ration = { upsell_basket_frequency: 2, upsell_basket_max_count_per_order: 2 };
  app.store.dispatch(setAppConfiguratorAction({ show_basket_upsell_modal: true, ...ration }));
  const fries = dishNamed(app, 'Fries');
  app.store.dispatch(basketUpsellRecommendationAction([fries]));
  const bar = await drawBar(app, 'menu_screen', { handleSearchNavigation: true });
  const ways = [];
  // With a frequency of 2 and at most 2 per order, ways 1 and 3 recommend. Way 5 would be next in
  // turn, but the two are used up. The sign before each page stands for a replacement, as the
  // search gives way.
  for (let way = 0; way < 5; way += 1) ways.push(await bar.press());
  expect(ways).toEqual([
    '= basket_recommendation_modal',
    '= basket',
    '= basket_recommendation_modal',
    '= basket',
    '= basket',
  ]);
});
