/*
 * Gathers what the basket screen's code decides by: the `BasketVisit` record that is handed to its
 * helpers, and small checks on the store's state. The checks take the state as an argument, so
 * they serve as selectors in a component and equally in a handler that has just called
 * `getState()`. Only the test for the wide layout is a hook and has to be called while rendering.
 */
import type { AppStore } from '#/App/createAppStore';
import type { RootState } from '#/App/rootReducer';
import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import {
  selectTakesForLater,
  selectTakesOrders,
} from '#/AppModules/PreorderModule/PreorderSelectors';
import type { ParamsOf } from '#/K3VBaseModule/Navigation/RouteTypes';
import { isDineInOrderType, selectOrderType } from '#/K3VBaseModule/Selectors/OrderTypeSelectors';
import {
  selectCollectionStatus,
  selectDeliveryStatus,
} from '#/K3VBaseModule/Selectors/StoreAvailabilitySelectors';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { selectHasUserLoggedIn, selectIsGuestUser } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useScreenModes } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { isLandscapeMode } from '#/K3VBaseModule/Utils/ScreenModes';
import { isValidUserLoggedIn } from '../../Utils/customers';
import { isStoreClosed } from '../../Utils/storeStatus';

const { DELIVERY, COLLECTION } = ORDER_TYPE;

/** What the basket's presses go by. */
export interface BasketVisit {
  readonly store: AppStore;
  readonly params: Partial<ParamsOf<'basket'>>;
  /** The checkout stands beside the basket. */
  readonly isWide: boolean;
  /** The customer's instructions, as they are on the screen. */
  readonly notes: string;
}

export function useIsWideBasket(): boolean {
  const modes = useScreenModes();
  // Landscape alone isn't enough: a small screen or a tablet in portrait mode counts as narrow
  // even if the first check passes.
  return isLandscapeMode(modes) && !modes.isSmallScreenMode && !modes.isTabletPortraitMode;
}

// The shown takeaway is the basket's own.

/** The takeaway takes no order, neither for now nor for later. */
export function isTakeawayClosed(state: RootState): boolean {
  const takeaway = selectStoreConfigResponse(state);
  // Delivery and collection go in side by side, each with its switch, its status and its later
  // times. `|| null` turns a falsy answer into null, and the optional chaining lets this run while
  // no takeaway is held.
  return isStoreClosed({
    storeConfigShowDelivery: takeaway?.show_delivery,
    storeConfigShowCollection: takeaway?.show_collection,
    nextNearBySlot: {
      delivery: selectTakesForLater(state, DELIVERY) || null,
      collection: selectTakesForLater(state, COLLECTION) || null,
    },
    storeStatusDelivery: selectDeliveryStatus(state),
    storeStatusCollection: selectCollectionStatus(state),
  });
}

export const deliveryAvailable = (state: RootState) => selectTakesOrders(state, DELIVERY);
export const collectionAvailable = (state: RootState) => selectTakesOrders(state, COLLECTION);

/** Signed in with an account of his own. */
export const isSignedInCustomer = (state: RootState): boolean =>
  isValidUserLoggedIn(Boolean(selectIsGuestUser(state)), Boolean(selectHasUserLoggedIn(state)));

export function needsAddress(state: RootState): boolean {
  const orderType = selectOrderType(state);
  // Whatever is neither collection nor dine-in needs an address, so a new order type would need
  // one too until it is excluded here.
  return orderType !== COLLECTION && !isDineInOrderType(orderType);
}
