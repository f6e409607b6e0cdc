/*
 * Picks the switch and status that belong to the order type and lets the matching store check
 * decide.
 */
import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import type { Text } from '#/K3VBaseModule/Network/ServerModels';
import {
  isCollectionAvailableForStore,
  isDeliveryAvailableForStore,
} from '#/K3VBaseModule/Selectors/StoreAvailabilitySelectors';

/** Whether the takeaway serves the order type now. */
export function isOrderTypeAvailable(
  showDelivery: unknown,
  deliveryStatus: Text,
  showCollection: unknown,
  collectionStatus: Text,
  orderType: Text,
): boolean {
  if (!orderType) return false;
  // Every type other than collection is judged as delivery; only an empty one is refused outright,
  // on the line before.
  return orderType === ORDER_TYPE.COLLECTION
    ? isCollectionAvailableForStore(showCollection, collectionStatus)
    : isDeliveryAvailableForStore(showDelivery, deliveryStatus);
}
