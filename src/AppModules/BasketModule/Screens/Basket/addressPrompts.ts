/*
 * Decides when the basket asks for a delivery address and which screen does the asking. Saved
 * addresses lead to the location request modal, a known place to its address form, and anything
 * else to the location search. addressModelScreen reports whether it asked, so its caller can stop
 * there, while handleAddressPopup serves the opening of the wide basket. Both give up when the
 * takeaway is closed.
 */
import { ADDRESS_FORM_TYPE } from '#/AppModules/AddressModule/AddressConstants';
import {
  selectedAddressState,
  selectSavedAddress,
} from '#/AppModules/AddressModule/AddressSelectors';
import { completePlace } from '#/AppModules/AddressModule/Utils/completePlace';
import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import { redirectRouteAction } from '#/K3VBaseModule/AppState/StartupActions';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import type { ParamsOf } from '#/K3VBaseModule/Navigation/RouteTypes';
import { selectGroupParticipant } from '#/K3VBaseModule/Selectors/GroupOrderSelectors';
import { selectIsDelivered, selectOrderType } from '#/K3VBaseModule/Selectors/OrderTypeSelectors';
import { isArrayNonEmpty, isValidElement } from '#/K3VBaseModule/Utils/Guards';
import { selectDeliveryAddress } from '../../BasketSelectors';
import { type BasketVisit, deliveryAvailable, isTakeawayClosed } from './visit';

const { DELIVERY, COLLECTION } = ORDER_TYPE;
const viewType = ADDRESS_FORM_TYPE.QC;

type Store = BasketVisit['store'];

export const hasDeliveryAddress = (store: Store): boolean =>
  isValidElement(selectDeliveryAddress(store.getState())?.id);

export const hasSavedAddresses = (store: Store): boolean =>
  isArrayNonEmpty(selectSavedAddress(store.getState())?.data);

export function handleLocationSearchScreenNavigation(
  store: Store,
  params: ParamsOf<'location_search_modal'>,
) {
  // A closed takeaway makes this do nothing, and the caller is not told.
  if (!isTakeawayClosed(store.getState())) handleNavigation('location_search_modal', params);
}

/** Opens the form with the place that was searched for; tells whether there is one. */
export function completeSearchedPlace({ getState }: Store): boolean {
  const state = getState();
  // The place the customer selected comes before the one found by location, which is used when the
  // first is null or undefined.
  const place = selectedAddressState(state) ?? state.addressState.addressFromLocation;
  // Without a place id no form opens, and false tells the caller to fall back to the search.
  if (!place?.place_id) return false;
  completePlace(place);
  return true;
}

const isReOrderToDeliver = ({ params }: BasketVisit) =>
  Boolean(params.isFromReOrder) && params.reOrderActionParams?.sending === DELIVERY;

/** Asks where to deliver to; tells whether it did. */
export function addressModelScreen(visit: BasketVisit, fromMount: boolean): boolean {
  const { store, isWide } = visit;
  const state = store.getState();
  const isDelivered = selectIsDelivered(state) || isReOrderToDeliver(visit);
  // Returns before anything is dispatched, so a refusal leaves the redirect route as it was. An
  // existing delivery address is not looked at here: the prompt opens even if the basket has one.
  if (isTakeawayClosed(state) || !isDelivered || !deliveryAvailable(state)) return false;

  const isAtNewPlace = state.takeawayListReducer.isNewUserLocation;
  // The route is stored before any screen opens. On the narrow layout opening the basket gives
  // 'basket' and a later call gives 'checkout'; the wide layout gives 'checkout' both times.
  store.dispatch(redirectRouteAction(fromMount && !isWide ? 'basket' : 'checkout'));
  if (hasSavedAddresses(store)) {
    const isNextScreenTransfer = !fromMount && !isWide;
    handleNavigation('basket_location_request_modal', { isNextScreenTransfer, isAtNewPlace });
  } else if (!completeSearchedPlace(store)) {
    const params = { viewType, isFromOrderTypeModal: true, isFromBasket: true };
    handleLocationSearchScreenNavigation(store, params);
  }
  return true;
}

/** The wide basket asks as it opens, since its checkout stands beside it. */
export function handleAddressPopup(visit: BasketVisit) {
  const { store, params, isWide } = visit;
  const state = store.getState();
  if (!isWide || selectGroupParticipant(state) || isTakeawayClosed(state)) return;

  const isAtNewPlace = state.takeawayListReducer.isNewUserLocation;
  // An address counts as settled only while the customer is not at a new place; otherwise he is
  // asked again.
  const isFixed = hasDeliveryAddress(store) && !isAtNewPlace;
  if (isFixed) return;
  const orderType = selectOrderType(state);
  // A reorder counts as collected unless it is to be delivered and delivery is available. So a
  // reorder sent as delivery, with delivery available, gives false and opens the modal even if the
  // order type still says collection.
  const isCollected =
    (orderType === COLLECTION || Boolean(params.isFromReOrder)) &&
    !(isReOrderToDeliver(visit) && deliveryAvailable(state));
  if (hasSavedAddresses(store)) {
    if (!isCollected) handleNavigation('basket_location_request_modal', { isAtNewPlace });
  } else if (orderType !== COLLECTION) {
    // The selected address is tested first, so a place known from the location alone leads to the
    // search and not to the form.
    const isPlaceKnown = selectedAddressState(state) && completeSearchedPlace(store);
    if (!isPlaceKnown) handleLocationSearchScreenNavigation(store, { viewType });
  }
}
