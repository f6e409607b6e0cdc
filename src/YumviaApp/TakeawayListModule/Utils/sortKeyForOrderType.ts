import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import type { Text } from '#/K3VBaseModule/Network/ServerModels';
import { FILTER_TYPE } from '../TakeawayListConstants';

/** A collection list is never sorted by the time that a delivery takes; the stored key stays. */
export const sortKeyForOrderType = <Key extends Text>(sortKey: Key, orderType: Text) =>
  sortKey === FILTER_TYPE.DELIVERY_TIME && orderType === ORDER_TYPE.COLLECTION
    ? FILTER_TYPE.COLLECTION_TIME
    : sortKey;
