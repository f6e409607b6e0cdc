import { CHECK_ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';

const { ORDER_TYPE_TO, ORDER_TYPE_DELIVERY } = CHECK_ORDER_TYPE;

export function isDelivery(orderType: string | null | undefined): boolean {
  const word = orderType?.toLowerCase();
  return word === ORDER_TYPE_TO || word === ORDER_TYPE_DELIVERY;
}
