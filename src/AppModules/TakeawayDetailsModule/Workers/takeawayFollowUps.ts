/*
 * Dispatches what follows once a takeaway's configuration is known: the menu or the extras of the
 * opened page, and the order type to start with. loadForPage and chooseOrderType both take the
 * page name and the store, and do nothing for pages they don't cover. Neither returns a value; the
 * results reach state through the actions they put.
 */
import type { RootState } from '#/App/rootReducer';
import {
  updateNonBasketOrderType,
  updateSelectedOrderType,
} from '#/AppModules/AddressModule/AddressActions';
import { updateNonBasketOrderTypeOnStoreLoadAction } from '#/AppModules/AddressModule/AddressResultActions';
import { resetMenuResponseAction } from '#/AppModules/MenuModule/MenuActions';
import { selectMenuResponse } from '#/AppModules/MenuModule/MenuSelectors';
import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import {
  selectNextAvailableDaysSlots,
  selectPreorderStoreId,
} from '#/AppModules/PreorderModule/PreorderSelectors';
import { isPreorderAvailable } from '#/AppModules/PreorderModule/Utils/isPreorderAvailable';
import { getReviewRatingsAction } from '#/AppModules/ReviewModule/ReviewActions';
import { getSchemaAction } from '#/K3VBaseModule/AppState/StartupActions';
import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { selectSelectedEventOrderFlow } from '#/K3VBaseModule/Selectors/EventSelectors';
import { selectHasDishesFrom } from '#/K3VBaseModule/Selectors/GroupOrderSelectors';
import {
  selectIsDelivered,
  selectTypeOfBasket,
} from '#/K3VBaseModule/Selectors/OrderTypeSelectors';
import { selectHasUserLoggedIn } from '#/K3VBaseModule/Selectors/UserSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isSameId, isValidElement } from '#/K3VBaseModule/Utils/Guards';
import { isOpenFor } from '#/K3VBaseModule/Utils/openStatus';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { getRecentOrders } from '#/YumviaApp/HomeModule/YumviaHomeActions';
import { takeawayListClickAction } from '#/YumviaApp/TakeawayListModule/TakeawayListActions';
import { selectSelectedPostcode } from '#/YumviaApp/TakeawayListModule/TakeawayListSelectors';
import {
  type ServedOrderType,
  takesPreordersFor,
} from '#/YumviaApp/TakeawayListModule/Utils/takeawayStatus';
import { getHygieneRatingAction, getTakeawayImageListAction } from '../TakeawayDetailsActions';
import { FRONT_PAGES, MENU_PAGES } from '../TakeawayDetailsConstants';

const { COLLECTION, DELIVERY } = ORDER_TYPE;

function* loadMenu(store: StoreConfiguration) {
  const menu = yield* select(selectMenuResponse);
  // A menu of the same host is left in place, and the action goes out with its extra arguments.
  // The return keeps it from the reset below.
  if (menu?.[0] && menu[0].host === store.host) {
    yield* put(takeawayListClickAction(store, false, '', false));
    return;
  }
  // The previous takeaway's menu is cleared before the new one is asked for, so its dishes don't
  // stay under the new name while that loads.
  yield* put(resetMenuResponseAction(yield* select(selectSelectedEventOrderFlow)));
  yield* put(takeawayListClickAction(store));
}

/** Starts what the page shows besides the takeaway itself. */
export function* loadForPage(name: string, store: StoreConfiguration) {
  // Menu pages are handled before the id is checked; the other pages need a valid id, since their
  // requests are made by it.
  if (MENU_PAGES.includes(name)) yield* loadMenu(store);
  else if (!isValidElement(store.id)) return;
  else if (name === SCREEN_OPTIONS.TAKEAWAY_DETAILS.route_name) {
    yield* put(getTakeawayImageListAction(store.id));
    yield* put(getHygieneRatingAction(store.id));
    if (isWeb()) yield* put(getSchemaAction(name));
  } else if (name === SCREEN_OPTIONS.VIEW_ALL_REVIEWS.route_name) {
    yield* put(getReviewRatingsAction(store.id));
    // Narrower than the condition for the details page: the reviews page of the customer app asks
    // for no schema on the web.
    if (isWeb() && !isCustomerApp()) yield* put(getSchemaAction(name));
  }
}

/** Which order types the takeaway takes, now or for later. */
function selectServed(state: RootState, store: StoreConfiguration) {
  // The slots in state belong to a single takeaway. They are used only if that is this store;
  // otherwise the answer comes from the store's own record, so another takeaway's slots can't
  // decide.
  const slots = selectNextAvailableDaysSlots(state);
  const areItsSlots = slots && isSameId(selectPreorderStoreId(state), store.id);
  // Being open now is enough. Preorders are looked at only when it is closed for that order type.
  const isServed = (orderType: ServedOrderType) =>
    isOpenFor(store, orderType) ||
    (areItsSlots
      ? isPreorderAvailable({ orderType, nextNearBySlot: slots })
      : takesPreordersFor(store, orderType));
  return { delivery: isServed(DELIVERY), collection: isServed(COLLECTION) };
}

/** The order type stays where the takeaway serves it, and that of its basket in any case. */
export function* chooseOrderType(name: string, store: StoreConfiguration) {
  if (!FRONT_PAGES.includes(name)) return;
  // One snapshot of the whole state serves every decision below, so the actions put on the way
  // don't change the outcome.
  const state = yield* select();
  const served = selectServed(state, store);
  if (selectHasUserLoggedIn(state)) yield* put(getRecentOrders(store.id));
  // With dishes from this takeaway in the basket, the basket's order type is taken over without a
  // look at served, and the choice below is skipped.
  if (selectHasDishesFrom(state, store.id)) {
    yield* put(updateNonBasketOrderTypeOnStoreLoadAction(selectTypeOfBasket(state)));
    return;
  }

  // Delivery is kept if it was selected and is served; otherwise collection is taken if served.
  // Selected delivery at a takeaway that only serves collection gives false, then true, hence
  // COLLECTION. When neither is served, the result is DELIVERY.
  const staysDelivery = selectIsDelivered(state) && served.delivery;
  const isCollection = !staysDelivery && served.collection;
  const selectedOrderType = isCollection ? COLLECTION : DELIVERY;
  // Who follows a link may have searched for no place.
  const postcode = selectSelectedPostcode(state) ?? state.addressState.selectedPostcode;
  // Collection needs no destination, so postcode and address are both emptied.
  const selectedPostcode = isCollection ? null : postcode;
  const selectedAddressId = isCollection ? null : state.addressState.selectedAddressId;
  const choice = { selectedOrderType, selectedPostcode, selectedAddressId };
  // Both actions get the same three values; change them together, or the selected and the
  // non-basket order type may drift apart.
  yield* put(updateSelectedOrderType({ ...choice, isBasketChanged: false }));
  yield* put(
    updateNonBasketOrderType(selectedOrderType, selectedPostcode, selectedAddressId, true),
  );
}
