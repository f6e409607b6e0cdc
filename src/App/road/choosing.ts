/*
 * Legs on the way to an order: finding takeaways, opening a menu, adding a dish, signing in and
 * adding an address. In each, start builds the app, goOn dispatches what the customer does, and
 * isThere reads from the store whether the goal is reached. Some also have says, which reads a
 * failure from the state. The first three begin with a fresh app, the last two at a checkout from
 * atCheckout.
 */
import { addAddressAction } from '#/AppModules/AddressModule/AddressActions';
import { loginAction } from '#/AppModules/AuthModule/AuthRequestActions';
import { updateBulkConsentAction } from '#/AppModules/AuthModule/ConsentActions';
import { addOnItemButtonTappedAction } from '#/AppModules/BasketModule/BasketLineActions';
import { fetchTakeawayDetails } from '#/AppModules/TakeawayDetailsModule/TakeawayDetailsActions';
import { appInitialSetupAction } from '#/K3VBaseModule/AppState/StartupActions';
import { UI_STATE_TYPES } from '#/K3VBaseModule/Constants/Constants';
import { selectHasUserLoggedIn } from '#/K3VBaseModule/Selectors/UserSelectors';
import { atCheckout } from '#/testing/checkout';
import { dishNamed, openMenu } from '#/testing/menus';
import type { Leg } from '#/testing/road';
import { type App, startApp } from '#/testing/startApp';
import { getTakeawayListAction } from '#/YumviaApp/TakeawayListModule/TakeawaySearchActions';
import { DEMO_EMAIL, DEMO_ID, DEMO_PASSWORD } from '../../../service/data/people';
import { V3_STORE_ID } from '../../../service/data/storesAllNight';

/** From the icon on the home screen to the takeaways of a postcode. */
export const findLeg: Leg = {
  start: () => startApp(),
  async goOn({ store, until }) {
    store.dispatch(appInitialSetupAction());
    // The search waits until the splash screen is gone, so it never overtakes the initial setup.
    await until(({ uiState }) => !uiState.isShowingSplashScreen);
    store.dispatch(getTakeawayListAction({ postCode: 'YO1 7HH' }));
  },
  // An empty list isn't an arrival: its length of 0 gives false, as does a missing list.
  isThere: ({ store }) => Boolean(store.getState().takeawayListReducer.takeawayList?.length),
  // A failure can stand in two places: in the search itself, or in the start of the app, which
  // comes before the search.
  says: ({ takeawayListReducer, uiState }) =>
    takeawayListReducer.search?.progress === 'failed' ||
    uiState.startUIState === UI_STATE_TYPES.FAILURE,
};

export const menuLeg: Leg = {
  start: () => startApp(),
  goOn({ store }) {
    store.dispatch(fetchTakeawayDetails({ name: 'menu_screen', params: { storeID: V3_STORE_ID } }));
  },
  isThere({ store }) {
    const { menuState, uiState } = store.getState();
    // The success of the page alone isn't enough: the items and the add-on groups must both be in
    // the store as well.
    return (
      uiState.takeawayDetailsUIState === UI_STATE_TYPES.SUCCESS &&
      Boolean(menuState.menuItemsObject && menuState.menuAddOnGroupResponse)
    );
  },
  says: ({ uiState }) => uiState.menuUIState === UI_STATE_TYPES.FAILURE,
};

export const dishLeg: Leg = {
  async start() {
    const app = await startApp();
    await openMenu(app, V3_STORE_ID);
    return app;
  },
  async goOn(app) {
    // After a new start he comes back to the menu first.
    if (!app.store.getState().menuState.menuItemsObject) await openMenu(app, V3_STORE_ID);
    // The dish is looked up in the open menu, which is why the menu has to be loaded before this
    // line.
    const dish = dishNamed(app, 'Fries');
    app.store.dispatch(addOnItemButtonTappedAction(dish.id, 1, 'ADD', dish, false, []));
  },
  isThere: ({ store }) => Boolean(store.getState().basketState.viewBasketResponse?.item?.length),
};

/** What was chosen before is still to be had. */
export const keepsBasket = ({ store }: App) =>
  expect(store.getState().basketState.viewBasketResponse?.item).toHaveLength(2);

export const signInLeg: Leg = {
  start: () => atCheckout({ email: null }),
  goOn({ opened, store }) {
    // The press depends on where the app stands. If the agreement is open, the consent is sent;
    // otherwise the customer logs in with his password.
    const isAskedToAgree = opened().endsWith('agreement');
    store.dispatch(
      isAskedToAgree
        ? updateBulkConsentAction(true, false, false, true, DEMO_ID, V3_STORE_ID)
        : loginAction(DEMO_EMAIL, DEMO_PASSWORD),
    );
  },
  isThere: ({ store }) => selectHasUserLoggedIn(store.getState()),
  says: ({ authState }) => authState.loginErrorMessage,
  secret: { text: DEMO_PASSWORD },
};

const STREET = 'Station Road';
const ADDRESS = {
  building_type: 'House',
  house_number: '5',
  address_line1: STREET,
  address_line2: 'York',
  postcode: 'YO23 1NP',
  latitude: 53.95,
  longitude: -1.08,
  label: 'Work',
  instructions: '',
  extra_meta: { isAddressmanual: true },
};

export const addressLeg: Leg = {
  start: () => atCheckout({ orderType: 'delivery' }),
  goOn({ store }) {
    const line = `5 ${STREET}, York`;
    store.dispatch(addAddressAction(null, ADDRESS, line, true, false, false, true, 'QC'));
  },
  // Compared with the constant that ADDRESS also uses, so a delivery address in another street,
  // chosen earlier, doesn't count.
  isThere: ({ store }) => store.getState().addressState.deliveryAddress?.address_line1 === STREET,
};
