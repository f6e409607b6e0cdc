/*
 * Decides which order type a menu opens with. The customer app starts from the takeaway's own
 * default, the other flavours from the type already chosen, and `soonest` may swap either for the
 * type that can be served earlier. Undefined tells the caller to change nothing.
 */
import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import type { PreorderState } from '#/AppModules/PreorderModule/PreorderModels';
import { isPreorderAvailable } from '#/AppModules/PreorderModule/Utils/isPreorderAvailable';
import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import type { Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import {
  isCollectionAvailableForStore,
  isDeliveryAvailableForStore,
} from '#/K3VBaseModule/Selectors/StoreAvailabilitySelectors';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { getStoreStatusCollection, getStoreStatusDelivery } from '#/K3VBaseModule/Utils/openStatus';
import { DEFAULT_ORDER_TYPE } from '../MenuConstants';

const { DELIVERY, COLLECTION } = ORDER_TYPE;

type Served = typeof DELIVERY | typeof COLLECTION;

const otherThan = (type: Served) => (type === DELIVERY ? COLLECTION : DELIVERY);

/**
 * Any word other than these two gives undefined, which callers take as no preference.
 */
function servedTypeOf(word: Text): Served | undefined {
  if (word === DEFAULT_ORDER_TYPE.DELIVERY) return DELIVERY;
  return word === DEFAULT_ORDER_TYPE.COLLECTION ? COLLECTION : undefined;
}

/** The order type with which a takeaway's menu opens; nothing when the current one stays. */
export function getStoreDefaultOrderType(
  store: StoreConfiguration | Missing,
  nextNearBySlot: PreorderState['nextAvailableDaysSlots'] | undefined,
  setDefaultOrderType: boolean | Missing,
  setAsapOrderTypeFirst: boolean | Missing,
  currentOrderType: Text,
): Served | undefined {
  const isOpen = (type: Served) =>
    type === DELIVERY
      ? isDeliveryAvailableForStore(store?.show_delivery, getStoreStatusDelivery(store))
      : isCollectionAvailableForStore(store?.show_collection, getStoreStatusCollection(store));
  const takesPreorders = (orderType: Served) => isPreorderAvailable({ orderType, nextNearBySlot });
  /** What is open now goes before what can be ordered for later; on a draw the preferred type wins. */
  function soonest(preferred: Served) {
    // The preferred type comes first, so `find` returns it on a draw. If delivery is preferred but
    // only takes pre-orders while collection is open, the first search already gives collection.
    // When neither can be had, the preferred type stays.
    const both = [preferred, otherThan(preferred)] as const;
    return both.find(isOpen) ?? both.find(takesPreorders) ?? preferred;
  }

  if (isCustomerApp()) {
    // The current type plays no part here. Without `setDefaultOrderType` or a known default the
    // result is undefined, even when the soonest type is asked for.
    const own = setDefaultOrderType ? servedTypeOf(store?.default_order_type) : undefined;
    return own && setAsapOrderTypeFirst ? soonest(own) : own;
  }
  // Delivery is accepted both as the order type and as the word used for a store's default;
  // anything unknown ends in undefined on the next line.
  const current = currentOrderType === DELIVERY ? DELIVERY : servedTypeOf(currentOrderType);
  if (!current || !setAsapOrderTypeFirst) return undefined;
  const best = soonest(current);
  // Only a real change is reported, unlike in the customer app, which returns its default even
  // when it is already current.
  return best === current ? undefined : best;
}
