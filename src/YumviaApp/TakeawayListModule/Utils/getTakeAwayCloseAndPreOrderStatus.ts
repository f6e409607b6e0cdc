import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import type { Text } from '#/K3VBaseModule/Network/ServerModels';
import { FILTER_TAKEAWAY_CONSTANTS } from '../TakeawayListConstants';
import {
  canPreorder,
  isCollectionAvailable,
  isCollectionPreorderAvailable,
  isDeliveryAvailable,
  isDeliveryPreorderAvailable,
  isTakeawayOpen,
} from './takeawayStatus';

const cardState = (isOpen: boolean, takesPreorders: boolean) => ({
  canPreOrder: !isOpen && takesPreorders,
  isTakeAwayClosed: !isOpen && !takesPreorders,
});

/** Only the main list judges by the chosen order type, and not while a name is searched. */
export function getTakeAwayCloseAndPreOrderStatus(
  viewType: Text,
  hasOrderTypeToggle: unknown,
  searchText: unknown,
  orderType: Text,
  showDelivery: unknown,
  deliveryStatus: Text,
  showCollection: unknown,
  collectionStatus: Text,
  deliveryPreorder: Text,
  collectionPreorder: Text,
) {
  if (viewType !== FILTER_TAKEAWAY_CONSTANTS.TAKEAWAY_LIST || !hasOrderTypeToggle || searchText)
    return cardState(
      isTakeawayOpen(showDelivery, deliveryStatus, showCollection, collectionStatus),
      canPreorder(showDelivery, deliveryPreorder, showCollection, collectionPreorder),
    );
  const delivers = isDeliveryAvailable(showDelivery, deliveryStatus);
  const collects = isCollectionAvailable(showCollection, collectionStatus);
  if (orderType === ORDER_TYPE.DELIVERY)
    return cardState(delivers, isDeliveryPreorderAvailable(showDelivery, deliveryPreorder));
  if (orderType === ORDER_TYPE.COLLECTION)
    return cardState(collects, isCollectionPreorderAvailable(showCollection, collectionPreorder));
  return cardState(orderType === ORDER_TYPE.BOTH && delivers && collects, false);
}
