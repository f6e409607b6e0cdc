/*
 * Tells whether a takeaway is open, takes pre-orders or offers just one order type. The selectors
 * fetch a store record from the state and leave the judging to the openStatus helpers, which get
 * the order type to judge by. Questions about the basket may need another record than the takeaway
 * on show. The last two functions take plain flags instead of the state, and the indicator builds
 * on the answer of the other.
 */
import type { RootState } from '#/App/rootReducer';
import { CHECKBOX_STATUS } from '#/AppModules/HomeModule/HomeConstants';
import {
  ORDER_TYPE,
  ORDER_TYPE_STATUS,
} from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import {
  getPreorderStatus,
  getStoreStatusCollection,
  getStoreStatusDelivery,
  isOpenFor,
  isServedNow,
} from '#/K3VBaseModule/Utils/openStatus';
import type { StoreConfiguration } from '../AppState/StoreModels';
import { boolValue, isSameId } from '../Utils/Guards';
import { selectBasketStoreID } from './SliceSelectors';
import { selectBasketStoreConfig, selectStoreConfigResponse } from './StoreConfigSelectors';

/** Whether an order type is served now, from its show flag and its status. */
export const isDeliveryAvailableForStore = isServedNow;
/**
 * Both names share one function that knows no order type, so the caller must pass the flag and the
 * status of the same type.
 */
export const isCollectionAvailableForStore = isServedNow;

type Store = StoreConfiguration | null;

/**
 * One open order type is enough.
 */
const isOpen = (store: Store): boolean =>
  isOpenFor(store, ORDER_TYPE.DELIVERY) || isOpenFor(store, ORDER_TYPE.COLLECTION);

export const isDeliveryAvailableSelector = (state: RootState): boolean =>
  isOpenFor(selectStoreConfigResponse(state), ORDER_TYPE.DELIVERY);
export const isCollectionAvailableSelector = (state: RootState): boolean =>
  isOpenFor(selectStoreConfigResponse(state), ORDER_TYPE.COLLECTION);
export const isTakeAwayOpenSelector = (state: RootState): boolean =>
  isOpen(selectStoreConfigResponse(state));

/** Nothing when it isn't known which takeaway the basket belongs to. */
export function isBasketTakeAwayOpenSelector(state: RootState): boolean | undefined {
  const shown = selectStoreConfigResponse(state);
  const basketStoreId = selectBasketStoreID(state);
  // The record on show is preferred when it is the basket's own. Ids are compared loosely: 5 and
  // '5' are the same takeaway.
  if (shown && isSameId(basketStoreId, shown.id)) return isOpen(shown);
  // The ids aren't compared again here, so this relies on the kept record being that of the
  // basket's takeaway.
  const ofBasket = selectBasketStoreConfig(state);
  return ofBasket ? isOpen(ofBasket) : undefined;
}

/**
 * The answer is compared in lower case, so 'YES' and 'yes' both count.
 */
export function isPreOrderAvailableForDeliverySelector(state: RootState): boolean {
  const store = selectStoreConfigResponse(state);
  return (
    getPreorderStatus(store, 'delivery', getStoreStatusDelivery(store)).toLowerCase() === 'yes'
  );
}

export function isPreOrderAvailableForCollectionSelector(state: RootState): boolean {
  const store = selectStoreConfigResponse(state);
  const status = getPreorderStatus(store, 'collection', getStoreStatusCollection(store));
  return status.toLowerCase() === 'yes';
}

/**
 * True as soon as one of the two order types can be ordered ahead.
 */
export const isPreOrderAvailableSelector = (state: RootState): boolean =>
  isPreOrderAvailableForCollectionSelector(state) || isPreOrderAvailableForDeliverySelector(state);

export const selectDeliveryStatus = (state: RootState): string =>
  getStoreStatusDelivery(selectStoreConfigResponse(state));
export const selectCollectionStatus = (state: RootState): string =>
  getStoreStatusCollection(selectStoreConfigResponse(state));

/** False when both order types are offered; else the only one, or "closed". */
export function isDeliveryOrCollectionOnlyAvailable(
  showDelivery: unknown,
  showCollection: unknown,
) {
  const delivery = boolValue(showDelivery);
  const collection = boolValue(showCollection);
  // False means that there is no restriction, not that nothing is offered. Callers should compare
  // with false itself, as the indicator below does.
  if (delivery && collection) return false;
  if (delivery) return CHECKBOX_STATUS.DELIVERY;
  return collection ? CHECKBOX_STATUS.COLLECTION : ORDER_TYPE_STATUS.CLOSED;
}

/**
 * A field that is missing or null counts as available, as does a missing menu.
 */
interface MenuAvailability {
  readonly delivery?: boolean | null;
  readonly collection?: boolean | null;
}

/** The indicator shows when something that one might expect is missing. */
export function showStoreStatusIndicator(
  showDelivery: unknown,
  showCollection: unknown,
  menu?: MenuAvailability | null,
): boolean {
  // One order type only, or none, already calls for the indicator, whatever the menu says.
  if (isDeliveryOrCollectionOnlyAvailable(showDelivery, showCollection) !== false) return true;
  // Here both types are offered, so only a difference within the menu matters. A menu with
  // delivery false and no word on collection gives true; one with both false gives false.
  return (menu?.delivery ?? true) !== (menu?.collection ?? true);
}
