/*
 * Works out whether a takeaway takes orders now, only for later, or not at all. The first
 * functions judge show flags and status texts that the caller passes in; the later ones take a
 * whole record and read these from it by order type. Both lead to the same three outcomes, which
 * getStatusOrder turns into a rank for sorting lists. Apart from these, a status can be derived
 * from business hours alone.
 */
import {
  ORDER_TYPE,
  ORDER_TYPE_STATUS,
} from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import { isPreOrderAvailableForDelivery } from '#/AppModules/PreorderModule/Utils/preOrderAvailability';
import type { BusinessHours, StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import type { Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import { safeArray } from '#/K3VBaseModule/Utils/Guards';
import {
  getPreorderStatus,
  getStoreStatusCollection,
  getStoreStatusDelivery,
  isOpenFor,
  isOrderTypeEnabled,
  isServedNow,
} from '#/K3VBaseModule/Utils/openStatus';

export type ServedOrderType = typeof ORDER_TYPE.DELIVERY | typeof ORDER_TYPE.COLLECTION;

/**
 * Both names refer to one function, so a change made for delivery changes collection too. The same
 * goes for the pairs below that are assigned to each other.
 */
export const isDeliveryAvailable = isServedNow;
export const isCollectionAvailable = isServedNow;

/**
 * The show flag counts for preorders as well: an order type that is switched off takes none,
 * whatever its preorder status says.
 */
export const isDeliveryPreorderAvailable = (showFlag: unknown, preorderStatus: Text): boolean =>
  isOrderTypeEnabled(showFlag) && isPreOrderAvailableForDelivery(preorderStatus);
export const isCollectionPreorderAvailable = isDeliveryPreorderAvailable;

export const isDeliveryOrPreOrderAvailable = (
  showFlag: unknown,
  status: Text,
  preorderStatus: Text,
): boolean =>
  isDeliveryAvailable(showFlag, status) || isDeliveryPreorderAvailable(showFlag, preorderStatus);
export const isCollectionOrPreOrderAvailable = isDeliveryOrPreOrderAvailable;

export const isFullDeliveryClosed = (showFlag: unknown, status: Text, preorderStatus: Text) =>
  !isDeliveryOrPreOrderAvailable(showFlag, status, preorderStatus);
export const isFullCollectionClosed = isFullDeliveryClosed;

/**
 * One order type is enough, but each flag goes with its own status: an open collection doesn't
 * help if only delivery is shown.
 */
export const isTakeawayOpen = (
  showDelivery: unknown,
  deliveryStatus: Text,
  showCollection: unknown,
  collectionStatus: Text,
): boolean =>
  isDeliveryAvailable(showDelivery, deliveryStatus) ||
  isCollectionAvailable(showCollection, collectionStatus);

export const canPreorder = (
  showDelivery: unknown,
  deliveryPreorder: Text,
  showCollection: unknown,
  collectionPreorder: Text,
): boolean =>
  isDeliveryPreorderAvailable(showDelivery, deliveryPreorder) ||
  isCollectionPreorderAvailable(showCollection, collectionPreorder);

// The same questions, asked of a takeaway

const STATUS_OF = { delivery: getStoreStatusDelivery, collection: getStoreStatusCollection };

export const showFlagOf = (store: StoreConfiguration, orderType: ServedOrderType) =>
  orderType === ORDER_TYPE.DELIVERY ? store.show_delivery : store.show_collection;

/**
 * The preorder status is worked out with the help of the current status for the same order type.
 * STATUS_OF is indexed by that type, so its keys have to match the values of ORDER_TYPE.
 */
export const takesPreordersFor = (store: StoreConfiguration, orderType: ServedOrderType): boolean =>
  isDeliveryPreorderAvailable(
    showFlagOf(store, orderType),
    getPreorderStatus(store, orderType, STATUS_OF[orderType](store)),
  );

/** Now or for later. */
export const takesOrdersFor = (store: StoreConfiguration, orderType: ServedOrderType): boolean =>
  isOpenFor(store, orderType) || takesPreordersFor(store, orderType);

export const isDeliveryOpen = (store: StoreConfiguration) => isOpenFor(store, ORDER_TYPE.DELIVERY);
export const isCollectionOpen = (store: StoreConfiguration) =>
  isOpenFor(store, ORDER_TYPE.COLLECTION);

/** In the order in which lists show them. */
export const STATUS_ORDER = { OPEN: 0, PREORDER: 1, CLOSED: 2 } as const;

/** Without an order type, the better of the two. */
export function getStatusOrder(store: StoreConfiguration, orderType?: ServedOrderType) {
  // Being open is tested for all judged types before preorders are: closed for delivery but open
  // for collection gives 0, and preorders alone give 1. If an order type is given, the other one
  // has no influence.
  const judged = orderType ? [orderType] : [ORDER_TYPE.DELIVERY, ORDER_TYPE.COLLECTION];
  if (judged.some((type) => isOpenFor(store, type))) return STATUS_ORDER.OPEN;
  return judged.some((type) => takesPreordersFor(store, type))
    ? STATUS_ORDER.PREORDER
    : STATUS_ORDER.CLOSED;
}

/** The time and the hours are on the takeaway's clock, and carry their dates. */
export const getOpenStatusBasedOnBusinessHours = (
  hours: readonly BusinessHours[] | Missing,
  serviceType: string,
  time: string,
) =>
  safeArray(hours).some(
    ({ service_type, open_at = time, close_at = '' }) =>
      service_type?.toLowerCase() === serviceType && time > open_at && time <= close_at,
  )
    ? ORDER_TYPE_STATUS.OPEN
    : ORDER_TYPE_STATUS.CLOSED;
