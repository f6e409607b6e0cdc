/*
 * Runs the upselling flow in a started app against a local service: items are added as the item
 * sheet adds them, time is passed by hand, and the tests look at the stored suggestions, the
 * requests made and the screens opened. The last two tests draw the suggestion screens themselves
 * over such an app.
 */
import { createBasketSuccessAction } from '#/AppModules/BasketModule/BasketActions';
import { addOnItemButtonTappedAction } from '#/AppModules/BasketModule/BasketLineActions';
import { setAppConfiguratorAction } from '#/K3VBaseModule/AppState/StartupResultActions';
import { drawInApp } from '#/testing/drawInApp';
import { dishNamed, fillBasket, openMenu, showTakeaway } from '#/testing/menus';
import { type App, type Launch, startApp } from '#/testing/startApp';
import { CUSTOMER_STORE_ID } from '../../../service/data/stores';
import { V2_STORE_ID, V3_STORE_ID } from '../../../service/data/storesAllNight';
import { knownStore } from '../../../service/requestedStore';
import {
  basketUpsellRecommendationAction,
  cancelFetchUpsellableCategoriesFroItem,
  fetchUpsellableCategoriesForItem,
  resetUpsell,
} from './UpsellingActions';

const PATH = 'dynamic/upselling';

const slice = (app: App) => app.store.getState().upsellingState;
/**
 * Undefined while nothing is stored and an empty list after an answer without items; the tests
 * rely on the difference.
 */
const suggested = (app: App) => slice(app).upsellableCatergoriesForItem?.map(({ name }) => name);
const cartOf = (app: App) => app.store.getState().basketState.createBasketResponse?.resource_id;
const asked = (app: App) => app.service.local.requests(PATH).map(({ body }) => body);

/**
 * The switches are set once the menu is open and before anything is added, so they hold for the
 * first item already.
 */
async function launch(switches = {}, options?: Launch, storeId = V3_STORE_ID) {
  const app = await startApp(options);
  await openMenu(app, storeId);
  app.store.dispatch(setAppConfiguratorAction(switches));
  return app;
}

/** As the item sheet does it: the question first, then the add. */
async function add(app: App, name: string) {
  // The question has to go first: it reads the counter and the cart, and after the add it could
  // find the dish itself there.
  const dish = dishNamed(app, name);
  const id = String(dish.id);
  app.store.dispatch(fetchUpsellableCategoriesForItem(dish));
  app.store.dispatch(addOnItemButtonTappedAction(id, 1, 'ADD', dish, false, []));
  // Long enough for an answer, unless a test delays it beyond these two seconds.
  await app.pass(2000);
}

it('suggests at every second new item, as often as an order allows', async () => {
  const app = await launch({ upsell_max_count_per_order: 2 });
  const turns = [];
  // The counter stands at 0, 1, 2, 2, 3 and 4 when these are asked about. Turns fall on 0 and 2;
  // the second fries meet a turn but are in the cart, and 4 would be a third turn where the order
  // allows two.
  for (const name of ['Lasagne', 'Fries', 'Fries', 'Tomato Pasta', 'Coleslaw', 'Chilli Oil']) {
    await add(app, name);
    turns.push(suggested(app)?.length ?? 0);
  }
  // The second time the fries are in the cart, and no longer suggested.
  expect(turns).toEqual([6, 0, 0, 5, 0, 0]);
  // Six adds make only two requests, since an item without a turn is settled before the service is
  // asked. The first has an order type because the cart comes into being with that add.
  expect(asked(app)).toEqual(
    // Only a cart tells how it is ordered.
    [
      { item: [dishNamed(app, 'Lasagne').id], order_type: 'delivery' },
      { item: [dishNamed(app, 'Tomato Pasta').id], order_id: cartOf(app) },
    ],
  );
  // Suggestions were found, but they are shown inline here, so no modal opens.
  expect(app.opened()).toBe('');
  // Five different items were added, and the repeated fries don't count; the number also outlives
  // a restart.
  expect(slice(await app.restart()).newItemAdditionCountForCurrentOrder).toBe(5);
});

// The frequency of 0 in the configurator would silence the suggestions if this flavour read it;
// that they come shows that the store's own configuration is used.
it('a takeaway’s own app goes by its own ration, and shows its cash prices', async () => {
  const settings = { 'takeaways.tavola.DUAL_PRICE': 'ENABLED' };
  const app = await launch(
    { upsell_frequency: 0 },
    { flavour: 'customer', settings },
    CUSTOMER_STORE_ID,
  );
  // With a cart there before the first add, the question carries its id instead of an order type.
  const { id } = app.service.backEnd.carts.open({
    store: knownStore(CUSTOMER_STORE_ID),
    service: 'delivery',
    isFromSite: false,
    customerId: null,
  });
  app.store.dispatch(createBasketSuccessAction({ payload: { resource_id: id } }));
  await add(app, 'Lasagne');
  expect(asked(app)).toMatchObject([{ order_id: id }]);
  const [first] = slice(app).upsellableCatergoriesForItem ?? [];
  // The dual price is 4 percent lower, so 5.00 gives 4.80; one digit of precision allows for
  // rounding, with a difference below 0.05.
  expect(Number(first?.dualPrice)).toBeCloseTo(Number(first?.price) * 0.96, 1);
});

it('shows nothing when the suggestions fail, or were called off', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  // A frequency of 1 gives the second new item a turn as well, and without inline suggestions a
  // modal would open if there were anything to show.
  const app = await launch({ is_inline_upsell: false, upsell_frequency: 1 });
  // Not awaited yet: the call runs at once up to its first wait, so the question is under way when
  // the cancel follows.
  const cancelled = add(app, 'Tomato Pasta');
  app.store.dispatch(cancelFetchUpsellableCategoriesFroItem());
  await cancelled;
  expect(suggested(app)).toBeUndefined();

  app.service.local.setFault({ mode: 'lost', path: PATH });
  await add(app, 'Lasagne');
  // The item is stored even when the request fails, together with an empty list, so this marks the
  // end of the attempt.
  await app.until(({ upsellingState }) => upsellingState.upsellFor);
  expect([suggested(app), app.opened(), app.banners]).toEqual([[], '', []]);
});

it('suggests nothing over the menu of another takeaway', async () => {
  const app = await launch({ is_inline_upsell: false });
  // Longer than the two seconds that add lets pass, so the takeaway changes while the answer is
  // still on its way.
  app.service.local.setFault({ path: PATH, delayMs: 4000 });
  await add(app, 'Lasagne');
  await showTakeaway(app, V2_STORE_ID);
  await app.pass(5000);
  // The question was asked once, but its answer was dropped: nothing is stored and no modal opens
  // over the new menu.
  expect([asked(app).length, suggested(app), app.opened()]).toEqual([1, undefined, '']);
});

it('drops the suggestions a second after the menu is left, unless for one of them', async () => {
  const app = await launch();
  const { navigationRef } = await import('#/K3VBaseModule/Navigation/NavigationService');
  await add(app, 'Lasagne');
  // Puts a screen on top, asks for a reset and tells whether the suggestions are still there a
  // second later.
  async function survives(name: string, isBackInTime = false) {
    // The reset looks only at the name of the last route, so a single one will do.
    Object.assign(navigationRef, { getRootState: () => ({ routes: [{ name }] }) });
    app.store.dispatch(resetUpsell());
    // The reset waits 1000 ms, so at 999 it can still be called off; the last millisecond shows
    // whether it went through.
    await app.pass(999);
    if (isBackInTime) app.store.dispatch(resetUpsell(true));
    await app.pass(1);
    return suggested(app) !== undefined;
  }
  expect(await survives('upselling_modal')).toBe(true);
  expect(await survives('new_menu_item_detail_screen_modal')).toBe(true);
  expect(await survives('item')).toBe(true);
  // The basket isn't a screen that keeps suggestions, so here the cancel alone saves them. The
  // case that drops them must come last, as they are stored only once.
  expect(await survives('basket', true)).toBe(true);
  expect(await survives('basket')).toBe(false);
});

it('knows the closing categories, and counts the cart by the basket’s lines', async () => {
  const app = await launch();
  expect(slice(app).upsellableCategories?.map(({ name }) => name)).toEqual(['Desserts', 'Drinks']);
  await add(app, 'Lasagne');
  // Two servings of fries come to 2 under one key, and the lasagne from before stays at 1.
  await fillBasket(app, ['Fries', 'Fries']);
  expect(slice(app).cartItemMap).toEqual({
    [String(dishNamed(app, 'Lasagne').id)]: 1,
    [String(dishNamed(app, 'Fries').id)]: 2,
  });
});

/**
 * Draws one screen without a navigator: the contexts supply what its hooks look for, and goBack
 * and navigate are mocks that record their calls.
 */
async function drawScreen(app: App, screen: 'ItemSuggestions' | 'BasketRecommendation') {
  const { default: Screen } = await (screen === 'ItemSuggestions'
    ? import('./Screens/ItemSuggestions')
    : import('./Screens/BasketRecommendation'));
  const { NavigationContext } = await import('@react-navigation/native');
  const { SafeAreaInsetsContext } = await import('react-native-safe-area-context');
  const navigation = {
    canGoBack: () => true,
    goBack: jest.fn(),
    navigate: jest.fn(),
    setOptions() {},
    isFocused: () => true,
    // Returns a function because effects call it to unsubscribe when the screen goes away.
    addListener: () => () => {},
  };
  const page = await drawInApp(
    app,
    <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
      <NavigationContext value={navigation as never}>
        <Screen navigation={navigation as never} route={{} as never} />
      </NavigationContext>
    </SafeAreaInsetsContext>,
  );
  return { ...page, navigation };
}

it('the modal leads to a suggestion’s sheet, and marks it once it is taken', async () => {
  const app = await launch({ is_inline_upsell: false });
  await add(app, 'Lasagne');
  expect(app.opened()).toBe('upselling_modal');
  const page = await drawScreen(app, 'ItemSuggestions');
  expect(page.queryByText('No, thanks')).not.toBeNull();

  page.fireEvent.press(page.getByText('Garlic Bread'));
  // The link names are slugs, while the whole item goes along too, so the sheet has its offer at
  // hand.
  expect(app.moves.at(-1)?.payload).toMatchObject({
    name: 'new_menu_item_detail_screen_modal',
    params: {
      categoryName: 'sides',
      itemName: 'garlic-bread',
      itemId: dishNamed(app, 'Garlic Bread').id,
      itemDetail: { offer: 'BOGOF' },
      upsold: true,
    },
  });

  // Wrapped in act so that the drawn screen has taken in the new basket before it is searched. A
  // suggestion that is taken stays listed with its count, and the button turns from a refusal into
  // Continue.
  await page.act(() => fillBasket(app, ['Garlic Bread', 'Garlic Bread']));
  expect(page.queryByText('2x Garlic Bread')).not.toBeNull();
  page.fireEvent.press(page.getByText('Continue'));
  expect(page.navigation.goBack).toHaveBeenCalledTimes(1);
});

it('the recommendations keep the list they opened with, and give way to the basket', async () => {
  const app = await launch();
  const items = ['Fries', 'Nuggets'].map((name) => ({
    ...dishNamed(app, name),
    dualPrice: '4.80',
  }));
  app.store.dispatch(basketUpsellRecommendationAction(items));
  // The fries are in the basket before the screen opens and so never show, whereas the nuggets are
  // taken while it is open and stay, marked with their count.
  await fillBasket(app, ['Fries']);
  const page = await drawScreen(app, 'BasketRecommendation');
  expect(page.queryByText(/Fries/)).toBeNull();
  expect(page.queryByText('No, thanks')).not.toBeNull();

  // The dual price stands before the ordinary one.
  page.fireEvent.press(page.getByText('4.80 / 5.00'));
  expect(page.navigation.navigate).toHaveBeenCalledWith(
    'new_menu_item_detail_screen_modal',
    expect.objectContaining({ itemName: 'nuggets', upsold: true, fromBasketRecommendation: true }),
  );

  await page.act(() => fillBasket(app, ['Fries', 'Nuggets']));
  expect(page.queryByText('1x Nuggets')).not.toBeNull();
  page.fireEvent.press(page.getByText('Continue'));
  // Continue leads on to the basket here, where the item modal merely goes back.
  expect(app.opened()).toBe('= basket');
});
