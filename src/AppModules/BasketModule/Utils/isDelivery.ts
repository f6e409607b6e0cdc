import {
  CHECK_ORDER_TYPE,
  ORDER_TYPE,
} from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import type { GroupOrderRecord } from '../BasketModels';

const { ORDER_TYPE_TO, ORDER_TYPE_DELIVERY } = CHECK_ORDER_TYPE;

export function isDelivery(orderType: string | null | undefined): boolean {
  const word = orderType?.toLowerCase();
  return word === ORDER_TYPE_TO || word === ORDER_TYPE_DELIVERY;
}

/** How a group orders. */
export const typeOfGroup = ({ serviceType }: GroupOrderRecord) =>
  isDelivery(serviceType) ? ORDER_TYPE.DELIVERY : ORDER_TYPE.COLLECTION;

/** The order's own type goes before the chosen one; without a choice nothing is delivered. */
export const isDeliveryOrder = (
  selectedOrderType: string | null | undefined,
  orderType?: string | null,
): boolean => Boolean(selectedOrderType) && isDelivery(orderType || selectedOrderType);
