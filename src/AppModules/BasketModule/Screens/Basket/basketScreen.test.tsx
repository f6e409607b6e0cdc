/*
 * Runs the basket screen in a whole started app against a local service, and judges it by the
 * texts shown, the screens moved to, the banners and the requests made. openShop starts the app
 * and signs in, openFilled adds dishes and an address, and openBasket draws the screen with a
 * navigation that a test can cover and uncover. Time passes in steps, so the delay of a fault has
 * to be read together with the waits that follow it. Moves, banners and requests pile up on the
 * app, which is why tests empty or count them just before the step they look at.
 */
import {
  checkDeliveryAddressAvailability,
  getAddressAction,
  selectDeliveryAddressAction,
} from '#/AppModules/AddressModule/AddressActions';
import { reOrderAction } from '#/AppModules/OrderManagementModule/ReOrderActions';
import {
  getProfileSuccessAction,
  updateRecentPblAction,
} from '#/AppModules/ProfileModule/ProfileActions';
import { WALLET_TYPE } from '#/AppModules/WalletModule/WalletActions';
import { TYPES_CONFIG } from '#/K3VBaseModule/AppState/AppActions';
import {
  getStoreAndSyncMenuAction,
  resetStoreConfigAction,
  storeConfigResponseAction,
  updateConfigurationAction,
} from '#/K3VBaseModule/AppState/StartupActions';
import {
  countryBaseFeatureGateSuccessAction,
  updateLanguageSuccessAction,
} from '#/K3VBaseModule/AppState/StartupResultActions';
import { enGb } from '#/K3VBaseModule/Localization/Tables/en-gb';
import type { ParamsOf } from '#/K3VBaseModule/Navigation/RouteTypes';
import type { ScreenNavigation } from '#/K3VBaseModule/Navigation/ScreenProps';
import { INITIAL_MODES } from '#/K3VBaseModule/Utils/ScreenModes';
import { act } from '#/testing/checkout';
import { drawInApp, inFront } from '#/testing/drawInApp';
import { joinGroup } from '#/testing/groups';
import { inTheUK } from '#/testing/links';
import { dishNamed, fillBasket, openMenu, plainDish } from '#/testing/menus';
import { type App, type Launch, startApp } from '#/testing/startApp';
import { textsOf } from '#/testing/textsOf';
import { DEMO_ADDRESSES } from '../../../../../service/data/addresses';
import { LANGUAGES } from '../../../../../service/data/languages';
import { CUSTOMER_STORE_ID, storeBySlug } from '../../../../../service/data/stores';
import { V2_STORE_ID, V3_STORE_ID } from '../../../../../service/data/storesAllNight';
import {
  BASKET_TYPE,
  setGroupOrderCreationAction,
  updateBasketAction,
  updateBasketId,
} from '../../BasketActions';
import { setMissingItemStatusAction } from '../../BasketChangeActions';
import { getCustomFieldsData, setOrderInstructionsAction } from '../../BasketCheckoutActions';
import { updateGroupOrderPrompt } from '../../BasketGroupActions';
import { addOnItemButtonTappedAction } from '../../BasketLineActions';
import { viewBasketSuccessAction } from '../../BasketResultActions';

/**
 * Taken from setFault's own parameter, so the faults written below are checked against what it
 * accepts.
 */
type Fault = Parameters<App['service']['local']['setFault']>[0];

/**
 * Serves both to count requests and to aim faults, so that the two concern the same path.
 */
const CARTS = 'consumer/cart';
/**
 * Selected before the screen is drawn, since without an address CHECKOUT leads to the address
 * search, as one of the cases in PRESSES shows.
 */
const HOME = { id: 1, address1: '14 Southlands Road', postcode: 'YO23 1NP' };

/** A screen that another one can cover. */
function coverable() {
  // Held outside the navigation object, so isFocused gives the present state whenever it is asked,
  // not the one at the last drawing.
  let isFocused = true;
  const listeners = new Set<() => void>();
  const navigation: ScreenNavigation<'basket'> = {
    ...inFront,
    isFocused: () => isFocused,
    // The event's name is ignored, so a listener is called on covering as well as on uncovering,
    // and without an event. What tells the two apart is isFocused.
    addListener(_, listener) {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  };
  return {
    navigation,
    cover(isCovered: boolean) {
      // Set before the listeners run, because they may ask isFocused while they are being called.
      isFocused = !isCovered;
      for (const listener of listeners) listener();
    },
  };
}

/**
 * The launch goes to startApp unchanged, so a test can choose another kind of app or other
 * settings. The configuration names the basket's takeaway before that takeaway's menu is opened.
 */
async function openShop(launch?: Launch) {
  const app = inTheUK(await startApp(launch));
  await app.signIn();
  app.store.dispatch(updateConfigurationAction({ basket_store_id: V3_STORE_ID }));
  await openMenu(app, V3_STORE_ID);
  return app;
}

/**
 * Returns the page's own queries together with steps that let time pass after each action. The
 * wide layout is chosen through the responsive context, not by a size of the window.
 */
async function openBasket(app: App, params: ParamsOf<'basket'> = {}, isLargeScreenMode = false) {
  const { NavigationContext } = await import('@react-navigation/native');
  const { MyResponsiveContext } = await import('#/K3VBaseModule/UI/Theme/ResponsiveContext');
  const { default: BasketScreen } = await import('./BasketScreen');
  const { navigation, cover } = coverable();
  // Builds the first drawing and the later ones alike. As the component and its place in the tree
  // stay the same, React keeps the screen mounted with its state, and it sees new parameters as an
  // open screen would.
  const screen = (given?: ParamsOf<'basket'>) => (
    <MyResponsiveContext value={{ ...INITIAL_MODES, isLargeScreenMode }}>
      <NavigationContext value={navigation as never}>
        <BasketScreen
          navigation={navigation}
          route={{ key: 'basket', name: 'basket', params: given }}
        />
      </NavigationContext>
    </MyResponsiveContext>
  );
  const page = await drawInApp(app, screen(params));
  // The time passes inside act, so the state changes it brings about are drawn before the next
  // check reads the page.
  const wait = (ms: number) => page.act(() => app.pass(ms));
  return {
    ...page,
    wait,
    cover: (isCovered: boolean) => page.act(async () => cover(isCovered)),
    /** Another screen covers it, and leads back here with these parameters. */
    async comeBack(given?: ParamsOf<'basket'>) {
      await page.act(async () => cover(true));
      // The parameters change while the screen is still covered, so they are in place when its
      // listeners hear that it is in front again.
      page.rerender(screen(given));
      await page.act(async () => cover(false));
      await wait(300);
    },
    /** The open basket is opened again, with other parameters. */
    async getParams(given: ParamsOf<'basket'>) {
      // No listener is called here, so the change of parameters is all that the screen can react
      // to.
      page.rerender(screen(given));
      await wait(300);
    },
    says: () => textsOf(page.toJSON()),
    async press(name: string | RegExp, ms = 300) {
      // Goes by the role, so a plain text of the same name isn't pressed, and the lookup throws
      // when no button or more than one matches.
      page.fireEvent.press(page.getByRole('button', { name }));
      await wait(ms);
    },
  };
}

/**
 * The three dishes given by default are enough for the checkout at HOME. Fries and Garlic Bread
 * alone are not, which a later test makes use of.
 */
async function openFilled(
  names: readonly string[] = ['Fries', 'Garlic Bread', 'Onion Rings'],
  launch?: Launch,
) {
  const app = await openShop(launch);
  await fillBasket(app, names);
  app.store.dispatch(selectDeliveryAddressAction(HOME));
  return { app, page: await openBasket(app) };
}

/**
 * Counts over the whole list of actions, which is not emptied here, so the result is a running
 * total and not the number since the last call.
 */
const countOf = ({ actions }: App, type: string) =>
  actions.filter((action) => action.type === type).length;

test('opening asks the service for at most two updates', async () => {
  const { app, page } = await openFilled();
  // Taken after the screen has been drawn, so the requests that filled the basket don't count
  // towards the two.
  const before = app.service.local.requests(CARTS).length;
  expect(page.says()).toContain('Fries');
  await page.wait(8000);
  expect(app.service.local.requests(CARTS).length - before).toBeLessThanOrEqual(2);
  expect(page.says()).toContain('Fries');
});

test('who gives his details for a basket comes back to it, though a link once asked for them too', async () => {
  const app = await openShop();
  await fillBasket(app, ['Fries']);
  const payment = { orderId: 900012, appLink: 'https://pay.yumvia.test/mine' };
  // The link's payment is put into the store before the restart, and the basket is opened in the
  // app that follows it. That gives the worker two places to return to.
  app.store.dispatch(updateRecentPblAction(payment, true));
  const next = inTheUK(await app.restart());
  const page = await openBasket(next);
  await page.wait(5000);
  const { returnToOrder } = await import('#/AppModules/ProfileModule/Workers/returnToOrder');
  // The worker is run directly, without going through the profile's screen. The pattern is tied to
  // the end of the name alone, so it allows something in front of it.
  await page.act(() => next.run(returnToOrder));
  expect(next.opened()).toMatch(/basket$/);
});

test('each return from the profile leads on to the checkout, and no way back from there does', async () => {
  const { app, page } = await openFilled();
  await page.wait(8000);
  const isLedOn = async (params?: ParamsOf<'basket'>) => {
    // Emptied first, so that a move to the checkout from an earlier return can't pass for one of
    // this return.
    app.moves.length = 0;
    await page.comeBack(params);
    return app.opened() === 'checkout';
  };
  // Handed over twice as the same object. The second time it must count as used, while a new
  // object with the same content must count as a new return, so comparing the values wouldn't do.
  const fromProfile = { isProfileUpdated: true };
  expect(await isLedOn(fromProfile)).toBe(true);
  // The device's back key keeps the parameters, the header's doesn't.
  expect(await isLedOn(fromProfile)).toBe(false);
  expect(await isLedOn({ isProfileUpdated: true })).toBe(true);
  expect(await isLedOn()).toBe(false);

  // The number was proved on a sheet over the basket, which has closed by the time he is led on.
  app.moves.length = 0;
  await page.getParams({ isProfileUpdated: true });
  expect(app.opened()).toBe('checkout');
});

test('a held basket can be read without a back end; without one the page says so', async () => {
  const { app, page } = await openFilled();
  app.service.local.setFault({ mode: 'lost' });
  await page.wait(60_000);
  expect(page.says()).toContain('Fries');

  const other = await openShop();
  await fillBasket(other, ['Fries']);
  other.service.local.setFault({ mode: 'lost', path: CARTS });
  // Filling has left a basket in the store. With that taken away the screen has nothing to show
  // until the service answers, unlike the first half of the test.
  other.store.dispatch(viewBasketSuccessAction(null));
  const empty = await openBasket(other);
  await empty.wait(60_000);
  expect(empty.says()).toContain('Try again');
  other.service.local.setFault({ mode: 'normal' });
  // The service still has the basket, so one successful request after the press brings the dish
  // back.
  await empty.press('Try again', 5000);
  expect(empty.says()).toContain('Fries');
});

test('opened while its first dish is on its way, it waits for it', async () => {
  const app = await openShop();
  app.service.local.setFault({ path: CARTS, delayMs: 4000 });
  const fries = dishNamed(app, 'Fries');
  app.store.dispatch(addOnItemButtonTappedAction(fries.id, 1, 'ADD', fries, false, []));
  await app.pass(500);
  const page = await openBasket(app);
  // Half a second has passed before the page opens, so the two rounds look at 6.5 and 12.5
  // seconds. At the first, neither the dish nor an error nor an empty basket may be shown; at the
  // second, the dish alone.
  for (const names of [[], ['Fries']]) {
    await page.wait(6000);
    const known = ['Fries', 'Try again', 'Your basket is empty'];
    expect(page.says().filter((text) => known.includes(text))).toEqual(names);
  }
});

test('a basket that the service has forgotten is empty', async () => {
  const { app, page } = await openFilled(['Fries']);
  // The store now names a basket that the service doesn't know, while the dishes of the old one
  // are still held. The screen has to let go of them once it hears so.
  app.store.dispatch(updateBasketId(1));
  await page.wait(5000);
  // The banners are compared as a whole list, so the message has to come exactly once within the 5
  // seconds.
  expect([page.says(), app.banners]).toEqual([
    expect.arrayContaining(['Your basket is empty', 'Add more items']),
    [enGb.BASKET_IS_OVER],
  ]);
});

test('beside a wide basket that the service has forgotten there is nothing to pay', async () => {
  // The player of the pay button's animation has no native part here.
  jest.spyOn(console, 'error').mockImplementation();
  const app = await openShop({ kind: 'site' });
  await fillBasket(app, ['Fries']);
  const page = await openBasket(app, {}, true);
  await page.wait(5000);
  const pay = { name: /^pay £/i };
  // Looked for before the basket is lost, because its absence at the end would prove nothing if it
  // had never been there.
  expect(page.getByRole('button', pay)).toBeTruthy();
  await page.act(() => act(app, updateBasketId(1), updateBasketAction('view')));
  // The list of texts is exact here, so a total or a price left over beside the empty basket would
  // fail the test.
  expect([page.says(), page.queryByRole('button', pay)]).toEqual([
    ['Your basket is empty', 'Add more items'],
    null,
  ]);
});

test('notes that a reload has kept from the service reach it, and stay', async () => {
  const app = await openShop();
  await fillBasket(app, ['Fries']);
  app.store.dispatch(setOrderInstructionsAction('Ring twice'));
  const page = await openBasket(app);
  await page.wait(8000);
  page.unmount();
  await app.pass(3000);
  // Read from the basket's response and not from the instructions set above, and after the page
  // has gone, so leaving the screen must not lose them.
  expect(app.store.getState().basketState.viewBasketResponse?.comments).toBe('Ring twice');
});

test('shows a new price of a dish before it is charged', async () => {
  const { app, page } = await openFilled(['Fries']);
  await page.wait(5000);
  const { id } = dishNamed(app, 'Fries');
  // The price changes at the back end and not in the store, so the sync dispatched next has to
  // carry it to the basket that is already open.
  app.service.backEnd.dishes.change(V3_STORE_ID, Number(id), { price: 7.77 });
  await page.act(async () => app.store.dispatch(getStoreAndSyncMenuAction()));
  await page.wait(5000);
  expect(page.says()).toContain('7.77');
});

test.each([
  ['it', () => undefined],
  ['a group’s', joinGroup],
])('%s goes by its own takeaway, also when another one was looked at last', async (_, begin) => {
  const app = await openShop();
  // Comes before the dishes, so that with joinGroup they are put into the group's basket.
  await begin(app);
  await fillBasket(app, ['Fries']);
  // Opened last, so the store's configuration is that of the wrong takeaway when the basket is
  // drawn.
  await openMenu(app, V2_STORE_ID);
  await (await openBasket(app)).wait(3000);
  const { appState, basketState } = app.store.getState();
  expect(appState.storeConfigResponse?.id).toBe(V3_STORE_ID);
  // The configuration alone isn't enough: Fries must also be the very dish that the basket holds,
  // which its id shows.
  expect(dishNamed(app, 'Fries').id).toBe(basketState.viewBasketResponse?.item?.[0]?.item_id);
});

test('nothing polls while another screen covers the basket', async () => {
  const { app, page } = await openFilled();
  await page.wait(1000);
  const gates = { cart_item_validator: { enable: true, frequency: 30_000 } };
  await page.act(async () => app.store.dispatch(countryBaseFeatureGateSuccessAction(gates)));
  const group = { value: true, name: 'Friday', data: null };
  await page.act(async () => app.store.dispatch(setGroupOrderCreationAction(group)));
  const polls = () => [
    countOf(app, TYPES_CONFIG.GET_STORE_AND_SYNC_MENU),
    countOf(app, BASKET_TYPE.VIEW_BASKET),
  ];
  await page.wait(60_000);
  // Two syncs in 60 seconds fit the frequency of 30 seconds given above, and six views fit one in
  // 10 seconds.
  expect(polls()).toEqual([2, 6]);
  await page.cover(true);
  await page.wait(120_000);
  // At those rates the 120 covered seconds would have added 4 syncs and 12 views, so unchanged
  // totals show that both have stopped.
  expect(polls()).toEqual([2, 6]);
  await page.cover(false);
  await page.wait(30_000);
  // Back in front, 30 seconds add one sync and three views. The polling goes on at its former pace
  // and doesn't make up for what it left out.
  expect(polls()).toEqual([3, 9]);
});

test('the prompt before a group’s payment is left to the checkout that covers the basket', async () => {
  const { app, page } = await openFilled();
  await page.wait(1000);
  await page.act(async () => app.store.dispatch(updateGroupOrderPrompt(true)));
  // Seen on the uncovered basket first, so that its absence afterwards is due to the covering and
  // not to a prompt that never came.
  expect(page.queryByRole('button', { name: 'Continue' })).not.toBeNull();
  await page.cover(true);
  await page.wait(1000);
  expect(page.queryByRole('button', { name: 'Continue' })).toBeNull();
});

/**
 * Puts one or more obstacles in the way of a basket that would otherwise get to the checkout.
 */
type Change = (app: App) => void;

/**
 * Closed means here that neither delivery nor collection is offered. The rest of the configuration
 * is kept, so the takeaway stays the same one.
 */
const close: Change = ({ store }) => {
  const takeaway = store.getState().appState.storeConfigResponse;
  const shut = { ...takeaway, show_delivery: 0, show_collection: 0 };
  store.dispatch(storeConfigResponseAction(shut));
};

/** What stands in the way of the checkout, and where the press leads or what it says. */
const PRESSES: readonly (readonly [string, Change, string])[] = [
  ['nothing', () => {}, 'checkout'],
  ['a closed takeaway', close, 'The takeaway is closed right now'],
  [
    'a closed takeaway, which keeps a question about the dishes back',
    (app) => {
      // Two obstacles at once test which goes first: the customer must hear that the takeaway is
      // closed, whatever else there would be to ask.
      app.store.dispatch(setMissingItemStatusAction('some_items_missing'));
      close(app);
    },
    'The takeaway is closed right now',
  ],
  [
    'a closed takeaway that doesn’t deliver to the address',
    (app) => {
      const basket = app.store.getState().basketState.viewBasketResponse;
      // On an open takeaway this error leads to the address search, as a later test shows. Another
      // address is no help when the takeaway is closed, so the closure has to win.
      const errors = ['Sorry, we are unable to deliver to this address'];
      app.store.dispatch(viewBasketSuccessAction({ ...basket, errors }));
      close(app);
    },
    'The takeaway is closed right now',
  ],
  [
    'a ban',
    ({ store }) => store.dispatch({ type: WALLET_TYPE.GET_WALLET_BANNED_CUSTOMER, payload: true }),
    'We can’t take orders from this account. Please contact support if you think this is a mistake.',
  ],
  [
    'no address',
    ({ store }) => store.dispatch(selectDeliveryAddressAction(null)),
    'location_search_modal',
  ],
  [
    'a profile without a phone',
    ({ store }) => {
      // Empties the phone and keeps the remaining profile, so that nothing but the missing number
      // can lead there.
      const { profileResponse } = store.getState().profileState;
      store.dispatch(getProfileSuccessAction({ ...profileResponse, phone: '' }));
    },
    'profile',
  ],
  [
    'notes that the service refuses',
    ({ store }) => {
      // Everything but the notes stays as the service sent it. The notes hold ’ and î, which lie
      // outside ASCII.
      const basket = store.getState().basketState.viewBasketResponse;
      store.dispatch(
        viewBasketSuccessAction({ ...basket, comments: 'Sans piment, s’il vous plaît' }),
      );
    },
    'Your notes contain characters we can’t send. Please remove them.',
  ],
  [
    'an error of the service',
    ({ store }) => {
      // The message isn't passed on word for word: "to checkout" goes in and "to check out" is
      // expected, so the app must have recognised the error and put it into its own words.
      const basket = store.getState().basketState.viewBasketResponse;
      store.dispatch(
        viewBasketSuccessAction({ ...basket, errors: ['Spend £5.00 more to checkout'] }),
      );
    },
    'Spend £5.00 more to check out',
  ],
];

test.each(PRESSES)('CHECKOUT with %s in the way', async (_, change, outcome) => {
  const { app, page } = await openFilled();
  await page.wait(8000);
  await page.act(async () => change(app));
  // Leaving and coming back runs the screen's focus listeners on the changed store, and the press
  // afterwards must still meet the obstacle.
  await page.cover(true);
  await page.cover(false);
  await page.wait(100);
  app.moves.length = 0;
  app.banners.length = 0;
  // Noted after the change and before the press, so a message that the change itself has put on
  // the page doesn't count as an answer to the press.
  const before = page.says();
  await page.press(/CHECKOUT|ADD ADDRESS/);
  // A dialog is recognised by its new texts. Together with the screen and the banners they form
  // one list, so the table needn't say in which of the three ways an outcome shows itself.
  const dialogs = page.says().filter((text) => !before.includes(text));
  expect([app.opened(), ...app.banners, ...dialogs]).toContain(outcome);
});

test.each(['en-gb', 'fr'] as const)(
  'in %s, CHECKOUT asks for another address when none is served',
  async (language) => {
    const { app, page } = await openFilled();
    await page.wait(8000);
    const { LOCALIZATION_STRINGS: texts } = await import(
      '#/K3VBaseModule/Localization/LocalizationStrings'
    );
    await page.act(async () => {
      await texts.loadLanguage(language);
      texts.setLanguage(language);
      app.store.dispatch(updateLanguageSuccessAction(LANGUAGES[language]));
      const basket = app.store.getState().basketState.viewBasketResponse;
      // The service's error is English in both runs, so recognising it must not depend on the
      // language that the app is shown in.
      const errors = ['Sorry, we are unable to deliver to this address'];
      app.store.dispatch(viewBasketSuccessAction({ ...basket, errors }));
    });
    app.moves.length = 0;
    // The button's name is read from the table that was just loaded. The anchors keep out longer
    // names that merely contain it.
    await page.press(new RegExp(`^${texts.CHECKOUT}$`, 'i'));
    expect([app.opened(), app.banners]).toEqual(['location_search_modal', []]);
  },
);

test('a basket that is too small for another address than usual can go elsewhere', async () => {
  const { home, highMinimum } = DEMO_ADDRESSES;
  const app = await openShop();
  app.store.dispatch(getAddressAction());
  await app.until(({ addressState }) => addressState.addressResponse);
  await fillBasket(app, ['Fries']);
  const page = await openBasket(app);
  await page.wait(8000);
  // Chooses the address, leaves 3 seconds for the basket to follow, and returns where the press
  // led and then the banners. An empty first entry means that it led nowhere.
  async function pressFor(address: typeof home) {
    await page.act(async () =>
      app.store.dispatch(checkDeliveryAddressAvailability(address, false, true)),
    );
    await page.wait(3000);
    app.moves.length = 0;
    app.banners.length = 0;
    await page.press('CHECKOUT');
    return [app.opened(), ...app.banners];
  }
  const isShort = expect.stringMatching(/more to check out$/);
  // Fries alone are too little for either address. The shortage is told both times, but with the
  // higher minimum the press also opens a way to choose another place.
  expect(await pressFor(home)).toEqual(['', isShort]);
  expect(await pressFor(highMinimum)).toEqual(['basket_location_request_modal', isShort]);

  // With three dishes the same basket is still short for the high minimum and is enough for home,
  // so going elsewhere really does help.
  await page.act(() => fillBasket(app, ['Garlic Bread', 'Onion Rings']));
  expect(await pressFor(highMinimum)).toEqual(['basket_location_request_modal', isShort]);
  expect(await pressFor(home)).toEqual(['checkout']);
});

test('CHECKOUT pressed while the basket is being priced goes on once it is', async () => {
  const { app, page } = await openFilled();
  await page.wait(8000);
  // Set after the first 8 seconds, so the opening has gone at normal speed and the update
  // dispatched next is what takes 2 seconds.
  app.service.local.setFault({ path: CARTS, delayMs: 2000 });
  await page.act(async () => app.store.dispatch(updateBasketAction('order_type')));
  app.moves.length = 0;
  // The 1000 ms after the press lie within the delay of 2000, so the checkout can't be open yet.
  // It has to open later without a second press.
  await page.press('CHECKOUT', 1000);
  expect(app.opened()).not.toBe('checkout');
  await page.wait(5000);
  expect(app.opened()).toBe('checkout');
});

test('CHECKOUT pressed while the dish that was missing is on its way goes on with it', async () => {
  const { app, page } = await openFilled(['Fries', 'Garlic Bread']);
  await page.wait(8000);
  const isShort = /more to check out$/;
  expect(page.getByText(isShort)).toBeTruthy();
  app.service.local.setFault({ path: CARTS, delayMs: 2000 });
  // The dish is sent once this is answered.
  await page.act(async () => app.store.dispatch(updateBasketAction('order_type')));
  const dish = dishNamed(app, 'Onion Rings');
  const add = addOnItemButtonTappedAction(dish.id, 1, 'ADD', dish, false, []);
  await page.act(async () => void app.store.dispatch(add));
  // After 2.5 seconds the update, held for 2, has been answered, and the dish's own request is out
  // for about 1.5 seconds more. The shortage, worked out without that dish, must no longer be
  // shown.
  await page.wait(2500);
  expect(page.queryByText(isShort)).toBeNull();
  app.moves.length = 0;
  // Ends at 3.5 seconds, before the dish's answer is due at about 4. Until then the press may
  // neither open the checkout nor complain of a basket that is too small.
  await page.press('CHECKOUT', 1000);
  expect([app.opened(), app.banners]).toEqual(['', []]);
  await page.wait(8000);
  expect([app.opened(), app.banners]).toEqual(['checkout', []]);
});

describe('CHECKOUT waits until the service has told whose phone number it is', () => {
  const path = 'lookup/account/verify';
  const failed = { mode: 'error', status: 500, path } as const;
  // An answer that does arrive and says no, in contrast to the one above, where the request ends
  // in a status of 500.
  const refused = { mode: 'replaced', body: { outcome: 'failure' }, path } as const;

  // Does the same as openFilled, except that the fault is set before the screen is drawn, because
  // the basket asks about the number by itself when it opens. With a delay of 12 seconds, about 4
  // are left when the caller gets the page.
  async function openUnknown(fault: Fault) {
    const app = await openShop();
    await fillBasket(app, ['Fries', 'Garlic Bread', 'Onion Rings']);
    app.store.dispatch(selectDeliveryAddressAction(HOME));
    app.service.local.setFault(fault);
    const page = await openBasket(app);
    await page.wait(8000);
    app.moves.length = 0;
    // Nobody has pressed yet.
    expect(app.banners).toEqual([]);
    // The button keeps its name while it waits, so its busy state is what has to be looked at.
    const isWaiting = () => page.queryByRole('button', { name: 'CHECKOUT', busy: true }) !== null;
    return { app, page, isWaiting };
  }

  it.each([
    ['opens the checkout by itself', false, 'checkout'],
    ['opens none when the basket was left meanwhile', true, ''],
  ])('and %s', async (_, isLeft, opened) => {
    const { app, page, isWaiting } = await openUnknown({ path, delayMs: 12_000 });
    // About 9 seconds have passed at the end of this press, and the answer takes 12, so the button
    // must be busy. The 12 seconds that follow go well beyond the answer.
    await page.press('CHECKOUT', 1000);
    expect([app.opened(), isWaiting()]).toEqual(['', true]);
    if (isLeft) await page.cover(true);
    await page.wait(12_000);
    expect([app.opened(), app.banners, isWaiting()]).toEqual([opened, [], false]);
    // The press joins the question that the basket has already asked. Two requests would mean that
    // it had sent its own.
    expect(app.service.local.requests(path)).toHaveLength(1);
  });

  it('and asks again when the basket’s own question was lost', async () => {
    // The fault holds for one request. The basket's question fails about 4 seconds after the
    // press, which then asks again and gets its answer, so no banner is due and two requests are
    // counted.
    const { app, page } = await openUnknown({ ...failed, delayMs: 12_000, times: 1 });
    await page.press('CHECKOUT', 12_000);
    expect([app.opened(), app.banners]).toEqual(['checkout', []]);
    expect(app.service.local.requests(path)).toHaveLength(2);
  });

  it.each([
    ['a lost answer', failed],
    ['a refusal', refused],
  ])('tells of %s, and tries again with the next press', async (_, fault) => {
    const { app, page, isWaiting } = await openUnknown(fault);
    await page.press('CHECKOUT', 5000);
    // This fault isn't limited in number, so the question behind the press fails as well. That
    // gives one banner, and the button is free for another try.
    expect([app.opened(), app.banners.length, isWaiting()]).toEqual(['', 1, false]);
    app.service.local.setFault({ mode: 'normal' });
    await page.press('CHECKOUT', 3000);
    // The banners aren't emptied in between, so a count of 1 means that the second press has added
    // none.
    expect([app.opened(), app.banners.length]).toEqual(['checkout', 1]);
  });
});

test('a coupon brings its free dishes up until they are in the basket', async () => {
  const { app, page } = await openFilled();
  await page.wait(8000);
  await page.press('Coupon code');
  page.fireEvent.changeText(page.getByTestId(/coupon_code_text_input/), 'THIRSTY');
  await page.press('APPLY', 8000);
  expect(app.banners).toContain('Coupon applied');
  expect(page.says()).toContain('Choose your free item');

  // One Cola and one Still Water aren't enough to end the choice; the second Cola, added next, is.
  await page.act(() => fillBasket(app, ['Cola', 'Still Water']));
  expect(page.says()).toContain('Choose your free item');
  const cola = dishNamed(app, 'Cola');
  const second = addOnItemButtonTappedAction(cola.id, 1, 'ADD', cola, false, []);
  await page.act(async () => app.store.dispatch(second));
  await page.wait(3000);
  expect(page.says()).not.toContain('Choose your free item');

  await page.press('Remove: THIRSTY', 8000);
  // A code that is missing and one that is empty both count as removed.
  expect(app.store.getState().basketState.viewBasketResponse?.coupon_code ?? '').toBe('');
});

test('a member leaves the group’s basket when its creator has closed it', async () => {
  const app = await openShop();
  const groupId = await joinGroup(app);
  await fillBasket(app, ['Garlic Bread']);
  const page = await openBasket(app);
  await page.wait(3000);
  for (const row of ['Leave group order', /^Buy one, get one free: add one more/])
    expect(page.says()).toContainEqual(expect.stringMatching(row));
  // Paying, coupons and notes aren't offered to a member. The check is made before the lock, so it
  // holds for a group that is still open.
  for (const row of ['CHECKOUT', 'Coupon code', 'Add notes for the kitchen'])
    expect(page.says()).not.toContain(row);

  // Sent straight to the service and not dispatched, so the page has to learn of the lock from a
  // later answer, within the 6 seconds.
  await app.send({ method: 'PUT', url: `/cart/group/${groupId}`, data: { status: 'LOCKED' } });
  await page.wait(6000);
  expect(page.says()).toContain(
    'The host has closed this group order, so the basket can’t be changed.',
  );
  app.moves.length = 0;
  await page.press('OK', 1000);
  expect(app.opened()).toBe('= menu_screen');
  // Leaving the screen isn't enough: the held basket has to go too, or the closed order would
  // still be there on the menu.
  expect(app.store.getState().basketState.viewBasketResponse).toBeNull();
});

describe('an earned gift', () => {
  /** The gift's sheet has just been opened from the list of gifts. */
  async function choosing() {
    const app = await openShop();
    await fillBasket(app, ['Fries']);
    const fries = dishNamed(app, 'Fries');
    // Raises the order until the service grants a gift, which the next line waits for. Without
    // that the list of gifts isn't worth reading.
    app.store.dispatch(addOnItemButtonTappedAction(fries.id, 6, 'ADD', fries, false, []));
    await app.until(({ basketState }) => basketState.viewBasketResponse?.free_gift);
    const [gift] = app.store.getState().menuState.filterredFreeItems ?? [];
    // Stops with a plain message when the list is empty, and narrows the type, so the code below
    // has a gift for certain.
    if (!gift) throw new Error('The takeaway gives nothing away');
    const { takeGift } = await import('../FreeGifts/takeFreeItem');
    takeGift(app.store, gift);
    return { app, gift };
  }

  it('is offered again after a restart in the middle of choosing it', async () => {
    const { app } = await choosing();
    // The restart comes after the gift's sheet was opened and before any gift was added, so the
    // new app has to find out that one is still due.
    const page = await openBasket(inTheUK(await app.restart()));
    await page.wait(5000);
    expect(page.says()).toContain(enGb.FREE_GIFT_MSG);
  });

  it('is offered again when it couldn’t be added, but not while it is on its way', async () => {
    const { app, gift } = await choosing();
    const page = await openBasket(app);
    await page.wait(5000);
    // The request fails after 3 seconds. The first look, after 1 second, falls while it is on its
    // way and must find no offer; the second, 10 seconds later, comes after the failure and must
    // find it again.
    app.service.local.setFault({ path: 'item', mode: 'error', status: 500, delayMs: 3000 });
    const add = addOnItemButtonTappedAction(gift.id, 1, 'ADD', gift, false, [], null, true);
    await page.act(async () => app.store.dispatch(add));
    await page.wait(1000);
    expect(page.says()).not.toContain(enGb.FREE_GIFT_MSG);
    await page.wait(10_000);
    expect(page.says()).toContain(enGb.FREE_GIFT_MSG);
  });
});

describe('an order that is placed again', () => {
  const ASKS = {
    'takeaways.ouse-bridge-pizza-grill.CUSTOM_CHECKOUT': 'ENABLED',
    'takeaways.tavola.CUSTOM_CHECKOUT': 'ENABLED',
  };
  // Lists the takeaways in the order of the requests and with repeats, so comparing it shows both
  // whose questions were fetched and how often.
  const asked = ({ service }: App) =>
    service.local.requests('consumer/custom-checkout').map(({ query }) => Number(query.storeId));
  const firstQuestion = ({ store }: App) => store.getState().basketState.custom_fields?.[0]?.label;

  interface Past {
    readonly soldOut?: readonly string[];
    /** What befalls the request for the florist's questions, and then the other takeaway's. */
    readonly atFlorist?: Fault;
    readonly fault?: Fault;
  }

  // Keeps the present basket first, then clears the takeaway's configuration. The order is placed
  // again once the screen is open with parameters that name the same order.
  async function pressAgain(app: App, orderId: number, storeID: number) {
    const { keepBasket } = await import('#/AppModules/OrderManagementModule/Utils/earlierBasket');
    keepBasket(app.store);
    app.store.dispatch(resetStoreConfigAction());
    const reOrderActionParams = { orderId, storeID, sending: 'delivery' };
    const page = await openBasket(app, { isFromReOrder: true, reOrderActionParams });
    await page.act(async () => app.store.dispatch(reOrderAction(orderId, storeID, 'delivery')));
    await page.wait(10_000);
    return page;
  }

  /** From a florist's basket, who has questions of his own. */
  async function orderAgain({ soldOut = [], atFlorist = {}, fault = {} }: Past = {}) {
    const app = await openShop({ settings: ASKS });
    // Done while this takeaway's menu is the open one, since the dish's id is looked up by name,
    // and the florist's menu is opened next.
    for (const name of soldOut)
      app.service.backEnd.dishes.change(V3_STORE_ID, Number(dishNamed(app, name).id), {
        soldOut: true,
      });
    const florist = storeBySlug('poppy-fern')?.id ?? 0;
    await openMenu(app, florist);
    await fillBasket(app, ['Greetings Card']);
    const path = 'custom-checkout';
    app.service.local.setFault({ path, ...atFlorist });
    await act(app, getCustomFieldsData());
    // Makes sure that the florist's questions really were asked for, as otherwise there would be
    // nothing that the reorder could mix up.
    expect(asked(app)).toEqual([florist]);
    app.service.local.forgetRequests();
    // Takes effect after the florist's request has gone out, so it concerns the takeaway that is
    // ordered from again.
    app.service.local.setFault({ path, ...fault });
    return { app, page: await pressAgain(app, 880005, V3_STORE_ID) };
  }

  // In the third way the florist's answer is held back for 8 seconds, so it can arrive when the
  // basket already belongs to the other takeaway. It must not replace that one's questions.
  const WAYS: readonly (readonly [string, Past])[] = [
    ['whole', {}],
    ['in part', { soldOut: ['Fries'] }],
    ['before the florist’s have come', { soldOut: ['Fries'], atFlorist: { delayMs: 8000 } }],
  ];

  it.each(WAYS)('brings its own takeaway’s questions (%s)', async (_, past) => {
    const { app, page } = await orderAgain(past);
    // With a dish sold out, the reorder stops at a question that has to be answered before the
    // rest is taken over.
    if (past.soldOut) await page.press('YES', 10_000);
    expect([firstQuestion(app), asked(app)]).toEqual(['Name on the table card', [V3_STORE_ID]]);
  });

  it('brings them in the app of one takeaway too, whose basket had them already', async () => {
    const app = inTheUK(await startApp({ flavour: 'customer', settings: ASKS }));
    await app.signIn();
    await openMenu(app, CUSTOMER_STORE_ID);
    await fillBasket(app, [await plainDish(app)]);
    // Loaded before the reorder and from the same takeaway, so here the danger isn't mixing up two
    // sets of questions but losing the one that is right.
    await act(app, getCustomFieldsData());
    await pressAgain(app, 880002, CUSTOMER_STORE_ID);
    expect(firstQuestion(app)).toBe('Name on the table card');
  });

  it('asks for them once more at the checkout when the first request was lost', async () => {
    const { app } = await orderAgain({ fault: { mode: 'lost', times: 1 } });
    // One request was made and lost, and the 10 seconds in the basket haven't repeated it.
    expect([firstQuestion(app), asked(app)]).toEqual([undefined, [V3_STORE_ID]]);
    const { default: CheckoutScreen } = await import(
      '#/AppModules/QuickCheckoutModule/Screens/Checkout/CheckoutScreen'
    );
    // Drawn in the same app, whose store has no questions yet, so the one it shows must come from
    // a request made after the lost one.
    const checkout = await drawInApp(app, <CheckoutScreen navigation={inFront} />);
    await checkout.act(() => app.pass(3000));
    expect(textsOf(checkout.toJSON()).join()).toContain('Who fetches it?');
  });
});
